/*
 * Builds on the family record with consents for three channels and a second set of marker colours.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { dravona } from '../../families/dravona';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * The second set names just available, so '#008080' stands beside '#76b82a' for that state, while
 * the other three states get a single colour here. other and faulted are both '#b22234' and look
 * alike. dravona-zentrale.ts repeats both sets, so a change meant for both editions has to be made
 * twice.
 */
export default (id: string): EditionFields => ({
  ...dravona,
  ...creditor('Dravona GmbH', 'Rathausplatz 55, 06990 Heftenroda', 'DE61ZZZ09999990189'),
  title: 'Dravona Logistik',
  brandName: 'Kundennummer (optional)',
  headerLogo: headerLogoPath(id),
  mapCenter: { lat: 51.0007, lng: 6.7973 },
  markerColors: markerColorsWithRoaming(
    { available: '#76b82a', occupied: '#0069b4', other: '#b22234', faulted: '#b22234' },
    { available: '#008080' },
  ),
  agreements: companyConsents('Dravona GmbH', 'Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  faqUrl: 'https://www.dravona.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'laden@dravona.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
