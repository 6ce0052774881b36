/*
 * Builds an end-user edition record from an id by laying fixed settings over look(id) and the
 * creditor details. Logo and location header both follow from the id, and advertising consent
 * covers telephone, e-mail and post.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The other and faulted states are given the same red, so a change to one alone makes their
 * colours differ. RFID cards are not ordered during registration but separately, and activating
 * one takes a password.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Quendenfurt AG', 'Hafenstraße 4, 04997 Quendenfurt', 'DE60ZZZ09999990304'),
  title: 'Quendenfurt Autostrom',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Quendenfurt Stromkundennummer',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.2177, lng: 12.3391 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({
    available: '#008d4c',
    occupied: '#0084c2',
    other: '#e30613',
    faulted: '#e30613',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  agreements: companyConsents('Stadtwerke Quendenfurt AG', 'Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.quendenfurt.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'service@quendenfurt.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  adhocForward: true,
});
