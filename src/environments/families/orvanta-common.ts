/** What Orvanta's apps for drivers and for site partners share. */
import { advertising } from '../templates/consents';
import { markerColors } from '../templates/marker-colors';

/**
 * Written as "#rrggbb", because markerColors reads two hex digits each at offsets 1, 3 and 5:
 * '#5da42a' becomes r 93, g 164, b 42.
 */
export const orvantaPalette = {
  available: '#5da42a',
  occupied: '#3498db',
  other: '#999999',
  faulted: '#d0e2b0',
};

/**
 * Passes no roaming palette, so roaming locations take the same colours.
 */
export const orvantaMap = {
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  markerColors: markerColors(orvantaPalette),
};

/** Consents to advertising by telephone, e-mail and post, worded for one company. */
export function orvantaConsents(company: string, lastStop = '') {
  // Ends with a full stop, so whatever follows must start a new sentence.
  const consent = (use: string) =>
    `Ja, ich bin damit einverstanden, dass die von mir angegebene ${use} (sowie zu Zwecken der Marktforschung) durch die ${company} genutzt wird.`;
  // Shared by telephone and post; e-mail names its own purpose.
  const news = 'für aktuelle Informationen und Werbeaktionen';
  // Carries no full stop: two texts add one, and post ends with lastStop.
  const revocation = 'Diese Einwilligung kann ich jederzeit widerrufen';
  return [
    advertising('Telefon', `${consent(`Telefonnummer ${news}`)} ${revocation}.`),
    advertising(
      'E-Mail',
      `${consent('E-Mail-Adresse für regelmäßig an mich gerichtete Verbraucherinformationen und Newsletter')}\n ${revocation}.`,
    ),
    advertising('Post', `${consent(`postalische Adresse ${news}`)} ${revocation}${lastStop}`),
  ];
}
