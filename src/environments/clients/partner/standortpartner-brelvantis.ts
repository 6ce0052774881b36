import { creditor, type EditionFields, look } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Brelvantis Elektro GmbH', 'Hafenstraße 52, 53994 Flachsenreuth', 'n/a'),
  ...closedOperations,
  title: 'Standortpartner Brelvantis',
  brandName: 'Brelvantis Elektro Kundennummer',
  welcomeText: ['Welcome.'],
  mapCenter: { lat: 50.8148, lng: 7.1632 },
  markerColors: markerColors({ ...signalPalette, available: '#57a639' }),
  registerIsEnabled: false,
  emailConfirmIsEnabled: false,
  agreementSections: [privacySection()],
  faqUrl: 'https://www.brelvantis.example/laden/faq',
  feedbackMailToEmail: 'standortpartner@brelvantis.example',
  lppDisableTicketMenu: false,
});
