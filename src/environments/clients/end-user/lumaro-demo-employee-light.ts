/*
 * Narrows the shared fleet settings to an employee-only demo.
 */
import { KestoType } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { lumaroFleet } from '../../families/lumaro-fleet';

/**
 * A customer number is required and has to end in four digits: 'E-FAHR-K-0042' matches,
 * 'E-FAHR-K-42' does not.
 */
export default (): EditionFields => ({
  ...lumaroFleet,
  passwordForgottenIsEnabled: false,
  externalIdRequired: true,
  externalIdRegEx: /E-FAHR-K-\d{4}$/,
  faqUrl: 'https://support.lumaro.example/faq',
  kestoType: KestoType.EMPLOYEE_ONLY,
});
