import type { EditionFields } from '../../edition-record';
import { brivoOperations } from '../../families/brivo';

export default (): EditionFields => ({
  ...brivoOperations,
  title: 'Korvelin Brivo',
  showFavoritesInSideMenu: false,
  showChargeNowInSideMenu: false,
  lppDisableNewLocation: false,
});
