import { closedPartner } from '../../templates/partner';

export default closedPartner({
  title: 'Standortpartner Nordhafen',
  welcomeText: 'Willkommen als Standortpartner der Hafenwerke',
});
