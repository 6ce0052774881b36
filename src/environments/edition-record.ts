import type { ClientEdition, SentryOptions } from '../models/client-edition';

/**
 * What the file of an edition holds. The id is the file's name; API root and keys are no part of the repository,
 * the build takes them from its settings.
 */
export type EditionFields = Omit<
  ClientEdition,
  'id' | 'apiKey' | 'apiRoot' | 'googleMapsApiKey' | 'promotionToken' | 'sentry'
> & { readonly sentry?: Omit<SentryOptions, 'sentryDsn'> };

/** The default export of an edition's file: its fields, given the id for paths that are named after it. */
export type EditionRecord = (id: string) => EditionFields;

/** A path that holds the edition's id, by which the build also draws the picture if there is none. */
export const logoPath = (id: string) => `assets/icon/clients/${id}.png`;
export const headerLogoPath = (id: string) => `assets/img/${id}_logo.png`;

/** The creditor's three fields in one line: company, address and creditor identifier. */
export const creditor = (sepaCompany: string, sepaAddress: string, sepaId = '') => ({
  sepaCompany,
  sepaAddress,
  sepaId,
});
