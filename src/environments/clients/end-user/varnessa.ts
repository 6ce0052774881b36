import {
  ActivateRfidMode,
  ClientType,
  FeedbackMode,
  OrderRfidMode,
  RoamingIconPosition,
} from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import { type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Varnessa Energie',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Varnessa Energie Kundennummer (optional)',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.1923, lng: 6.6905 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#62a73b',
    occupied: '#2e5caa',
    other: '#9696a0',
    faulted: '#be1e3c',
  }),
  markerCarIcon: MarkerCarIcon.BRANDED_2,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
