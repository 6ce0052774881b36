import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConfirmation, businessSection, privacySection } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...creditor('E-Werk Ennsbrunn GmbH', 'Alte Poststrasse 35, 4099 Ennsbrunn', 'AT79ZZZ09999990414'),
  title: 'Ennsbrunn Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Ihre E-Werk Ennsbrunn Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('ennsbrunn'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Willkommen in der Standortpartner-App des E-Werks Ennsbrunn'],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 48.3112, lng: 14.2922 },
  mapZoomLevel: 10,
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerCountryDefaultId: 163,
  agreements: [{ ...businessConfirmation, text: businessConfirmation.text.replace('§19', '§6') }],
  agreementSections: [businessSection(), privacySection()],
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'standortpartner@ennsbrunn.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
