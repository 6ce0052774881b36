/*
 * Lays one utility's creditor, texts and access modes over the shared partner base, the business
 * consents and the closedOperations preset.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * The look helper is not used because both of its results would differ: it would derive the theme
 * from the full id and a png logo, whereas the theme here is a fixed short name and the logo ends
 * in _logo.jpg.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Gemeindewerke Zeisenhude AG', 'Schulstraße 18, 94993 Zeisenhude', 'DE25ZZZ09999990352'),
  ...businessConsents,
  ...closedOperations,
  title: 'Zeisenhude Partnerportal',
  brandName: 'Kundennummer (optional)',
  cssTheme: 'theme-sp-zeisenhude',
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeText: 'Herzlich Willkommen bei den Gemeindewerken Zeisenhude',
  mapCenter: { lat: 48.7285, lng: 13.6027 },
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
