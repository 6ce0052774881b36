import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor(
    'Energieversorgung Pellenstedt GmbH',
    'Gaswerkstraße 58, 97993 Pellenstedt',
    'DE12ZZZ09999990392',
  ),
  ...closedOperations,
  title: 'Pellenstedt Partnerportal',
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('pellenstedt'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei der Energieversorgung Pellenstedt!',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 49.8278, lng: 9.8775 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: true,
  feedbackIsEnabled: FeedbackMode.DISABLED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  lppDisableEditChargingPointOperation: true,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
