import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { flottara } from '../../families/flottara';
import { advertisingSection, companyConsents } from '../../templates/consents';

export default (): EditionFields => ({
  ...flottara,
  title: 'Flottara',
  enableExternalId: false,
  agreements: companyConsents('Flottara GmbH & Co. KG', 'Telefon', 'E-Mail'),
  agreementSections: [advertisingSection()],
  faqUrl: 'https://www.flottara.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'service@flottara.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
