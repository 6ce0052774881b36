/*
 * Builds the fields of a site partner edition with open registration that skips e-mail
 * confirmation and date of birth but switches the telephone field on.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * The header logo path is assembled by hand, so id x gives assets/img/x.png regardless of what the
 * path helpers do. The brandName doubles as a format hint for the customer number.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Brelvetto Elektro AG', 'Am Stadtgraben 37, 04992 Quendenkirch', 'DE44ZZZ09999990398'),
  ...closedOperations,
  title: 'Brelvetto Elektro Partner',
  brandName: 'Externe Kundennummer (K11*****)',
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  welcomeImage: welcomeImagePath(id),
  mapCenter: { lat: 51.3928, lng: 12.2225 },
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: true,
  emailConfirmIsEnabled: false,
  agreementSections: [privacySection()],
  feedbackMailToEmail: 'standortpartner@brelvetto.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
