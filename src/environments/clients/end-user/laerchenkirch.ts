/*
 * Builds an end-user edition that takes its marker colours from a shared palette instead of
 * listing them.
 */
import { ActivateRfidMode, ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { markerColorsWithRoaming, signalPalette } from '../../templates/marker-colors';

/**
 * signalPalette is imported, so changing it recolours every edition using it; a colour for this
 * edition alone belongs in a palette passed here. The location header is requested explicitly as
 * 'png', so the image has to be stored in that format under the id.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Gemeindewerke Lärchenkirch GmbH', 'Uferweg 55, 97992 Lärchenkirch', ''),
  title: 'Ladenetz Lärchenkirch',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Lärchenkirch Kundennummer (optional)',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 49.7769, lng: 9.9939 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming(signalPalette),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.laerchenkirch.example/laden/faq',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
