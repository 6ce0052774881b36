import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Fenrello Elektro GmbH', 'Bahnhofstraße 27, 04996 Quendenreuth', 'DE57ZZZ09999990358'),
  ...closedOperations,
  title: 'Fenrello Partnerportal',
  brandName: 'Kundennummer (optional)',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei Fenrello Elektro!',
  mapCenter: { lat: 51.4011, lng: 12.2228 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  agreementSections: [privacySection()],
  faqUrl: 'https://www.fenrello.example/hilfe',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
