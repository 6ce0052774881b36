/*
 * Builds an edition record from look(id), creditor data and the invitation template, then applies
 * the client's own fields on top. Terms are listed ahead of the advertising section.
 */
import { ClientType } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';
import { advertisingSection, channelConsents, consentLead, termsSection } from '../../templates/consents';
import { invitations } from '../../templates/employer';

/**
 * employerInvitationCodesEnabled must stay below the invitations spread: as the later key, its
 * false wins over any value the template sets.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Zelvorix Elektro GmbH', 'Alte Poststraße 50, 97990 Elmsenwerder', 'DE61ZZZ09999990286'),
  ...invitations,
  title: 'Zelvorix Elektro',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Zelvorix Elektro Stromkundennummer',
  mapCenter: { lat: 49.7375, lng: 10.1556 },
  mapZoomLevel: 5,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreements: channelConsents('Telefon', 'E-Mail'),
  agreementSections: [termsSection(), advertisingSection({ subtitle: consentLead('Zelvorix Elektro GmbH') })],
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
  adhocForward: true,
  employerInvitationCodesEnabled: false,
});
