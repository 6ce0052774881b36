import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import {
  advertising,
  advertisingSection,
  businessConfirmation,
  businessSection,
  privacySection,
  required,
} from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Elektrizitätswerk Nüssliwil AG', 'Werkstrasse 2, 8099 Nüssliwil', 'CH81ZZZ09999990411'),
  ...closedOperations,
  title: 'Nüssliwil Standortpartner',
  brandName: 'Nüssliwil Kundennummer',
  cssTheme: 'theme-sp-nuessliwil',
  headerLogo: headerLogoPath('nuessliwil'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen im Partnerportal des Elektrizitätswerks Nüssliwil',
  mapCenter: { lat: 47.378, lng: 8.5428 },
  markerColors: markerColors({
    available: '#62a73b',
    occupied: '#00549f',
    other: '#e30613',
    faulted: '#e30613',
  }),
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: false,
  agreements: [
    { ...businessConfirmation, required: false },
    required(
      advertising(
        'Telefon',
        'Für zusätzliche Informationen und Angebote bin ich damit einverstanden per Telefon kontaktiert zu werden.',
      ),
    ),
    required(
      advertising(
        'E-Mail',
        'Für zusätzliche Informationen und Angebote bin ich damit einverstanden per E-Mail kontaktiert zu werden.',
      ),
    ),
    required(
      advertising(
        'Post',
        'Für zusätzliche Informationen und Angebote bin ich damit einverstanden per Post kontaktiert zu werden.',
      ),
    ),
  ],
  agreementSections: [privacySection(), businessSection(), advertisingSection({ title: 'Opt-Ins' })],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@nuessliwil.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: true,
});
