/*
 * Builds an edition record by layering look(id), the creditor data and the client's own fields,
 * later layers winning. The consent texts come from shared templates and are filled in with the
 * channel and company name.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, channelConsents, consentLead } from '../../templates/consents';

/**
 * The company name is written twice, once for the creditor and once for the consent subtitle, and
 * nothing links them; a renamed company must be changed in both places.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Wieselbrück GmbH', 'Am Wasserturm 27, 04994 Wieselbrück', 'DE71ZZZ09999990300'),
  title: 'Wieselbrück Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Wieselbrück Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 51.3365, lng: 12.6006 },
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: false,
  passwordForgottenIsEnabled: true,
  agreements: channelConsents('E-Mail'),
  agreementSections: [advertisingSection({ subtitle: consentLead('Stadtwerke Wieselbrück GmbH') })],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ladefeld.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@wieselbrueck.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
