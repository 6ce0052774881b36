/*
 * Answers the app's calls about charging sessions: lists and a CSV file, single sessions with
 * their bill and meter readings, and the start, reservation and stop of a charge. The sessions
 * live in the world of the call, and filters decide which of them a user gets to see. What a row,
 * a bill or a reading says is worked out for the world's present time, so a running session moves
 * on with that clock. Start and reservation share one chain of refusals before they change
 * anything.
 */
import { formatTime } from './calendar.ts';
import { csvFile } from './csv.ts';
import { usableKey } from './keys.ts';
import { locationsFor, stations } from './locations.ts';
import { hasValidDefaultPayment } from './payment.ts';
import {
  batch,
  type Call,
  contractGet,
  contractPost,
  type Envelope,
  operation,
  page,
  records,
  refuse,
} from './rest.ts';
import { hasAcceptedTerms } from './session.ts';
import { billOf, readingsOf, type Session, sessions, stopsAfter } from './sessions.ts';
import { examples } from './stations.ts';

const isoTime = (time: number) => new Date(time).toISOString();

/** A session as the server lists it at this moment. */
function toRow(session: Session, now: number) {
  const { id, evseId, key, location, startedAt, completedAt, meterStart } = session;
  // A running session has its end in the future, so the clock alone decides whether it is over.
  // Until then the row leaves completedAt and meterValueStop empty, while the consumption already
  // counts up to the latest reading.
  const hasEnded = completedAt <= now;
  const meter = readingsOf(session, now).at(-1)!.value;
  const { transaction, invoice } = billOf(session, now);
  // The first group is greedy, so the split is at the last space: "Am Tor 12" gives "Am Tor" and
  // "12". An address without a space leaves both undefined.
  const [, street, houseNumber] = /^(.*) (\S+)$/.exec(location.address) ?? [];
  // Readings are in Wh and the consumption in kWh, hence the division by 1000. The bill's
  // transaction is spread in late and brings the price and the currency; a field of the same name
  // would replace one above it.
  return {
    id,
    transactionId: `90000${id}`,
    evseId,
    evse: evseId,
    authenticator: key,
    startedAt: isoTime(startedAt),
    completedAt: hasEnded ? isoTime(completedAt) : '',
    meterValueStart: meterStart,
    meterValueStop: hasEnded ? meter : '',
    consumption: (meter - meterStart) / 1000,
    duration: invoice.data.reduce((sum, { Minutes }) => sum + Minutes, 0),
    ...transaction,
    remoteStopEnabled: location.roaming ? '0' : '1',
    signedData: hasEnded && !location.roaming,
    locationAddress: { street, houseNumber, city: location.city },
    access: session.isHome ? 'homecharger' : 'public',
  };
}

type Filter = (session: Session) => boolean;

/**
 * Filters are made in two steps: first from the call, then asked for one session after another.
 */
const own =
  ({ user }: Call): Filter =>
  ({ owner }) =>
    owner === user.email;

/** An employee's own sessions at home; for the demo's employer those of the staff. */
const atHome =
  ({ user }: Call): Filter =>
  ({ isHome = false, owner }) =>
    isHome && [owner, 'arbeitgeber@demo.example'].includes(user.email);

/** Whoever has charged at the locations of a site partner. */
function atOwnLocations(call: Call): Filter {
  // Looked up once for each call, not for each session. For other kinds of client the list is
  // empty, so the filter lets nothing through.
  const ids = call.edition.clientType === 'standortpartner' ? locationsFor(call).map(({ id }) => id) : [];
  return ({ location }) => ids.includes(location.id);
}

/**
 * The access parameter is compared as the exact JSON text that the app sends; with any other value
 * the list stays whole. Rows are made after batch has cut the list, so bills are worked out for
 * that part alone.
 */
const list = (filterFor: (call: Call) => Filter) => (call: Call) => {
  const { world, query } = call;
  const found = world.use(sessions).where(filterFor(call));
  const wanted = query.get('access') === '["homecharger"]' ? found.filter(({ isHome }) => isHome) : found;
  return records(batch(wanted, query).map((session) => toRow(session, world.now())));
};

operation('getEmobilityTransactions', list(own));
operation('getEmobilityTransactionsByLocationPartner', list(atOwnLocations));
operation('getEmployeeHomeChargerTransactions', list(atHome));

operation('downloadEmobilityTransactions', (call) => {
  const { world, edition } = call;
  // German notation for the file: 7.5 with three digits becomes "7,500".
  const decimal = (value: number, digits: number) => value.toFixed(digits).replace('.', ',');
  // Unlike the lists, the file holds all sessions that the filter lets through, whatever part of
  // them the app has loaded.
  const lines = world
    .use(sessions)
    .where((edition.clientType === 'standortpartner' ? atOwnLocations : own)(call))
    .map((session) => {
      const { transactionId, evseId, duration, consumption, price, currency } = toRow(session, world.now());
      const { location, startedAt } = session;
      const start = [transactionId, evseId, `${location.address}, ${location.city}`, formatTime(startedAt)];
      // The order of these cells has to match the headings in head below.
      return [...start, duration, decimal(consumption, 3), decimal(price, 2), currency];
    });
  const head = [
    'Ladevorgang',
    'EVSE-ID',
    'Ort',
    'Beginn',
    'Dauer (min)',
    'Verbrauch (kWh)',
    'Preis',
    'Währung',
  ];
  return csvFile([head, ...lines]);
});

/** Finds a session that the user may see by the parameter that holds its id, or its number. */
const withSession =
  (parameter: string, respond: (session: Session, call: Call) => Envelope | Response) => (call: Call) => {
    // Either form finds the session: 1500, or 900001500 as toRow builds it for transactionId.
    const wanted = call.query.get(parameter);
    const found = call.world
      .use(sessions)
      .where(({ id }) => id === wanted || `90000${id}` === wanted)
      .find((session) => [own, atHome, atOwnLocations].some((filterFor) => filterFor(call)(session)));
    // A session of somebody else gets the same answer as one that doesn't exist.
    return found ? respond(found, call) : refuse('Diesen Ladevorgang gibt es nicht.');
  };

operation(
  'getEmobilityTransactionById',
  withSession('id', (session, { world }) => {
    // The id moves out of the row and stands beside it, so this answer is nested one level deeper
    // than a list's.
    const { id, ...data } = toRow(session, world.now());
    return { success: true, data: { id, data } };
  }),
);

/**
 * Preview and details share one answer, as billOf takes the present time and so also serves a
 * session that is still running.
 */
const bill = withSession('transactionId', (session, { world }) => ({
  success: true,
  data: billOf(session, world.now()),
}));
operation('getTransactionBillingPreview', bill);
operation('getTransactionBillingDetails', bill);

operation(
  'getEmobilityTransactionReadings',
  withSession('parentId', (session, { world, query }) =>
    page(
      readingsOf(session, world.now()).map(({ time, value }) => ({
        id: `${session.id}-${time}`,
        createdAt: isoTime(time),
        value,
      })),
      query,
    ),
  ),
);

operation(
  'getEmobilityTransactionSignedCalibrationData',
  withSession('transactionId', (session, { world }) => {
    // One line for each reading up to now, so a running session gives a shorter document than it
    // will at its end.
    const values = readingsOf(session, world.now()).map(
      ({ time, value }) => `  <value time="${isoTime(time)}" unit="Wh">${value}</value>`,
    );
    return new Response(
      `<?xml version="1.0" encoding="UTF-8"?>\n<values evse="${session.evseId}">\n${values.join('\n')}\n</values>\n`,
      { headers: { 'Content-Type': 'application/xml' } },
    );
  }),
  contractGet,
);

/** Why nobody can charge there now, or this user can't. */
function refusalOf({ world, user }: Call, evseId: string, keyId: string): Envelope | undefined {
  // The first reason that applies is the one the driver reads: the point must exist, then key,
  // terms and payment are looked at, and the state of the point comes last.
  const found = world.use(stations).find(evseId);
  if (!found) return refuse('Diesen Ladepunkt gibt es nicht.');
  if (!usableKey(world, user, keyId)) return refuse('Dieser Zugangsschlüssel ist gesperrt.');
  if (!hasAcceptedTerms(world, user)) return refuse('Bitte akzeptieren Sie zuerst die aktuellen AGB.');
  if (!hasValidDefaultPayment(world, user)) {
    return refuse(
      'Bitte hinterlegen Sie zuerst eine Zahlungsmethode.',
      'error_no_valid_default_payment_method',
    );
  }
  const status = world.use(stations).statusOf(found.point);
  if (['FAULTED', 'INOPERATIVE', 'PLANNED', 'UNAVAILABLE'].includes(status))
    return refuse('Der Ladepunkt ist außer Betrieb.');
  // A reserved point stays open to the key that reserved it. Without this exception nobody could
  // start after a reservation.
  if (status === 'RESERVED' && !world.use(sessions).isReservedFor(evseId, keyId))
    return refuse('Der Ladepunkt ist für einen anderen Zugangsschlüssel reserviert.');
  // By now broken points and those reserved for others are out, so what fails here, such as
  // CHARGING, is in use. UNKNOWN passes: the driver may try.
  if (!['AVAILABLE', 'UNKNOWN', 'RESERVED'].includes(status)) return refuse('Der Ladepunkt ist belegt.');
  // Comes after all other checks, so even this example first wants a usable key, accepted terms
  // and a payment method. Undefined means that nothing stands in the way.
  return evseId === examples.refusesStart
    ? refuse('Der Ladepunkt hat den Start abgelehnt. Bitte stecken Sie das Kabel neu ein.')
    : undefined;
}

operation(
  'startEmobilityTransaction',
  (call) => {
    const { world, user, form } = call;
    const [evseId, keyId] = ['chargePointEvse', 'authenticatorId'].map((name) => form.get(name) ?? '');
    const refusal = refusalOf(call, evseId, keyId);
    if (refusal) return refusal;
    // refusalOf has turned away a key that usableKey doesn't find, so there is one here.
    const { name } = usableKey(world, user, keyId)!;
    const session = world.use(sessions).start({ owner: user.email, key: { id: keyId, name }, evseId });
    const data = {
      lastMeterValue: session.meterStart,
      currentTimeStamp: Math.floor(world.now() / 1000),
    };
    // Employees get the same data wrapped once more, in a data field of its own.
    return { success: true, data: user.context === 'employee' ? { data } : data };
  },
  { method: 'POST' },
);

operation(
  'startEmobilityReservation',
  (call) => {
    const { world, form } = call;
    const [evseId, keyId] = ['chargePointEvse', 'authenticatorId'].map((name) => form.get(name) ?? '');
    // The end comes by the phone's clock and names no zone, so the server counts its ten minutes by itself.
    const end = /^(\d{4})-(\d\d)-(\d\d) (\d\d:\d\d):\d\d$/.exec(form.get('reservationDate') ?? '');
    if (!end) return refuse('Das Ende der Reservierung fehlt.');
    const refusal = refusalOf(call, evseId, keyId);
    if (refusal) return refusal;
    world.use(sessions).reserve(evseId, keyId);
    // The answer repeats the end as the phone sent it, with the date turned to day.month.year and
    // the seconds dropped.
    const [, year, month, day, time] = end;
    return {
      success: true,
      data: { reservationEndDate: `${day}.${month}.${year} ${time}` },
      messageLocalized: 'Der Ladepunkt wartet auf Sie.',
    };
  },
  contractPost,
);

operation(
  'stopEmobilityTransaction',
  withSession('transactionId', (session, { world }) => {
    // Compared with a moment that lies stopsAfter ahead: a session that ends by itself within that
    // span counts as over, too.
    if (session.completedAt <= world.now() + stopsAfter)
      return refuse('Der Ladevorgang ist bereits beendet.');
    // Roaming points can't be stopped from here, which toRow tells the app beforehand with
    // remoteStopEnabled '0'.
    if (session.location.roaming || session.evseId === examples.refusesStop)
      return refuse('Der Ladepunkt hat nicht geantwortet.');
    world.use(sessions).stop(session);
    return { success: true };
  }),
  { method: 'POST' },
);
