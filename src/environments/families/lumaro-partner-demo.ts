/*
 * Builds two plain records for site partner editions by layering spreads, where a later field
 * replaces an earlier one. The trial record starts from the shared partner template and adds a
 * creditor, consents and card activation; the demo record starts from the trial.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../models/edition-enums';
import { creditor, headerLogoPath } from '../edition-record';
import { businessConfirmation, businessSection, privacySection } from '../templates/consents';
import { sitePartner } from '../templates/partner';

/** Our own editions for showing and developing the app for site partners. */
export const partnerTrial = {
  ...sitePartner,
  ...creditor('Muster GmbH', 'Musterstraße 1, 50667 Kölle', 'DEZZZZZZZZZZZZZZZZ'),
  brandName: 'lumaro Kundennummer',
  headerLogo: headerLogoPath('lumaro-partner'),
  registerIsEnabled: true,
  emailConfirmInfoText:
    'Wir haben Ihnen einen Bestätigungscode an Ihre E-Mail Adresse geschickt. Für eine vollständige Aktivierung ihres Accounts müssen Sie den Bestätigungscode hier eingeben.',
  agreementSections: [businessSection(), privacySection()],
  agreements: [businessConfirmation],
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
};

/**
 * The spread is shallow, so both records hold the same agreements arrays, and changing one in
 * place would change both.
 */
export const partnerDemo = {
  ...partnerTrial,
  welcomeText: 'Elektromobilität einfach machen',
  mapCenter: { lat: 50.960105, lng: 6.93146 },
  faqUrl: 'https://support.lumaro.example/faq',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
};
