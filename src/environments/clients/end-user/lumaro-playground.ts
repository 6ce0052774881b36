/*
 * Builds the settings of the Lumaro Playground edition by laying the sample creditor and its own
 * fields over what look returns for the id.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, type EditionFields, look } from '../../edition-record';
import { advertisingSection, contactConsents, termsSection } from '../../templates/consents';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * The spreads must stay on top, since a field written above them could be replaced by one of the
 * same name. The list from contactConsents is used as it comes, without the extra trial agreement
 * that some sibling editions append.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...sampleCreditor,
  title: 'Lumaro Playground',
  clientType: ClientType.ENDNUTZER,
  brandName: 'lumaro Kundennummer',
  sentry: crashReports('1.1.16'),
  mapCenter: { lat: 50.960105, lng: 6.93146 },
  registerIsEnabled: true,
  registerUrl: 'https://formulare.lumaro.example/registrierung',
  registerCountryDefaultId: 48,
  agreements: contactConsents('Telefon', 'E-Mail'),
  agreementSections: [termsSection(), advertisingSection({ title: 'Werbeeinwilligung' })],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  optionalMenuItem: {
    title: 'Ladetarife & Preise',
    url: 'https://www.lumaro.example/preise',
    icon: 'lm-info-circle',
  },
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  andCharge: true,
  andChargeCallbackUrl: 'https://www.lumaro.example/',
});
