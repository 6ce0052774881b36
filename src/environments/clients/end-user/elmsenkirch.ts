import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, logoPath, look } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { offerEntries } from '../../templates/menu';

export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Stadtwerke Elmsenkirch',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Elmsenkirch Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 51.1196, lng: 12.4958 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({
    available: '#2ea043',
    occupied: '#0084c2',
    other: '#878787',
    faulted: '#cc202d',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.elmsenkirch.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  optionalMenuItemsGroup: offerEntries('https://www.elmsenkirch.example'),
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
