import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('E-Werk Traunegg GmbH', 'Lindenallee 25, 1099 Traunegg', 'AT27ZZZ09999990380'),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Traunegg',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'E-Werk Traunegg Kundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen bei der Traunegg-Standortpartnerapp!',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.2107, lng: 16.3639 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 163,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'service@traunegg.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
