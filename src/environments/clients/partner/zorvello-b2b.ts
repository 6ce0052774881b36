/*
 * Assembles a partner portal with open registration from the shared presets, with images and theme
 * all derived from the id.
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
 * Two different logos are set. look supplies the header logo, assets/img/zorvello-b2b_logo.png,
 * and logoPath adds assets/icon/clients/zorvello-b2b.png. The location header keeps its helper's
 * default jpg while the others are png, so a delivered image has to match the type of its path.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Zorvello Charge GmbH', 'Hauptstraße 40, 97990 Lemsenried', 'DE11ZZZ09999990410'),
  ...businessConsents,
  ...closedOperations,
  title: 'Zorvello Partnerportal',
  brandName: 'Zorvello Charge Registrierungscode',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei Zorvello Charge',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.0433, lng: 10.2264 },
  registerIsEnabled: true,
  registerTelephoneIsEnabled: true,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: false,
  feedbackMailToEmail: 'emobil@zorvello.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
});
