/** The regional charging network Orvanta and its app for drivers. */
import { ClientType, FeedbackMode, OrderRfidMode, RoamingIconPosition } from '../../models/edition-enums';
import { MarkerCarIcon, MarkerRoamingIcon } from '../../models/marker-svg';
import { creditor, type EditionFields, type EditionRecord, logoPath, look } from '../edition-record';
import { advertisingSection } from '../templates/consents';
import { operatorFilter } from '../templates/filters';
import { legendRows } from '../templates/legends';
import { orvantaConsents, orvantaMap } from './orvanta-common';

/** Operator id under which the network's own locations are known. */
export const networkOperator = 'ORV';

/** What the network record and all editions of its app have in common. */
export const orvantaNetwork = {
  clientType: ClientType.ENDNUTZER,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  markerCarIcon: MarkerCarIcon.BRANDED_8,
  markerRoamingIcon: MarkerRoamingIcon.BRANDED_3,
  markerRoamingIconPosition: RoamingIconPosition.INSTEAD_OF_CAR_ICON,
  legendEntrys: [
    ...legendRows({
      available: 'Verfügbar (Orvanta)',
      occupied: 'Besetzt (Orvanta)',
      faulted: 'Außer Betrieb (Orvanta)',
    }),
    ...legendRows(
      {
        available: 'Verfügbar (Roamingpartner)',
        occupied: 'Besetzt (Roamingpartner)',
        faulted: 'Außer Betrieb (Roamingpartner)',
      },
      { isRoaming: true },
    ),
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
        text: 'Vor dem Laden erfahren Sie den Tarif und ob eine „Blockiergebühr“ anfällt. Außerdem sehen Sie, mit welchen Zugangsmedien Sie das Laden freischalten können. Mit „Kostenpflichtig starten“ beginnt der Ladevorgang.',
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
};

/**
 * With 'Roamingpartner' this gives two switches, 'Orvanta' for ['ORV'] and 'Roamingpartner' for
 * ['EVERYTHING_ELSE'], on top of the car plugs and the tariff zone filter. The label becomes an
 * object key inside operatorFilter, so it must differ from 'Orvanta': the same word would
 * overwrite the network's own ids and leave a single switch. A label that is a whole number, such
 * as '1', would move to the front, since JavaScript lists such keys first.
 */
export const orvantaFilter = (othersLabel: string) =>
  operatorFilter({ Orvanta: [networkOperator] }, othersLabel);

/** What all editions of the app have in common. */
export const orvantaEdition = {
  ...orvantaNetwork,
  ...orvantaMap,
  faqUrl: 'https://support.orvanta.example/support/home',
  locationFilterSettings: orvantaFilter('Roamingpartner'),
};

/**
 * A member may set any edition field, and orvantaMember spreads these last, so they win over the
 * network's defaults and over the values derived from id, title and creditor. Replacement is
 * whole, not merged: a member that gives its own agreements or locationFilterSettings loses the
 * shared ones entirely, and a key present with the value undefined replaces a default too. The
 * creditor is taken out before that spread, because its three parts go through the creditor
 * function, and the first also names the company in the consents.
 */
interface Member extends Partial<EditionFields> {
  /**
   * Required here although the other fields are optional, because brandName is built from it:
   * 'Muster' gives 'Muster Stromkundennummer'. A member that needs another wording sets brandName
   * itself.
   */
  readonly title: string;
  /** Creditor of direct debits: legal name, address and creditor identifier. */
  readonly creditor: Parameters<typeof creditor>;
  /**
   * Required because the records shared by the editions set a zoom level but no centre to fall
   * back on.
   */
  readonly mapCenter: EditionFields['mapCenter'];
}

/** A member utility; what it has of its own is all that its file says. */
export const orvantaMember =
  ({ creditor: ownCreditor, ...own }: Member): EditionRecord =>
  (id) => ({
    ...orvantaEdition,
    ...look(id),
    ...creditor(...ownCreditor),
    brandName: `${own.title} Stromkundennummer`,
    logo: logoPath(id),
    feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
    agreementSections: [advertisingSection()],
    agreements: orvantaConsents(ownCreditor[0]),
    ...own,
  });
