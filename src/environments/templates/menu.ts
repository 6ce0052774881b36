/** Entries that editions add to the side menu. */
import type { OptionalMenuGroupItem } from '../../models/client-edition';
import { Icon } from '../../models/icon';
import { PageName } from '../../models/page-name';

export const invoicesEntry: OptionalMenuGroupItem = {
  label: 'Ihre Rechnungen',
  icon: Icon.BLANK,
  showIsAuthenticated: true,
  internalRoute: PageName.ACCOUNT_INVOICES,
};

export const paymentEntry: OptionalMenuGroupItem = {
  label: 'Zahlungsmittel',
  icon: Icon.BLANK,
  showIsAuthenticated: true,
  internalRoute: PageName.ACCOUNT_PAYMENT_OVERVIEW,
};

/** Three pages of a utility's site. */
export const offerEntries = (site: string): OptionalMenuGroupItem[] => [
  { label: 'THG-Quote', icon: Icon.BLANK, showIsAuthenticated: false, externalUrl: `${site}/thg-quote` },
  {
    label: 'Ladekarte',
    icon: Icon.PAYMENT_CREDIT_CARD,
    showIsAuthenticated: false,
    externalUrl: `${site}/ladekarte`,
  },
  { label: 'Tarife', icon: Icon.PAYMENT_DEBIT, showIsAuthenticated: false, externalUrl: `${site}/tarife` },
];
