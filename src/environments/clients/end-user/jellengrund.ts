/*
 * Builds a small end-user edition with e-mail as the single consent channel and an advertising
 * section.
 */
import { ClientType } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';

/**
 * The id drives both the theme name and the header image, which is requested as 'jpg'. The company
 * name is typed in creditor and again in companyConsents; both have to change together.
 */
export default (id: string): EditionFields => ({
  ...creditor('Gemeindewerke Jellengrund AG', 'Marktplatz 7, 97999 Jellengrund', 'DE49ZZZ09999990308'),
  title: 'Gemeindewerke Jellengrund',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Jellengrund Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  agreements: companyConsents('Gemeindewerke Jellengrund AG', 'E-Mail'),
  agreementSections: [advertisingSection()],
  faqUrl: 'https://www.jellengrund.example/elektromobilitaet',
});
