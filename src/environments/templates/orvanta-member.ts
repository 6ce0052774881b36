/*
 * Builds the complete edition record of a member utility from a few values of its own.
 * orvantaMember takes those values and returns a function that waits for the edition's id, from
 * which theme and logo paths follow. The title also yields the name of the customer number, and
 * the creditor's legal name also words the consents. Everything else comes from the constants and
 * helpers here and is the same for each member. The fields written out follow the spreads of
 * network and creditor, so they win where names coincide.
 */
import type { AgreementEntry, ClientEdition } from '../../models/client-edition';
import {
  AgreementSectionType,
  AgreementType,
  ClientType,
  FeedbackMode,
  MarkerStatusColor,
  OrderRfidMode,
  RoamingIconPosition,
  VehicleIcon,
} from '../../models/edition-enums';
import { ConnectorStandard } from '../../models/connector-enums';
import { MarkerCarIcon, MarkerRoamingIcon } from '../../models/marker-svg';
import { creditor, type EditionRecord, headerLogoPath, logoPath } from '../edition-record';

/** Operator id under which the network's own locations are known. */
export const networkOperator = 'ORV';

/**
 * The status argument is the caption to show, while iconStatus picks the state that the row
 * explains. The network calls this for three states with isRoaming false and then for the same
 * three with true, so own stations come before roaming ones.
 */
const legendRow = (iconStatus: MarkerStatusColor, isRoaming: boolean, status: string) => ({
  iconVehile: VehicleIcon.CAR,
  iconStatus,
  isRoaming,
  status,
});

/** What the network record and all its members have in common. */
export const network = {
  clientType: ClientType.ENDNUTZER,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  markerCarIcon: MarkerCarIcon.BRANDED_8,
  markerRoamingIcon: MarkerRoamingIcon.BRANDED_3,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  legendEntrys: [
    legendRow(MarkerStatusColor.AVAILABLE, false, 'Verfügbar (Orvanta)'),
    legendRow(MarkerStatusColor.OCCUPIED, false, 'Besetzt (Orvanta)'),
    legendRow(MarkerStatusColor.FAULTED, false, 'Außer Betrieb (Orvanta)'),
    legendRow(MarkerStatusColor.AVAILABLE, true, 'Verfügbar (Roamingpartner)'),
    legendRow(MarkerStatusColor.OCCUPIED, true, 'Besetzt (Roamingpartner)'),
    legendRow(MarkerStatusColor.FAULTED, true, 'Außer Betrieb (Roamingpartner)'),
  ],
  introductionWizard: {
    slides: [
      {
        headline: 'Alle Ladestationen auf einen Blick.',
        text: 'Auf der Karte erhalten Sie einen Überblick über alle Ladestationen. Farbe und Symbol eines Standorts zeigen Ihnen, ob er verfügbar ist. Die „Legende“ erklärt sie im Einzelnen.',
        image: 'introduction-wizard-1.png',
      },
      {
        headline: 'Orvanta-Ladekarte? Jetzt bestellen!',
        text: 'Im Nutzerkonto sehen Sie Ihre Daten und verwalten sie unter „Optionen“. Hinterlegen Sie dort zuerst ein Zahlungsmittel. Eine RFID-Karte bestellen Sie unter „Zugriffsschlüssel“. Auch Ihre Stromkundennummer und Ihre Rechnungen finden Sie im Nutzerkonto.',
        image: 'introduction-wizard-2.png',
      },
      {
        headline: 'Ladepunkt direkt wählen.',
        text: 'Es gibt drei verschiedene Wege, einen Ladepunkt zu bestimmen und sofort zu laden.',
        image: 'introduction-wizard-3.png',
      },
      {
        headline: 'Alle Informationen über Ihre Ladestation.',
        text: 'In der Standortansicht sehen Sie alle Einzelheiten zur Ladestation. Wählen Sie dort den gewünschten Ladepunkt.',
        image: 'introduction-wizard-4.png',
      },
      {
        headline: 'Tarif einsehen und Ladevorgang starten.',
        text: 'Vor dem Laden erfahren Sie den Tarif und ob eine „Blockiergebühr“ anfällt. Außerdem sehen Sie, mit welchen Zugangsmedien Sie das Laden freischalten können. Mit „kostenpflichtig starten“ beginnt der Ladevorgang.',
        image: 'introduction-wizard-5.png',
      },
      {
        headline: 'Aktuellen Ladevorgang jederzeit im Blick.',
        text: 'Verfolgen Sie den aktuellen Ladevorgang auch von unterwegs. Die Ansicht wird alle 5 Minuten aktualisiert. So behalten Sie auch die voraussichtlichen Kosten im Blick.',
        image: 'introduction-wizard-6.png',
      },
      {
        headline: 'Übersicht über alle Ladevorgänge',
        text: 'Ihre vergangenen Ladevorgänge können Sie jederzeit einsehen, mit Kostenübersicht und weiteren Einzelheiten.',
        image: 'introduction-wizard-7.png',
      },
    ],
  },
} satisfies Partial<ClientEdition>;

/**
 * Called with 'Roamingpartner', it offers one switch for the operator id 'ORV' and one whose id
 * 'EVERYTHING_ELSE' stands for all remaining operators. Only the label of the second varies. Each
 * call returns a new object with new arrays, so changing one edition's filter leaves the others
 * alone.
 */
export const networkFilter = (roamingLabel: string) => ({
  useTariffZoneFilter: true,
  operatorFilter: {
    operators: [
      { label: 'Orvanta', operatorIds: [networkOperator] },
      { label: roamingLabel, operatorIds: ['EVERYTHING_ELSE'] },
    ],
  },
  connectorStandards: [
    ConnectorStandard.DOMESTIC_F,
    ConnectorStandard.CHADEMO,
    ConnectorStandard.IEC_62196_T2,
    ConnectorStandard.IEC_62196_T2_COMBO,
  ],
});

/** Consents to advertising by telephone, e-mail and post, worded for one company. */
export function advertisingConsents(company: string): AgreementEntry[] {
  // Puts each consent in the ADVERTISEMENT section, the one heading that orvantaMember sets up; a
  // change to either has to be made in both. It leaves required unset, so the consents stay
  // optional.
  const consent = (type: AgreementType, text: string) => ({
    type,
    section: AgreementSectionType.ADVERTISEMENT,
    text,
  });
  // Holds the whole end of the sentence, including the company and the full stop, so that only the
  // kind of data goes before it. For 'Muster GmbH' it ends with "durch die Muster GmbH genutzt
  // wird." The article "die" is fixed, so the legal name must suit it, as one ending in GmbH or AG
  // does.
  const news = `für aktuelle Informationen und Werbeaktionen (sowie zu Zwecken der Marktforschung) durch die ${company} genutzt wird.`;
  // The e-mail text is written out in full because it names another purpose, newsletters, and puts
  // a line break before the sentence on revocation.
  return [
    consent(
      AgreementType.TELEPHONE,
      `Ja, ich bin damit einverstanden, dass die von mir angegebene Telefonnummer ${news} Diese Einwilligung kann ich jederzeit widerrufen.`,
    ),
    consent(
      AgreementType.EMAIL,
      `Ja, ich bin damit einverstanden, dass die von mir angegebene E-Mail-Adresse für regelmäßig an mich gerichtete Verbraucherinformationen und Newsletter (sowie zu Zwecken der Marktforschung) durch die ${company} genutzt wird.\n Diese Einwilligung kann ich jederzeit widerrufen.`,
    ),
    consent(
      AgreementType.MAIL,
      `Ja, ich bin damit einverstanden, dass die von mir angegebene postalische Adresse ${news} Diese Einwilligung kann ich jederzeit widerrufen`,
    ),
  ];
}

/**
 * orvantaMember copies these fields one by one and spreads no remainder into the record. A field
 * added here therefore has no effect until that function writes it out. When externalIdRegEx is
 * missing, its key is left out of the record rather than set to undefined.
 */
interface Member {
  /**
   * Used twice, as the edition's title and in brandName, where 'Muster' becomes 'Muster
   * Stromkundennummer'.
   */
  readonly title: string;
  /** Creditor of direct debits: legal name, address and creditor identifier. */
  readonly creditor: Parameters<typeof creditor>;
  /**
   * Latitude and longitude in degrees. The centre differs for each member, while the zoom level of
   * 10 is fixed in orvantaMember.
   */
  readonly mapCenter: { readonly lat: number; readonly lng: number };
  /** Valid form of the customer number. */
  readonly externalIdRegEx?: RegExp;
}

/** A member utility of the Orvanta network; what a member has of its own is all that its file says. */
export const orvantaMember =
  ({ title, mapCenter, externalIdRegEx, ...member }: Member): EditionRecord =>
  (id) => ({
    ...network,
    ...creditor(...member.creditor),
    title,
    mapCenter,
    ...(externalIdRegEx && { externalIdRegEx }),
    brandName: `${title} Stromkundennummer`,
    cssTheme: `theme-${id}`,
    logo: logoPath(id),
    headerLogo: headerLogoPath(id),
    mapZoomLevel: 10,
    relativeMarkerSize: 0.7,
    faqUrl: 'https://support.orvanta.example/support/home',
    feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
    agreementSections: [{ type: AgreementSectionType.ADVERTISEMENT, title: 'Werbeeinverständnis' }],
    agreements: advertisingConsents(member.creditor[0]),
    locationFilterSettings: networkFilter('Roamingpartner'),
    markerColors: {
      available: { r: 93, g: 164, b: 42 },
      occupied: { r: 52, g: 152, b: 219 },
      other: { r: 153, g: 153, b: 153 },
      faulted: { r: 208, g: 226, b: 176 },
    },
  });
