/*
 * Builds an end-user record whose markers use the shared signal palette.
 */
import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { markerColors, signalPalette } from '../../templates/marker-colors';

/**
 * signalPalette is passed as it is, so a change to it reaches this edition too. To alter a single
 * state, spread the palette into a new object and put that state after it, rather than writing to
 * the shared one.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Elektrizitätswerk Brüntikon AG', 'Am Wasserturm 47, 3099 Brüntikon', 'CH55ZZZ09999990200'),
  title: 'Elektrizitätswerk Brüntikon',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Brüntikon Stromkundennummer',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 46.9492, lng: 7.451 },
  mapZoomLevel: 10,
  markerColors: markerColors(signalPalette),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.bruentikon.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
});
