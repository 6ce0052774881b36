import {
  ActivateRfidMode,
  ClientType,
  FeedbackMode,
  OrderRfidMode,
  RoamingIconPosition,
} from '../../../models/edition-enums';
import { MarkerCarIcon, MarkerRoamingIcon } from '../../../models/marker-svg';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { businessConfirmation, businessSection, privacySection } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Kleewinkel GmbH', 'Schulstraße 44, 04995 Kleewinkel', ''),
  ...closedOperations,
  title: 'Kleewinkel Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Willkommen im Partnerportal von Energie Kleewinkel',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.9815, lng: 12.4408 },
  mapZoomLevel: 10,
  markerCarIcon: MarkerCarIcon.BRANDED_4,
  markerRoamingIcon: MarkerRoamingIcon.BRANDED_2,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: false,
  agreements: [businessConfirmation],
  agreementSections: [businessSection(), privacySection()],
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'service@kleewinkel.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
