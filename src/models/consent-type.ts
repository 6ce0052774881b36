import type { ValueOf } from './enumeration';

/** Kinds of consent beside which an edition may show a link of its own. */
export const ConsentType = {
  GOOGLE_CONSENT: 'googleConsent',
  SENTRY_CONSENT: 'sentryConsent',
  EXTERNAL_CONSENT: 'externalConsent',
  PUSH_NOTIFICATION: 'notificationConsent',
} as const;
export type ConsentType = ValueOf<typeof ConsentType>;
