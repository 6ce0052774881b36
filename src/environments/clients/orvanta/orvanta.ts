/*
 * Builds a fresh field set from orvantaNetwork; keys written after the spread replace its values.
 */
import type { EditionFields } from '../../edition-record';
import { orvantaFilter, orvantaNetwork } from '../../families/orvanta';

export default (): EditionFields => ({
  ...orvantaNetwork,
  title: '',
  brandName: '',
  locationFilterSettings: orvantaFilter('Roaming'),
});
