import type { EditionFields } from '../../edition-record';
import { brivoOperations } from '../../families/korvelin';

export default (): EditionFields => ({
  ...brivoOperations,
  title: 'Korvelin Brivo (Test)',
  cssTheme: 'theme-brivo-playground',
  lppEnableFleetFeatures: true,
});
