import type {
  ActivateRfidMode,
  AdHocTariffPrefix,
  AgreementSectionType,
  AgreementType,
  ClientListSorting,
  ClientType,
  FeedbackMode,
  KestoType,
  MarkerStatusColor,
  OrderRfidMode,
  RoamingIconPosition,
  VehicleIcon,
} from './edition-enums';
import type { IconName } from './icon-names';
import type { ConnectorStandard } from './connector-enums';
import type { ConsentType } from './consent-type';
import type { OperatorGroup } from './location-filter';
import type { MapStyle } from './map-style';
import type { MarkerCarIcon, MarkerRoamingIcon, Rgb } from './marker-svg';
import type { PageName } from './page-name';
import type { SourceText } from './source-text';

/** Everything that differs between editions; a field that a record leaves out takes its getter's default. */
export interface ClientEdition {
  // Identity, API access and outside services
  readonly id: string;
  readonly title: string;
  readonly clientType: ClientType;
  /** 32 hexadecimal digits; stands in every URL of the REST API. */
  readonly apiKey: string;
  /** URL of a host, without a slash at its end. */
  readonly apiRoot: string;
  readonly brandName?: SourceText;
  readonly sentry?: SentryOptions;
  readonly jsonStorageUrl?: string;
  readonly googleMapsApiKey?: string | null;
  readonly demoMode?: boolean;

  // Theme, branding and first use
  readonly cssTheme?: string;
  readonly primaryColor?: string;
  readonly headerLogo?: string;
  readonly logo?: string;
  readonly logoSubtitle?: SourceText;
  readonly welcomeImage?: string;
  readonly welcomeText?: SourceText | readonly SourceText[];
  readonly locationHeader?: string;
  readonly locationHeaderRoaming?: string;
  readonly introductionWizard?: IntroductionWizard;

  // SEPA creditor
  readonly sepaCompany?: string | null;
  readonly sepaAddress?: string | null;
  readonly sepaId?: string | null;

  // Map and markers
  readonly mapCenter?: { readonly lat: number; readonly lng: number };
  readonly mapZoomLevel?: number;
  readonly markerColors?: MarkerColors;
  readonly markerCarIcon?: MarkerCarIcon;
  readonly markerRoamingIcon?: MarkerRoamingIcon;
  readonly markerRoamingIconPosition?: RoamingIconPosition;
  readonly markerRoamingSymbol?: boolean;
  readonly relativeMarkerSize?: number;
  readonly useClusterMarkers?: boolean;
  readonly legendEntrys?: readonly LegendEntry[];
  readonly locationFilterSettings?: LocationFilterSettings;

  // Registration, sign-in and consent
  readonly registerIsEnabled: boolean;
  readonly registerUrl?: string;
  readonly registerCountryDefaultId?: number;
  readonly registerDayOfBirthIsEnabled?: boolean;
  readonly registerTelephoneIsEnabled?: boolean;
  readonly registerMetaText?: SourceText;
  readonly emailConfirmIsEnabled?: boolean;
  readonly emailConfirmInfoText?: SourceText;
  readonly passwordForgottenIsEnabled?: boolean;
  readonly enableExternalId?: boolean;
  readonly externalIdRequired?: boolean;
  readonly externalIdRegEx?: RegExp;
  readonly licensePlatePlaceholder?: string;
  readonly licensePlateRegExp?: RegExp;
  readonly fleetRegisterLicensePlateIsRequired?: boolean;
  readonly fleetRegisterCostCentreRequired?: boolean;
  readonly agreements?: readonly AgreementEntry[];
  readonly agreementSections?: readonly AgreementSectionEntry[];
  readonly vatDeleteSpaces?: boolean;
  readonly enableButtonBecomeCustomer?: boolean;
  readonly becomeCustomerUrl?: string;
  readonly dataPrivacyDialogEnabled?: boolean;
  readonly dataPrivacyAttachmentLinks?: Readonly<Partial<Record<ConsentType, OutsideLink>>>;
  readonly inAppBrowserConsentEnabled?: boolean;

  // Side menu, links and feedback
  readonly faqUrl?: string;
  readonly tariffUrl?: string;
  readonly contactUrl?: string;
  readonly agbUrl?: string;
  readonly showAgbInSideMenu?: boolean;
  readonly imprintUrl?: string;
  readonly dataPrivacyUrl?: string;
  readonly showPaymentInSideMenu?: boolean;
  readonly showFavoritesInSideMenu?: boolean;
  readonly showMyTransactionsInSideMenu?: boolean;
  readonly showChargeNowInSideMenu?: boolean;
  readonly feedbackIsEnabled?: FeedbackMode;
  readonly feedbackMailToEmail?: string;
  readonly optionalMenuItem?: OptionalMenuItem;
  readonly optionalMenuItemsGroup?: readonly OptionalMenuGroupItem[];

  // Account, RFID cards and payment
  readonly editAccountIsEnabled?: boolean;
  readonly cancelContractEnabled?: boolean;
  readonly disableTerminateContract?: boolean;
  readonly externalContractCancellationUrl?: string;
  readonly enableShowBills?: boolean;
  readonly enableUseraccountPaymentMethods?: boolean;
  readonly enableEmployeeRefundSepaAccount?: boolean;
  readonly enableUserGroups?: boolean;
  readonly orderRfidIsEnabled?: OrderRfidMode;
  readonly activateRfidIsEnabled?: ActivateRfidMode;
  readonly descriptionActivateRfid?: SourceText;
  readonly externalRfidOrderUrl?: string;
  readonly andCharge?: boolean;
  readonly andChargeCallbackUrl?: string;

  // Charging
  readonly nfcEnabled?: boolean;
  readonly adhocForward?: boolean;
  /** Of the links on the charging points' stickers; the first is the one that is shown. */
  readonly shortLinkHosts?: readonly string[];
  readonly reservableIsEnabled?: boolean;
  readonly discountInfoText?: SourceText;
  readonly qrcodePromotion?: QrcodePromotion;
  /** Opens the promotion service to the app: 44 letters and digits. */
  readonly promotionToken?: string;
  readonly featurePushNotificationsEnabled?: boolean;

  // Employer and employee mode
  readonly kestoType?: KestoType;
  readonly employerInvitationCodesEnabled?: boolean;
  readonly employerInvitationEmailSubjectText?: SourceText;
  readonly employerInvitationEmailSubjectInvitationCode?: boolean;
  readonly employerInvitationEmailBodyText?: SourceText;
  readonly employerInvitationEmailSignatureText?: SourceText;
  readonly employerInvitationUrl?: string;
  readonly enableEmployeeReimbursementOverview?: boolean;
  readonly enableEmployerReimbursementOverview?: boolean;
  readonly enableIndividualReimbursement?: boolean;
  readonly enableHomechargerOverview?: boolean;

  // Site partners
  readonly servicePartnersIsEnabled?: boolean;
  readonly lppDisableNewLocation?: boolean;
  readonly lppDisableTariffChange?: boolean;
  readonly lppDisableNewChargingStations?: boolean;
  readonly lppDisableAdHocQrSticker?: boolean;
  readonly lppDisableChargingPointChanges?: boolean;
  readonly lppDisableEditChargingPointOperation?: boolean;
  readonly lppDisableTicketMenu?: boolean;
  readonly lppEnableStartStopTransaction?: boolean;
  readonly lppEnableNewChargingStationsFromModelList?: boolean;
  readonly lppEnableFleetFeatures?: boolean;
  readonly lppEnableRegisterAsPrivate?: boolean;
  readonly lppTariffIsRequiredForValidation?: boolean;
  readonly lppProductPrefix?: string;
  readonly adHocTariffPrefix?: AdHocTariffPrefix;

  /** Its own wordings. */
  readonly texts?: ClientTexts;
}

/** What an app knows of each of its editions: enough for the list from which its user picks one. */
export type ClientEntry = Pick<ClientEdition, 'id' | 'title' | 'logo' | 'mapCenter'>;

export interface SentryOptions {
  readonly sentryIsActive: boolean;
  readonly sentryDsn: string;
  /** The release that every crash report names. */
  readonly appVersion: string;
}

export type MarkerColors = Readonly<Record<MarkerStatusColor, Rgb>> &
  Readonly<Record<string, Rgb | null | undefined>>;

export interface LegendEntry {
  readonly iconVehile: VehicleIcon;
  readonly iconStatus: MarkerStatusColor;
  readonly isRoaming: boolean;
  readonly status: SourceText;
  readonly subStatus?: SourceText;
}

export interface LocationFilterSettings {
  readonly useTariffZoneFilter?: boolean;
  readonly operatorFilter?: { readonly operators: readonly OperatorGroup[] };
  readonly connectorStandards?: readonly ConnectorStandard[];
}

export interface IntroductionWizard {
  /** An image is a file name below "/assets/introduction-wizard/". */
  readonly slides: readonly {
    readonly headline: SourceText;
    readonly text: SourceText;
    readonly image: string;
  }[];
}

export interface OptionalMenuItem {
  readonly title: SourceText;
  readonly url: string;
  readonly icon?: IconName;
}

export interface OptionalMenuGroupItem {
  readonly label: SourceText;
  readonly icon?: IconName;
  /** Shown only to signed-in users. */
  readonly showIsAuthenticated?: boolean;
  readonly externalUrl?: string;
  readonly internalRoute?: PageName;
}

export interface OutsideLink {
  readonly label: SourceText;
  readonly url: string;
}

export interface QrcodePromotion {
  readonly title: SourceText;
  readonly body: SourceText;
  readonly url: string;
}

export interface AgreementEntry {
  /** An agreement without a type is shown and sent nowhere. */
  readonly type?: AgreementType;
  readonly section?: AgreementSectionType;
  readonly text: SourceText;
  readonly required?: boolean;
  readonly order?: number;
}

export interface AgreementSectionEntry {
  readonly type: AgreementSectionType;
  readonly title: SourceText;
  readonly subtitle?: readonly SourceText[];
  readonly order?: number;
}

/** One installable app: a single edition, or a network app whose user first picks one of several. */
export interface AppConfiguration {
  readonly id: string;
  readonly applicationName: string;
  readonly clients: readonly ClientEntry[];
  /** The edition that this run serves. */
  readonly activeClient?: ClientEdition;
  /** Its API root and key serve a network app while no edition is active. */
  readonly networkClient?: ClientEdition;
  /** A network's own operator code: its locations are not drawn as roaming locations. */
  readonly ownOperatorId?: string;
  readonly deactivated?: boolean;
  readonly deactivatedTitle?: string;
  readonly deactivatedText?: string;
  readonly deactivatedLinkText?: string;
  readonly alternativeAppIdAndroid?: string;
  readonly alternativeAppIdIos?: string;
  readonly mapStyles?: readonly MapStyle[];
  readonly clientlistSorting?: ClientListSorting;
}

/** Wordings of an edition's own, by the text that they replace. */
export interface ClientTexts {
  /** In the installed app. */
  readonly App: Readonly<Record<string, string>>;
  /** In a browser, on a desktop or on a phone. */
  readonly WebApp: Readonly<Record<string, string>>;
}
