import { OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  logoPath,
} from '../../edition-record';
import {
  advertising,
  advertisingSection,
  businessConfirmation,
  businessSection,
  privacyAcceptance,
  termsSection,
} from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Stadtwerke Erlenroda GmbH', 'Uferweg 41, 04999 Erlenroda', 'DE46ZZZ09999990362'),
  ...closedOperations,
  title: 'Stadtwerke Erlenroda Partner',
  brandName: 'Kundennummer (optional)',
  cssTheme: 'theme-spp-erlenroda',
  headerLogo: headerLogoPath(id),
  logo: logoPath(id),
  welcomeText: 'Willkommen in der Standortpartner-App der Stadtwerke Erlenroda',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.2724, lng: 12.361 },
  markerColors: markerColorsWithRoaming({
    available: '#62a73b',
    occupied: '#3c82d2',
    other: '#f09100',
    faulted: '#d64541',
  }),
  relativeMarkerSize: 1,
  registerIsEnabled: false,
  agreements: [
    privacyAcceptance,
    businessConfirmation,
    advertising(
      'E-Mail',
      'Ich möchte per E-Mail über neue Angebote informiert werden. Dazu dürfen meine Daten nach Maßgabe dieser Erklärung verarbeitet werden. Diese Einwilligung kann ich jederzeit widerrufen.',
    ),
  ],
  agreementSections: [termsSection(), businessSection(), advertisingSection()],
  feedbackMailToEmail: 'emobil@erlenroda.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
