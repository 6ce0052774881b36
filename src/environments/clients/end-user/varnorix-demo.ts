import {
  ActivateRfidMode,
  ClientType,
  FeedbackMode,
  KestoType,
  OrderRfidMode,
} from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Varnorix Charge Demo',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Varnorix Charge Vertragskonto',
  locationHeader: locationHeaderPath(id, 'png'),
  sepaCompany: 'Varnorix Charge GmbH',
  mapCenter: { lat: 48.6763, lng: 13.4786 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#26996b',
    occupied: '#2e5caa',
    other: '#707880',
    faulted: '#b22234',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  emailConfirmIsEnabled: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.varnorix.example/hilfe',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'kundenservice@varnorix.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  kestoType: KestoType.B2C_AND_EMPLOYEE,
});
