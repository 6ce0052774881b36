/*
 * Varies the shared family record with its own creditor, consents and an extra menu item.
 */
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { dravona } from '../../families/dravona';
import { advertisingSection, companyConsents } from '../../templates/consents';

/**
 * creditor has to follow the dravona spread to win over creditor fields in it. companyConsents
 * takes the firm's name first and then the channels. The feedback and RFID modes are not set and
 * stay as the family has them.
 */
export default (id: string): EditionFields => ({
  ...dravona,
  ...creditor('Dravona GmbH', 'Rathausplatz 55, 06990 Heftenroda', 'DE61ZZZ09999990189'),
  title: 'Dravona Händlernetz',
  brandName: 'Dravona Stromkundennummer',
  headerLogo: headerLogoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.8332, lng: 6.8981 },
  relativeMarkerSize: 0.7,
  agreements: companyConsents('Dravona GmbH', 'Telefon', 'E-Mail'),
  agreementSections: [advertisingSection()],
  faqUrl: 'https://www.dravona.example/faq',
  optionalMenuItem: { title: 'Ladetarife & Preise', url: 'https://www.dravona.example/preise' },
});
