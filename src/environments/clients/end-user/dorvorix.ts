/*
 * Builds an end-user record that puts the roaming icon below the car icon.
 */
import {
  ActivateRfidMode,
  ClientType,
  FeedbackMode,
  OrderRfidMode,
  RoamingIconPosition,
} from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

/**
 * A field left out here, such as mapZoomLevel, keeps what the spreads give it, if anything, since
 * createEdition fills in no default for it.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Dorvorix GmbH', '', 'DE22ZZZ09999990309'),
  title: 'Dorvorix',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Registrierungscode',
  mapCenter: { lat: 51.2282, lng: 12.7214 },
  markerRoamingIconPosition: RoamingIconPosition.BELOW_CAR_ICON,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
