/*
 * Builds the settings of the Maasdonkel Laadnet edition from look, its creditor and its own
 * fields.
 */
import { ClientType } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

/**
 * The customer number is optional in two places that should agree: the label says so and
 * externalIdRequired is false.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Maasdonkel Laadnet B.V.', 'Stationsweg 43, 5999 Maasdonkel', ''),
  title: 'Maasdonkel Laadnet',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  registerIsEnabled: true,
  registerCountryDefaultId: 154,
  externalIdRequired: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.maasdonkel.example/laden/faq',
});
