/*
 * Builds the settings of the Lumaro Stage edition from look, the sample creditor and its own
 * fields, with consent texts and marker colors put together by shared templates.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, type EditionFields, look } from '../../edition-record';
import {
  advertisingSection,
  channelConsents,
  consentLead,
  termsSection,
  trialAgreement,
} from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * agreements ends with trialAgreement because the channel list is spread in front of it; without
 * the spread the list would sit nested as a single entry. The name given to consentLead is a
 * literal, so it does not change along with the creditor.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...sampleCreditor,
  title: 'Lumaro Stage',
  clientType: ClientType.ENDNUTZER,
  brandName: 'lumaro Kundennummer',
  sentry: crashReports('1.1.16'),
  mapCenter: { lat: 50.960105, lng: 6.93146 },
  markerColors: markerColors({
    available: '#3dc07c',
    occupied: '#fca68c',
    other: '#4e4b48',
    faulted: '#f93b18',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  agreements: [...channelConsents('Telefon', 'E-Mail'), trialAgreement],
  agreementSections: [termsSection(), advertisingSection({ subtitle: consentLead('Muster GmbH') })],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'demo@lumaro.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  andCharge: true,
  andChargeCallbackUrl: 'https://www.lumaro.example/',
});
