/*
 * Configures an orvanta member with five-digit external ids that cannot start with 0, and with jpg
 * files for both logos.
 */
import { headerLogoPath, logoPath } from '../../edition-record';
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Gemeindewerke Ursenwörth',
  creditor: ['Gemeindewerke Ursenwörth GmbH', 'Bahnhofstraße 25, 97997 Ursenwörth', 'DE43STW09999990125'],
  mapCenter: { lat: 49.8603, lng: 9.9539 },
  externalIdRegEx: /^[1-9]\d{4}$/,
  logo: logoPath('ursenwoerth', 'jpg'),
  headerLogo: headerLogoPath('ursenwoerth', 'jpg'),
});
