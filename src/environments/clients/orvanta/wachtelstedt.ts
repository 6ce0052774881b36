/*
 * Configures an orvanta member whose external ids have three to six digits; 12 is too short.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Wachtelstedt GmbH',
  creditor: ['Stadtwerke Wachtelstedt GmbH', 'Turbinenweg 1, 86993 Wachtelstedt', 'DE91ZZZ09999990134'],
  mapCenter: { lat: 48.0484, lng: 10.8891 },
  externalIdRegEx: /^\d{3,6}$/,
});
