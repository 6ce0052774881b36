/*
 * Builds the settings of an employee edition by layering invitations and then its own fields over
 * the shared lumaroFleet family, without needing an id.
 */
import { ActivateRfidMode, FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { lumaroFleet } from '../../families/lumaro-fleet';
import {
  advertisingSection,
  channelConsents,
  consentLead,
  termsSection,
  trialAgreement,
} from '../../templates/consents';
import { invitations } from '../../templates/employer';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

/**
 * Title, client type and brand name are not set here, so they stay as the two spreads leave them;
 * where both define a field, invitations wins. externalIdRegEx accepts an empty value or exactly
 * nine digits: 123456789 matches, 12345678 does not.
 */
export default (): EditionFields => ({
  ...lumaroFleet,
  ...invitations,
  mapZoomLevel: 17,
  markerColors: markerColorsWithRoaming({
    available: '#97ba7d',
    occupied: '#8a3f55',
    other: '#42a496',
    faulted: '#d8a200',
  }),
  emailConfirmIsEnabled: true,
  externalIdRegEx: /^$|^\d{9}$/,
  agreements: [...channelConsents('Telefon', 'E-Mail'), trialAgreement],
  agreementSections: [
    termsSection(),
    advertisingSection({
      title: 'Dürfen wir Sie über unsere Angebote rund ums Laden informieren?',
      subtitle: consentLead('Muster GmbH'),
    }),
  ],
  faqUrl: 'https://support.lumaro.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  editAccountIsEnabled: false,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  kestoType: KestoType.B2C_AND_EMPLOYEE,
});
