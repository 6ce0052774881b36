import { KestoType } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { flottara } from '../../families/flottara';
import { advertisingSection, contactConsents } from '../../templates/consents';
import { invitations, reimbursements } from '../../templates/employer';

export default (): EditionFields => ({
  ...flottara,
  ...invitations,
  ...reimbursements,
  title: 'Flottara Arbeitnehmer Demo',
  externalIdRegEx: /^$|^\d{9}$/,
  agreements: contactConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  faqUrl: '',
  dataPrivacyUrl: 'https://www.flottara.example/datenschutz',
  kestoType: KestoType.EMPLOYEE_ONLY,
});
