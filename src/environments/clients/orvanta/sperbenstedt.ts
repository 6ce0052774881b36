/*
 * Configures an orvanta member whose external ids require a slash suffix: 12345/6 matches, plain
 * 12345 fails.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Gemeindewerke Sperbenstedt',
  creditor: ['Gemeindewerke Sperbenstedt GmbH', 'Turbinenweg 17, 94994 Sperbenstedt', 'DE42ZZZ09999990143'],
  mapCenter: { lat: 48.544, lng: 13.2272 },
  externalIdRegEx: /^\d{5}[/]\d{1,3}$/,
});
