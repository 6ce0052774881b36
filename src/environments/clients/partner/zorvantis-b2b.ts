/*
 * Builds a partner edition with closed registration and an advertising consent worded for a whole
 * group of companies, which is why it lists its consents itself.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { advertising, advertisingSection, privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * The second argument of advertising is the full consent sentence, naming the three companies, the
 * way to withdraw and the privacy page, so a change in the group has to be made inside that text.
 * The welcome text is an array with one entry, a form that other editions use for several lines.
 * lppDisableTicketMenu and lppEnableStartStopTransaction follow closedOperations and override it.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Zorvantis Charge GmbH', 'Gaswerkstraße 31, 50991 Hadelwinkel', 'DE06ZZZ09999990403'),
  ...closedOperations,
  title: 'Zorvantis Standortpartner',
  brandName: 'Kundennummer (optional)',
  welcomeText: ['Willkommen bei der Zorvantis-Standortpartnerapp!'],
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.0028, lng: 6.8014 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  emailConfirmIsEnabled: false,
  agreements: [
    advertising(
      'E-Mail',
      'Die Unternehmen der Gruppe (Zorvantis Charge GmbH, Zorvantis Netz GmbH und Zorvantis Wärme GmbH) dürfen mich per E-Mail über ihre Angebote informieren. Ich kann dies jederzeit unter widerruf@zorvantis.example widerrufen. Weitere Hinweise zum Datenschutz stehen unter www.zorvantis.example/datenschutz.',
    ),
  ],
  agreementSections: [privacySection(), advertisingSection()],
  feedbackMailToEmail: 'emobil@zorvantis.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
