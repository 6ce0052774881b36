/*
 * Builds an end-user record with marker colours of its own, consents for two contact channels, and
 * a terms and an advertising section.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, contactConsents, termsSection } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';

/**
 * markerColors gets all four states spelled out, as no signalPalette is spread in to fill a gap.
 * termsSection takes a plain string but advertisingSection an object with the subtitle; both can
 * also be called without arguments, as other editions do. The sections form an ordered list, terms
 * before advertising.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Brenzorix Energie GmbH', 'Schulstraße 34, 41992 Harmenmoos', 'DE06ZZZ09999990209'),
  title: 'Brenzorix mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 51.1972, lng: 6.6931 },
  markerColors: markerColors({
    available: '#1ed05c',
    occupied: '#b266ea',
    other: '#b6c5cd',
    faulted: '#40c5ef',
  }),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  passwordForgottenIsEnabled: true,
  agreements: contactConsents('Telefon', 'E-Mail'),
  agreementSections: [
    termsSection('AGB und Datenschutzerklärung'),
    advertisingSection({
      subtitle: 'Wie wir Ihre Daten verarbeiten, lesen Sie unter www.brenzorix.example/datenschutz.',
    }),
  ],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  adhocForward: true,
});
