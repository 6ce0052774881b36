import { partnerNetwork } from '../../templates/partner';

export default partnerNetwork;
