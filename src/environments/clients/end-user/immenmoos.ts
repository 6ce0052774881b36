/*
 * Produces an end-user edition with its own primary colour and a strict pattern for the customer
 * number.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * Standing after look(id), primaryColor wins over a colour set there. The pattern wants a 1 and
 * then two groups of a dot and three digits: '1.234.567' matches, while '1234567' and '2.234.567'
 * do not.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energieversorgung Immenmoos GmbH', 'Turbinenweg 43, 97996 Immenmoos', 'DE65ZZZ09999990311'),
  title: 'Immenmoos lädt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  primaryColor: '#e30613',
  logo: logoPath(id),
  mapCenter: { lat: 49.7714, lng: 9.9897 },
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  externalIdRegEx: /^1(\.\d{3}){2}$/,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.immenmoos.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@immenmoos.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
