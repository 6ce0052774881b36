/*
 * Builds the settings of the Stadtwerke Mispelgrund edition, in which registration is switched
 * off, from look, its creditor and its own fields.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, companyConsents } from '../../templates/consents';

/**
 * The company name is typed twice, once for the creditor and once for companyConsents, so a change
 * of name has to be made in both. enableExternalId is false here, whatever look may have set.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor(
    'Stadtwerke Mispelgrund GmbH & Co. KG',
    'Hafenstraße 23, 86996 Mispelgrund',
    'DE87ZZZ09999990303',
  ),
  title: 'Stadtwerke Mispelgrund',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 48.2615, lng: 10.9873 },
  registerIsEnabled: false,
  registerUrl: '',
  enableExternalId: false,
  agreements: companyConsents('Stadtwerke Mispelgrund GmbH & Co. KG', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.mispelgrund.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  adhocForward: true,
});
