import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Energie Erlenfurt GmbH', 'Turbinenweg 8, 50998 Erlenfurt', 'DE42ZZZ09999990337'),
  ...businessConsents,
  ...closedOperations,
  title: 'Energie Erlenfurt Partner',
  brandName: 'Energie Erlenfurt Kundennummer (optional)',
  logo: logoPath(id),
  welcomeText: ['Herzlich Willkommen bei Energie Erlenfurt'],
  mapCenter: { lat: 50.8262, lng: 6.8981 },
  registerIsEnabled: true,
  feedbackMailToEmail: 'service@erlenfurt.example',
  lppDisableTicketMenu: true,
});
