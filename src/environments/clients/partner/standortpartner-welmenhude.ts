/*
 * Passes one client's title, company and map centre to orvantaPartner and exports the result.
 */
import { orvantaPartner } from '../../families/orvanta-partner';

export default orvantaPartner({
  title: 'Stadtwerke Welmenhude',
  company: 'Stadtwerke Welmenhude GmbH',
  mapCenter: { lat: 48.5503, lng: 13.2251 },
});
