import { ActivateRfidMode, OrderRfidMode, RoamingIconPosition } from '../../../models/edition-enums';
import { MarkerCarIcon, MarkerRoamingIcon } from '../../../models/marker-svg';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { businessConfirmation, businessSection, privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Energie Kleewinkel GmbH', 'Schulstraße 44, 04995 Kleewinkel', ''),
  ...closedOperations,
  title: 'Kleewinkel Standortpartner',
  brandName: 'Kundennummer (optional)',
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Willkommen im Partnerportal von Energie Kleewinkel',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.9815, lng: 12.4408 },
  markerCarIcon: MarkerCarIcon.BRANDED_4,
  markerRoamingIcon: MarkerRoamingIcon.BRANDED_2,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  emailConfirmIsEnabled: false,
  agreements: [businessConfirmation],
  agreementSections: [businessSection(), privacySection()],
  feedbackMailToEmail: 'service@kleewinkel.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
