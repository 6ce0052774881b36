/*
 * Builds an edition record from look(id), creditor data and own fields, combining a privacy
 * acceptance with contact consents and showing terms before advertising.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import {
  advertisingSection,
  contactConsents,
  privacyAcceptance,
  termsSection,
} from '../../templates/consents';

/**
 * contactConsents is spread so that agreements stays one flat list, with the privacy acceptance as
 * its first entry. No map centre is set among the literals.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('E-Werk Zirbitzau GmbH', 'Hauptstrasse 29, 1099 Zirbitzau', 'AT80ZZZ09999990299'),
  title: 'E-Werk Zirbitzau',
  clientType: ClientType.ENDNUTZER,
  brandName: 'E-Werk Zirbitzau Kundennummer (optional)',
  logo: logoPath(id),
  registerIsEnabled: true,
  registerCountryDefaultId: 163,
  agreements: [privacyAcceptance, ...contactConsents('Telefon', 'E-Mail')],
  agreementSections: [termsSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ladefeld.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
