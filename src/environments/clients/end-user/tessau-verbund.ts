import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';
import { advertisingSection, companyConsents, termsSection } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';

export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Tessau Verbund',
  brandName: 'Tessau Verbund Stromkundennummer',
  logo: logoPath('tessau-verbund'),
  locationHeader: locationHeaderPath('tessau-verbund'),
  mapCenter: { lat: 50.9806, lng: 12.4379 },
  markerColors: markerColors({
    available: '#93b140',
    occupied: '#3498db',
    other: '#e67e22',
    faulted: '#e67e22',
  }),
  relativeMarkerSize: 0.7,
  agreements: companyConsents('Tessau Verbund AG', 'Telefon', 'E-Mail'),
  agreementSections: [termsSection(), advertisingSection()],
  faqUrl: 'https://www.tessau-verbund.example/faq',
  feedbackIsEnabled: FeedbackMode.DISABLED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
