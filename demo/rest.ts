import { readFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import type { Context } from 'hono';
import { type Account, accounts } from './accounts.ts';
import type { World } from './world.ts';

export interface Edition {
  readonly id: string;
  readonly title: string;
  readonly clientType: string;
  readonly emailConfirmIsEnabled?: boolean;
  readonly apiKey: string;
}

export const editions = JSON.parse(readFileSync('generated/all/editions.json', 'utf8')) as readonly Edition[];

/** The form of every response but the files. */
export interface Envelope {
  readonly success?: boolean;
  readonly data?: unknown;
  readonly messageLocalized?: string;
  readonly errorCode?: string;
  readonly errors?: readonly Pick<Envelope, 'errorCode' | 'messageLocalized'>[];
}

export interface Call {
  readonly world: World;
  readonly edition: Edition;
  readonly query: URLSearchParams;
  readonly form: URLSearchParams;
  /** Where this world is reached: the pages that it hosts lie below. */
  readonly root: string;
  /** Where the app was opened. */
  readonly origin: string;
  /** Who is signed in. Operations that need nobody must not read it. */
  readonly user: Account;
}

interface Operation {
  readonly method: 'GET' | 'POST';
  /** Contexts whose URL has the operation. */
  readonly contexts: readonly string[];
  readonly needsLogin: boolean;
  readonly respond: (call: Call) => Envelope | Response;
}

/** Options of the many operations that exist only in the context of a contract. */
export const contractGet = { contexts: ['contract'] } as const;
export const contractPost = { ...contractGet, method: 'POST' } as const;

const operations = new Map<string, Operation>();

/** Adds an operation for signed-in users; employees reach it in both contexts. */
export function operation(
  name: string,
  respond: Operation['respond'],
  { method = 'GET', contexts = ['contract', 'employee'], needsLogin = true }: Partial<Operation> = {},
): void {
  if (operations.has(name)) throw new Error(`The operation ${name} is declared twice.`);
  operations.set(name, { method, contexts, needsLogin, respond });
}

type Row = { readonly id: string } & Readonly<Record<string, unknown>>;

/** The part of a list that `offset` and `limit` select; a limit of 0 is none. */
export function batch<T>(all: readonly T[], query: URLSearchParams): T[] {
  const offset = Number(query.get('offset') ?? 0);
  return all.slice(offset, offset + (Number(query.get('limit') ?? 100) || Infinity));
}

export const records = (rows: readonly Row[], additionalData = {}): Envelope => ({
  success: true,
  data: { records: rows.map(({ id, ...data }) => ({ id, data })), additionalData },
});

/** One page of a list whose rows are cheap to make. */
export const page = (rows: readonly Row[], query: URLSearchParams, additionalData = {}) =>
  records(batch(rows, query), additionalData);

export const refuse = (messageLocalized: string, errorCode?: string): Envelope => ({
  success: false,
  messageLocalized,
  ...(errorCode && { errorCode }),
});

/** Waits or responds as the operation's switch says, if it has one. */
export async function disturb(request: Context, world: World, name: string): Promise<Response | undefined> {
  const misbehaviour = world.takeSwitch(name);
  if (misbehaviour?.delay) await wait(misbehaviour.delay);
  if (misbehaviour?.status)
    return request.json(refuse('Der Server ist gerade nicht erreichbar.'), misbehaviour.status as 500);
  return misbehaviour?.body === undefined ? undefined : request.text(misbehaviour.body);
}

/** Responds to a request for `/rest:<context>/<key>/<operation>`. */
export async function respond(request: Context, world: World): Promise<Response> {
  const [, context, key, name] = /\/rest:(\w+)\/(\w*)\/(\w*)$/.exec(request.req.path) ?? [];
  const found = operations.get(name);
  const edition = editions.find(({ apiKey }) => apiKey === key);
  world.calls.push(name);

  const disturbance = await disturb(request, world, name);
  if (disturbance) return disturbance;

  if (!edition) return request.json(refuse('Unbekannter API-Schlüssel.'), 404);
  if (!found?.contexts.includes(context))
    return request.json(refuse(`Unbekannte Operation ${context}/${name}.`), 404);
  if (found.method !== request.req.method)
    return request.json(refuse(`${name} erwartet ${found.method}.`), 405);

  const user = world.use(accounts).signedIn(request.req.header('authorization'));
  if (found.needsLogin && !user)
    return request.json(refuse('Bitte melden Sie sich an.', 'unauthorized'), 401);

  const result = found.respond({
    world,
    edition,
    query: new URL(request.req.url).searchParams,
    form: new URLSearchParams(found.method === 'POST' ? await request.req.text() : ''),
    root: request.req.url.split('/rest:')[0],
    origin: request.req.header('origin') ?? '',
    user: user!,
  });
  return result instanceof Response ? result : request.json(result);
}
