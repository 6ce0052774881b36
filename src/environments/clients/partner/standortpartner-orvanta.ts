import { ClientType } from '../../../models/edition-enums';
import { networkRecord } from '../../templates/network-record';

export default networkRecord(ClientType.STANDORTPARTNER, { registerIsEnabled: false });
