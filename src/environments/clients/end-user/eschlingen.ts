import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { advertisingSection, channelConsents, consentLead } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Elektrizitätswerk Eschlingen AG', 'Lindenallee 17, 3099 Eschlingen', 'CH02ZZZ09999990281'),
  title: 'Elektrizitätswerk Eschlingen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Eschlingen Kundennummer',
  mapCenter: { lat: 46.9443, lng: 7.4509 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  agreements: channelConsents('E-Mail'),
  agreementSections: [advertisingSection({ subtitle: consentLead('Elektrizitätswerk Eschlingen AG') })],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.eschlingen.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@eschlingen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
