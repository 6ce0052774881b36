/*
 * Builds the edition record of a Tessau Verbund client by copying the family record and overriding
 * branding, map, marker and consent settings. Fields not repeated below keep their family value.
 */
import { FeedbackMode, OrderRfidMode, RoamingIconPosition } from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import { type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';
import { companyConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The consents name Tessau Verbund AG, not the local utility in the title. The roaming palette
 * changes only occupied, to #0089c6, and the roaming icon takes the place of the car icon instead
 * of sitting beside it.
 */
export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Stadtwerke Zirbenhagen',
  brandName: 'Tessau Verbund Kundennummer',
  logo: logoPath('zirbenhagen'),
  locationHeader: locationHeaderPath('tessau-verbund'),
  mapCenter: { lat: 50.9887, lng: 7.1416 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming(
    { available: '#4eb36e', occupied: '#d9073a', other: '#e67e22', faulted: '#d9073a' },
    { occupied: '#0089c6' },
  ),
  markerCarIcon: MarkerCarIcon.BRANDED_1,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  relativeMarkerSize: 0.5,
  agreements: companyConsents('Tessau Verbund AG', 'Telefon', 'E-Mail'),
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  reservableIsEnabled: true,
});
