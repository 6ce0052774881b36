/*
 * Builds the settings of the Stadtwerke Molkenwerder edition on top of the shared tessauVerbund
 * family, whose values stand wherever no field here replaces them.
 */
import { FeedbackMode, RoamingIconPosition } from '../../../models/edition-enums';
import { MarkerCarIcon, MarkerRoamingIcon } from '../../../models/marker-svg';
import { type EditionFields, logoPath } from '../../edition-record';
import { tessauVerbund } from '../../families/tessau-verbund';
import { advertisingSection, contactConsents } from '../../templates/consents';

/**
 * No id is taken because the logo name is fixed. externalIdRegEx accepts an empty value or six
 * characters: two word characters, three digits and one more word character. So AB123C matches and
 * AB12C does not.
 */
export default (): EditionFields => ({
  ...tessauVerbund,
  title: 'Stadtwerke Molkenwerder',
  brandName: 'Tessau Verbund Kundennummer (optional)',
  logo: logoPath('molkenwerder'),
  mapCenter: { lat: 50.9813, lng: 12.4412 },
  mapZoomLevel: 10,
  markerCarIcon: MarkerCarIcon.BRANDED_5,
  markerRoamingIcon: MarkerRoamingIcon.DEFAULTNOICON,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  markerRoamingSymbol: false,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: false,
  externalIdRegEx: /^$|^\w{2}\d{3}\w{1}$/,
  agreements: contactConsents('E-Mail'),
  agreementSections: [advertisingSection()],
  faqUrl: 'https://www.tessau-verbund.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'laden@tessau-verbund.example',
  adhocForward: true,
});
