/*
 * Builds an end-user edition with separate location headers for its own and for roaming stations.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';

/**
 * The roaming image name is built from the id: 'abc' asks for 'abc-roaming', so two files have to
 * exist per id. The normal location header is requested as 'png', the roaming one leaves the
 * format to the helper. headerLogo is a literal 'assets/img/abc.png' path and does not go through
 * headerLogoPath.
 */
export default (id: string): EditionFields => ({
  ...creditor('Lorvundo Mobility GmbH', 'Werkstraße 32, 06990 Reiherkirch', 'DE97ZZZ09999990317'),
  title: 'Lorvundo mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Lorvundo Mobility Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id, 'png'),
  locationHeaderRoaming: locationHeaderPath(`${id}-roaming`),
  mapCenter: { lat: 51.6272, lng: 12.3324 },
  mapZoomLevel: 16,
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.lorvundo.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'app@lorvundo.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  adhocForward: true,
});
