import { ClientType, FeedbackMode } from '../../models/edition-enums';

/** What holds for every edition for site partners whose record says nothing else. */
export const sitePartner = {
  clientType: ClientType.STANDORTPARTNER,
  mapZoomLevel: 10,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
};

/** The switches of a site partner who looks at the locations while somebody else runs them. */
export const closedOperations = {
  lppDisableNewLocation: true,
  lppDisableTariffChange: true,
  lppDisableNewChargingStations: true,
  lppDisableChargingPointChanges: true,
  lppDisableAdHocQrSticker: true,
};

/** Says outright what leaving the switches out means: the partner runs the locations. */
export const openOperations = {
  lppDisableNewLocation: false,
  lppDisableTariffChange: false,
  lppDisableNewChargingStations: false,
  lppDisableChargingPointChanges: false,
  lppDisableAdHocQrSticker: false,
};
