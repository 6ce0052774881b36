import { closedPartner } from '../../templates/partner';

export default closedPartner({
  title: 'Standortpartner Südhafen',
  welcomeText: 'Willkommen als Standortpartner der Hafenwerke',
});
