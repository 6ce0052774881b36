import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { advertising, advertisingSection, privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Elektrizitätswerk Lütisrüti AG', 'Gaswerkstrasse 45, 8099 Lütisrüti'),
  ...closedOperations,
  title: 'Standortpartner Lütisrüti',
  brandName: '',
  welcomeText: 'Herzlich Willkommen beim Elektrizitätswerk Lütisrüti',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 47.3745, lng: 8.5414 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreements: [
    advertising(
      'Telefon',
      'Die Elektrizitätswerk Lütisrüti AG darf mich per Telefon über neue Angebote zu Energie, Wasser und Telekommunikation informieren. Mit der Verarbeitung meiner Daten bin ich einverstanden. Ich kann dies jederzeit mit Wirkung für die Zukunft widerrufen.',
    ),
    advertising(
      'E-Mail',
      'Die Elektrizitätswerk Lütisrüti AG darf mich per E-Mail über neue Angebote zu Energie, Wasser und Telekommunikation informieren. Mit der Verarbeitung meiner Daten bin ich einverstanden. Ich kann dies jederzeit mit Wirkung für die Zukunft widerrufen.',
    ),
  ],
  agreementSections: [privacySection(), advertisingSection()],
  faqUrl: 'https://www.luetisrueti.example/hilfe',
  feedbackMailToEmail: 'service@luetisrueti.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: true,
});
