import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Wolzange S.A.', '12 rue de la Gare, 1099 Wolzange', 'LU37ZZZ09999990401'),
  ...businessConsents,
  ...closedOperations,
  title: 'Wolzange Partnerportal',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Energie Wolzange Kundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen im Partnerportal von Energie Wolzange',
  mapCenter: { lat: 49.607, lng: 6.1213 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 124,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'partner@wolzange.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
