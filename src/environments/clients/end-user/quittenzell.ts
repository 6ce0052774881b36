/*
 * Derives an edition record from the shared tessauVerbund family, overriding what differs.
 */
import { type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';
import { companyConsents } from '../../templates/consents';

/**
 * The logo has its own key, while the location header uses the family's key 'tessau-verbund'.
 */
export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Überlandwerk Quittenzell',
  brandName: 'Tessau Verbund Stromkundennummer',
  logo: logoPath('quittenzell'),
  locationHeader: locationHeaderPath('tessau-verbund'),
  mapCenter: { lat: 50.8119, lng: 7.155 },
  relativeMarkerSize: 0.7,
  enableExternalId: false,
  agreements: companyConsents('Tessau Verbund AG', 'Telefon', 'E-Mail'),
});
