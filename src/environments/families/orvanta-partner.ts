import { ClientType, FeedbackMode, OrderRfidMode } from '../../models/edition-enums';
import { type EditionFields, type EditionRecord, logoPath, look } from '../edition-record';
import { advertisingSection, privacySection } from '../templates/consents';
import { closedOperations } from '../templates/partner';
import { orvantaConsents, orvantaMap } from './orvanta-common';

interface Utility extends Pick<EditionFields, 'title' | 'mapCenter'> {
  /** Legal name. */
  readonly company: string;
}

/** A utility in Orvanta's app for site partners. */
export const orvantaPartner =
  ({ title, company, mapCenter }: Utility): EditionRecord =>
  (id) => ({
    ...look(id),
    ...orvantaMap,
    ...closedOperations,
    title,
    mapCenter,
    clientType: ClientType.STANDORTPARTNER,
    brandName: `${title} Stromkundennummer`,
    logo: logoPath(id),
    welcomeText: ['Willkommen als Standortpartner des Orvanta'],
    registerIsEnabled: false,
    registerCountryDefaultId: 48,
    agreementSections: [privacySection(), advertisingSection()],
    agreements: orvantaConsents(company),
    dataPrivacyDialogEnabled: true,
    orderRfidIsEnabled: OrderRfidMode.DISABLED,
    feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
    lppDisableTicketMenu: true,
  });
