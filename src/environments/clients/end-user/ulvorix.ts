import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { advertisingSection, channelConsents, voluntaryLead } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Ulvorix Elektro AG', 'Gaswerkstraße 30, 04990 Kalmenhagen', 'DE89ZZZ09999990267'),
  title: 'Ulvorix Elektro',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  locationHeader: locationHeaderPath(id),
  registerIsEnabled: true,
  agreements: channelConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [
    advertisingSection({
      subtitle: voluntaryLead,
    }),
  ],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'app@ulvorix.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
