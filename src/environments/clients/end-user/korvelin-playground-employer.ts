import { ClientType, KestoType } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath } from '../../edition-record';

export default (id: string): EditionFields => ({
  title: 'Korvelin Arbeitgeber',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Externe Kundennummer',
  cssTheme: 'theme-korvelin',
  headerLogo: headerLogoPath(id),
  registerIsEnabled: true,
  kestoType: KestoType.EMPLOYER_ONLY,
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Einladungscode:',
  employerInvitationEmailSubjectInvitationCode: true,
  employerInvitationEmailBodyText: 'Hier könnte ein Einleitungssatz für die Mitarbeitereinladung stehen.',
  employerInvitationEmailSignatureText: 'Dies ist eine Beispielsignatur.',
  employerInvitationUrl: 'https://korvelin-playground-employee.laden.example',
  enableEmployeeReimbursementOverview: true,
  enableEmployerReimbursementOverview: true,
  enableIndividualReimbursement: true,
  enableHomechargerOverview: true,
  enableUserGroups: false,
  optionalMenuItem: { title: 'Hilfe', url: 'https://www.korvelin.example/hilfe' },
});
