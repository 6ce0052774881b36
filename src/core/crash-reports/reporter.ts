import {
  BrowserClient,
  defaultStackParser,
  type ErrorEvent,
  makeFetchTransport,
  Scope,
} from '@sentry/browser';
import type { SentryOptions } from '@models/client-edition';

/** Sends errors to the edition's Sentry. */
export interface Reporter {
  report(error: unknown): void;
  close(): void;
}

export function createReporter({ sentryDsn, appVersion }: SentryOptions): Reporter {
  const client = new BrowserClient({
    dsn: sentryDsn,
    release: appVersion,
    // None of the client's own helpers: they would add page URLs and what the user did before.
    integrations: [],
    stackParser: defaultStackParser,
    transport: makeFetchTransport,
    sendClientReports: false,
    // Or the service would record the IP address from which a report comes.
    dataCollection: { userInfo: false },
    beforeSend: onlyTheCrash,
  });
  const scope = new Scope();
  scope.setClient(client);
  client.init();
  return {
    report: (error) =>
      void scope.captureException(error instanceof Error ? error : new Error(messageOf(error))),
    close: () => void client.close(),
  };
}

/** Failed requests, for one, are no errors in the language's own sense. */
const messageOf = (error: unknown) => String((error as { message?: unknown } | null)?.message ?? error);

/** What a report may hold: release, message and stack. Everything else could name the user or open the account. */
export function onlyTheCrash({
  event_id,
  timestamp,
  platform,
  level,
  release,
  exception,
}: ErrorEvent): ErrorEvent {
  return {
    type: undefined,
    event_id,
    timestamp,
    platform,
    level,
    release,
    exception: {
      values: exception?.values?.map(({ type, value, stacktrace }) => ({
        type,
        value: value && withoutSecrets(value),
        stacktrace: {
          frames: stacktrace?.frames?.map((frame) => ({
            function: frame.function,
            filename: frame.filename && lastPart(frame.filename),
            lineno: frame.lineno,
            colno: frame.colno,
          })),
        },
      })),
    },
  };
}

/** Keeps of a URL what follows the last slash of its path. */
function lastPart(url: string): string {
  const [path] = url.split(/[?#]/);
  return path.slice(Math.max(0, path.lastIndexOf('/')));
}

function withoutSecrets(message: string): string {
  return message
    .replace(/\w+:\/\/[^\s"']+/g, lastPart)
    .replace(/[^\s"'<>(]+@[^\s"'<>)]+/g, '…')
    .replace(/(?=[\w+/=-]*\d)[\w+/=-]{20,}/g, '…');
}
