import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { termsSection } from '../../templates/consents';
import { invitations } from '../../templates/employer';

export default (id: string): EditionFields => ({
  ...look(id),
  ...invitations,
  title: 'Energie Erlenkirch',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Erlenkirch Kundennummer (optional)',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  locationHeaderRoaming: locationHeaderPath(`${id}-roaming`),
  mapCenter: { lat: 51.3721, lng: 12.7454 },
  mapZoomLevel: 12,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: false,
  enableExternalId: false,
  externalIdRegEx: /^8\d{11}$/,
  agreementSections: [termsSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.voltessa.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'service@erlenkirch.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  employerInvitationCodesEnabled: false,
});
