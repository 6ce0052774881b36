/*
 * Passes a made-up event through `onlyTheCrash` and searches the JSON text of the result, so a
 * secret is found wherever it might survive. One test covers the event's fields, the table covers
 * what is cut out of messages.
 */
import type { ErrorEvent } from '@sentry/browser';
import { onlyTheCrash } from './reporter';

/**
 * The default file name carries a path and a query on purpose: `main.js?code=4711` must come out
 * as `/main.js`.
 */
const report = (value: string, filename = 'https://app.example/login/main.js?code=4711') =>
  JSON.stringify(
    onlyTheCrash({
      type: undefined,
      release: '1.2.3',
      user: { email: 'mara@demo.example' },
      request: { url: 'https://app.example/#/resetPassword/a/b/c', data: 'password=geheim' },
      breadcrumbs: [{ message: 'typed geheim' }],
      exception: { values: [{ type: 'Error', value, stacktrace: { frames: [{ filename, lineno: 7 }] } }] },
    } satisfies ErrorEvent),
  );

describe('a crash report', () => {
  it('holds release, message and stack and nothing else', () => {
    const text = report('Cannot read station 7');
    for (const part of ['1.2.3', 'Cannot read station 7', '"/main.js"', '"lineno":7'])
      expect(text).toContain(part);
    for (const part of ['mara', 'resetPassword', 'geheim', 'code']) expect(text).not.toContain(part);
  });

  it.each([
    [
      'Http failure response for https://api.example/rest:contract/0123456789abcdef0123456789abcdef/getMyContract?email=mara%40demo.example: 500',
      'Http failure response for /getMyContract 500',
    ],
    ['No contract for mara@demo.example', 'No contract for …'],
    ['Token Y29udHJhY3QjMGExYjJjM2Q0ZTVm refused', 'Token … refused'],
  ])('leaves out what opens an account: %s', (message, reported) => {
    // The quotes around the value demand the whole message, so leftovers fail. In the first row
    // the URL match runs to the next space and takes the colon before 500 with it.
    expect(report(message)).toContain(`"value":"${reported}"`);
  });
});
