/*
 * Builds an end-user edition that passes two marker palettes and takes its theme and images from
 * the id.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

/**
 * The second palette repeats available, occupied and faulted from the first and leaves out other.
 * A colour meant to stay the same in both has to be edited twice, for example '#0058a6' for
 * occupied. The header logo is requested as 'jpg', while logoPath gets no format and decides it
 * itself.
 */
export default (id: string): EditionFields => ({
  ...creditor('Energie Kranichmoos GmbH', 'Turbinenweg 33, 06998 Kranichmoos', 'DE48ZZZ09999990326'),
  title: 'Energie Kranichmoos',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Kranichmoos Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  logo: logoPath(id),
  mapCenter: { lat: 51.6197, lng: 12.3294 },
  mapZoomLevel: 10,
  markerColors: markerColors(
    { available: '#afcb37', occupied: '#0058a6', other: '#939599', faulted: '#d20d3d' },
    { available: '#afcb37', occupied: '#0058a6', faulted: '#d20d3d' },
  ),
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@kranichmoos.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
