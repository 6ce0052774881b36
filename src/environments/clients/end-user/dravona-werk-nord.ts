import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  logoPath,
} from '../../edition-record';
import { advertisingSection, channelConsents } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...creditor('Dravona GmbH', 'Rathausplatz 55, 06990 Heftenroda', 'DE61ZZZ09999990189'),
  title: 'Dravona Werk Nord',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Dravona Kundennummer',
  cssTheme: 'theme-dravona',
  headerLogo: headerLogoPath(id),
  logo: logoPath('dravona'),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.6178, lng: 12.3359 },
  mapZoomLevel: 10,
  markerCarIcon: MarkerCarIcon.BRANDED_3,
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  agreements: channelConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [
    advertisingSection({
      subtitle: 'Wie wir Ihre Daten verarbeiten, lesen Sie unter www.dravona.example/datenschutz.',
    }),
  ],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.dravona.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  andCharge: true,
});
