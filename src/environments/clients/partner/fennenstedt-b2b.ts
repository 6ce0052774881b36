/*
 * Builds the fields of a site partner edition with open registration, confirmed by e-mail and
 * without a telephone field. Ordering and activating RFID cards are disabled.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

/**
 * The spreads come first so that the keys below can override them; moving sitePartner to the end
 * could bring its defaults back.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Überlandwerk Fennenstedt GmbH', 'Marktplatz 58, 97997 Fennenstedt', 'DE43ZZZ09999990416'),
  title: 'Standortpartner Fennenstedt',
  brandName: 'Fennenstedt Kundennummer (optional)',
  welcomeImage: welcomeImagePath(id),
  mapCenter: { lat: 50.0445, lng: 10.2242 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreementSections: [privacySection()],
  feedbackMailToEmail: 'partner@fennenstedt.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
