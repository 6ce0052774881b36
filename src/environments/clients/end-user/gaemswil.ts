import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, look } from '../../edition-record';
import { advertisingSection, companyConsents, termsSection } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Elektrizitätswerk Gämswil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Gämswil Kundennummer',
  mapCenter: { lat: 46.9471, lng: 7.4386 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  agreements: companyConsents('Elektrizitätswerk Gämswil AG', 'Telefon', 'E-Mail'),
  agreementSections: [termsSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.gaemswil.example/hilfe',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
