/*
 * Builds the record of an Orvanta edition that is assembled by hand from the family record,
 * look(id), creditor data and own fields.
 */
import { ActivateRfidMode, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { orvantaEdition } from '../../families/orvanta';

/**
 * Order matters: enableExternalId: false holds against the family record only because it comes
 * after the spread.
 */
export default (id: string): EditionFields => ({
  ...orvantaEdition,
  ...look(id),
  ...creditor(
    'Stadtwerke Wieselgrund GmbH & Co. KG',
    'Ringstraße 43, 97998 Wieselgrund',
    'DE86ZZZ09999990224',
  ),
  title: 'Stadtwerke Wieselgrund',
  brandName: 'Stadtwerke Wieselgrund Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 49.8586, lng: 9.9612 },
  enableExternalId: false,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'kundenservice@wieselgrund.example',
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
