/*
 * Builds an end-user edition record from an id, with a png location header and marker colours that
 * differ for roaming. Registration asks for neither day of birth nor telephone number.
 */
import { ActivateRfidMode, ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The second palette names only occupied: '#0089c6' there against '#d9073a' in the first. In the
 * first palette, occupied and faulted share the same red.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Rispenmoos GmbH', 'Am Stadtgraben 57, 53993 Rispenmoos', 'DE34ZZZ09999990190'),
  title: 'Stadtwerke Rispenmoos',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Rispenmoos Kundennummer (optional)',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 50.8168, lng: 7.1645 },
  markerColors: markerColorsWithRoaming(
    { available: '#4eb36e', occupied: '#d9073a', other: '#e67e22', faulted: '#d9073a' },
    { occupied: '#0089c6' },
  ),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: false,
  externalIdRequired: false,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
