import { ClientType } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  ...look(id),
  title: 'Stadtwerke Föhrenhagen',
  clientType: ClientType.ENDNUTZER,
  brandName: '',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.4876, lng: 11.9731 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming(
    { available: '#00965e', occupied: '#00549f', other: '#b22234', faulted: '#b22234' },
    { available: '#008080' },
  ),
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.foehrenhagen.example/faq',
});
