import { ClientType, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...creditor('Velmara Mobilität GmbH', 'Kanalstraße 12, 23999 Velmar', 'DE12ZZZ09999999998'),
  title: 'Velmara',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Externe Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id),
  registerIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  kestoType: KestoType.B2C_AND_EMPLOYEE,
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Unsere E-Mobility App: Mitarbeiter Einladung',
  employerInvitationEmailBodyText: 'Hier könnte ein Einleitungssatz für die Mitarbeitereinladung stehen.',
  employerInvitationUrl: 'https://velmara.laden.example',
  enableEmployeeReimbursementOverview: true,
  enableEmployerReimbursementOverview: true,
  enableIndividualReimbursement: true,
  enableHomechargerOverview: true,
  enableEmployeeRefundSepaAccount: true,
  showPaymentInSideMenu: true,
});
