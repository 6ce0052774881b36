/*
 * Builds an end-user edition record from an id, with crash report settings, a checked customer
 * number and two agreement sections. The advertising section gets its own title, which also covers
 * data protection.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, look } from '../../edition-record';
import { advertisingSection, companyConsents, termsSection } from '../../templates/consents';

/**
 * The customer number pattern matches nine digits or an empty string, so '123456789' passes and
 * '1234567890' does not. Since the pattern lets an empty value through, only externalIdRequired
 * marks the number as mandatory.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Rellenmoos GmbH', 'Marktplatz 52, 53995 Rellenmoos', 'DE14ZZZ09999990259'),
  title: 'Stadtwerke Rellenmoos',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Rellenmoos Kundennummer',
  sentry: crashReports('1.2.39'),
  mapCenter: { lat: 50.8214, lng: 7.1501 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  externalIdRequired: true,
  externalIdRegEx: /^$|^\d{9}$/,
  agreements: companyConsents('Stadtwerke Rellenmoos GmbH', 'E-Mail'),
  agreementSections: [
    termsSection(),
    advertisingSection({ title: 'Einwilligungserklärung in Datenschutz und Direktwerbung:' }),
  ],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
