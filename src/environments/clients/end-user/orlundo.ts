/*
 * Builds an edition record under the fixed key 'orlundo' and takes no id. The Android edition
 * calls this function and spreads the result, so a change here reaches it as well, except for
 * locationHeader, which it overwrites with undefined.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';

/**
 * Both look and locationHeaderPath need the same literal key.
 */
export default (): EditionFields => ({
  ...look('orlundo'),
  ...creditor('Orlundo Charge GmbH', 'Alte Poststraße 9, 04998 Elmsengrund', 'DE23ZZZ09999990194'),
  title: 'Orlundo Charge',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Orlundo Charge Vertragskonto',
  locationHeader: locationHeaderPath('orlundo'),
  mapCenter: { lat: 51.3925, lng: 12.2147 },
  registerIsEnabled: true,
  faqUrl: 'https://www.orlundo.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@orlundo.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
