/*
 * Builds the settings of the Stadtwerke Malvenmoos edition from look, its creditor and its own
 * fields, including a consent text written for this company.
 */
import { ActivateRfidMode, ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, channelConsents } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';

/**
 * externalIdRegEx lets the optional customer number be empty or exactly nine digits, so 123456789
 * matches and 1234567890 does not. The consent subtitle speaks of the channels chosen below, so it
 * relies on the Telefon, E-Mail and Post entries in agreements. It also holds HTML for a line
 * break and bold type, which takes effect where the text is rendered as HTML.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Malvenmoos AG', 'Gaswerkstraße 33, 97998 Malvenmoos', 'DE60ZZZ09999990207'),
  title: 'Stadtwerke Malvenmoos',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Malvenmoos Kundennummer (optional)',
  sentry: crashReports('1.1.16'),
  logo: logoPath(id),
  mapCenter: { lat: 49.8427, lng: 9.6042 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#1ed05c',
    occupied: '#b266ea',
    other: '#b6c5cd',
    faulted: '#40c5ef',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  externalIdRegEx: /^$|^\d{9}$/,
  agreements: channelConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [
    advertisingSection({
      subtitle:
        'Die Stadtwerke Malvenmoos AG, die Malvenmoos Netz GmbH und die Malvenmoos Wärme GmbH dürfen mich auf den unten gewählten Wegen über ihre Produkte informieren und zu Zwecken der Marktforschung befragen.<br><b>Widerruf:</b> Ich kann diese Einwilligung jederzeit unter widerruf@malvenmoos.example zurücknehmen.',
    }),
  ],
  dataPrivacyDialogEnabled: true,
  feedbackMailToEmail: 'kundenservice@malvenmoos.example',
  optionalMenuItem: { title: 'Preis', url: 'https://www.malvenmoos.example/preise' },
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
