/** The hardware maker Korvelin: its apps for drivers, employers and employees, and Brivo for site partners. */
import {
  ActivateRfidMode,
  AdHocTariffPrefix,
  ClientType,
  FeedbackMode,
  KestoType,
  OrderRfidMode,
} from '../../models/edition-enums';
import { creditor, headerLogoPath, locationHeaderPath, look } from '../edition-record';
import { businessConsents } from '../templates/consents';

const maker = {
  ...creditor('Korvelin Services GmbH', 'Werkstraße 18, 04998 Korvelsdorf', 'DE63ZZZ09999999901'),
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  mapCenter: { lat: 51.3452, lng: 12.3891 },
};

const cardHint =
  'Hinweis: Bitte bestellen oder registrieren Sie zuvor Ihre RFID-Karten über den Button "RFID-Karten bestellen". Sollten Sie dies bereits getan haben, jedoch hier nicht weiterkommen, wenden Sie sich bitte an support@korvelin.example.';

export const korvelinDriver = {
  ...maker,
  ...look('korvelin'),
  clientType: ClientType.ENDNUTZER,
  brandName: 'Korvelin Kundennummer',
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  descriptionActivateRfid: cardHint,
  feedbackIsEnabled: FeedbackMode.DISABLED,
  faqUrl: 'https://www.korvelin.example/faq',
  optionalMenuItem: { title: 'KORVELIN.EXAMPLE', url: 'https://www.korvelin.example' },
};

export const korvelinEmployee = {
  ...korvelinDriver,
  kestoType: KestoType.EMPLOYEE_ONLY,
  brandName: 'Personalnummer',
  showChargeNowInSideMenu: false,
};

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

export const brivoGreeting = [
  'Brivo  – der Abrechnungsservice für Elektromobilität',
  'Installieren. Registrieren. Profitieren.',
  'eMobility einfach gemacht.',
];

/** Name, pictures and creditor of Brivo. */
export const brivoLook = {
  ...maker,
  ...businessConsents,
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Korvelin Brivo Kundennummer',
  headerLogo: headerLogoPath('brivo'),
  locationHeader: locationHeaderPath('brivo'),
  jsonStorageUrl: 'https://files.lumaro.example',
  feedbackIsEnabled: FeedbackMode.ENABLED,
};

/** Brivo as Korvelin itself shows it. */
export const brivo = {
  ...brivoLook,
  cssTheme: 'theme-brivo',
  welcomeText: brivoGreeting,
  feedbackMailToEmail: 'brivo@korvelin.example',
  faqUrl: 'https://www.korvelin.example/brivo/faq',
  agbUrl: 'https://www.korvelin.example/brivo/nutzungsbedingungen.pdf',
  lppDisableTariffChange: true,
};

/** Brivo with all that its site partners work with. */
export const brivoOperations = {
  ...brivo,
  emailConfirmIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  descriptionActivateRfid: cardHint,
  adHocTariffPrefix: AdHocTariffPrefix.DEFAULT_PREFIX,
  lppProductPrefix: 'KVR',
  lppDisableNewChargingStations: false,
  lppDisableTicketMenu: false,
  lppTariffIsRequiredForValidation: true,
  lppEnableStartStopTransaction: true,
};
