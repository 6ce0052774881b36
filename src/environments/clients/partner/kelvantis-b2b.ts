import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Kelvantis GmbH & Co. KG', 'Mühlweg 59, 53994 Heftenwinkel'),
  ...closedOperations,
  title: 'Kelvantis Partnerportal',
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  welcomeText: 'Herzlich Willkommen bei Kelvantis! \n Hier verwalten Sie Ihre Ladestationen.',
  mapCenter: { lat: 50.8172, lng: 7.1581 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  agreementSections: [privacySection()],
  feedbackMailToEmail: 'service@kelvantis.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: true,
});
