import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...creditor('Dravona GmbH', 'Rathausplatz 55, 06990 Heftenroda', 'DE61ZZZ09999990189'),
  title: 'Dravona Logistik',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  cssTheme: 'theme-dravona',
  headerLogo: headerLogoPath(id),
  logo: logoPath('dravona'),
  mapCenter: { lat: 51.0007, lng: 6.7973 },
  markerColors: markerColorsWithRoaming(
    { available: '#76b82a', occupied: '#0069b4', other: '#b22234', faulted: '#b22234' },
    { available: '#008080' },
  ),
  markerCarIcon: MarkerCarIcon.BRANDED_3,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  agreements: companyConsents('Dravona GmbH', 'Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.dravona.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'laden@dravona.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
