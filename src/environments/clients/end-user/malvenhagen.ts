/*
 * Builds the settings of the Malvenhagen Autostrom edition from look and its own fields.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, logoPath, look } from '../../edition-record';

/**
 * logo is set after the look spread, so it replaces any logo from there. Cards are ordered during
 * registration, and activating them is disabled.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Malvenhagen Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Malvenhagen Vertragskonto',
  logo: logoPath(id),
  mapCenter: { lat: 51.3663, lng: 12.7408 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: false,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
