import { ClientType, KestoType } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath } from '../../edition-record';

export default (id: string): EditionFields => ({
  title: 'Korvelin Arbeitnehmer',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Personalnummer',
  cssTheme: 'theme-korvelin',
  headerLogo: headerLogoPath(id),
  registerIsEnabled: true,
  kestoType: KestoType.EMPLOYEE_ONLY,
  enableEmployeeReimbursementOverview: true,
  enableIndividualReimbursement: true,
  enableHomechargerOverview: true,
  enableEmployeeRefundSepaAccount: true,
  optionalMenuItem: { title: 'Hilfe', url: 'https://www.korvelin.example/hilfe' },
});
