/*
 * Builds the fields of a site partner edition where people can register without a telephone
 * number, while ordering and activating RFID cards stay disabled.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * creditor gets just a name and an address here, without the identifier other editions pass as
 * third argument. The header logo is tied to a fixed name; theme, welcome image and the png
 * location header follow id.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Überlandwerk Espenfurt GmbH & Co. KG', 'Am Stadtgraben 32, 50993 Espenfurt'),
  ...closedOperations,
  title: 'Espenfurt Standortpartner',
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('espenfurt'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: [''],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 50.8716, lng: 6.8746 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: false,
  agreementSections: [privacySection()],
  faqUrl: 'https://www.espenfurt.example/hilfe',
  feedbackMailToEmail: 'service@espenfurt.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
