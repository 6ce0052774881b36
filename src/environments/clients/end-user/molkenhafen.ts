/*
 * Builds the settings of the Energieversorgung Molkenhafen edition from its creditor and its own
 * fields, deriving theme and image paths from the id.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';

/**
 * An id of demo gives theme-demo, and the header logo is requested as jpg. externalIdRegEx takes
 * one to nine digits and nothing else: 42 matches, a ten-digit number or 42a does not.
 */
export default (id: string): EditionFields => ({
  ...creditor('Energieversorgung Molkenhafen GmbH', 'Schulstraße 47, 86995 Molkenhafen', ''),
  title: 'Energieversorgung Molkenhafen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Molkenhafen Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.4046, lng: 10.8257 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  externalIdRegEx: /^\d{1,9}$/,
  agreements: companyConsents('Energieversorgung Molkenhafen GmbH', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@molkenhafen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
