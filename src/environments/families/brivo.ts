/** Brivo, Korvelin's billing service for site partners. */
import { AdHocTariffPrefix, OrderRfidMode } from '../../models/edition-enums';
import { headerLogoPath, locationHeaderPath } from '../edition-record';
import { businessConsents } from '../templates/consents';
import { sitePartner } from '../templates/partner';
import { korvelinCardHint, korvelinFirm } from './korvelin-common';

/**
 * Each entry is one line of the greeting. brivoLook sets no welcomeText, so a record that spreads
 * only brivoLook has to bring its own or take this one. brivo uses the array as its welcomeText,
 * and brivoOperations gets it by spreading brivo. Spreading copies the reference and not the
 * lines, so both hold the same array, and changing it in place would show in each. A different
 * greeting therefore belongs in a new array set after the spread.
 */
export const brivoGreeting = [
  'Brivo  – der Abrechnungsservice für Elektromobilität',
  'Installieren. Registrieren. Profitieren.',
  'eMobility einfach gemacht.',
];

/** Name, images and creditor of Brivo. */
export const brivoLook = {
  ...sitePartner,
  ...korvelinFirm,
  ...businessConsents,
  brandName: 'Korvelin Brivo Kundennummer',
  headerLogo: headerLogoPath('brivo'),
  locationHeader: locationHeaderPath('brivo'),
  jsonStorageUrl: 'https://files.lumaro.example',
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
  descriptionActivateRfid: korvelinCardHint,
  adHocTariffPrefix: AdHocTariffPrefix.DEFAULT_PREFIX,
  lppProductPrefix: 'KVR',
  lppDisableNewChargingStations: false,
  lppDisableTicketMenu: false,
  lppTariffIsRequiredForValidation: true,
  lppEnableStartStopTransaction: true,
};
