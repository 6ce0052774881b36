/*
 * Builds an end-user edition record from an id, using the shared signalPalette for the markers and
 * a customer number that is checked by pattern.
 */
import { ActivateRfidMode, ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, channelConsents } from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';

/**
 * externalIdRegEx accepts an empty string or exactly nine digits: '123456789' matches, '12345678'
 * does not. The subtitle of the advertising section speaks of e-mail only, so another channel in
 * channelConsents needs new wording there too.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Otterstedt GmbH', 'Schulstraße 14, 06997 Otterstedt', 'DE71ZZZ09999990203'),
  title: 'Stadtwerke Otterstedt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Otterstedt Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 51.6214, lng: 12.3216 },
  markerColors: markerColors(signalPalette),
  registerIsEnabled: true,
  externalIdRequired: true,
  externalIdRegEx: /^$|^\d{9}$/,
  agreements: channelConsents('E-Mail'),
  agreementSections: [advertisingSection({ subtitle: 'Ja, ich möchte Neuigkeiten per E-Mail erhalten.' })],
  dataPrivacyDialogEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  andCharge: false,
});
