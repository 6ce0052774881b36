/*
 * Defines a partner edition with its own map zoom and marker palette over the shared base and
 * business consents.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';
import { sitePartner } from '../../templates/partner';

/**
 * The header logo is written out because it lies in the location_partner folder:
 * headerLogoPath('wachtelwerder') would give assets/img/wachtelwerder_logo.png instead. Colours
 * come from markerColors, not from the roaming variant that other partner editions use. Cards can
 * be activated without a password, but cannot be ordered during registration.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Gemeindewerke Wachtelwerder GmbH', 'Talstraße 31, 04998 Wachtelwerder', 'DE32ZZZ09999990420'),
  ...businessConsents,
  title: 'Wachtelwerder Standortpartner',
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: 'assets/img/location_partner/wachtelwerder_logo.png',
  welcomeText: 'Willkommen bei der Wachtelwerder-Standortpartnerapp!',
  mapCenter: { lat: 51.277, lng: 12.59 },
  mapZoomLevel: 14,
  markerColors: markerColors({
    available: '#3caa6e',
    occupied: '#0069b4',
    other: '#f09100',
    faulted: '#b22234',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  emailConfirmIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'standortpartner@wachtelwerder.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
