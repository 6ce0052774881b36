/*
 * Joins the shared partner presets with one energy supplier's look, creditor, start country and
 * permissions.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * The id serves look and the welcome image: wolzange-b2b yields theme-wolzange-b2b,
 * assets/img/wolzange-b2b_logo.png and welcome_page/wolzange-b2b.png. The two lpp switches stand
 * after closedOperations, so they hold whatever that preset says; moved above it, they could be
 * overridden.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Energie Wolzange S.A.', '12 rue de la Gare, 1099 Wolzange', 'LU37ZZZ09999990401'),
  ...businessConsents,
  ...closedOperations,
  title: 'Wolzange Partnerportal',
  brandName: 'Energie Wolzange Kundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen im Partnerportal von Energie Wolzange',
  mapCenter: { lat: 49.607, lng: 6.1213 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 124,
  feedbackMailToEmail: 'partner@wolzange.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
