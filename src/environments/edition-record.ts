import type { ClientEdition, SentryOptions } from '../models/client-edition';

/**
 * What the file of an edition holds. The id is the file's name; API root and keys are no part of the repository,
 * the build takes them from its settings.
 */
export type EditionFields = Omit<
  ClientEdition,
  'id' | 'apiKey' | 'apiRoot' | 'googleMapsApiKey' | 'promotionToken' | 'shortLinkHosts' | 'sentry' | 'texts'
> & { readonly sentry?: Omit<SentryOptions, 'sentryDsn'> };

/** The default export of an edition's file: its fields, given the id for paths that are named after it. */
export type EditionRecord = (id: string) => EditionFields;

/** Where an edition's images lie, by its id or its family's name. The build draws those that nobody has delivered. */
export const logoPath = (name: string, type = 'png') => `assets/icon/clients/${name}.${type}`;
export const headerLogoPath = (name: string, type = 'png') => `assets/img/${name}_logo.${type}`;
export const welcomeImagePath = (name: string, type = 'png') => `assets/img/welcome_page/${name}.${type}`;
export const locationHeaderPath = (name: string, type = 'jpg') =>
  `assets/img/charging_station_headers/${name}.${type}`;

/** The theme and the header logo of that name. */
export const look = (name: string) => ({ cssTheme: `theme-${name}`, headerLogo: headerLogoPath(name) });

/** The creditor of direct debits in one line: company, address and creditor identifier. */
export const creditor = (sepaCompany: string, sepaAddress: string, sepaId?: string | null) => ({
  sepaCompany,
  sepaAddress,
  ...(sepaId !== undefined && { sepaId }),
});

/** Reports crashes under this release name, once the user agrees. */
export const crashReports = (appVersion: string) => ({ sentryIsActive: true, appVersion });
