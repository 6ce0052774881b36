/*
 * Builds an end-user edition record from an id by laying fixed settings over look(id) and the
 * creditor details. Cards are ordered outside registration and activated without a password.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The other and faulted states are both yellow, so a separate colour for faults means changing
 * only that entry.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Überlandwerk Salmenhafen GmbH', 'Werkstraße 24, 41999 Salmenhafen', ''),
  title: 'Überlandwerk Salmenhafen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Salmenhafen Vertragskonto',
  logo: logoPath(id),
  mapCenter: { lat: 51.2006, lng: 6.6972 },
  markerColors: markerColorsWithRoaming({
    available: '#00b050',
    occupied: '#ff0000',
    other: '#ffff00',
    faulted: '#ffff00',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  faqUrl: 'https://www.voltessa.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
