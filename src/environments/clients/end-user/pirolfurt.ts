/*
 * Builds an end-user edition record from an id, with a ship as the car icon on the markers, three
 * consent sections and a promotion shown with a QR code. No creditor details are set in this
 * record.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { MarkerCarIcon, MarkerRoamingIcon } from '../../../models/marker-svg';
import { type EditionFields, look } from '../../edition-record';
import { advertisingSection, companyConsents, privacySection, termsSection } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * markerColorsWithRoaming takes two full palettes here, the second with lighter tones of the four
 * states, so a new state colour usually needs its lighter partner changed too. The promotion body
 * is an HTML string, so its tags have to stay balanced. Its terms, one use within 24 hours, are
 * only text: changing them alters no setting in this record.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Pirolfurt lädt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Pirolfurt Stromkundennummer',
  mapCenter: { lat: 48.3719, lng: 10.8922 },
  markerColors: markerColorsWithRoaming(
    { available: '#00994c', occupied: '#009999', other: '#3b78b6', faulted: '#e70f47' },
    { available: '#99ffcc', occupied: '#99ffff', other: '#8dbae6', faulted: '#ff7c7c' },
  ),
  markerCarIcon: MarkerCarIcon.SHIP,
  markerRoamingIcon: MarkerRoamingIcon.DEFAULT,
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  passwordForgottenIsEnabled: true,
  agreements: companyConsents('Energie Pirolfurt GmbH', 'E-Mail'),
  agreementSections: [privacySection(), termsSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.pirolfurt.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'kundenservice@pirolfurt.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  adhocForward: true,
  qrcodePromotion: {
    title: 'Ein Kaffee für die Ladepause',
    url: 'https://promotion.lumaro.example',
    body: '<h3>Ihr Gutschein</h3><p>Während Ihr Auto lädt, wartet im Café am Markt ein Heißgetränk auf Sie.</p><p>Eine Aktion der Energie Pirolfurt GmbH: Zeigen Sie einfach diesen Code vor.</p><p>Der Gutschein gilt einmal und 24 Stunden lang. Die App bewahrt ihn unter der Nummer Ihres Ladevorgangs auf.</p>',
  },
});
