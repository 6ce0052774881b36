import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  crashReports,
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
  look,
} from '../../edition-record';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Stadtwerke Enschenkirch AG', 'Turbinenweg 56, 86995 Enschenkirch', 'DE09ZZZ09999990349'),
  ...closedOperations,
  title: 'Enschenkirch Standortpartner',
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.30'),
  logo: logoPath(id),
  welcomeText: 'Herzlich Willkommen bei Stadtwerke Enschenkirch!',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.0374, lng: 10.7177 },
  markerColors: markerColorsWithRoaming(
    { available: '#008d4c', occupied: '#0069b4', other: '#878787', faulted: '#cc202d' },
    { available: '#80c6a5', occupied: '#80b4d9', other: '#c3c3c3', faulted: '#e68f96' },
  ),
  registerIsEnabled: false,
  emailConfirmIsEnabled: false,
  feedbackMailToEmail: 'standortpartner@enschenkirch.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppEnableStartStopTransaction: true,
});
