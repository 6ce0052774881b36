import type { Page, PageEntry, Parameters } from './page-table';

/** A page with the texts that its URL gives it. */
export interface LinkedPage {
  readonly page: Page;
  readonly parameters: Readonly<Record<string, string>>;
}

type Pages = Readonly<Record<string, PageEntry>>;

/** Finds the page that a URL names, such as "#/evse/DE*ABC*E1"; literal parts go before parameters. */
export function findLink(fragment: string, pages: Pages): LinkedPage | undefined {
  if (!fragment.startsWith('#/')) return undefined;
  const parts = fragment.slice(2).split('/');
  const matches = Object.entries(pages).flatMap(([page, { segment }]) => {
    const pattern = segment?.split('/');
    if (pattern?.length !== parts.length) return [];
    const parameters: Record<string, string> = {};
    for (const [at, name] of pattern.entries()) {
      if (name.startsWith(':')) parameters[name.slice(1)] = decode(parts[at]);
      else if (name !== parts[at]) return [];
    }
    return [{ page: page as Page, parameters }];
  });
  const count = ({ parameters }: LinkedPage) => Object.keys(parameters).length;
  return matches.toSorted((a, b) => count(a) - count(b))[0];
}

/**
 * The link in a mail that resets a password. It is taken apart by its slashes alone: nothing in it but the first at
 * sign is encoded, and the token may hold slashes of its own.
 */
export function findResetLink(fragment: string): LinkedPage | undefined {
  const [, name, appHash = '', email = '', ...token] = fragment.split('/');
  if (name !== 'resetPassword') return undefined;
  const parameters = { appHash, email: email.replace('%40', '@'), resetToken: token.join('/') };
  return { page: 'user-reset-password', parameters };
}

/** The URL of a page, or nothing for a page without a link. */
export function linkTo(segment: string | undefined, parameters: Parameters): string {
  if (!segment) return '';
  const parts = segment
    .split('/')
    // Some parts only make the URL speak; a page that does not know them leaves a dash.
    .map((part) =>
      part.startsWith(':')
        ? encodeURIComponent((parameters[part.slice(1)] as string | number | undefined) ?? '-')
        : part,
    );
  return `#/${parts.join('/')}`;
}

/** A part that was never encoded stays as it is. */
export function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}
