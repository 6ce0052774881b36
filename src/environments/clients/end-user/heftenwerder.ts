import { ClientType, FeedbackMode, OrderRfidMode, RoamingIconPosition } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, contactConsents, privacySection, termsSection } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor(
    'Energieversorgung Heftenwerder AG',
    'Am Stadtgraben 34, 97995 Heftenwerder',
    'DE36ZZZ09999990251',
  ),
  title: 'Heftenwerder lädt',
  clientType: ClientType.ENDNUTZER,
  brandName: '',
  logo: logoPath(id),
  mapCenter: { lat: 50.0487, lng: 10.217 },
  mapZoomLevel: 10,
  markerRoamingIconPosition: RoamingIconPosition.BELOW_CAR_ICON,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: false,
  agreements: contactConsents('E-Mail'),
  agreementSections: [privacySection(), termsSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.heftenwerder.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  adhocForward: true,
});
