/*
 * Builds an end-user record with crash reports, andCharge switched on and its own marker colours.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  crashReports,
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
  look,
} from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * other and faulted share '#be1e3c', so colour alone does not tell those two states apart; each
 * still has its own key and can be changed by itself. crashReports supplies the sentry entry, and
 * createEdition adds the sentryDsn from the settings to it.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Dinkelwörth GmbH', 'Hauptstraße 44, 06991 Dinkelwörth', 'DE88ZZZ09999990285'),
  title: 'Ladenetz Dinkelwörth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Dinkelwörth Vertragskonto',
  sentry: crashReports('1.2.1'),
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.621, lng: 12.3357 },
  markerColors: markerColorsWithRoaming({
    available: '#00965e',
    occupied: '#2e5caa',
    other: '#be1e3c',
    faulted: '#be1e3c',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.dinkelwoerth.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  andCharge: true,
});
