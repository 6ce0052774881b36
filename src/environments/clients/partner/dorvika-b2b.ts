/*
 * Builds the fields of a site partner edition from styling, creditor, consent and operations
 * presets, then closes registration and sets its own texts.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * Should two spreads carry the same key, the lower one wins, so swapping them can change the
 * result. The welcome text is passed as a one-element array, a form the field accepts besides a
 * plain string.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Dorvika Solar GmbH', 'Werkstraße 22, 04996 Auerbrück', 'DE83ZZZ09999990375'),
  ...businessConsents,
  ...closedOperations,
  title: 'Dorvika Partnerportal',
  brandName: 'Dorvika Solar Kundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Willkommen im Partnerportal von Dorvika Solar'],
  mapCenter: { lat: 51.4644, lng: 12.6412 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  faqUrl: 'https://www.dorvika.example/hilfe',
  feedbackMailToEmail: 'partner@dorvika.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
