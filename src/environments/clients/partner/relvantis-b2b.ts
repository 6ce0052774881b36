import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Relvantis Elektro GmbH', 'Werkstraße 30, 86997 Faltenroda', 'DE07ZZZ09999990385'),
  ...businessConsents,
  ...closedOperations,
  title: 'Relvantis Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  primaryColor: '#3ca433',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen bei der Relvantis-Standortpartnerapp!',
  mapCenter: { lat: 48.049, lng: 10.8795 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.relvantis.example/hilfe',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'partner@relvantis.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
