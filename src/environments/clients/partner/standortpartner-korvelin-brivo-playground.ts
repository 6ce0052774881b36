import type { EditionFields } from '../../edition-record';
import { brivoOperations } from '../../families/brivo';

export default (): EditionFields => ({
  ...brivoOperations,
  title: 'Korvelin Brivo (Test)',
  cssTheme: 'theme-brivo-playground',
  lppDisableChargingPointChanges: false,
  lppEnableFleetFeatures: true,
});
