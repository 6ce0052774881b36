import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, welcomeImagePath } from '../../edition-record';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Isvundo Energie GmbH', 'Uferweg 33, 50998 Vellenwinkel', 'DE13ZZZ09999990374'),
  ...closedOperations,
  title: 'Isvundo Energie Partner',
  brandName: 'Isvundo Energie Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Herzlich Willkommen bei Isvundo Energie'],
  mapCenter: { lat: 51.0037, lng: 6.8012 },
  markerColors: markerColors({ ...signalPalette, other: '#e33a59', faulted: '#e33a59' }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  emailConfirmIsEnabled: true,
  faqUrl: 'https://www.isvundo.example/faq',
  feedbackMailToEmail: 'standortpartner@isvundo.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
