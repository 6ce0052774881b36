import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import {
  advertisingSection,
  businessSection,
  contactConsents,
  privacySection,
} from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Stadtwerke Farnenwerder GmbH', 'Industriestraße 60, 97990 Farnenwerder', 'DE30ZZZ09999990359'),
  ...closedOperations,
  title: 'Stadtwerke Farnenwerder Partner',
  brandName: 'Externe Kundennummer',
  logo: logoPath(id),
  welcomeText: 'Herzlich Willkommen bei den Stadtwerken Farnenwerder!',
  mapCenter: { lat: 49.9849, lng: 9.5754 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  agreements: contactConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [privacySection(), businessSection(), advertisingSection()],
  showChargeNowInSideMenu: false,
  feedbackMailToEmail: 'emobil@farnenwerder.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppEnableStartStopTransaction: true,
});
