/*
 * Gives an end-user record with crash reports that names its theme directly instead of calling
 * look(id).
 */
import { ClientType, FeedbackMode, RoamingIconPosition } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, headerLogoPath } from '../../edition-record';

/**
 * cssTheme follows the id: 'abc' gives 'theme-abc', so a new id needs a theme of that name. The
 * header logo is a 'jpg', which headerLogoPath has to be told.
 */
export default (id: string): EditionFields => ({
  ...creditor('Calvika Mobility GmbH', 'Rathausplatz 21, 86992 Brennenwinkel', ''),
  title: 'Calvika Mobility',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Vorteils-ID',
  sentry: crashReports('1.2.26'),
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  mapCenter: { lat: 48.0393, lng: 10.73 },
  markerRoamingIconPosition: RoamingIconPosition.BELOW_CAR_ICON,
  registerIsEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
});
