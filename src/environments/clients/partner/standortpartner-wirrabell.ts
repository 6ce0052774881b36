/*
 * Builds the fields of an English-language partner portal on top of the shared sitePartner base.
 * The id names the theme, header logo, welcome image and location header, while texts, map centre,
 * consents and permissions are written out. The spreads come first, so a field written out below
 * them replaces one of the same name that a spread brought in.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { advertising, advertisingSection, privacySection } from '../../templates/consents';
import { markerColorsWithRoaming, signalPalette } from '../../templates/marker-colors';
import { sitePartner } from '../../templates/partner';

/**
 * creditor gets no third argument, so it adds no sepaId key and leaves one from sitePartner, if
 * there is one, untouched. In the marker colours, occupied has to follow the signalPalette spread,
 * or a value from the palette could replace #fecb37.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Wirrabell Charging Pty Ltd', '19 Wattle Road, 3099 Wirrabell'),
  title: 'Wirrabell Partner Portal',
  brandName: 'Wirrabell Account Number',
  welcomeImage: welcomeImagePath(id),
  welcomeText: [
    'Welcome to the Wirrabell Charging partner portal. Here you can',
    '- create and edit your account',
    '- manage your own stations and receive malfunction reports',
    '- anonymously oversee charging processes',
    '- view invoices and credit notes',
    'If you already own a charger, please contact Wirrabell Charging.',
  ],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: -37.8038, lng: 144.9691 },
  markerColors: markerColorsWithRoaming({ ...signalPalette, occupied: '#fecb37' }),
  registerIsEnabled: false,
  registerCountryDefaultId: 18,
  emailConfirmIsEnabled: false,
  agreements: [advertising('E-Mail', 'I agree to be contacted by e-mail')],
  agreementSections: [privacySection('Privacy Policy'), advertisingSection({ title: 'Advertising consent' })],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@wirrabell.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableNewLocation: true,
  lppDisableTariffChange: true,
  lppDisableNewChargingStations: true,
  lppDisableAdHocQrSticker: true,
  lppDisableTicketMenu: false,
});
