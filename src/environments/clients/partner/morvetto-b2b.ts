import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Morvetto GmbH', 'Werkstraße 54, 50995 Ursenwinkel'),
  ...businessConsents,
  ...closedOperations,
  title: 'Morvetto Partner',
  brandName: 'Kundennummer (optional)',
  cssTheme: 'theme-morvetto',
  headerLogo: headerLogoPath(id),
  welcomeText: 'Herzlich Willkommen bei Morvetto!',
  mapCenter: { lat: 50.9041, lng: 6.8074 },
  mapZoomLevel: 14,
  markerColors: markerColorsWithRoaming({
    available: '#62a73b',
    occupied: '#3c82d2',
    other: '#878787',
    faulted: '#b22234',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  faqUrl: 'https://www.morvetto.example/faq',
  feedbackMailToEmail: 'partner@morvetto.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
