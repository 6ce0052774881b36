import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, look, welcomeImagePath } from '../../edition-record';
import {
  advertisingSection,
  businessSection,
  contactConsents,
  privacySection,
} from '../../templates/consents';
import { ownLegend } from '../../templates/legends';
import { markerColors } from '../../templates/marker-colors';
import { sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  title: 'Überlandwerk Kerbenfurt Partner',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen bei der Kerbenfurt-Standortpartnerapp!',
  sepaCompany: null,
  sepaAddress: null,
  sepaId: null,
  mapCenter: { lat: 51.2365, lng: 12.7252 },
  markerColors: markerColors({
    available: '#2ea043',
    occupied: '#00549f',
    other: '#9696a0',
    faulted: '#be1e3c',
  }),
  relativeMarkerSize: 0.7,
  legendEntrys: ownLegend('eigene Ladestation'),
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: true,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: true,
  agreements: contactConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [privacySection(), businessSection(), advertisingSection()],
  faqUrl: 'https://www.kerbenfurt.example/faq',
  showChargeNowInSideMenu: false,
  feedbackMailToEmail: 'emobil@kerbenfurt.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableNewLocation: true,
  lppDisableTariffChange: true,
  lppDisableNewChargingStations: true,
  lppDisableChargingPointChanges: true,
  lppDisableEditChargingPointOperation: true,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
