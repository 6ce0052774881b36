/*
 * Assembles an end-user record that sets its own zoom level and marker size.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';

/**
 * Ordering and activating RFID cards are separate modes: activation is DISABLED here while
 * ordering stays at NOT_ON_REGISTRATION, so a change to one leaves the other alone.
 * locationHeaderPath falls back on its default image type; pass 'png' as a second argument for an
 * image of that type.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Brenzundo Charge GmbH', 'Hafenstraße 39, 06993 Quittenwerder', 'DE66ZZZ09999990196'),
  title: 'Brenzundo Charge',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Brenzundo Charge Kundennummer (optional)',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.6224, lng: 12.3202 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.8,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ladefeld.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'app@brenzundo.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
});
