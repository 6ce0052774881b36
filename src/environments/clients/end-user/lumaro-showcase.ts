/*
 * Builds the settings of the Lumaro Showcase edition, which turns on many optional features at
 * once: cluster markers, side menu entries, a further menu item, and ordering and activating RFID
 * cards. It does not use look, so theme, logos and location header are set one by one. The sample
 * creditor is spread first and the edition's own fields follow.
 */
import {
  ActivateRfidMode,
  ClientType,
  FeedbackMode,
  OrderRfidMode,
  RoamingIconPosition,
} from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import { type EditionFields, headerLogoPath, locationHeaderPath, logoPath } from '../../edition-record';
import { ownNotFree, shortLegend } from '../../templates/legends';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * The id shapes the theme name and the location header path: an id of demo gives theme-demo, which
 * needs a style of that name. Both logos stay on 'lumaro' whatever the id is.
 */
export default (id: string): EditionFields => ({
  ...sampleCreditor,
  title: 'Lumaro Showcase',
  clientType: ClientType.ENDNUTZER,
  brandName: 'lumaro Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('lumaro'),
  logo: logoPath('lumaro'),
  welcomeText: [
    'Willkommen bei Lumaro Showcase!',
    'Auf der nächsten Seite haben Sie die Möglichkeit, sich mit einem bestehenden Account einzuloggen oder zu registrieren.',
  ],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 50.960105, lng: 6.93146 },
  mapZoomLevel: 5,
  markerCarIcon: MarkerCarIcon.BRANDED_7,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  relativeMarkerSize: 0.8,
  useClusterMarkers: true,
  legendEntrys: shortLegend('NON-Roaming', 'Roaming', ownNotFree),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://support.lumaro.example/faq',
  showAgbInSideMenu: true,
  showPaymentInSideMenu: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  optionalMenuItem: { title: 'Tarifvergleich', url: 'https://www.lumaro.example/tarifvergleich' },
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  descriptionActivateRfid:
    'Hinweis: Bitte bestellen oder registrieren Sie zuvor Ihre RFID-Karten über den Button „RFID-Karten bestellen“.',
  andCharge: true,
  andChargeCallbackUrl: 'https://www.lumaro.example/',
});
