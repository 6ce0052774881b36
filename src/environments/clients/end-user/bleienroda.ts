/*
 * Derives its record from the shared orvantaEdition and changes what differs.
 */
import { ActivateRfidMode, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { orvantaEdition } from '../../families/orvanta';

/**
 * orvantaEdition has to stay the first spread, since look, creditor and the literals each override
 * what stands before them. clientType is not set here and is left to the spreads.
 */
export default (id: string): EditionFields => ({
  ...orvantaEdition,
  ...look(id),
  ...creditor(
    'Stadtwerke Bleienroda GmbH & Co. KG',
    'Schulstraße 10, 86997 Bleienroda',
    'DE21ZZZ09999990230',
  ),
  title: 'Stadtwerke Bleienroda',
  brandName: 'Stadtwerke Bleienroda Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 48.2668, lng: 10.9834 },
  feedbackIsEnabled: FeedbackMode.ENABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  adhocForward: true,
});
