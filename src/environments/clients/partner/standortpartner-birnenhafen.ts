import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor(
    'Energieversorgung Birnenhafen GmbH',
    'Gaswerkstraße 11, 04998 Birnenhafen',
    'DE47ZZZ09999990344',
  ),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Birnenhafen',
  brandName: 'Birnenhafen Stromkundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeText: 'Herzlich Willkommen bei der Energieversorgung Birnenhafen',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.2368, lng: 12.7234 },
  markerColors: markerColorsWithRoaming(
    { available: '#afcb37', occupied: '#0058a6', other: '#939599', faulted: '#d20d3d' },
    { available: '#d20d3d' },
  ),
  registerIsEnabled: false,
  emailConfirmIsEnabled: false,
  feedbackMailToEmail: 'standortpartner@birnenhafen.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
});
