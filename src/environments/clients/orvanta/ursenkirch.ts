/*
 * Configures an orvanta member whose external ids are 28 plus six digits, such as 28123456.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Ursenkirch GmbH',
  creditor: ['Stadtwerke Ursenkirch GmbH', 'Uferweg 57, 86995 Ursenkirch', 'DE64ZZZ09999990135'],
  mapCenter: { lat: 48.4547, lng: 11.1268 },
  externalIdRegEx: /^28\d{6}$/,
});
