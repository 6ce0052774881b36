/*
 * Derives an edition record from the shared tessauVerbund family and takes no id. Fields absent
 * here, such as clientType, come from the family, so a change there reaches this edition.
 */
import { FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';
import { markerColors } from '../../templates/marker-colors';

/**
 * The family has to be spread first, or its values would replace the title, logo and map settings
 * below.
 */
export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Überlandwerk Otterwerder',
  brandName: 'Tessau Verbund Kundennummer',
  logo: logoPath('otterwerder'),
  mapCenter: { lat: 51.3803, lng: 12.4927 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#93b140',
    occupied: '#3498db',
    other: '#e67e22',
    faulted: '#e67e22',
  }),
  faqUrl: 'https://www.tessau-verbund.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'laden@tessau-verbund.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
