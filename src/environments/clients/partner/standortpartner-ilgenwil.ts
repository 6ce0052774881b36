import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import {
  businessConfirmation,
  businessSection,
  contactConsents,
  privacySection,
} from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Elektrizitätswerk Ilgenwil AG', 'Turbinenweg 46, 3099 Ilgenwil', 'DE98ZZZ09999999999'),
  title: 'Ilgenwil Standortpartner',
  brandName: 'Personalnummer',
  logo: logoPath(id),
  welcomeText: ['Herzlich Willkommen beim Elektrizitätswerk Ilgenwil'],
  mapCenter: { lat: 46.9499, lng: 7.4459 },
  registerIsEnabled: false,
  registerCountryDefaultId: 190,
  emailConfirmIsEnabled: true,
  agreements: [businessConfirmation, ...contactConsents('E-Mail')],
  agreementSections: [privacySection('Datenschutzbestimmungen'), businessSection()],
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableNewLocation: false,
  lppDisableTariffChange: true,
  lppDisableNewChargingStations: true,
  lppDisableAdHocQrSticker: true,
  lppDisableChargingPointChanges: true,
  lppDisableTicketMenu: true,
  adhocForward: true,
});
