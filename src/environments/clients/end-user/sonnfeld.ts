import { ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...creditor('Stadtwerke Sonnfeld AG', 'Rathausplatz 1, 97999 Sonnfeld', 'DE77ZZZ09999999997'),
  title: 'Stadtwerke Sonnfeld',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Externe Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id),
  logoSubtitle: 'Laden in Sonnfeld',
  registerIsEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  dataPrivacyDialogEnabled: true,
  inAppBrowserConsentEnabled: true,
  dataPrivacyAttachmentLinks: {
    googleConsent: {
      label: 'Hinweise zum Kartendienst',
      url: 'https://www.sonnfeld.example/datenschutz#karte',
    },
    sentryConsent: {
      label: 'Hinweise zur Fehleranalyse',
      url: 'https://www.sonnfeld.example/datenschutz#fehler',
    },
  },
  sentry: { sentryIsActive: true, appVersion: '1.0.0' },
  featurePushNotificationsEnabled: true,
  faqUrl: 'https://www.sonnfeld.example/faq',
  contactUrl: 'https://www.sonnfeld.example/kontakt',
  agbUrl: 'https://www.sonnfeld.example/nutzungsbedingungen',
  showAgbInSideMenu: true,
});
