import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Tiszavarda Energia Kft.', 'Kossuth utca 59, 1099 Tiszavarda', 'HU05ZZZ09999990364'),
  ...businessConsents,
  ...closedOperations,
  title: 'Tiszavarda Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: '',
  welcomeText: ['Welcome to the Tiszavarda Energia App'],
  mapCenter: { lat: 47.4985, lng: 19.0406 },
  registerIsEnabled: false,
  registerCountryDefaultId: 234,
  emailConfirmIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.tiszavarda.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  lppDisableTicketMenu: false,
});
