import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import {
  businessConfirmation,
  businessSection,
  contactConsents,
  privacySection,
} from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Kelvello Solar GmbH & Co. KG', 'Am Wasserturm 17, 50992 Dinkelkirch', 'DE95ZZZ09999990353'),
  ...closedOperations,
  title: 'Kelvello Partnerportal',
  brandName: 'Kelvello Solar Kundennummer',
  cssTheme: 'theme-kelvello-portal',
  headerLogo: headerLogoPath('kelvello'),
  welcomeText: [''],
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.8759, lng: 6.8796 },
  markerColors: markerColorsWithRoaming({
    available: '#52ae32',
    occupied: '#2e5caa',
    other: '#9696a0',
    faulted: '#e63946',
  }),
  registerIsEnabled: true,
  agreements: [businessConfirmation, ...contactConsents('Telefon', 'E-Mail', 'Post')],
  agreementSections: [privacySection(), businessSection()],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
