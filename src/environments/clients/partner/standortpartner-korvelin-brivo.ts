import { AdHocTariffPrefix } from '../../../models/edition-enums';
import { partner } from '../../templates/partner';

export default partner({
  title: 'Korvelin Brivo',
  welcomeText: [
    'Brivo  – der Abrechnungsservice für Elektromobilität',
    'Installieren. Registrieren. Profitieren.',
    'eMobility einfach gemacht.',
  ],
  cssTheme: 'theme-korvelin',
  jsonStorageUrl: 'https://files.korvelin.example/json',
  adHocTariffPrefix: AdHocTariffPrefix.DEFAULT_PREFIX,
  lppProductPrefix: 'KVR',
  lppTariffIsRequiredForValidation: true,
  lppDisableTicketMenu: true,
  faqUrl: 'https://www.korvelin.example/faq',
});
