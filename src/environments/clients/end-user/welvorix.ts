/*
 * Builds an edition record in layers: look(id) first, then the creditor data, then the client's
 * own fields. A later layer wins wherever two set the same key, so the literals below the spreads
 * are final.
 */
import { ClientType, RoamingIconPosition } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { advertisingSection, offerConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The location header is requested as a png, so the image for this id must exist in that format.
 * Feedback and RFID modes are not set among the literals and appear only if a spread supplies
 * them.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Welvorix Solar GmbH', 'Gaswerkstraße 34, 04995 Auerreuth', 'DE31ZZZ09999990244'),
  title: 'Welvorix mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Welvorix Solar Vertragskonto',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.3364, lng: 12.6157 },
  markerColors: markerColorsWithRoaming({
    available: '#97ba7d',
    occupied: '#8a3f55',
    other: '#42a496',
    faulted: '#d8a200',
  }),
  markerRoamingIconPosition: RoamingIconPosition.BELOW_CAR_ICON,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  agreements: offerConsents('Telefon', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.welvorix.example/faq',
  adhocForward: true,
});
