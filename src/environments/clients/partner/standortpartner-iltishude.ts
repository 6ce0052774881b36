import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Stadtwerke Iltishude GmbH', 'Uferweg 39, 97995 Iltishude', 'DE68ZZZ09999990354'),
  ...businessConsents,
  ...closedOperations,
  title: 'Iltishude Standortpartner',
  brandName: 'Stadtwerke Iltishude Kundennummer (optional)',
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Welcome.'],
  mapCenter: { lat: 49.8678, lng: 10.22 },
  markerColors: markerColors({ ...signalPalette, available: '#3ca433' }, { available: '#85be57' }),
  registerIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppEnableStartStopTransaction: true,
});
