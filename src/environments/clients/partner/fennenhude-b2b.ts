/*
 * Builds the fields of a site partner edition with a separate location header for roaming and its
 * own grouping of consents. RFID functions, new locations and the ticket menu are all switched
 * off.
 */
import { ActivateRfidMode, AgreementSectionType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, welcomeImagePath } from '../../edition-record';
import {
  businessConfirmation,
  businessSection,
  privacyAcceptance,
  privacySection,
} from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

/**
 * The privacy acceptance is copied and its section set after the spread, so the new section wins
 * and the shared template stays unchanged. For id x the roaming header is requested as x-roaming
 * with the helper's default file type, while the normal header asks for png.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Stadtwerke Fennenhude GmbH', 'Werkstraße 8, 86991 Fennenhude', 'DE48ZZZ09999990423'),
  title: 'Fennenhude Standortpartner',
  brandName: 'Stadtwerke Fennenhude Stromkundennummer',
  cssTheme: 'theme-sp-fennenhude',
  headerLogo: `assets/img/${id}.png`,
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen in der Standortpartner-App der Stadtwerke Fennenhude',
  locationHeader: locationHeaderPath(id, 'png'),
  locationHeaderRoaming: locationHeaderPath(`${id}-roaming`),
  mapCenter: { lat: 48.4048, lng: 10.829 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: false,
  agreements: [{ ...privacyAcceptance, section: AgreementSectionType.PRIVACYPOLICY }, businessConfirmation],
  agreementSections: [privacySection('Privacy Policy'), businessSection()],
  faqUrl: 'https://www.fennenhude.example/elektromobilitaet',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableNewLocation: true,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
