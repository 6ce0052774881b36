import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import {
  businessConfirmation,
  businessSection,
  privacyAcceptance,
  termsSection,
} from '../../templates/consents';
import { ownNotFree, shortLegend } from '../../templates/legends';
import { openOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Lumaro GmbH', 'Musterstraße 1, 12345 Musterstadt', 'DE98ZZZ09999999999'),
  ...openOperations,
  title: 'Lumaro Partner-Showcase',
  brandName: 'lumaro Kundennummer',
  jsonStorageUrl: 'https://files.lumaro.example',
  cssTheme: id,
  headerLogo: headerLogoPath('lumaro-showcase'),
  welcomeText: 'Willkommen im Lumaro-Showcase für Standortpartner!',
  mapCenter: { lat: 51.3452, lng: 12.3891 },
  useClusterMarkers: true,
  legendEntrys: shortLegend('NON-Roaming', 'Roaming', ownNotFree),
  registerIsEnabled: true,
  agreements: [privacyAcceptance, businessConfirmation],
  agreementSections: [termsSection('Datenschutzerklärung'), businessSection()],
  vatDeleteSpaces: true,
  faqUrl: 'https://support.lumaro.example/faq',
  showAgbInSideMenu: true,
  showFavoritesInSideMenu: false,
  feedbackMailToEmail: 'demo@lumaro.example',
  optionalMenuItem: { title: 'Tarifvergleich', url: 'https://www.lumaro.example/tarifvergleich' },
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
  lppEnableRegisterAsPrivate: true,
  lppTariffIsRequiredForValidation: true,
  lppProductPrefix: 'ZTX',
});
