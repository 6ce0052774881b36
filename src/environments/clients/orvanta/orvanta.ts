import type { EditionFields } from '../../edition-record';
import { network, networkFilter } from '../../templates/orvanta-member';

export default (): EditionFields => ({
  ...network,
  title: '',
  brandName: '',
  locationFilterSettings: networkFilter('Roaming'),
});
