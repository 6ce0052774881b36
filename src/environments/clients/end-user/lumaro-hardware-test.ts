/*
 * Builds the settings of the Lumaro Hardware-Test edition as one object. The exported function
 * passes the edition id to look, then lays the sample creditor and its own fields over the result.
 * Marker colors, legend and consent texts come from shared templates, so a change there also
 * reaches the other editions that import them.
 */
import { ClientType, FeedbackMode, OrderRfidMode, RoamingIconPosition } from '../../../models/edition-enums';
import { MarkerCarIcon, MarkerRoamingIcon } from '../../../models/marker-svg';
import { crashReports, type EditionFields, look } from '../../edition-record';
import {
  advertisingSection,
  channelConsents,
  consentLead,
  termsSection,
  trialAgreement,
} from '../../templates/consents';
import { ownNotFree, shortLegend } from '../../templates/legends';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { sampleCreditor } from '../../templates/sample-creditor';

/**
 * A later spread or field replaces an earlier one of the same name, so these literals win over
 * look and sampleCreditor. The list from channelConsents is spread to keep agreements flat, with
 * trialAgreement as its last entry.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...sampleCreditor,
  title: 'Lumaro Hardware-Test',
  clientType: ClientType.ENDNUTZER,
  brandName: 'lumaro Kundennummer',
  sentry: crashReports('1.1.16'),
  mapCenter: { lat: 50.960105, lng: 6.93146 },
  markerColors: markerColorsWithRoaming({
    available: '#97ba7d',
    occupied: '#8a3f55',
    other: '#42a496',
    faulted: '#d8a200',
  }),
  markerCarIcon: MarkerCarIcon.BRANDED_4,
  markerRoamingIcon: MarkerRoamingIcon.BRANDED_2,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  relativeMarkerSize: 0.7,
  legendEntrys: shortLegend('NON-Roaming', 'Roaming', ownNotFree),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  externalIdRequired: true,
  agreements: [...channelConsents('Telefon', 'E-Mail'), trialAgreement],
  agreementSections: [termsSection(), advertisingSection({ subtitle: consentLead('Muster GmbH') })],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'demo@lumaro.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  andCharge: true,
  andChargeCallbackUrl: 'https://www.lumaro.example/',
});
