/*
 * Derives its record from the family record that several editions share.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { dravona } from '../../families/dravona';

/**
 * externalIdRequired and andCharge are written as false rather than left out, because a key left
 * out keeps the family's value. There is no creditor call, so creditor details too are left to the
 * family record.
 */
export default (id: string): EditionFields => ({
  ...dravona,
  title: 'Dravona Gäste',
  brandName: 'Dravona Vertragskonto',
  headerLogo: headerLogoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.4614, lng: 12.6405 },
  registerDayOfBirthIsEnabled: true,
  externalIdRequired: false,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@dravona.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  andCharge: false,
});
