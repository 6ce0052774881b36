/*
 * Puts together an end-user record whose agreements come from the shared consent templates.
 */
import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, contactConsents } from '../../templates/consents';

/**
 * contactConsents takes each contact channel as an argument of its own, so another one is added as
 * in contactConsents('Telefon', 'E-Mail'). Its result already is the list, whereas the single
 * section has to be wrapped in an array.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor(
    'Stadtwerke Arntenkirch GmbH & Co. KG',
    'Gewerbering 36, 50995 Arntenkirch',
    'DE62ZZZ09999990268',
  ),
  title: 'Arntenkirch lädt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Arntenkirch Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 51.0016, lng: 6.8012 },
  registerIsEnabled: true,
  agreements: contactConsents('E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
});
