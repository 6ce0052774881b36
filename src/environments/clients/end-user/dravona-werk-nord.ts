/*
 * Adapts the family record with its own images, consents for three channels and an advertising
 * section with its own subtitle.
 */
import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { dravona } from '../../families/dravona';
import { advertisingSection, contactConsents } from '../../templates/consents';

/**
 * relativeMarkerSize is written out as 1 because leaving it out would keep any size the family
 * record sets. advertisingSection takes the subtitle as a property of an object and needs no
 * argument otherwise. contactConsents, unlike companyConsents, is given channels and no firm name.
 */
export default (id: string): EditionFields => ({
  ...dravona,
  ...creditor('Dravona GmbH', 'Rathausplatz 55, 06990 Heftenroda', 'DE61ZZZ09999990189'),
  title: 'Dravona Werk Nord',
  brandName: 'Dravona Kundennummer',
  headerLogo: headerLogoPath(id),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.6178, lng: 12.3359 },
  mapZoomLevel: 10,
  relativeMarkerSize: 1,
  agreements: contactConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [
    advertisingSection({
      subtitle: 'Wie wir Ihre Daten verarbeiten, lesen Sie unter www.dravona.example/datenschutz.',
    }),
  ],
  faqUrl: 'https://www.dravona.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  andCharge: true,
});
