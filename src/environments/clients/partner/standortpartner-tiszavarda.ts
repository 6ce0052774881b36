import { creditor, type EditionFields, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Tiszavarda Energia Kft.', 'Kossuth utca 59, 1099 Tiszavarda', 'HU05ZZZ09999990364'),
  ...businessConsents,
  ...closedOperations,
  title: 'Tiszavarda Standortpartner',
  brandName: '',
  welcomeText: ['Welcome to the Tiszavarda Energia App'],
  mapCenter: { lat: 47.4985, lng: 19.0406 },
  registerIsEnabled: false,
  registerCountryDefaultId: 234,
  emailConfirmIsEnabled: true,
  faqUrl: 'https://www.tiszavarda.example/faq',
  lppDisableTicketMenu: false,
});
