/*
 * Builds the fields of a site partner edition with business consents, id-based images and a
 * two-part welcome text. RFID cards can be ordered after registration but not activated.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * logo is set again after look, so logoPath decides it whatever look returns. The second welcome
 * paragraph invites people to sign in or register, which holds while registerIsEnabled is true;
 * adapt the text if that switch is turned off.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Gemeindewerke Galdenhude GmbH', 'Uferweg 19, 97995 Galdenhude', 'DE38ZZZ09999990409'),
  ...businessConsents,
  ...closedOperations,
  title: 'Gemeindewerke Galdenhude Partner',
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: [
    'Willkommen in der Standortpartner-App der Gemeindewerke Galdenhude',
    'Auf der nächsten Seite haben Sie die Möglichkeit sich mit einem bestehenden Account einzuloggen oder zu registrieren.',
  ],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 49.8592, lng: 10.23 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: false,
  feedbackMailToEmail: 'service@galdenhude.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
