import { partner } from '../../templates/partner';

export default partner({
  title: 'Tavek Standortpartner',
  welcomeText: 'Willkommen bei der Tavek-Standortpartnerapp!',
  registerCountryDefaultId: 48,
  servicePartnersIsEnabled: true,
  lppTariffIsRequiredForValidation: true,
  lppEnableRegisterAsPrivate: true,
  lppEnableNewChargingStationsFromModelList: true,
  lppEnableStartStopTransaction: true,
  feedbackMailToEmail: 'standortpartner@tavek.example',
});
