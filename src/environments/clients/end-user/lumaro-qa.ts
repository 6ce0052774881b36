/*
 * Builds the settings of the Lumaro QA edition from look, the sample creditor and its own fields,
 * with the shared car filter as its location filter.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { carFilter } from '../../templates/filters';
import { markerColors } from '../../templates/marker-colors';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * The second argument of markerColors repeats the occupied color of the first, #dfceaa, so a new
 * occupied color has to be entered twice to keep the two equal. locationHeader comes after look
 * and therefore wins over any value from there.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...sampleCreditor,
  title: 'Lumaro QA',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Referenznummer (optional)',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.960105, lng: 6.93146 },
  markerColors: markerColors(
    { available: '#104753', occupied: '#dfceaa', other: '#755b4a', faulted: '#ba0c2f' },
    { occupied: '#dfceaa' },
  ),
  relativeMarkerSize: 0.8,
  locationFilterSettings: carFilter,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'demo@lumaro.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  andCharge: false,
  andChargeCallbackUrl: 'https://www.lumaro.example/',
});
