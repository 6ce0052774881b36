/** What the hardware maker Korvelin's apps for drivers and for site partners share. */
import { ActivateRfidMode } from '../../models/edition-enums';
import { creditor } from '../edition-record';

/**
 * The creditor's fields are spread first, so a field written below them wins over one of the same
 * name.
 */
export const korvelinFirm = {
  ...creditor('Korvelin Services GmbH', 'Werkstraße 18, 04998 Korvelsdorf', 'DE63ZZZ09999999901'),
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  mapCenter: { lat: 51.3452, lng: 12.3891 },
};

/**
 * The hint quotes a button label, so both must change together.
 */
export const korvelinCardHint =
  'Hinweis: Bitte bestellen oder registrieren Sie zuvor Ihre RFID-Karten über den Button "RFID-Karten bestellen". Sollten Sie dies bereits getan haben, jedoch hier nicht weiterkommen, wenden Sie sich bitte an support@korvelin.example.';
