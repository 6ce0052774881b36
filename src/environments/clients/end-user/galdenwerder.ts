import { FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { orvantaEdition } from '../../families/orvanta';

export default (id: string): EditionFields => ({
  ...orvantaEdition,
  ...look(id),
  ...creditor('Stadtwerke Galdenwerder GmbH', 'Schulstraße 52, 97998 Galdenwerder', 'DE48ZZZ09999990229'),
  title: 'Stadtwerke Galdenwerder',
  brandName: 'Kundennummer (optional)',
  primaryColor: '#f39200',
  logo: logoPath(id),
  mapCenter: { lat: 49.8472, lng: 9.6061 },
  externalIdRegEx: /^1\d{5}$/,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'kundenservice@galdenwerder.example',
  adhocForward: true,
});
