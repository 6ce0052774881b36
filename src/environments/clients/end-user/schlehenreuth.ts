/*
 * Builds an end-user edition record from an id, mostly with basic settings.
 */
import { ActivateRfidMode, ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * RFID cards are ordered outside registration and activated with a password. These are two fields,
 * so changing one leaves the other.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Schlehenreuth AG', 'Werkstraße 52, 04994 Schlehenreuth', 'DE83ZZZ09999990278'),
  title: 'Stadtwerke Schlehenreuth',
  clientType: ClientType.ENDNUTZER,
  brandName: '',
  logo: logoPath(id),
  mapCenter: { lat: 51.1204, lng: 12.5054 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
