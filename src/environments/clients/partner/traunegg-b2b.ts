/*
 * Puts one client's identity, start country and card rules over the shared partner base, business
 * consents and closedOperations.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  locationHeaderPath,
  look,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * The order of the spreads matters where they share a field: closedOperations wins over
 * businessConsents, and both lose to the fields below. With the id traunegg-b2b, look gives
 * theme-traunegg-b2b and assets/img/traunegg-b2b_logo.png, and the location header becomes
 * charging_station_headers/traunegg-b2b.jpg.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('E-Werk Traunegg GmbH', 'Lindenallee 25, 1099 Traunegg', 'AT27ZZZ09999990380'),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Traunegg',
  brandName: 'E-Werk Traunegg Kundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen bei der Traunegg-Standortpartnerapp!',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 48.2107, lng: 16.3639 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 163,
  feedbackMailToEmail: 'service@traunegg.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
