/*
 * Builds the settings of the Mispelbrück mobil edition from look, its creditor and its own fields,
 * with consent sections made by shared templates.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, locationHeaderPath, look } from '../../edition-record';
import { advertisingSection, channelConsents, termsSection, voluntaryLead } from '../../templates/consents';

/**
 * Ordering a card is disabled, yet activating one with a password stays possible, as the two modes
 * are separate settings. locationHeader is set after look and so wins over a value from there. The
 * advertising section replaces its subtitle with the shared voluntaryLead text.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Mispelbrück AG', 'Gaswerkstraße 10, 04990 Mispelbrück', 'DE58ZZZ09999990243'),
  title: 'Mispelbrück mobil',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.1'),
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.3387, lng: 12.3667 },
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  agreements: channelConsents('E-Mail', 'Telefon'),
  agreementSections: [
    termsSection(),
    advertisingSection({
      subtitle: voluntaryLead,
    }),
  ],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.mispelbrueck.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  adhocForward: true,
});
