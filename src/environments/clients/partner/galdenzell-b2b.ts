/*
 * Builds the fields of a site partner edition with its own marker palette and open registration,
 * during which an RFID card can be ordered.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * No mapCenter is written here, so the centre comes from the spreads while the zoom level is fixed
 * at 12. The other and faulted states share one red, so changing just one of them would make them
 * differ.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Stadtwerke Galdenzell GmbH', 'Uferweg 42, 04991 Galdenzell', 'DE50ZZZ09999990387'),
  ...closedOperations,
  title: 'Galdenzell Partnerportal',
  brandName: 'Kundennummer (optional)',
  welcomeText: ['Herzlich Willkommen bei den Stadtwerken Galdenzell!'],
  mapZoomLevel: 12,
  markerColors: markerColorsWithRoaming({
    available: '#52ae32',
    occupied: '#0069b4',
    other: '#b22234',
    faulted: '#b22234',
  }),
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: true,
  passwordForgottenIsEnabled: true,
  agreementSections: [privacySection()],
  feedbackMailToEmail: 'standortpartner@galdenzell.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: true,
});
