import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Stadtwerke Ormenhafen AG', 'Uferweg 50, 50995 Ormenhafen', 'DE71ZZZ09999990397'),
  ...closedOperations,
  title: 'Standortpartner Ormenhafen',
  brandName: '',
  cssTheme: `theme-${id}`,
  headerLogo: 'assets/img/location_partner/ormenhafen_logo.png',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.9549, lng: 6.6394 },
  markerColors: markerColors({
    available: '#008d4c',
    occupied: '#0069b4',
    other: '#f09100',
    faulted: '#e63946',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: true,
  emailConfirmIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'partner@ormenhafen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
