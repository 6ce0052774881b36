import { OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor(
    'Stadtwerke Alverstedt GmbH & Co. KG',
    'Bahnhofstraße 59, 06999 Alverstedt',
    'DE67ZZZ09999990372',
  ),
  ...businessConsents,
  title: 'Stadtwerke Alverstedt Partner',
  brandName: 'Stadtwerke Alverstedt Kundennummer',
  cssTheme: 'theme-alverstedt',
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei den Stadtwerken Alverstedt',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.3505, lng: 11.9927 },
  registerIsEnabled: true,
  feedbackMailToEmail: 'service@alverstedt.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  lppDisableTariffChange: false,
  lppDisableAdHocQrSticker: false,
});
