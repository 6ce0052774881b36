import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { advertisingSection, contactConsents } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Überlandwerk Eibenhude GmbH', 'Am Wasserturm 53, 94997 Eibenhude', 'DE43ZZZ09999990222'),
  title: 'Eibenhude mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.5446, lng: 13.2271 },
  mapZoomLevel: 10,
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  agreements: contactConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.voltessa.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
