import { ClientType, FeedbackMode, OrderRfidMode, RoamingIconPosition } from '../../../models/edition-enums';
import { MarkerRoamingIcon } from '../../../models/marker-svg';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, contactConsents, termsSection } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Erlenhagen AG', 'Am Stadtgraben 2, 40997 Erlenhagen', 'DE81ZZZ09999990314'),
  title: 'Energie Erlenhagen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Energie Erlenhagen Kundennummer (optional)',
  logo: logoPath(id, 'jpg'),
  mapCenter: { lat: 51.1134, lng: 6.9535 },
  markerRoamingIcon: MarkerRoamingIcon.DEFAULT,
  markerRoamingIconPosition: RoamingIconPosition.BELOW_CAR_ICON,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  emailConfirmIsEnabled: false,
  agreements: contactConsents('E-Mail'),
  agreementSections: [termsSection('AGB und Datenschutzhinweise'), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  adhocForward: true,
});
