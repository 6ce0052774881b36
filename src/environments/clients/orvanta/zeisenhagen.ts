/*
 * Configures an orvanta member without passing an externalIdRegEx, which leaves that field to
 * orvantaMember.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Zeisenhagen',
  creditor: ['Stadtwerke Zeisenhagen GmbH', 'Am Stadtgraben 58, 86990 Zeisenhagen', 'DE20ZZZ09999990151'],
  mapCenter: { lat: 48.0382, lng: 10.7311 },
});
