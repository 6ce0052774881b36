import { ActivateRfidMode, ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Ulvantis Charge AG', 'Hauptstraße 19, 50990 Dachsenhafen', ''),
  title: 'Ulvantis Charge',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Ulvantis Charge Kundennummer (optional)',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.0014, lng: 6.8011 },
  mapZoomLevel: 13,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
