import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  contactConsents,
  privacySection,
  required,
} from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Überlandwerk Zeisenwerder AG', 'Marktplatz 14, 04995 Zeisenwerder', 'DE24ZZZ09999990370'),
  ...closedOperations,
  title: 'Zeisenwerder Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Willkommen im Partnerportal des Überlandwerks Zeisenwerder',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.3391, lng: 12.375 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: true,
  agreements: [businessConfirmation, ...contactConsents('E-Mail').map(required)],
  agreementSections: [privacySection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
});
