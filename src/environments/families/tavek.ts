import { ActivateRfidMode, RoamingIconPosition } from '../../models/edition-enums';
import { locationHeaderPath } from '../edition-record';
import { privacySection } from '../templates/consents';
import { openOperations, sitePartner } from '../templates/partner';

/** The Dutch wholesaler Tavek, whose site partners pick stations from a catalogue and name a service partner. */
export const tavek = {
  ...sitePartner,
  ...openOperations,
  brandName: 'Klantreferentie',
  locationHeader: locationHeaderPath('tavek'),
  mapCenter: { lat: 51.3704, lng: 6.1724 },
  markerRoamingIconPosition: RoamingIconPosition.BELOW_CAR_ICON,
  registerIsEnabled: true,
  registerCountryDefaultId: 154,
  agreementSections: [privacySection('Privacybeleid')],
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  servicePartnersIsEnabled: true,
  lppDisableChargingPointChanges: true,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
  lppEnableRegisterAsPrivate: true,
  lppEnableNewChargingStationsFromModelList: true,
  lppTariffIsRequiredForValidation: true,
};
