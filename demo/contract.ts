/*
 * Changes what a signed-in user's contract says: personal data, customer number, cancellation and
 * customer group. Each operation checks its whole input first and writes only then, so a refused
 * call leaves the contract as it was. The writes go into the existing contract object instead of
 * replacing it, because an employee's record in the staff list can be that same object.
 */
import { formatDay, isDay } from './calendar.ts';
import { mails } from './mails.ts';
import { type Call, contractPost, type Envelope, operation, refuse } from './rest.ts';

type Fields = Record<string, unknown>;

const notYours = refuse('Diese Daten gehören nicht zu Ihrem Konto.', 'access_denied');
const requiredTexts = ['firstname', 'surname', 'street', 'houseNumber', 'zip', 'city'];

/**
 * A name on neither list is refused, so fields such as `status` or `isEmployer` can't be changed
 * this way. Required texts mustn't be blank; optional ones may be empty.
 */
function isAcceptable(name: string, value: unknown, optionalTexts: readonly string[]): boolean {
  if (name === 'country') return typeof (value as Fields | null)?.id === 'string';
  if (typeof value !== 'string') return false;
  if (name === 'salutation') return ['1', '2', '3', '9'].includes(value);
  return requiredTexts.includes(name) ? !!value.trim() : optionalTexts.includes(name);
}

const change =
  (idField: string, optionalTexts: readonly string[] = []) =>
  ({ world, user, form }: Call): Envelope => {
    if (form.get(idField) !== String(user.id)) return notYours;
    const sent = JSON.parse(form.get('data') ?? '{}') as Fields;
    const wrong = Object.keys(sent).find((name) => !isAcceptable(name, sent[name], optionalTexts));
    if (wrong) return refuse(`Das Feld ${wrong} ist ungültig.`, 'invalid_field');
    // The country arrives as an object, but the contract keeps its ID only. If none is sent, the
    // old `countryId` stays.
    const { country, ...fields } = sent;
    const next: Fields = {
      ...user.contract,
      ...fields,
      ...(!!country && { countryId: (country as Fields).id }),
    };
    // Checks the merged result, not just what was sent: the zip "1010" alone is refused while the
    // stored country is '48', but passes together with another country.
    if (next.countryId === '48' && !/^\d{5}$/.test(String(next.zip)))
      return refuse('Diese Postleitzahl gibt es nicht.', 'invalid_field');
    Object.assign(user.contract, next, { modificationDate: new Date(world.now()).toISOString() });
    return { success: true };
  };

operation('updateEmobilityContractById', change('id'), contractPost);
operation('changeEmployeeData', change('employeeId', ['referenceField1', 'referenceField2']), {
  method: 'POST',
  contexts: ['employee'],
});

operation(
  'updateCustomerById',
  ({ user: { contract }, form }) => {
    // The customer has an ID of its own, 70000 above that of the account: 4201 belongs to 74201.
    if (form.get('id') !== String(contract.customer.id)) return notYours;
    const { externalId } = JSON.parse(form.get('data') ?? '{}') as Fields;
    // An empty number is accepted, a missing one isn't.
    if (typeof externalId !== 'string' || externalId.length > 32)
      return refuse('Diese Kundennummer ist ungültig.', 'invalid_field');
    contract.customer.externalId = externalId;
    return { success: true };
  },
  contractPost,
);

operation(
  'cancelContractById',
  ({ world, user, form }) => {
    const day = form.get('filingCancelDate') ?? '';
    if (!isDay(day)) return refuse('Der Tag der Kündigung fehlt.');
    // Only an active contract can be cancelled, so a second call sends no second mail.
    if (user.contract.status !== 'active') return refuse('Der Vertrag ist bereits gekündigt.');
    user.contract.status = 'terminated';
    world.use(mails).push({
      to: user.email,
      subject: 'Ihre Kündigung',
      text: `Wir haben Ihre Kündigung vom ${formatDay(day)} erhalten. Bis zum Ende des nächsten Monats können Sie weiter laden.`,
    });
    return { success: true };
  },
  contractPost,
);

/** A group that every contract may join. */
export const demoGroup = { keyword: 'Strom & Gas', code: 'KUNDE+2026' };

operation(
  'changeCustomerGroup',
  ({ user, query }) => {
    // Both must match exactly, including capitals and spaces.
    if (query.get('keyword') !== demoGroup.keyword || query.get('code') !== demoGroup.code)
      return refuse('Zu diesem Keyword und Code gibt es keine Nutzergruppe.');
    if (user.contract.customerGroup === demoGroup.keyword)
      return refuse('Sie gehören dieser Nutzergruppe bereits an.');
    user.contract.customerGroup = demoGroup.keyword;
    return { success: true };
  },
  contractPost,
);
