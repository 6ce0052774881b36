/*
 * Builds an end-user edition with its own marker palette, consents for three contact channels and
 * RFID activation without a password.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * In the palette other and faulted share '#ffff00', so colour alone does not tell them apart,
 * while available is '#00b050' and occupied '#ff0000'. No second palette is passed, which leaves
 * the roaming colours to markerColorsWithRoaming. The company name in companyConsents repeats the
 * one in creditor, and both have to change together.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Lorchenried GmbH', 'Talstraße 48, 53998 Lorchenried', 'DE11ZZZ09999990216'),
  title: 'Energie Lorchenried',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Externe Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 50.8159, lng: 7.1468 },
  markerColors: markerColorsWithRoaming({
    available: '#00b050',
    occupied: '#ff0000',
    other: '#ffff00',
    faulted: '#ffff00',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerDayOfBirthIsEnabled: true,
  agreements: companyConsents('Energie Lorchenried GmbH', 'Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.ladefeld.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@lorchenried.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  adhocForward: true,
});
