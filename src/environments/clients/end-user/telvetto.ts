import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Telvetto Solar GmbH', 'Bahnhofstraße 28, 86996 Heftenmoos', 'DE72ZZZ09999990282'),
  title: 'Ladenetz Telvetto',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Telvetto Solar Kundennummer',
  mapCenter: { lat: 48.3607, lng: 10.984 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#62a73b',
    occupied: '#00549f',
    other: '#cc202d',
    faulted: '#cc202d',
  }),
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.telvetto.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  adhocForward: true,
});
