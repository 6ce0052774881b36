import { ClientType } from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  logoPath,
} from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...creditor('Dravona GmbH', 'Rathausplatz 55, 06990 Heftenroda', 'DE61ZZZ09999990189'),
  title: 'Dravona Händlernetz',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Dravona Stromkundennummer',
  cssTheme: 'theme-dravona',
  headerLogo: headerLogoPath(id),
  logo: logoPath('dravona'),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.8332, lng: 6.8981 },
  markerCarIcon: MarkerCarIcon.BRANDED_3,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  agreements: companyConsents('Dravona GmbH', 'Telefon', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.dravona.example/faq',
  optionalMenuItem: { title: 'Ladetarife & Preise', url: 'https://www.dravona.example/preise' },
});
