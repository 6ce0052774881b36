/*
 * Adapts the shared tessauVerbund settings to one member utility, overriding texts, logo, map
 * centre, consents and feedback.
 */
import { FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';
import { advertisingSection, contactConsents } from '../../templates/consents';

/**
 * It takes no id, so the logo name is fixed. Settings not listed here, such as clientType, can
 * come only from tessauVerbund. The pattern needs the hyphens: '123-456-789' matches, '123456789'
 * does not.
 */
export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Überlandwerk Jellenmoos',
  brandName: 'Kundennummer (optional)',
  logo: logoPath('jellenmoos'),
  mapCenter: { lat: 50.8315, lng: 6.9726 },
  externalIdRegEx: /^\d{3}[-]\d{3}[-]\d{3}$/,
  agreements: contactConsents('Telefon', 'E-Mail'),
  agreementSections: [advertisingSection()],
  faqUrl: 'https://www.tessau-verbund.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
