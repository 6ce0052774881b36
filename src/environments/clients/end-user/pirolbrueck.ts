/*
 * Builds an end-user edition record from an id, with crash report settings, consent texts and its
 * own marker palette. Registration is off, and theme and header logo are derived here instead of
 * through look.
 */
import { ClientType } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, logoPath } from '../../edition-record';
import { advertisingSection, companyConsents, privacySection, termsSection } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * An id of 'pirolbrueck' gives 'theme-pirolbrueck' and 'assets/img/pirolbrueck.png'. The company
 * name goes to creditor and companyConsents separately, so both calls need the same spelling.
 */
export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Pirolbrück GmbH', 'Werkstraße 23, 06996 Pirolbrück'),
  title: 'Stadtwerke Pirolbrück',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Pirolbrück Kundennummer (optional)',
  sentry: crashReports('1.2.39'),
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  logo: logoPath(id),
  mapCenter: { lat: 51.3486, lng: 11.9977 },
  markerColors: markerColorsWithRoaming({
    available: '#00ff00',
    occupied: '#0000ff',
    other: '#ffff00',
    faulted: '#ff0000',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  agreements: companyConsents('Stadtwerke Pirolbrück GmbH', 'E-Mail'),
  agreementSections: [privacySection(), termsSection(), advertisingSection()],
  faqUrl: 'https://www.voltessa.example/faq',
  adhocForward: true,
});
