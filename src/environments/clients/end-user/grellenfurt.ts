import { FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';

export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Stadtwerke Grellenfurt',
  brandName: 'Tessau Verbund Kundennummer',
  logo: logoPath('grellenfurt'),
  locationHeader: locationHeaderPath('tessau-verbund'),
  mapCenter: { lat: 51.3361, lng: 12.3691 },
  externalIdRegEx: /E-FAHR-K-\d{4}$/,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  optionalMenuItem: {
    title: 'Geltende Preise und Ladetarife',
    url: 'https://www.tessau-verbund.example/preise',
    icon: 'lm-info-circle',
  },
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
