import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { fullLegend } from '../../templates/legends';
import { sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Quarvessa Energie AG', 'Werkstraße 13, 86997 Trappenstedt'),
  ...businessConsents,
  title: 'Quarvessa Energie Partner',
  brandName: 'Quarvessa Energie Stromkundennummer',
  cssTheme: 'theme-sp-quarvessa',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Welcome.'],
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.0919, lng: 10.8794 },
  relativeMarkerSize: 0.7,
  legendEntrys: fullLegend('Quarvessa'),
  registerIsEnabled: false,
  feedbackMailToEmail: 'partner@quarvessa.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: true,
});
