/*
 * Builds the fields of a site partner edition from shared presets, then sets its own texts, map
 * view and feature switches on top. The caller's id selects the theme and most of the images.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  logoPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * Keys written below the spreads win over equal keys inside them, so the presets must stay on top.
 * The header logo uses a fixed name and does not follow id, unlike the logo.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Amprika Mobility GmbH', 'Industriestraße 11, 50995 Ginstenwinkel', 'DE76ZZZ09999990404'),
  ...businessConsents,
  ...closedOperations,
  title: 'Amprika Standortpartner',
  brandName: 'Amprika Mobility Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('amprika'),
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Willkommen im Partnerportal von Amprika Mobility',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.8256, lng: 6.9105 },
  mapZoomLevel: 7,
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerTelephoneIsEnabled: true,
  emailConfirmIsEnabled: true,
  feedbackMailToEmail: 'service@amprika.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
