/*
 * Configures an orvanta member whose external ids are exactly five digits, so 01234 matches too.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Prellenwerder',
  creditor: ['Stadtwerke Prellenwerder GmbH', 'Marktplatz 33, 86999 Prellenwerder', 'DE33ZZZ09999990111'],
  mapCenter: { lat: 48.3955, lng: 10.8281 },
  externalIdRegEx: /^\d{5}$/,
});
