/*
 * Adapts the family record and composes its agreements from single templates: a privacy
 * acceptance, then a consent per channel, next to a terms and an advertising section.
 */
import {
  ActivateRfidMode,
  AgreementSectionType,
  FeedbackMode,
  OrderRfidMode,
} from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, locationHeaderPath } from '../../edition-record';
import { dravona } from '../../families/dravona';
import {
  advertisingSection,
  channelConsents,
  consentLead,
  privacyAcceptance,
  termsSection,
} from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * privacyAcceptance is copied to give it a section, because arntenmoos.ts uses the same object:
 * writing to it would change that edition too, or throw once it is frozen. section must follow the
 * spread to win over one in the template. channelConsents gives a list, hence its spread. The
 * firm's name goes to creditor and consentLead and has to be kept the same in both.
 */
export default (id: string): EditionFields => ({
  ...dravona,
  ...creditor('Dravona GmbH', 'Rathausplatz 55, 06990 Heftenroda', ''),
  title: 'Dravona Zentrale',
  brandName: 'Dravona Stromkundennummer',
  headerLogo: headerLogoPath(id, 'jpg'),
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.0381, lng: 6.9925 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming(
    { available: '#76b82a', occupied: '#0069b4', other: '#b22234', faulted: '#b22234' },
    { available: '#008080' },
  ),
  agreements: [
    { ...privacyAcceptance, section: AgreementSectionType.PRIVACYPOLICY },
    ...channelConsents('Telefon', 'E-Mail', 'Post'),
  ],
  agreementSections: [termsSection(), advertisingSection({ subtitle: consentLead('Dravona GmbH') })],
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@dravona.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
