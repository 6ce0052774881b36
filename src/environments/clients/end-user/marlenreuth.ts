/*
 * Builds the settings of the Stadtwerke Marlenreuth edition on top of the shared orvantaEdition
 * family.
 */
import { ActivateRfidMode, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { orvantaEdition } from '../../families/orvanta';

/**
 * The family comes first so that look, the creditor and the local fields can replace its values.
 */
export default (id: string): EditionFields => ({
  ...orvantaEdition,
  ...look(id),
  ...creditor('Stadtwerke Marlenreuth AG', 'Rathausplatz 32, 86996 Marlenreuth'),
  title: 'Stadtwerke Marlenreuth',
  brandName: 'Stadtwerke Marlenreuth Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 48.3691, lng: 10.8966 },
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
