/** Entries that editions add to the side menu. */
import type { OptionalMenuGroupItem } from '../../models/client-edition';
import { PageName } from '../../models/page-name';

/**
 * Opens a page within the app through internalRoute, while offerEntries lead out through
 * externalUrl. It concerns the user's own account, hence showIsAuthenticated is true.
 */
export const invoicesEntry: OptionalMenuGroupItem = {
  label: 'Ihre Rechnungen',
  icon: 'lm-blank',
  showIsAuthenticated: true,
  internalRoute: PageName.ACCOUNT_INVOICES,
};

/**
 * A single object that editions share, so copy it before changing a field for one of them.
 */
export const paymentEntry: OptionalMenuGroupItem = {
  label: 'Zahlungsmittel',
  icon: 'lm-blank',
  showIsAuthenticated: true,
  internalRoute: PageName.ACCOUNT_PAYMENT_OVERVIEW,
};

/** Three pages of a utility's site. */
export const offerEntries = (site: string): OptionalMenuGroupItem[] => [
  { label: 'THG-Quote', icon: 'lm-blank', showIsAuthenticated: false, externalUrl: `${site}/thg-quote` },
  {
    label: 'Ladekarte',
    icon: 'lm-payment-credit-card',
    showIsAuthenticated: false,
    externalUrl: `${site}/ladekarte`,
  },
  { label: 'Tarife', icon: 'lm-payment-debit', showIsAuthenticated: false, externalUrl: `${site}/tarife` },
];
