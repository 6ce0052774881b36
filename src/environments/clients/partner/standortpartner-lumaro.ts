import { ActivateRfidMode, AdHocTariffPrefix, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields } from '../../edition-record';
import { businessConsents } from '../../templates/consents';

/** Our own app for site partners, in which every operation is open. */
import { sitePartner } from '../../templates/partner';

export default (): EditionFields => ({
  ...sitePartner,
  ...creditor('Lumaro GmbH', 'Musterstraße 1, 12345 Musterstadt', 'DE98ZZZ09999999999'),
  ...businessConsents,
  title: 'Lumaro Standortpartner',
  brandName: 'Kundennummer',
  welcomeText: 'Willkommen bei der Lumaro-Standortpartnerapp!',
  jsonStorageUrl: 'https://files.lumaro.example',
  mapCenter: { lat: 51.34, lng: 12.37 },
  registerIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  servicePartnersIsEnabled: true,
  adHocTariffPrefix: AdHocTariffPrefix.DEFAULT_PREFIX,
  lppProductPrefix: 'KVR',
  lppEnableStartStopTransaction: true,
  lppEnableNewChargingStationsFromModelList: true,
  lppEnableFleetFeatures: true,
  lppEnableRegisterAsPrivate: true,
});
