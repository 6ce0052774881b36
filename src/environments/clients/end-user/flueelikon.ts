import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { offerConsents, privacyAcceptance } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Elektrizitätswerk Flüelikon AG', 'Gewerbering 50, 6099 Flüelikon', 'CH18ZZZ09999990284'),
  title: 'Elektrizitätswerk Flüelikon',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Flüelikon Kundennummer',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 47.0456, lng: 8.3031 },
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  agreements: [privacyAcceptance, ...offerConsents('E-Mail')],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@flueelikon.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  adhocForward: true,
});
