/*
 * Builds the settings of the Energie Mirscheid edition from look, its creditor and its own fields.
 */
import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * externalIdRegEx wants K-EMO- followed by at least one digit: K-EMO-7 matches, K-EMO- alone does
 * not. The states other and faulted share #d64541, so their color does not tell them apart.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Mirscheid S.A.', '25 rue de la Gare, 1099 Mirscheid', 'LU69ZZZ09999990310'),
  title: 'Energie Mirscheid',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  mapCenter: { lat: 49.6142, lng: 6.1236 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({
    available: '#62a73b',
    occupied: '#00549f',
    other: '#d64541',
    faulted: '#d64541',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 124,
  registerDayOfBirthIsEnabled: false,
  externalIdRequired: false,
  externalIdRegEx: /^K-EMO-\d+$/,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
});
