import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Relvello Energie GmbH', 'Am Umspannwerk 37, 41998 Irlenkirch', 'DE55ZZZ09999990394'),
  ...closedOperations,
  title: 'Relvello Partnerportal',
  brandName: '',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen im Partnerportal von Relvello Energie',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.1988, lng: 6.6909 },
  mapZoomLevel: 8,
  registerIsEnabled: true,
  agreementSections: [privacySection()],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'standortpartner@relvello.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
