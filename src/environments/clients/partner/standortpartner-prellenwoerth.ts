import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Stadtwerke Prellenwörth AG', 'Industriestraße 59, 86990 Prellenwörth', 'DE36ZZZ09999990348'),
  ...closedOperations,
  title: 'Prellenwörth Partnerportal',
  brandName: '',
  jsonStorageUrl: 'https://files.lumaro.example',
  logo: logoPath(id),
  welcomeText: 'Herzlich Willkommen bei den Stadtwerken Prellenwörth',
  locationHeader: locationHeaderPath('brivo'),
  mapCenter: { lat: 48.3547, lng: 10.9752 },
  registerIsEnabled: false,
  agreementSections: [privacySection()],
  faqUrl: 'https://www.prellenwoerth.example/laden/faq',
  showFavoritesInSideMenu: false,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
