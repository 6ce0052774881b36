/*
 * Builds the fields of a site partner edition with its own marker colours and open registration
 * that includes the telephone field. It also switches on registering as a private person.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * markerColors takes a second, partial palette that repeats the green of the first, so a change of
 * the available colour belongs in both. Neither consent lists nor the start-stop switch are
 * written here; they stay as the spreads leave them.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor(
    'Stadtwerke Gerstengrund GmbH & Co. KG',
    'Mühlweg 50, 50994 Gerstengrund',
    'DE66ZZZ09999990390',
  ),
  ...closedOperations,
  title: 'Gerstengrund Partnerportal',
  brandName: 'Stadtwerke Gerstengrund Kundennummer (optional)',
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Willkommen in der Standortpartner-App der Stadtwerke Gerstengrund'],
  mapCenter: { lat: 50.9511, lng: 6.6337 },
  markerColors: markerColors(
    { available: '#00965e', occupied: '#0069b4', other: '#878787', faulted: '#e30613' },
    { available: '#00965e' },
  ),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: true,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: true,
  feedbackMailToEmail: 'emobil@gerstengrund.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableRegisterAsPrivate: true,
});
