import { ClientType } from '../../../models/edition-enums';
import { type EditionFields, logoPath, look } from '../../edition-record';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...closedOperations,
  title: 'Standortpartner Nordhafen',
  clientType: ClientType.STANDORTPARTNER,
  logo: logoPath(id),
  welcomeText: 'Willkommen als Standortpartner der Hafenwerke',
  registerIsEnabled: false,
});
