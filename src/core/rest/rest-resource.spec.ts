/*
 * Checks what a resource sends and which value or error it makes of each response, with Angular's
 * testing backend in place of a server. A small subclass gives the tests access to the methods of
 * `RestResource`. Most tests start a call, wait until its request has reached the backend, answer
 * it and only then await the outcome; awaiting the outcome first would block, as nothing would
 * answer. Some also move the stored token, the context or the connectivity in between, so the
 * order of their steps matters. The form encoding has its own short table at the end.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { RestContext } from '@models/session-enums';
import { firstValueFrom } from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { EventBus } from '../events';
import { Absences } from '../platform/absences';
import { ConnectivityService } from '../platform/connectivity-service';
import { UserStorage } from '../storage/user-storage';
import { readId, readRecords, readYesOrNo, required } from './envelope';
import { formBody } from './form-body';
import type { RequestError } from './request-error';
import { type Operation, RestResource } from './rest-resource';
import { WebserviceContext } from './webservice-context';

@Injectable({ providedIn: 'root' })
class StationResource extends RestResource {
  /**
   * Goes out with an `Accept` header for version 2, which is absent once the context is
   * 'employee'.
   */
  list(text = '') {
    return this.request('getStations', { query: { text }, version: '2 unless employee' });
  }

  /**
   * Uses the same path for every operation, so that the tables below vary the options and the
   * response alone.
   */
  run<T>(operation: Operation<T>) {
    return this.call('operation', operation);
  }

  /**
   * `overwrites` is what makes several of these calls wait for each other.
   */
  save(name: string) {
    return this.call('changeStation', { form: { name }, overwrites: true });
  }

  file() {
    return firstValueFrom(this.download('operation'));
  }

  /**
   * Returns the observable itself, as it can bring a kept value and fail afterwards, which a
   * promise couldn't show.
   */
  invoices() {
    return this.kept('getInvoices', {});
  }
}

describe('RestResource', () => {
  let resource: StationResource;
  let http: HttpTestingController;
  let root: string;
  // One mock serves all tests, so its calls are reset before each of them.
  const unauthorized = vi.fn();

  beforeEach(() => {
    // The testing provider has to come second, since it replaces the backend that
    // `provideHttpClient` sets up.
    TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    resource = TestBed.inject(StationResource);
    http = TestBed.inject(HttpTestingController);
    // Taken from the active edition, so the expected URLs hold for whichever one is set.
    // 'contract' is the context as long as a test sets no other.
    const { apiRoot, apiKey } = TestBed.inject(ClientResource).activeClient!;
    root = `${apiRoot}/rest:contract/${apiKey}`;
    unauthorized.mockReset();
    TestBed.inject(EventBus).subscribe('user:unauthorized', unauthorized);
  });

  // The context is held by the class and not by an injected instance, so a new `TestBed` would not
  // reset it.
  afterEach(() => WebserviceContext.clear());

  /** Sends a request and hands it out once it is on its way. */
  async function send(text?: string) {
    // The failure is caught at once and becomes its status, so `result` can be awaited late, or
    // not at all, without an unhandled rejection.
    const result = firstValueFrom(resource.list(text)).catch((error: RequestError) => error.status);
    // The request isn't there right after the call, so `expectOne` is repeated until it finds it.
    // A request once found is no longer matched, so a second `send` gets its own although the
    // first is still unanswered.
    const request = await vi.waitFor(() => http.expectOne(({ url }) => url.includes('getStations')));
    return { request, result };
  }

  it('names root, context and key in the URL and escapes what a user typed', async () => {
    const { request } = await send('A&B #1');
    // Unescaped, the ampersand would begin another parameter and the hash would cut off the rest
    // of the text.
    expect(request.request.url).toBe(`${root}/getStations?text=A%26B%20%231`);
    expect(request.request.headers.has('Authorization')).toBe(false);
    expect(request.request.headers.get('Accept')).toBe('application/vnd.helvane.v2+json');
  });

  it('names the user, in the context of the login', async () => {
    await TestBed.inject(UserStorage).set('auth_token', 'abc');
    WebserviceContext.setRestContext('employee');
    const { request } = await send();
    expect(request.request.url).toContain('/rest:employee/');
    // The context stands before the token, joined by a hash, and both are encoded together.
    expect(request.request.headers.get('Authorization')).toBe(`Token ${btoa('employee#abc')}`);
    expect(request.request.headers.has('Accept')).toBe(false);
  });

  it('saves in turn what overwrites the same, also after a failure', async () => {
    // All three saves begin at once. `allSettled` waits for the last of them, although the second
    // one fails.
    const results = Promise.allSettled(['first', 'second', 'third'].map((name) => resource.save(name)));
    for (const [name, status] of Object.entries({ first: 200, second: 500, third: 200 })) {
      // `expectOne` throws if several requests match, so this also proves that the next save is
      // not sent before the one before it has been answered.
      const request = await vi.waitFor(() => http.expectOne(({ url }) => url.includes('changeStation')));
      expect(request.request.body).toBe(`name=${name}`);
      request.flush({ success: true }, { status, statusText: '' });
    }
    expect((await results).map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  });

  it('uses the credentials of a sign-in, also with letters outside ASCII', async () => {
    await TestBed.inject(UserStorage).set('auth_token', 'abc');
    // `credentials` is declared further down, which works because the tests run after the whole
    // `describe` body. The stored token must not be used here.
    const outcome = resource.run({ credentials: { ...credentials, password: 'Süß' } });
    const request = await theRequest();
    const value = request.request.headers.get('Authorization')!.replace('Basic ', '');
    // `atob` gives one character per byte, and the decoder reads these bytes as UTF-8. `btoa` on
    // the bare text would write ü and ß as one byte each, which would not decode to the same
    // letters.
    const bytes = Uint8Array.from(atob(value), (letter) => letter.charCodeAt(0));
    expect(new TextDecoder().decode(bytes)).toBe('contract#a@b.example:Süß');
    request.flush({ success: true });
    await outcome;
  });

  const credentials = { email: 'a@b.example', password: 'x', context: RestContext.CONTRACT };
  // A string has to match the whole URL, so this finds only requests without a query.
  const theRequest = () => vi.waitFor(() => http.expectOne(`${root}/operation`));
  // A row without a name makes `required` throw, and `readRecords` then leaves that row out.
  const names = readRecords(({ name }: { name?: string }) => required(name, 'its name'));
  // Wraps rows as the server does, with the index as id: `page({ name: 'a' })` holds one record
  // with id 0 and that object as its `data`.
  const page = (...rows: object[]) => ({
    success: true,
    data: { records: rows.map((data, id) => ({ id, data })) },
  });

  // Each row holds a title, the status, the body, the operation and the fields the error must
  // have; others are not compared. With status 200, `success: false`, an error code or a list of
  // errors makes a refusal. A 429 stays `http` in spite of its code. A response that can't be used
  // is `unreadable`, but after a form, which counts as a change unless `isChange` is false, it is
  // `unconfirmed`. Where only `errors` has a code, the error takes over that of the first entry.
  it.each<[string, number, object | string, Operation<unknown>, Partial<RequestError>]>([
    [
      'a refusal',
      200,
      { success: false, messageLocalized: 'Nein' },
      {},
      { kind: 'refused', messageLocalized: 'Nein' },
    ],
    [
      'a list of errors',
      200,
      { errors: [{ errorCode: 'iban' }] },
      {},
      { kind: 'refused', errorCode: 'iban' },
    ],
    [
      'a refusal with its status',
      422,
      { errorCode: 'taken' },
      {},
      { kind: 'refused', status: 422, errorCode: 'taken' },
    ],
    [
      'another refusal than the ordinary one',
      200,
      { errorCode: 'b' },
      { ordinaryRefusals: ['a'] },
      { kind: 'refused' },
    ],
    ['a broken server', 500, 'Oops', {}, { kind: 'http', status: 500 }],
    ['a page of a proxy', 404, '<html>', {}, { kind: 'http', status: 404 }],
    ['too many requests', 429, { errorCode: 'busy' }, {}, { kind: 'http', errorCode: 'busy' }],
    ['a page of a hotspot', 200, '<html>', {}, { kind: 'unreadable' }],
    ['neither yes nor no', 200, {}, { ordinaryRefusals: 'all', read: readYesOrNo }, { kind: 'unreadable' }],
    ['null without a yes', 200, { data: null }, {}, { kind: 'unreadable' }],
    ['a change without a yes', 200, { data: {} }, { form: {} }, { kind: 'unconfirmed' }],
    ['a change that broke the server', 500, 'Oops', { form: {} }, { kind: 'unconfirmed' }],
    ['a form that changes nothing', 500, 'Oops', { form: {}, isChange: false }, { kind: 'http' }],
    ['a list for a token', 200, { success: true, data: [] }, { read: readId }, { kind: 'unreadable' }],
    ['no list', 200, { success: true }, { read: names }, { kind: 'unreadable' }],
    ['nothing but bad rows', 200, page({}), { read: names }, { kind: 'unreadable' }],
  ])('fails for %s', async (_, status, body, operation, error) => {
    // The expectation is attached before the response is given, so the rejection never goes
    // unhandled.
    const outcome = expect(resource.run(operation)).rejects.toMatchObject(error);
    // `flush` demands a status text wherever a status is given.
    (await theRequest()).flush(body, { status, statusText: '-' });
    await outcome;
  });

  // These are the counterparts to the failures above. With `ordinaryRefusals: 'all'` a plain no is
  // an answer; with `failsByCode` a change needs no explicit yes. Without `read` the whole
  // envelope is delivered. Of three rows the nameless one is dropped, which leaves 'a' and 'c',
  // while a list without rows is a valid empty one.
  it.each<[string, object, Operation<unknown>, unknown]>([
    ['an ordinary no', { success: false }, { ordinaryRefusals: 'all', read: readYesOrNo }, false],
    ['what fails by a code alone', { data: null }, { form: {}, failsByCode: true }, { data: null }],
    ['data without a yes', { data: 'K7' }, { form: {}, isChange: false, read: readId }, 'K7'],
    ['the good rows of a list', page({ name: 'a' }, {}, { name: 'c' }), { read: names }, ['a', 'c']],
    ['an empty list', page(), { read: names }, []],
  ])('delivers %s', async (_, body, operation, result) => {
    const outcome = resource.run(operation);
    (await theRequest()).flush(body);
    expect(await outcome).toEqual(result);
  });

  it('takes no refusal for a file', async () => {
    const outcome = expect(resource.file()).rejects.toMatchObject({
      kind: 'refused',
      messageLocalized: 'Nein',
    });
    // The status is 200 and the body a blob like any file, so only its content tells that this is
    // a refusal.
    (await theRequest()).flush(new Blob(['{"success":false,"messageLocalized":"Nein"}']));
    await outcome;
  });

  it('takes only a lost ping for a lost server, and every response for one that is there', async () => {
    // Both are called anew after each request and so give the state at that moment.
    const { isUnreachable, failedRequests } = TestBed.inject(ConnectivityService);
    const lose = async (name: 'ping' | 'operation', status: number) => {
      // Which error it is doesn't matter here, only that the call fails.
      const outcome = expect(name === 'ping' ? resource.ping() : resource.run({})).rejects.toBeDefined();
      const request = await vi.waitFor(() => http.expectOne(`${root}/${name}`));
      // Status 0 stands for no response at all, which can't be flushed and has to be raised as a
      // network error.
      if (status) request.flush('Oops', { status, statusText: '-' });
      else request.error(new ProgressEvent('timeout'));
      await outcome;
    };
    // The rows share one service, so their order counts. The first two losses raise the count to
    // 2. The 500 leaves it there, as a server has answered. A lost ping changes only the verdict,
    // and while that is 'unreachable' a lost operation isn't counted either. The next 500 takes
    // the verdict back, and the last ping sets it again.
    for (const [name, status, count, isLost] of [
      ['operation', 0, 1, false],
      ['operation', 503, 2, false],
      ['operation', 500, 2, false],
      ['ping', 503, 2, true],
      ['operation', 503, 2, true],
      ['operation', 500, 2, false],
      ['ping', 0, 2, true],
    ] as const) {
      await lose(name, status);
      expect([failedRequests(), isUnreachable()]).toEqual([count, isLost]);
    }
  });

  it('sends again what only reads while a phone that has been unlocked still connects', async () => {
    // Makes it look as if the user had come back to the app just now.
    vi.spyOn(TestBed.inject(Absences), 'returnedAt').mockReturnValue(Date.now());
    const { failedRequests } = TestBed.inject(ConnectivityService);
    const lose = async () => (await theRequest()).error(new ProgressEvent('error'));
    const reading = resource.run({});
    await lose();
    // The first request has been matched already, so this finds only a second one. It may take up
    // to three seconds, longer than `theRequest` waits by itself.
    (await vi.waitFor(theRequest, 3000)).flush({ success: true });
    await reading;
    // A change is not sent again, since the server may have carried out the first one.
    const change = expect(resource.run({ form: {} })).rejects.toMatchObject({ kind: 'unconfirmed' });
    await lose();
    await change;
    // The one failure is that of the change; the read that succeeded at its second try doesn't
    // count.
    expect(failedRequests()).toBe(1);
  });

  it('takes no late response for a sign that the network is back', async () => {
    const connectivity = TestBed.inject(ConnectivityService);
    const outcome = resource.run({});
    const request = await theRequest();
    // The network goes after the request was sent and before its response arrives, so that
    // response says nothing about the present.
    dispatchEvent(new Event('offline'));
    request.flush({ success: true });
    await outcome;
    expect([connectivity.isUnreachable(), connectivity.isOnline()]).toEqual([true, false]);
    // A response to a later request is one: some devices see no network where there is one.
    const next = resource.run({});
    (await theRequest()).flush({ success: true });
    await next;
    // The response alone has brought both values back; the 'online' event comes only afterwards.
    expect([connectivity.isUnreachable(), connectivity.isOnline()]).toEqual([false, true]);
    dispatchEvent(new Event('online'));
  });

  it('counts a change as unsent only where a ping before it has found no server', async () => {
    dispatchEvent(new Event('offline'));
    const ping = () => vi.waitFor(() => http.expectOne(`${root}/ping`));
    const unsent = expect(resource.run({ form: {} })).rejects.toMatchObject({ kind: 'lost' });
    // While offline, a change is preceded by a ping. If that finds no server the change is held
    // back, so it is known not to have happened.
    (await ping()).error(new ProgressEvent('error'));
    await unsent;
    http.expectNone(`${root}/operation`);
    const sent = expect(resource.run({ form: {} })).rejects.toMatchObject({ kind: 'unconfirmed' });
    (await ping()).flush({ success: true });
    // This time the ping was answered and the change went out. Its loss leaves open whether the
    // server has acted on it.
    (await theRequest()).error(new ProgressEvent('error'));
    await sent;
    dispatchEvent(new Event('online'));
  });

  it('ends a login that the server refuses, once, and hands the error on', async () => {
    const storage = TestBed.inject(UserStorage);
    await storage.set('auth_token', 'old');
    const first = await send();
    // Both requests have to be under way before the first is answered, so that both carry the same
    // token and are refused for it.
    const second = await send();
    for (const { request } of [first, second]) request.flush('', { status: 403, statusText: 'Forbidden' });
    expect(await first.result).toBe(403);
    // The error may reach the caller before the login has been ended, hence the wait.
    await vi.waitFor(() => expect(unauthorized).toHaveBeenCalled());
    expect(await storage.get('auth_token')).toBeUndefined();
    await second.result;
    expect(unauthorized).toHaveBeenCalledOnce();

    // The server may hand the same token out again.
    await storage.set('auth_token', 'old');
    // The same token is refused again after a new sign-in, and that must be reported a second
    // time.
    const third = await send();
    third.request.flush('', { status: 401, statusText: 'No' });
    await third.result;
    expect(unauthorized).toHaveBeenCalledTimes(2);
  });

  // The last column is the token stored when the response comes, which must still be there
  // afterwards. In the first row the refused request carried 'old', so its 403 says nothing about
  // 'new'. The 500 is no verdict on a login at all.
  it.each([
    ['a newer login', 403, 'new'],
    ['somebody who is not signed in', 401, undefined],
    ['other errors', 500, 'old'],
  ])('leaves %s alone', async (_, status, token) => {
    const storage = TestBed.inject(UserStorage);
    if (token) await storage.set('auth_token', 'old');
    const { request, result } = await send();
    if (token) await storage.set('auth_token', token);
    request.flush('', { status, statusText: 'No' });
    expect(await result).toBe(status);
    expect(await storage.get('auth_token')).toBe(token);
    expect(unauthorized).not.toHaveBeenCalled();
  });

  // Nobody is signed in, so there is no login to end. The request that only reads fails as `http`
  // although its body says no; the change counts as `refused` and not as `unconfirmed`.
  it.each<[Operation, string]>([
    [{}, 'http'],
    [{ form: {} }, 'refused'],
  ])('takes a 401 without a login for no verdict on the data (%j: %s)', async (operation, kind) => {
    const outcome = expect(resource.run(operation)).rejects.toMatchObject({ kind });
    const request = await vi.waitFor(() => http.expectOne(`${root}/operation`));
    request.flush({ success: false }, { status: 401, statusText: 'No' });
    await outcome;
  });

  it('hands the response to a former user’s request to nobody, and a visitor’s to whoever is there', async () => {
    const storage = TestBed.inject(UserStorage);
    for (const [token, outcome] of [
      ['old', { kind: 'signedOut' }],
      [undefined, { success: true }],
    ] as const) {
      // In the second round `undefined` takes the place of the token from the first, so that the
      // request is a visitor's.
      await storage.set('auth_token', token);
      // An error is turned into a plain result, so one comparison serves both rounds.
      const result = resource.run({}).catch((error: unknown) => error);
      const request = await vi.waitFor(() => http.expectOne(`${root}/operation`));
      // The user goes while the request is under way. With a token, even a successful response
      // then ends as `signedOut`; without one it is delivered as usual.
      TestBed.inject(EventBus).publish('user:cleared');
      request.flush({ success: true });
      expect(await result).toMatchObject(outcome);
    }
  });

  it('takes a refused sign-in for no more than that', async () => {
    const outcome = expect(resource.run({ credentials })).rejects.toMatchObject({ kind: 'refused' });
    // With credentials a 401 is a verdict on them and not on a stored login, so nobody is reported
    // as signed out.
    (await theRequest()).flush('', { status: 401, statusText: 'No' });
    await outcome;
    expect(unauthorized).not.toHaveBeenCalled();
  });

  // The last column lists the delivered values and then the kind of the error, if there is one.
  // Status 0 and 503 bring 'old' before they fail, while a server that answers with 500 or a
  // refusal brings the error alone. A new response comes without 'old' before it.
  it.each<[string, number, object | string, unknown[]]>([
    ['no server', 0, '', [{ data: 'old' }, 'lost']],
    ['a gateway without one', 503, '<html>', [{ data: 'old' }, 'http']],
    ['a server that fails', 500, '<html>', ['http']],
    ['a refusal', 200, { success: false }, ['refused']],
    ['a newer response', 200, { data: 'new' }, [{ data: 'new' }]],
  ])(
    'brings what is kept only where it finds no server, and then fails all the same: %s',
    async (...test) => {
      const [, status, body, expected] = test;
      const load = async (status: number, body: object | string) => {
        const seen: unknown[] = [];
        // Resolves on failure as well as on completion, because both are valid ends and the values
        // seen until then are what counts.
        const done = new Promise<void>((resolve) =>
          resource.invoices().subscribe({
            next: (value) => seen.push(value),
            error: ({ kind }: RequestError) => resolve(void seen.push(kind)),
            complete: resolve,
          }),
        );
        const request = await vi.waitFor(() => http.expectOne(`${root}/getInvoices`));
        if (status) request.flush(body, { status, statusText: '-' });
        else request.error(new ProgressEvent('error'));
        await done;
        return seen;
      };
      // Fills the cache first; without this there would be nothing to fall back on.
      await load(200, { data: 'old' });
      expect(await load(status, body)).toEqual(expected);
    },
  );
});

describe('formBody', () => {
  // Records are taken out before the items are numbered, so 'b' gets index 1 and no gap is left. A
  // date is an object too and is dropped like a record. An empty list writes nothing, so the text
  // doesn't show that it was there.
  it.each([
    [{ a: 'x&y', b: true, c: 5, d: null }, 'a=x%26y&b=true&c=5&d=null'],
    [{ list: ['a', {}, 'b'], record: {}, date: new Date() }, 'list[0]=a&list[1]=b'],
    [{ list: [] }, ''],
  ])('writes %o', (data, body) => {
    expect(formBody(data)).toBe(body);
  });
});
