import { ActivateRfidMode, ClientType, FeedbackMode, RoamingIconPosition } from '../../models/edition-enums';
import { locationHeaderPath } from '../edition-record';
import { privacySection } from '../templates/consents';
import { openOperations } from '../templates/partner';

/** The Dutch wholesaler Tavek, whose site partners pick stations from a catalogue and name a service partner. */
export const tavek = {
  ...openOperations,
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Klantreferentie',
  locationHeader: locationHeaderPath('tavek'),
  mapCenter: { lat: 51.3704, lng: 6.1724 },
  markerRoamingIconPosition: RoamingIconPosition.BELOW_CAR_ICON,
  registerIsEnabled: true,
  registerCountryDefaultId: 154,
  agreementSections: [privacySection('Privacybeleid')],
  dataPrivacyDialogEnabled: true,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  servicePartnersIsEnabled: true,
  lppDisableChargingPointChanges: true,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
  lppEnableRegisterAsPrivate: true,
  lppEnableNewChargingStationsFromModelList: true,
  lppTariffIsRequiredForValidation: true,
};
