/*
 * Defines the shared settings of a utility's charging app as one plain object that editions can
 * spread. Self-service for accounts, bills, payment methods and cards is switched off, and links
 * to the utility's own website take its place. The map tells its own stations from partner
 * stations in three places that have to agree: marker colours, legend rows and operator filter.
 * The address, privacy links and introduction slides are prepared above the object and used inside
 * it.
 */
import {
  ActivateRfidMode,
  ClientType,
  FeedbackMode,
  OrderRfidMode,
  RoamingIconPosition,
} from '../../models/edition-enums';
import { MarkerCarIcon, MarkerRoamingIcon } from '../../models/marker-svg';
import { creditor, headerLogoPath } from '../edition-record';
import { invitations } from '../templates/employer';
import { operatorFilter } from '../templates/filters';
import { legendRows } from '../templates/legends';
import { markerColorsWithRoaming } from '../templates/marker-colors';

/**
 * Has no slash at the end, because each use appends a path that starts with one. The tariff page
 * is used twice, for becoming a customer and for viewing tariffs.
 */
const site = 'https://www.haldenwerk.example';

/**
 * The three consents share one label and one page and differ only in the anchor:
 * privacyNote('karte') ends in /datenschutz#karte. The anchors have to exist on that page for a
 * link to land on its section.
 */
const privacyNote = (part: string) => ({ label: 'Datenschutzhinweise', url: `${site}/datenschutz#${part}` });

/**
 * Each entry is a pair of headline and text, read by position. The picture is not listed but
 * follows from the place in the list: index 0 gives introduction-wizard-1.png and index 5 gives
 * introduction-wizard-6.png. Reordering the pairs therefore moves the texts but not the pictures,
 * and an inserted slide shifts the pictures of all later ones and needs an
 * introduction-wizard-7.png.
 */
const slides = [
  [
    'Alle Ladestationen auf einen Blick.',
    'Finden Sie Ladestationen auf der Karte, über die Suche oder mit Filtern.',
  ],
  [
    'Welche Ladestation passt am besten.',
    'Sehen Sie sich die Einzelheiten an und merken Sie sich Ihre Favoriten.',
  ],
  [
    'Ladetarif ansehen und das Laden per App starten.',
    'Prüfen Sie Ihren Tarif und starten Sie das Laden an den öffentlichen Haldenwerk-Stationen per App.',
  ],
  ['Schon fertig?', 'Den Stand Ihres Ladevorgangs sehen Sie jederzeit in der App.'],
  [
    'Informationen zum Start und Ende des Ladevorgangs.',
    'Eine Push-Benachrichtigung sagt Ihnen, wann das Laden beginnt und endet.',
  ],
  ['Praktische Ladeübersicht.', 'Alle vergangenen Ladevorgänge und ihre Kosten finden Sie an einem Ort.'],
];

/** The utility Haldenwerk, whose customers join, pay and leave on its own site. */
export const haldenwerk = {
  ...creditor('Haldenwerk Energie AG', 'Zechenweg 3, 50997 Haldenried', 'DE36ZZZ09999999902'),
  ...invitations,
  clientType: ClientType.ENDNUTZER,
  brandName: 'Haldenwerk Vertragsnummer',
  headerLogo: headerLogoPath('haldenwerk'),
  introductionWizard: {
    slides: slides.map(([headline, text], at) => ({
      headline,
      text,
      image: `introduction-wizard-${at + 1}.png`,
    })),
  },

  mapCenter: { lat: 50.9391, lng: 6.9562 },
  mapZoomLevel: 18,
  relativeMarkerSize: 0.7,
  markerColors: markerColorsWithRoaming(
    { available: '#eb6626', occupied: '#000460', other: '#949494', faulted: '#cd0045' },
    { available: '#258875' },
  ),
  markerCarIcon: MarkerCarIcon.BRANDED_6,
  markerRoamingIcon: MarkerRoamingIcon.BRANDED_1,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  useClusterMarkers: false,
  legendEntrys: [
    ...legendRows({
      available: 'Verfügbar (Haldenwerk)',
      occupied: 'Belegt (Haldenwerk)',
      other: 'Unbekannt (Haldenwerk)',
      faulted: 'Außer Betrieb (Haldenwerk)',
    }),
    ...legendRows(
      {
        available: 'Verfügbar (Partner Betreiber)',
        occupied: 'Belegt (Partner Betreiber)',
        other: 'Unbekannt (Partner Betreiber)',
        faulted: 'Außer Betrieb (Partner Betreiber)',
      },
      { isRoaming: true },
    ),
  ],
  locationFilterSettings: operatorFilter(
    { Haldenwerk: ['VEL', 'HAL'], 'Haldenwerk öffentlich': ['VEL'] },
    'Partner Betreiber',
  ),

  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: false,
  passwordForgottenIsEnabled: false,
  enableButtonBecomeCustomer: true,
  becomeCustomerUrl: `${site}/tarife`,
  dataPrivacyDialogEnabled: true,
  inAppBrowserConsentEnabled: true,
  dataPrivacyAttachmentLinks: {
    googleConsent: privacyNote('karte'),
    notificationConsent: privacyNote('nachrichten'),
    sentryConsent: privacyNote('fehleranalyse'),
  },

  tariffUrl: `${site}/tarife`,
  contactUrl: `${site}/kontakt`,
  imprintUrl: `${site}/impressum`,
  showAgbInSideMenu: true,
  feedbackIsEnabled: FeedbackMode.DISABLED,

  editAccountIsEnabled: false,
  externalContractCancellationUrl: `${site}/kontakt/vertrag`,
  enableShowBills: false,
  enableUseraccountPaymentMethods: false,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  nfcEnabled: false,
  featurePushNotificationsEnabled: false,
  discountInfoText: 'Etwaige Rabatte werden auf Ihrer nächsten Abrechnung berücksichtigt.',
};
