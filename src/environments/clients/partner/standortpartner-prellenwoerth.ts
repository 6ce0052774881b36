import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Prellenwörth AG', 'Industriestraße 59, 86990 Prellenwörth', 'DE36ZZZ09999990348'),
  ...closedOperations,
  title: 'Prellenwörth Partnerportal',
  clientType: ClientType.STANDORTPARTNER,
  brandName: '',
  jsonStorageUrl: 'https://files.lumaro.example',
  logo: logoPath(id),
  welcomeText: 'Herzlich Willkommen bei den Stadtwerken Prellenwörth',
  locationHeader: locationHeaderPath('brivo'),
  mapCenter: { lat: 48.3547, lng: 10.9752 },
  mapZoomLevel: 10,
  registerIsEnabled: false,
  agreementSections: [privacySection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.prellenwoerth.example/laden/faq',
  showFavoritesInSideMenu: false,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
