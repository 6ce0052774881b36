/*
 * Builds the settings of the Stadtwerke Mispelhude edition from look, its creditor and its own
 * fields, with consents for three contact channels.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The second argument of markerColorsWithRoaming gives occupied another color, #0089c6, than the
 * #d9073a of the first. In the first set occupied and faulted are the same red. The company name
 * appears in both creditor and companyConsents and has to be kept equal by hand.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Mispelhude GmbH', 'Industriestraße 4, 04994 Mispelhude'),
  title: 'Stadtwerke Mispelhude',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Mispelhude Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 51.3437, lng: 12.3652 },
  mapZoomLevel: 14,
  markerColors: markerColorsWithRoaming(
    { available: '#4eb36e', occupied: '#d9073a', other: '#e67e22', faulted: '#d9073a' },
    { occupied: '#0089c6' },
  ),
  registerIsEnabled: true,
  agreements: companyConsents('Stadtwerke Mispelhude GmbH', 'Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ladefeld.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'laden@mispelhude.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
