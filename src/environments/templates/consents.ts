/** Headings and checkboxes of the registration forms that many editions share. */
import type { AgreementEntry, AgreementSectionEntry } from '../../models/client-edition';
import { AgreementSectionType, AgreementType } from '../../models/edition-enums';

const section =
  (type: AgreementSectionType, usualTitle: string) =>
  (title = usualTitle): AgreementSectionEntry => ({ type, title });

export const privacySection = section(AgreementSectionType.PRIVACYPOLICY, 'Datenschutzerklärung');
export const termsSection = section(AgreementSectionType.AGBPRIVACYPOLICY, 'AGB & Datenschutzerklärung');
export const businessSection = section(AgreementSectionType.BUSINESS_ACCOUNT, 'Unternehmensbestätigung');

export const advertisingSection = ({
  title = 'Werbeeinverständnis',
  subtitle,
}: { title?: string; subtitle?: string } = {}): AgreementSectionEntry => ({
  type: AgreementSectionType.ADVERTISEMENT,
  title,
  ...(subtitle !== undefined && { subtitle: [subtitle] }),
});

export const required = (agreement: AgreementEntry): AgreementEntry => ({ ...agreement, required: true });

export const businessConfirmation: AgreementEntry = {
  type: AgreementType.BUSINESS_ACCOUNT,
  section: AgreementSectionType.BUSINESS_ACCOUNT,
  text: 'Diesen Vertrag schließt ein Unternehmen, welches ausschließlich aus gewerblichen Zwecken handelt. Es handelt sich nicht um ein Kleinunternehmen gemäß §19 des UStG.',
  required: true,
};

/** What most site partners confirm: that they know the privacy policy and act as a business. */
export const businessConsents = {
  agreementSections: [privacySection(), businessSection()],
  agreements: [businessConfirmation],
};

/** Takes the place of the app's own checkbox for the privacy policy. */
export const privacyAcceptance: AgreementEntry = {
  type: AgreementType.PRIVACYPOLICY,
  section: AgreementSectionType.AGBPRIVACYPOLICY,
  text: 'Ich akzeptiere die aktuell gültige Datenschutzerklärung',
  required: true,
};

const channelTypes = {
  Telefon: AgreementType.TELEPHONE,
  'E-Mail': AgreementType.EMAIL,
  Post: AgreementType.MAIL,
};
type Channel = keyof typeof channelTypes;

/** An optional consent to advertising on one channel. */
export const advertising = (channel: Channel, text: string): AgreementEntry => ({
  type: channelTypes[channel],
  section: AgreementSectionType.ADVERTISEMENT,
  text,
});

const wording =
  (sentence: (channel: Channel) => string) =>
  (...channels: Channel[]) =>
    channels.map((channel) => advertising(channel, sentence(channel)));

/** Completes a section's subtitle, which holds the consent itself. */
export const channelConsents = wording((channel) => `per ${channel}`);

export const contactConsents = wording(
  (channel) => `Ich bin damit einverstanden, per ${channel} kontaktiert zu werden.`,
);

export const offerConsents = wording(
  (channel) => `Ich bin damit einverstanden, per ${channel} zu aktuellen Angeboten informiert zu werden.`,
);

export const companyConsents = (company: string, ...channels: Channel[]) =>
  wording(
    (channel) =>
      `Ich möchte von der ${company} per ${channel} über neue Angebote und Produkte informiert und zu Zwecken der Marktforschung befragt werden. Dafür dürfen meine Daten nach Maßgabe dieser Erklärung verarbeitet werden. Meine Einwilligung kann ich jederzeit mit Wirkung für die Zukunft widerrufen.`,
  )(...channels);

/** One sentence for all channels, which their checkboxes complete. */
export const consentLead = (company: string) =>
  `Ich bin damit einverstanden, dass mich die ${company} über ihre Angebote informiert:`;

/** The same for whoever names no company. */
export const voluntaryLead =
  'Ich möchte über neue Angebote rund ums Laden informiert werden. Diese Einwilligung ist freiwillig, und ich kann sie jederzeit widerrufen.';

/** Shows in test editions that a checkbox without a type does no harm. */
export const trialAgreement: AgreementEntry = { text: 'Dies ist eine Zustimmung zum Testen.' };
