/*
 * Builds an end-user edition record from an id, with registration switched off and an optional
 * customer number.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';

/**
 * The location header is requested as a png, so the image stored for this id needs that format.
 * creditor is called without its optional third argument.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Rispengrund AG', 'Hafenstraße 15, 94996 Rispengrund'),
  title: 'Stadtwerke Rispengrund',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Rispengrund Stromkundennummer',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 48.7332, lng: 13.3831 },
  registerIsEnabled: false,
  externalIdRequired: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'app@rispengrund.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  adhocForward: true,
});
