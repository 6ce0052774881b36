/*
 * Builds the fields of a site partner edition by layering presets, id-based styling, creditor data
 * and business consents, then adding its own settings. Unlike the consents, the marker colours are
 * put together here.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { sitePartner } from '../../templates/partner';

/**
 * Faulted and other share one colour, so markers in those two states cannot be told apart by it;
 * change both values to keep them equal. The later emailConfirm and feedback keys override any the
 * spreads bring.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor(
    'Gemeindewerke Amselwinkel GmbH & Co. KG',
    'Hauptstraße 33, 40996 Amselwinkel',
    'DE27ZZZ09999990413',
  ),
  ...businessConsents,
  title: 'Amselwinkel Partnerportal',
  brandName: 'Amselwinkel Kundennummer (optional)',
  welcomeText: 'Herzlich Willkommen bei den Gemeindewerken Amselwinkel',
  mapCenter: { lat: 51.1119, lng: 6.9543 },
  mapZoomLevel: 13,
  markerColors: markerColorsWithRoaming({
    available: '#76b82a',
    occupied: '#00549f',
    other: '#e63946',
    faulted: '#e63946',
  }),
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@amselwinkel.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
