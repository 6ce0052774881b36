/*
 * Assembles a partner edition with its own marker palette, legend and limits on what partners may
 * change. Shared presets are spread first and the edition's own values follow, so those have the
 * last word.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { fullLegend } from '../../templates/legends';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { sitePartner } from '../../templates/partner';

/**
 * Theme and welcome image follow the id, but the header logo follows the family name. With the id
 * tannenwinkel-b2b this gives theme-tannenwinkel-b2b and welcome_page/tannenwinkel-b2b.png, yet
 * assets/img/tannenwinkel_logo.png. Replacing the two lines with look(id) would point the logo at
 * tannenwinkel-b2b_logo.png.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Stadtwerke Tannenwinkel GmbH', 'Talstraße 56, 94996 Tannenwinkel', 'DE93ZZZ09999990389'),
  ...businessConsents,
  title: 'Standortpartner Tannenwinkel',
  brandName: 'Stadtwerke Tannenwinkel Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('tannenwinkel'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen im Partnerportal der Stadtwerke Tannenwinkel',
  mapCenter: { lat: 48.3554, lng: 13.3138 },
  markerColors: markerColorsWithRoaming({
    available: '#52ae32',
    occupied: '#2e5caa',
    other: '#9696a0',
    faulted: '#e63946',
  }),
  relativeMarkerSize: 0.7,
  legendEntrys: fullLegend('Tannenwinkel'),
  registerIsEnabled: true,
  passwordForgottenIsEnabled: true,
  feedbackMailToEmail: 'emobil@tannenwinkel.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableNewLocation: true,
  lppDisableTariffChange: true,
  lppDisableNewChargingStations: true,
  lppDisableChargingPointChanges: true,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
