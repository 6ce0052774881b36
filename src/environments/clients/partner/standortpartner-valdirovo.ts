import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, logoPath, look, welcomeImagePath } from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  businessSection,
  contactConsents,
  privacyAcceptance,
  termsSection,
} from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...closedOperations,
  title: 'Valdirovo Standortpartner',
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Welcome to the Valdirovo Energia App',
  mapCenter: { lat: 46.4966, lng: 11.3423 },
  markerColors: markerColors({ ...signalPalette, other: '#ffff33', faulted: '#ff3333' }),
  registerIsEnabled: true,
  registerCountryDefaultId: 92,
  agreements: [privacyAcceptance, ...contactConsents('E-Mail', 'Telefon'), businessConfirmation],
  agreementSections: [termsSection(), businessSection(), advertisingSection()],
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
