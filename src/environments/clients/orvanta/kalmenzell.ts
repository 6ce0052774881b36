/*
 * Orvanta edition whose external ids are 1234, 12345678 or 12345678/1; eight may be nine digits.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Energie Kalmenzell GmbH',
  creditor: ['Energie Kalmenzell GmbH', 'Mühlweg 40, 86996 Kalmenzell', 'DE69ZZZ09999990142'],
  mapCenter: { lat: 48.0913, lng: 10.8717 },
  externalIdRegEx: /^\d{8,9}[/]\d{1,2}$|^\d{4}$|^\d{8,9}$/,
});
