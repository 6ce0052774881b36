import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, look } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Ladenetz Ulvello',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Ulvello Mobility Kundennummer',
  mapCenter: { lat: 49.7405, lng: 10.1668 },
  markerColors: markerColorsWithRoaming({
    available: '#00b050',
    occupied: '#ff0000',
    other: '#ffff00',
    faulted: '#ffff00',
  }),
  registerIsEnabled: true,
  externalIdRequired: true,
  externalIdRegEx: /^\d{7}$/,
  agreements: companyConsents('Ulvello Mobility GmbH', 'Telefon', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ulvello.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  adhocForward: false,
});
