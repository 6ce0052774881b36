/*
 * Builds an end-user edition record with a short map legend. The iOS edition calls this function
 * with its own id and then disables RFID ordering and activation, so other changes here reach it
 * too.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { shortLegend } from '../../templates/legends';

/**
 * cssTheme follows the id, but the header logo uses a fixed key, so both editions show the same
 * logo.
 */
export default (id: string): EditionFields => ({
  ...creditor(
    'Stadtwerke Salmenwörth GmbH & Co. KG',
    'Lindenallee 50, 50996 Salmenwörth',
    'DE50ZZZ09999990193',
  ),
  title: 'Stadtwerke Salmenwörth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Salmenwörth Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('salmenwoerth'),
  mapCenter: { lat: 50.822, lng: 6.9667 },
  legendEntrys: shortLegend(),
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.salmenwoerth.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'kundenservice@salmenwoerth.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
