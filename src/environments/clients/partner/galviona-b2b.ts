/*
 * Builds the fields of a site partner edition with a wide map view and open registration by e-mail
 * confirmation. RFID ordering and activation are disabled.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

/**
 * look runs before the literal keys, so the welcome image set below it takes precedence. Agreement
 * sections are limited to privacy, since the array replaces any earlier one.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor(
    'Galviona Mobility GmbH & Co. KG',
    'Am Stadtgraben 50, 97991 Prellengrund',
    'DE96ZZZ09999990432',
  ),
  title: 'Galviona Mobility Partner',
  brandName: 'Galviona Mobility Kundennummer',
  welcomeImage: welcomeImagePath(id),
  mapCenter: { lat: 49.8312, lng: 9.886 },
  mapZoomLevel: 8,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreementSections: [privacySection()],
  feedbackMailToEmail: 'emobil@galviona.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
