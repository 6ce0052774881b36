/*
 * Builds a demo edition on sample creditor data, with a welcome text of two paragraphs and bills
 * switched on.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * The header logo is fixed and shared, while the location header follows the id, so a new id needs
 * just that one image. The literals stand after sampleCreditor and win over equal keys.
 */
export default (id: string): EditionFields => ({
  ...sampleCreditor,
  title: 'Lumaro Demo',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  headerLogo: headerLogoPath('lumaro'),
  welcomeText: [
    'Willkommen bei Lumaro Demo!',
    'Auf der nächsten Seite haben Sie die Möglichkeit, sich mit einem bestehenden Account einzuloggen oder zu registrieren.',
  ],
  locationHeader: locationHeaderPath(id),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  enableShowBills: true,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
