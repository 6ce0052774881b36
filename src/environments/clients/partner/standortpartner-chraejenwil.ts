import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Elektrizitätswerk Chräjenwil AG', 'Uferweg 19, 3099 Chräjenwil', 'CH63ZZZ09999990347'),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Chräjenwil',
  brandName: 'Kundennummer (optional)',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 46.9534, lng: 7.4408 },
  markerColors: markerColors(signalPalette),
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerCountryDefaultId: 190,
  faqUrl: 'https://www.chraejenwil.example/hilfe',
  feedbackMailToEmail: 'standortpartner@chraejenwil.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
