/*
 * Orvanta edition whose external ids look like 123456/7, with a leading 1.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Arntenhafen GmbH',
  creditor: ['Stadtwerke Arntenhafen GmbH', 'Mühlweg 51, 86998 Arntenhafen', 'DE82ZZZ09999990102'],
  mapCenter: { lat: 48.2747, lng: 10.8335 },
  externalIdRegEx: /^1\d{5}[/]\d{1}$/,
});
