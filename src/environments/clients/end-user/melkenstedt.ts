/*
 * Builds the settings of the Stadtwerke Melkenstedt edition by overriding parts of the shared
 * orvantaEdition family.
 */
import { ActivateRfidMode, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { orvantaEdition } from '../../families/orvanta';

/**
 * Client type is not set here and so is left to the spreads, while the birthday and telephone
 * switches are fixed here whatever the family says.
 */
export default (id: string): EditionFields => ({
  ...orvantaEdition,
  ...look(id),
  ...creditor('Stadtwerke Melkenstedt GmbH', 'Hauptstraße 31, 97996 Melkenstedt', 'DE32ZZZ09999990226'),
  title: 'Stadtwerke Melkenstedt',
  brandName: 'Stadtwerke Melkenstedt Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 49.9547, lng: 9.771 },
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@melkenstedt.example',
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
