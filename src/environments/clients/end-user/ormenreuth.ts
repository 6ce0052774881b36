/*
 * Produces an end-user edition record from an id, with its own marker colours and a group of extra
 * menu entries. The entries come from offerEntries, which is given the base address of the
 * operator's website.
 */
import { ClientType, FeedbackMode, OrderRfidMode, RoamingIconPosition } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { markerColors } from '../../templates/marker-colors';
import { offerEntries } from '../../templates/menu';

/**
 * creditor gets only a name and an address here, as its third argument is optional. Fields below
 * the two spreads override same-named ones from them, so a fixed value has to stay below.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energieversorgung Ormenreuth GmbH', 'Am Umspannwerk 44, 50990 Ormenreuth'),
  title: 'Energieversorgung Ormenreuth',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 50.8291, lng: 6.9751 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#62a73b',
    occupied: '#0084c2',
    other: '#707880',
    faulted: '#cc202d',
  }),
  markerRoamingIconPosition: RoamingIconPosition.BELOW_CAR_ICON,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'kundenservice@ormenreuth.example',
  optionalMenuItemsGroup: offerEntries('https://www.ormenreuth.example'),
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
