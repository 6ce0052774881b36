import { ActivateRfidMode, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { orvantaEdition } from '../../families/orvanta';

export default (id: string): EditionFields => ({
  ...orvantaEdition,
  ...look(id),
  ...creditor('Stadtwerke Glimenzell GmbH', 'Mühlweg 50, 86999 Glimenzell', null),
  title: 'Stadtwerke Glimenzell',
  brandName: 'Stadtwerke Glimenzell Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 48.4221, lng: 10.8646 },
  passwordForgottenIsEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@glimenzell.example',
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
