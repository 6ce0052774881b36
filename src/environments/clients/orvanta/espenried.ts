/*
 * Orvanta edition with eight-digit external ids starting with 10–29, 41–45, 47 or 49.
 */
import { orvantaMember } from '../../families/orvanta';

export default orvantaMember({
  title: 'Stadtwerke Espenried GmbH',
  creditor: ['Stadtwerke Espenried GmbH', 'Am Wasserturm 1, 86999 Espenried', 'DE19STW09999990169'],
  mapCenter: { lat: 48.2668, lng: 10.8307 },
  externalIdRegEx: /^(([12][0-9])|(4[1234579]))\d{6}$/,
});
