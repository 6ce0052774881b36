import type { ClientEdition } from '@models/client-edition';
import {
  ActivateRfidMode,
  ClientId,
  FeedbackMode,
  KestoType,
  OrderRfidMode,
  RoamingIconPosition,
} from '@models/edition-enums';
import { DefaultMarkerColors, MarkerSvgFragments } from '@models/marker-svg';
import { DefaultGoogleMapsKey } from '@generated/build';

type Active = ClientEdition | undefined;
type Field = keyof ClientEdition;
type Value<F extends Field> = NonNullable<ClientEdition[F]>;

/** The field's value; unset, null, false, 0 and the empty text all give the default. */
function filled<F extends Field>(field: F): (edition: Active) => Value<F> | null;
function filled<F extends Field, D>(field: F, byDefault: D): (edition: Active) => Value<F> | D;
function filled<F extends Field>(field: F, byDefault: unknown = null) {
  return (edition: Active) => edition?.[field] || byDefault;
}

/** A switch that only `true` turns on. */
const on = (field: Field) => (edition: Active) => edition?.[field] === true;

/** A switch that is on until a record turns it off. */
const unlessOff = (field: Field) => (edition: Active) => (edition?.[field] ?? true) as boolean;

/** A switch that is on until a record turns it off, but off while no edition is active. */
const onWithEdition = (field: Field) => (edition: Active) =>
  !!edition && ((edition[field] ?? true) as boolean);

/** The field as the record has it. */
const stored =
  <F extends Field>(field: F) =>
  (edition: Active) =>
    edition?.[field];

/** Every setting of an edition with what holds when its record leaves it out. */
export const editionGetters = {
  getPrimaryColor: filled('primaryColor', '#1eb5ea'),
  getClientLogoPath: filled('headerLogo', 'assets/img/lumaro_logo.png'),
  getClientLocationPartnerWelcomeImage: (edition: Active) =>
    edition?.welcomeImage || editionGetters.getClientLogoPath(edition),
  getClientMarkerColors: filled('markerColors', DefaultMarkerColors),
  getClientMarkerRoamingIconPosition: filled('markerRoamingIconPosition', RoamingIconPosition.BELOW_CAR_ICON),
  getExternalIdRegEx: filled('externalIdRegEx', /^/),
  getMapCenter: filled('mapCenter', { lat: 50.960105, lng: 6.93146 }),
  getMapZoomLevel: filled('mapZoomLevel', 10),
  getOrderRfidIsEnabled: filled('orderRfidIsEnabled', OrderRfidMode.DISABLED),
  getActivateRfidIsEnabled: filled('activateRfidIsEnabled', ActivateRfidMode.DISABLED),
  getFeedbackIsEnabled: filled('feedbackIsEnabled', FeedbackMode.ENABLED),
  getGoogleMapsApiKey: filled('googleMapsApiKey', DefaultGoogleMapsKey),
  // The bonus programme is told the word "null" when there is no URL to call back.
  getAndChargeCallback: filled('andChargeCallbackUrl', 'null'),
  getDataPrivacyAttachmentLink: (edition: Active): Value<'dataPrivacyAttachmentLinks'> =>
    edition?.dataPrivacyAttachmentLinks ?? {},
  getLicensePlatePlaceholder: filled('licensePlatePlaceholder', 'K LM 2023E'),
  getLicensePlateRegex: filled('licensePlateRegExp', /^[A-ZÄÖÜ]{1,3} [A-Z]{1,2} [0-9]{1,4}E?$/),

  getLogoSubtitle: filled('logoSubtitle', ''),
  getRegisterMetaText: filled('registerMetaText', ''),
  getApiRoot: filled('apiRoot', ''),
  getDataPrivacyUrl: filled('dataPrivacyUrl', ''),
  getImprintUrl: filled('imprintUrl', ''),
  getContactUrl: filled('contactUrl', ''),
  getAGBUrl: filled('agbUrl', ''),
  getTariffUrl: filled('tariffUrl', ''),
  getBecomeCustomerUrl: filled('becomeCustomerUrl', ''),
  getExternalRfidOrderUrl: filled('externalRfidOrderUrl', ''),
  getDescriptionActivateRfid: filled('descriptionActivateRfid', ''),
  getEmployerInvitationEmailSubjectText: filled('employerInvitationEmailSubjectText', ''),
  getEmployerInvitationEmailBodyText: filled('employerInvitationEmailBodyText', ''),
  getEmployerInvitationEmailSignatureText: filled('employerInvitationEmailSignatureText', ''),
  getEmployerInvitationUrl: filled('employerInvitationUrl', ''),
  getEmailConfirmationInfoText: filled('emailConfirmInfoText', ''),

  getClientId: filled('id'),
  getClientType: filled('clientType'),
  getFaq: filled('faqUrl'),
  getOptionalMenuItem: filled('optionalMenuItem'),
  getOptionalMenuItemsGroup: filled('optionalMenuItemsGroup'),
  getRegisterUrl: filled('registerUrl'),
  getRegisterCountryDefaultId: filled('registerCountryDefaultId'),
  getJsonStorageUrl: filled('jsonStorageUrl'),
  getRelativeMarkerSize: filled('relativeMarkerSize'),
  getLppProductPrefix: filled('lppProductPrefix'),
  getAdHocTariffPrefix: filled('adHocTariffPrefix'),
  getQrcodePromotion: filled('qrcodePromotion'),
  getDiscountInfoText: filled('discountInfoText'),
  getIntroductionWizard: filled('introductionWizard'),
  getLocationFilterSettings: filled('locationFilterSettings'),
  getLegendEntrys: filled('legendEntrys'),
  getExternalContractCancellationUrl: filled('externalContractCancellationUrl'),
  getLppDisableNewLocation: filled('lppDisableNewLocation'),
  getLppDisableTariffChange: filled('lppDisableTariffChange'),
  getLppDisableNewChargingStations: filled('lppDisableNewChargingStations'),
  getLppDisableAdHocQrSticker: filled('lppDisableAdHocQrSticker'),
  getLppDisableChargingPointChanges: filled('lppDisableChargingPointChanges'),
  getLppDisableTicketMenu: filled('lppDisableTicketMenu'),
  getlppDisableEditChargingPointOperation: filled('lppDisableEditChargingPointOperation'),

  getExternalIdRequired: on('externalIdRequired'),
  getInAppBrowserConsentEnabled: on('inAppBrowserConsentEnabled'),
  getUseClusterMarkers: on('useClusterMarkers'),
  getAdhocForward: on('adhocForward'),
  getShortLinkHosts: filled('shortLinkHosts', []),
  getEnableBecomeCustomer: on('enableButtonBecomeCustomer'),
  getAndChargeStatus: on('andCharge'),
  getDeleteVatSpaces: on('vatDeleteSpaces'),
  getEnableEmployeeRefundSepaAccount: on('enableEmployeeRefundSepaAccount'),
  getFleetRegisterLicensePlateIsRequired: on('fleetRegisterLicensePlateIsRequired'),
  getFleetRegisterCostCentreRequired: on('fleetRegisterCostCentreRequired'),
  getEmployerInvitationCodesEnabled: on('employerInvitationCodesEnabled'),
  getEmployerInvitationEmailSubjectInvitationCode: on('employerInvitationEmailSubjectInvitationCode'),
  getEnableEmployeeReimbursementOverview: on('enableEmployeeReimbursementOverview'),
  getEnableEmployerReimbursementOverview: on('enableEmployerReimbursementOverview'),
  getEnableIndividualReimbursement: on('enableIndividualReimbursement'),
  getEnableHomechargerOverview: on('enableHomechargerOverview'),
  getDisableTerminateContract: on('disableTerminateContract'),
  getLppEnableFleetFeatures: on('lppEnableFleetFeatures'),
  getLppEnableNewChargingStationsFromModelList: on('lppEnableNewChargingStationsFromModelList'),
  getLppEnableStartStopTransaction: on('lppEnableStartStopTransaction'),
  getLppEnableRegisterAsPrivate: on('lppEnableRegisterAsPrivate'),
  isFeaturePushNotificationsEnabled: on('featurePushNotificationsEnabled'),

  getEnableExternalId: unlessOff('enableExternalId'),
  getEnableUseraccountPaymentMethods: unlessOff('enableUseraccountPaymentMethods'),
  getRegisterDayOfBirthIsEnabled: unlessOff('registerDayOfBirthIsEnabled'),
  getRegisterTelephoneIsEnabled: unlessOff('registerTelephoneIsEnabled'),
  getEditAccountIsEnabled: unlessOff('editAccountIsEnabled'),
  getCancelContractEnabled: unlessOff('cancelContractEnabled'),
  getEnableShowBills: unlessOff('enableShowBills'),
  getEnableUserGroups: unlessOff('enableUserGroups'),
  getShowFavoritesInSideMenu: unlessOff('showFavoritesInSideMenu'),
  getShowMyTransactionsInSideMenu: unlessOff('showMyTransactionsInSideMenu'),
  getShowChargeNowInSideMenu: unlessOff('showChargeNowInSideMenu'),
  getMarkerRoamingSymbol: unlessOff('markerRoamingSymbol'),
  getDataPrivacyEnabledStatus: unlessOff('dataPrivacyDialogEnabled'),

  getEmailConfirmIsEnabled: onWithEdition('emailConfirmIsEnabled'),
  getNFCIsEnabled: onWithEdition('nfcEnabled'),
  getPasswordForgottenIsEnabled: onWithEdition('passwordForgottenIsEnabled'),

  getRegisterIsEnabled: stored('registerIsEnabled'),
  getReservableIsEnabled: stored('reservableIsEnabled'),
  getShowPaymentInSideMenu: stored('showPaymentInSideMenu'),
  getShowAGBInSideMenu: stored('showAgbInSideMenu'),
  getLppTariffIsRequiredForValidation: stored('lppTariffIsRequiredForValidation'),
  getServicePartnersIsEnabled: stored('servicePartnersIsEnabled'),
  getAgreements: stored('agreements'),
  getAgreementSections: stored('agreementSections'),
  getKestoEnumType: stored('kestoType'),

  getCssTheme: (edition: Active) => (edition ? edition.cssTheme : ''),
  getFeedbackMailToEmail: (edition: Active) => (edition ? edition.feedbackMailToEmail : ''),
  getClientMarkerCarIcon: filled('markerCarIcon', MarkerSvgFragments.carIcon),
  getWelcomeText: ({ welcomeText }: Partial<ClientEdition> = {}): readonly string[] =>
    welcomeText ? [welcomeText].flat() : [],
  getDemoIsActivated: (edition: Active) => !!edition?.demoMode && /test\.|hdev/.test(edition.apiRoot),
  getEmployeeLoginIsEnabled: (edition: Active) =>
    edition?.kestoType === KestoType.B2C_AND_EMPLOYEE || edition?.kestoType === KestoType.EMPLOYEE_ONLY,
  /** These two editions have rules of their own; the one for trade fairs, whose id begins alike, has not. */
  isKorvelinBrivo: (edition: Active) =>
    edition?.id === ClientId.STANDORTPARTNER_KORVELIN_BRIVO ||
    edition?.id === ClientId.STANDORTPARTNER_KORVELIN_BRIVO_PLAYGROUND,
  hasIntroductionWizard: (edition: Active) => !!edition?.introductionWizard,
  getTariffZoneFilterEnabled: (edition: Active) =>
    edition?.locationFilterSettings?.useTariffZoneFilter === true,
} as const;

export type EditionGetters = {
  readonly [G in keyof typeof editionGetters]: () => ReturnType<(typeof editionGetters)[G]>;
};
