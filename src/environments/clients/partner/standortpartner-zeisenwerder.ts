/*
 * Combines the partner base, an id-based look, a creditor and the closedOperations preset, then
 * sets its own consents instead of spreading businessConsents.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  contactConsents,
  privacySection,
  required,
} from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * businessConfirmation stays first in agreements, followed by what contactConsents returns for
 * e-mail, each item passed through required. Array map also hands over the index and the array, so
 * a second parameter added to required would receive 0, 1 and so on. lppDisableTicketMenu comes
 * after closedOperations and therefore wins over it.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Überlandwerk Zeisenwerder AG', 'Marktplatz 14, 04995 Zeisenwerder', 'DE24ZZZ09999990370'),
  ...closedOperations,
  title: 'Zeisenwerder Standortpartner',
  brandName: 'Kundennummer (optional)',
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Willkommen im Partnerportal des Überlandwerks Zeisenwerder',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.3391, lng: 12.375 },
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  agreements: [businessConfirmation, ...contactConsents('E-Mail').map(required)],
  agreementSections: [privacySection(), advertisingSection()],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
});
