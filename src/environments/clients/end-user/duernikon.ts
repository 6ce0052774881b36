import { ClientType } from '../../../models/edition-enums';
import {
  crashReports,
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
  look,
} from '../../edition-record';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('', 'Turbinenweg 48, 8099 Dürnikon', ''),
  title: 'Elektrizitätswerk Dürnikon',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Externe Kundennummer',
  sentry: crashReports('1.3.710'),
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 47.3783, lng: 8.5494 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  dataPrivacyDialogEnabled: true,
  feedbackMailToEmail: 'kundenservice@duernikon.example',
});
