/*
 * Builds the fields of a site partner edition that assembles its own consent list instead of
 * spreading a ready-made consent preset. Registration is open, while ordering and activating RFID
 * cards are both switched off.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import {
  advertising,
  advertisingSection,
  businessConfirmation,
  privacySection,
} from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * An object key replaces a preset's array as a whole, so agreements and agreementSections must
 * name everything this edition needs. Nothing from an earlier spread is merged into them.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Energieversorgung Auerried AG', 'Am Umspannwerk 28, 04997 Auerried', 'DE82ZZZ09999990393'),
  ...closedOperations,
  title: 'Standortpartner Auerried',
  brandName: 'Auerried Stromkundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen im Partnerportal der Energieversorgung Auerried',
  mapCenter: { lat: 51.4545, lng: 12.6254 },
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  agreements: [
    businessConfirmation,
    advertising('E-Mail', 'Ja, ich bin damit einverstanden, per E-Mail kontaktiert zu werden.'),
  ],
  agreementSections: [privacySection(), advertisingSection()],
  feedbackMailToEmail: 'emobil@auerried.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
