/*
 * Configures an orvanta member from master data alone; no id pattern is handed to orvantaMember.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Energieversorgung Zeisenreuth GmbH',
  creditor: ['Energieversorgung Zeisenreuth GmbH', 'Gewerbering 17, 94994 Zeisenreuth', 'DE14ZZZ09999990162'],
  mapCenter: { lat: 48.5698, lng: 13.4522 },
});
