import { text } from '@core/texts/translator';
import type { IconName } from '@models/icon-names';
import { PaymentMethodType } from '@models/payment-method';

/** A driver pays, an employee is reimbursed, a site partner is paid. */
export const textsByRole = {
  driver: {
    title: text('Zahlungsmittel'),
    noMethod: text('Für Ihr Konto können keine Zahlungsmittel hinterlegt werden.'),
    heading: text('Ihre Zahlungsmittel'),
    noneStored: text('Für Ihr Konto sind bislang keine Zahlungsmittel hinterlegt.'),
    add: text('Zahlungsmittel hinzufügen'),
  },
  employee: {
    title: text('Vergütungskonto'),
    noMethod: text('Für Ihr Konto kann kein Vergütungskonto hinterlegt werden.'),
    heading: text('Ihr Vergütungskonto'),
    noneStored: text('Es wurde bisher kein Vergütungskonto hinterlegt.'),
    add: text('Vergütungskonto hinzufügen'),
  },
  partner: {
    title: text('Bankverbindung'),
    noMethod: text('Für Ihr Konto können keine Bankverbindungen hinterlegt werden.'),
    heading: text('Ihre Bankverbindung'),
    noneStored: text('Für Ihr Konto sind bislang keine Bankverbindung hinterlegt.'),
    add: text('Bankverbindung hinzufügen'),
  },
};

const card = { icon: 'lm-payment-credit-card', add: text('Kreditkarte hinzufügen') } as const;

/** How the kinds are shown, and the entry by which the user adds one. A kind's value is the key of its name. */
export const kinds: Readonly<Partial<Record<string, { readonly icon: IconName; readonly add?: string }>>> = {
  [PaymentMethodType.Sepa]: { icon: 'lm-payment-debit', add: text('Sepa Lastschrift hinzufügen') },
  [PaymentMethodType.CreditCard]: card,
  [PaymentMethodType.PayoneCreditCard]: card,
  [PaymentMethodType.Datatrans]: { ...card, add: text('Weitere Zahlungsmittel') },
  [PaymentMethodType.Invoice]: { icon: 'lm-blank' },
};
