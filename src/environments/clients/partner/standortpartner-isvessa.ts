import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { MarkerCarIcon } from '../../../models/marker-svg';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Isvessa Mobility AG', 'Hafenstraße 30, 50993 Dinkelwerder', 'DE19ZZZ09999990363'),
  ...businessConsents,
  ...closedOperations,
  title: 'Isvessa Mobility Partner',
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  welcomeText: 'Willkommen im Partnerportal von Isvessa Mobility',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.9934, lng: 6.8053 },
  mapZoomLevel: 4,
  markerCarIcon: MarkerCarIcon.BRANDED_7,
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
