/*
 * Builds an end-user edition record with fixed theme and logo names, taking no id. Its two extra
 * menu parts are a single link to questions and prices and a group for ordering a card.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields } from '../../edition-record';

/**
 * Used for both externalRfidOrderUrl and the menu entry, so the two cannot drift apart.
 */
const cardOrder = 'https://www.quillon.example/ladekarte';

/**
 * Without an id parameter, the theme and logo stay the same whatever a caller passes.
 */
export default (): EditionFields => ({
  ...creditor('Quillon Energie GmbH', 'Am Umspannwerk 4, 04999 Quillau', 'DE98ZZZ09999999999'),
  title: 'Quillon',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Quillon Kundennummer',
  cssTheme: 'theme-quillon',
  headerLogo: 'assets/img/quillon_logo.png',
  registerIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'app@quillon.example',
  registerCountryDefaultId: 61,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: true,
  mapCenter: { lat: 51.34, lng: 12.37 },
  mapZoomLevel: 10,
  dataPrivacyDialogEnabled: true,
  optionalMenuItem: {
    title: 'FAQ / Preise',
    icon: 'ios-help-circle-outline',
    url: 'https://www.quillon.example/laden',
  },
  externalRfidOrderUrl: cardOrder,
  optionalMenuItemsGroup: [
    { label: 'RFID-Karte bestellen', icon: 'lm-blank', showIsAuthenticated: true, externalUrl: cardOrder },
  ],
});
