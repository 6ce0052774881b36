/*
 * Configures an orvanta member whose external ids need a slash part: 1234567/89 matches, 1234567
 * does not.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Zirbenwörth AG',
  creditor: ['Stadtwerke Zirbenwörth AG', 'Mühlweg 1, 94997 Zirbenwörth', 'DE31ZZZ09999990147'],
  mapCenter: { lat: 48.7288, lng: 13.3885 },
  externalIdRegEx: /^1\d{6}[/]\d{1,4}$/,
});
