import { OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { partnerTrial } from '../../families/lumaro-partner-demo';

export default (): EditionFields => ({
  ...partnerTrial,
  title: 'Standortpartner Entwicklung',
  emailConfirmInfoText:
    'Wir haben Ihnen einen Bestätigungscode an Ihre E-Mail Adresse geschickt. Für eine Vollständige Aktivierung ihres Accounts, müssen Sie diesen Bestätigungscode hier eingeben.',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  lppDisableNewLocation: false,
  lppDisableNewChargingStations: false,
  lppEnableNewChargingStationsFromModelList: true,
});
