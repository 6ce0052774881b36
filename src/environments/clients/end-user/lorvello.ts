/*
 * Builds an end-user edition with e-mail consent, an advertising section and feedback for
 * signed-in users.
 */
import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';

/**
 * The same company name goes to creditor and companyConsents; changing one alone would make the
 * consent name a different company than the creditor data does.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Lorvello Elektro GmbH', 'Talstraße 41, 86994 Melkenfurt', 'DE80ZZZ09999990429'),
  title: 'Lorvello Elektro',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Lorvello Elektro Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 48.2695, lng: 10.886 },
  registerIsEnabled: true,
  agreements: companyConsents('Lorvello Elektro GmbH', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
});
