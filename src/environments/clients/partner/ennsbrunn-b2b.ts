/*
 * Builds the fields of a site partner edition that reuses the shared business confirmation with a
 * different legal paragraph. Registration starts from its own default country.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConfirmation, businessSection, privacySection } from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

/**
 * The confirmation is copied before its text changes, which keeps the shared template intact for
 * other editions. replace with a string swaps the first §19 for §6 and returns the text unchanged
 * if §19 is absent, so a reworded template would lose the adaptation silently.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('E-Werk Ennsbrunn GmbH', 'Alte Poststrasse 35, 4099 Ennsbrunn', 'AT79ZZZ09999990414'),
  title: 'Ennsbrunn Standortpartner',
  brandName: 'Ihre E-Werk Ennsbrunn Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('ennsbrunn'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Willkommen in der Standortpartner-App des E-Werks Ennsbrunn'],
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 48.3112, lng: 14.2922 },
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerCountryDefaultId: 163,
  agreements: [{ ...businessConfirmation, text: businessConfirmation.text.replace('§19', '§6') }],
  agreementSections: [businessSection(), privacySection()],
  feedbackMailToEmail: 'standortpartner@ennsbrunn.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
