/*
 * Builds the fields of a site partner edition with open registration, its own marker palette and
 * its own wording for the advertising consent. Shared presets come first, and the literal keys
 * then settle what differs for this partner.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import {
  advertising,
  advertisingSection,
  businessConfirmation,
  privacySection,
} from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * The four marker states each get a distinct colour here. The agreements array replaces any list
 * from the spreads, so the business confirmation has to be named again beside the advertising
 * consent. RFID cards can be ordered, though not during registration, and activation runs in the
 * mode without a password.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Stadtwerke Berlenwerder GmbH', 'Turbinenweg 21, 04997 Berlenwerder', 'DE33ZZZ09999990402'),
  ...closedOperations,
  title: 'Stadtwerke Berlenwerder Partner',
  brandName: 'Stadtwerke Berlenwerder Kundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen in der Standortpartner-App der Stadtwerke Berlenwerder',
  mapCenter: { lat: 51.281, lng: 12.5926 },
  markerColors: markerColorsWithRoaming({
    available: '#76b82a',
    occupied: '#2e5caa',
    other: '#f09100',
    faulted: '#d64541',
  }),
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  agreements: [
    businessConfirmation,
    advertising(
      'E-Mail',
      'Ich möchte per E-Mail über neue Angebote informiert werden. Dazu dürfen meine Daten nach Maßgabe dieser Erklärung verarbeitet werden. Diese Einwilligung kann ich jederzeit widerrufen.',
    ),
  ],
  agreementSections: [privacySection(), advertisingSection()],
  feedbackMailToEmail: 'emobil@berlenwerder.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
