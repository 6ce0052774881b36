/*
 * Orvanta edition with six-digit external ids: 100001 and 200000 match, 100000 does not.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Energie Glimenfurt GmbH & Co. KG',
  creditor: ['Energie Glimenfurt GmbH & Co. KG', 'Turbinenweg 60, 97993 Glimenfurt', 'DE1200109999990101'],
  mapCenter: { lat: 49.9878, lng: 9.5773 },
  externalIdRegEx: /^((1\d{4}[1-9])|([2-9]\d{5}))$/,
});
