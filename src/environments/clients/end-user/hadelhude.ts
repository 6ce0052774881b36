import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, contactConsents, termsSection } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Hadelhude GmbH & Co. KG', 'Rathausplatz 4, 94996 Hadelhude', 'DE70ZZZ09999990221'),
  title: 'Hadelhude mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 48.6523, lng: 13.6248 },
  markerColors: markerColorsWithRoaming({
    available: '#00b050',
    occupied: '#ff0000',
    other: '#ffff00',
    faulted: '#ffff00',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  agreements: contactConsents('E-Mail'),
  agreementSections: [termsSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.voltessa.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@hadelhude.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  adhocForward: true,
});
