import type { EditionFields } from '../../edition-record';
import { brivoOperations } from '../../families/korvelin';

export default (): EditionFields => ({
  ...brivoOperations,
  title: 'Korvelin Brivo',
  showFavoritesInSideMenu: false,
  showChargeNowInSideMenu: false,
  lppDisableNewLocation: false,
});
