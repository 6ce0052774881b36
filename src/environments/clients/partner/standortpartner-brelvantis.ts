import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Brelvantis Elektro GmbH', 'Hafenstraße 52, 53994 Flachsenreuth', 'n/a'),
  ...closedOperations,
  title: 'Standortpartner Brelvantis',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Brelvantis Elektro Kundennummer',
  welcomeText: ['Welcome.'],
  mapCenter: { lat: 50.8148, lng: 7.1632 },
  mapZoomLevel: 10,
  markerColors: markerColors({ ...signalPalette, available: '#57a639' }),
  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: false,
  agreementSections: [privacySection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.brelvantis.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'standortpartner@brelvantis.example',
  lppDisableTicketMenu: false,
});
