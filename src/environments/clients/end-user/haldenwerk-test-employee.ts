import { KestoType } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { haldenwerk } from '../../families/haldenwerk';

export default (id: string): EditionFields => ({
  ...haldenwerk,
  title: 'Haldenwerk Arbeitnehmer',
  cssTheme: `theme-${id}`,
  kestoType: KestoType.EMPLOYEE_ONLY,
});
