/*
 * Configures an orvanta member whose external ids need a hyphen: 123-4567 matches, 1234567 does
 * not.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Überlandwerk Quittenroda',
  creditor: ['Überlandwerk Quittenroda GmbH', 'Hauptstraße 22, 94993 Quittenroda', 'DE62ZZZ09999990171'],
  mapCenter: { lat: 48.6537, lng: 13.6187 },
  externalIdRegEx: /^\d{3,7}-\d{4,8}$/,
});
