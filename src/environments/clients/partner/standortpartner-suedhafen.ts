import { ActivateRfidMode, OrderRfidMode, RoamingIconPosition } from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import { type EditionFields, locationHeaderPath, logoPath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Südhafen',
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.jpg`,
  logo: logoPath(id),
  welcomeText: ['Hafenwerke Ladenetz'],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.2772, lng: 12.3777 },
  markerColors: markerColorsWithRoaming({
    available: '#3caa6e',
    occupied: '#3c82d2',
    other: '#e63946',
    faulted: '#e63946',
  }),
  markerCarIcon: MarkerCarIcon.BRANDED_2,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  registerIsEnabled: false,
  emailConfirmIsEnabled: true,
  faqUrl: 'https://www.hafenwerke.example/laden/faq',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
});
