import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  logoPath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Elektrizitätswerk Jörlikon AG', 'Am Wasserturm 28, 3099 Jörlikon'),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Jörlikon',
  brandName: 'Jörlikon Vertragskonto',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('joerlikon'),
  logo: logoPath(id),
  welcomeText: ['Herzlich Willkommen!'],
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 46.9528, lng: 7.449 },
  markerColors: markerColorsWithRoaming(
    { available: '#00994c', occupied: '#009999', other: '#3b78b6', faulted: '#e70f47' },
    { available: '#99ffcc', occupied: '#99ffff', other: '#8dbae6', faulted: '#ff7c7c' },
  ),
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  faqUrl: 'https://www.joerlikon.example/elektromobilitaet',
  feedbackMailToEmail: 'emobil@joerlikon.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppEnableStartStopTransaction: true,
});
