/** Korvelin's apps for drivers, employers and employees. */
import { ClientType, FeedbackMode, KestoType, OrderRfidMode } from '../../models/edition-enums';
import { logoPath, look } from '../edition-record';
import { korvelinCardHint, korvelinFirm } from './korvelin-common';

/**
 * Fields apply in order: the firm's, then the look's, then those written here. The employee and
 * employer records spread this one, so a change here reaches both unless they set the field
 * themselves.
 */
export const korvelinDriver = {
  ...korvelinFirm,
  ...look('korvelin'),
  clientType: ClientType.ENDNUTZER,
  brandName: 'Korvelin Kundennummer',
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  descriptionActivateRfid: korvelinCardHint,
  feedbackIsEnabled: FeedbackMode.DISABLED,
  feedbackMailToEmail: 'support@korvelin.example',
  faqUrl: 'https://www.korvelin.example/faq',
  logo: logoPath('korvelin'),
  optionalMenuItem: { title: 'KORVELIN.EXAMPLE', url: 'https://www.korvelin.example' },
};

/**
 * The spread has to stay first, so that 'Personalnummer' replaces the driver's 'Korvelin
 * Kundennummer'.
 */
export const korvelinEmployee = {
  ...korvelinDriver,
  kestoType: KestoType.EMPLOYEE_ONLY,
  brandName: 'Personalnummer',
  showChargeNowInSideMenu: false,
};

/**
 * Keeps the driver's brandName, unlike the employee record, and mainly switches off what the
 * driver record leaves unset.
 */
export const korvelinEmployer = {
  ...korvelinDriver,
  kestoType: KestoType.EMPLOYER_ONLY,
  showChargeNowInSideMenu: false,
  showFavoritesInSideMenu: false,
  showMyTransactionsInSideMenu: false,
  enableShowBills: false,
  enableUseraccountPaymentMethods: false,
  disableTerminateContract: true,
};
