/*
 * Derives an end-user edition from the shared orvantaEdition by adding its own look, creditor and
 * contact details.
 */
import { ActivateRfidMode, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { orvantaEdition } from '../../families/orvanta';

/**
 * Later spreads win: look(id) overrides the family, creditor overrides both, and the fields below
 * override all three.
 */
export default (id: string): EditionFields => ({
  ...orvantaEdition,
  ...look(id),
  ...creditor('Stadtwerke Reiherhagen AG', 'Uferweg 8, 86993 Reiherhagen', 'DE59ZZZ09999990225'),
  title: 'Stadtwerke Reiherhagen',
  brandName: 'Stadtwerke Reiherhagen Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 48.2641, lng: 10.8876 },
  registerTelephoneIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'kundenservice@reiherhagen.example',
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
