import { FeedbackMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';
import { markerColors } from '../../templates/marker-colors';

export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Energie Vormenried',
  brandName: 'Tessau Verbund Kundennummer',
  logo: logoPath('vormenried', 'jpg'),
  locationHeader: locationHeaderPath('tessau-verbund'),
  mapCenter: { lat: 51.2778, lng: 12.5861 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#93b140',
    occupied: '#3498db',
    other: '#e67e22',
    faulted: '#e67e22',
  }),
  faqUrl: 'https://www.tessau-verbund.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
});
