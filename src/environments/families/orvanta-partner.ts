/*
 * Turns a utility's title, company and map centre into an edition record for site partners. The
 * outer call takes these values, and the returned function builds the record once it gets the id
 * that look and logoPath need. Fields written out come after the spreads and so win over them.
 */
import { FeedbackMode, OrderRfidMode } from '../../models/edition-enums';
import { type EditionFields, type EditionRecord, logoPath, look } from '../edition-record';
import { advertisingSection, privacySection } from '../templates/consents';
import { closedOperations, sitePartner } from '../templates/partner';
import { orvantaConsents, orvantaMap } from './orvanta-common';

/**
 * The company is only put into the consent texts and does not become a field of the record.
 */
interface Utility extends Pick<EditionFields, 'title' | 'mapCenter'> {
  /** Legal name. */
  readonly company: string;
}

/** A utility in Orvanta's app for site partners. */
export const orvantaPartner =
  ({ title, company, mapCenter }: Utility): EditionRecord =>
  (id) => ({
    ...sitePartner,
    ...look(id),
    ...orvantaMap,
    ...closedOperations,
    title,
    mapCenter,
    brandName: `${title} Stromkundennummer`,
    logo: logoPath(id),
    welcomeText: ['Willkommen als Standortpartner des Orvanta'],
    registerIsEnabled: false,
    agreementSections: [privacySection(), advertisingSection()],
    agreements: orvantaConsents(company),
    orderRfidIsEnabled: OrderRfidMode.DISABLED,
    feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
    lppDisableTicketMenu: true,
  });
