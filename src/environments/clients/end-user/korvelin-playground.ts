/*
 * Combines the shared driver settings with invitations for a playground.
 */
import { KestoType } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { korvelinDriver } from '../../families/korvelin';
import { invitations } from '../../templates/employer';

/**
 * kestoType is set after both spreads, so neither can change the B2C_AND_EMPLOYEE choice.
 */
export default (): EditionFields => ({
  ...korvelinDriver,
  ...invitations,
  title: 'Korvelin Playground',
  kestoType: KestoType.B2C_AND_EMPLOYEE,
  logoSubtitle: 'Playground',
});
