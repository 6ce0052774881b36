/*
 * Builds the edition record of an English-language client from look(id), creditor data and own
 * fields. The consent labels and section title are passed in English instead of relying on the
 * wording of the shared templates.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertising, advertisingSection } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The first argument of advertising stays "Telefon" or "E-Mail" as in the German editions; only
 * the second, the label, is translated. The latitude is negative because the map centre lies south
 * of the equator, so dropping the sign would move it to the northern hemisphere.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Wirrabell Charging Pty Ltd', '2 Wattle Road, 3099 Wirrabell', 'AU22ZZZ09999990319'),
  title: 'Wirrabell Charging',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Wirrabell Account Number',
  logo: logoPath(id),
  mapCenter: { lat: -37.7951, lng: 144.9721 },
  markerColors: markerColorsWithRoaming({
    available: '#2ea043',
    occupied: '#1f78c8',
    other: '#e30613',
    faulted: '#e30613',
  }),
  registerIsEnabled: true,
  registerCountryDefaultId: 18,
  agreements: [
    advertising('Telefon', 'I agree to be contacted by telephone'),
    advertising('E-Mail', 'I agree to be contacted by e-mail'),
  ],
  agreementSections: [advertisingSection({ title: 'Sign up for offer notifications' })],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
});
