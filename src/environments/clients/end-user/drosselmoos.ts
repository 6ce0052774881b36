import { ActivateRfidMode, ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Drosselmoos GmbH', 'Talstraße 7, 04996 Drosselmoos', 'DE40ZZZ09999990276'),
  title: 'Stadtwerke Drosselmoos',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Drosselmoos Kundennummer',
  headerLogo: headerLogoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.5232, lng: 12.3345 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming(
    { available: '#3caa6e', occupied: '#0069b4', other: '#e30613', faulted: '#e30613' },
    { available: '#008080' },
  ),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  externalIdRequired: true,
  externalIdRegEx: /^$|^\d{9}$/,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.drosselmoos.example/hilfe',
  feedbackMailToEmail: 'service@drosselmoos.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
