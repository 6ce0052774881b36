import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Gemeindewerke Galdenhude GmbH', 'Uferweg 19, 97995 Galdenhude', 'DE38ZZZ09999990409'),
  ...businessConsents,
  ...closedOperations,
  title: 'Gemeindewerke Galdenhude Partner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: [
    'Willkommen in der Standortpartner-App der Gemeindewerke Galdenhude',
    'Auf der nächsten Seite haben Sie die Möglichkeit sich mit einem bestehenden Account einzuloggen oder zu registrieren.',
  ],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 49.8592, lng: 10.23 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'service@galdenhude.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
