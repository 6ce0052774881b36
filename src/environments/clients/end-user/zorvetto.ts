/*
 * Builds an edition record from look(id), creditor data and own fields. Marker colours come from
 * the shared signalPalette, so a change to that palette also changes this client's map.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';

/**
 * The consents cover three channels, telephone, e-mail and post, and name the same company as the
 * creditor entry; the two strings are separate and must be changed together. Logo and location
 * header both follow the id, the latter as a png.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Zorvetto Mobility GmbH', 'Hafenstraße 18, 04995 Berlenmoos', ''),
  title: 'Zorvetto mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Zorvetto Mobility Kundennummer',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.3922, lng: 12.2288 },
  mapZoomLevel: 10,
  markerColors: markerColors(signalPalette),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: true,
  passwordForgottenIsEnabled: false,
  agreements: companyConsents('Zorvetto Mobility GmbH', 'Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
