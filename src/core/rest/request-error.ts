import type { Envelope } from './envelope';

/**
 * - `lost`: no response came, in time or at all; a change that is lost has not been sent
 * - `http`: an error status without a verdict, such as 500
 * - `unreadable`: the response is no envelope, or lacks what the operation brings
 * - `unconfirmed`: one of these three after a request that changes something: nobody knows whether it has
 * - `refused`: the server has said no
 * - `signedOut`: it no longer knows the login, and the app tells the user so
 */
type Kind = 'lost' | 'http' | 'unreadable' | 'unconfirmed' | 'refused' | 'signedOut';

/** Every way in which a request to the REST API fails. Its message holds nothing that was sent or received. */
export class RequestError extends Error {
  readonly kind: Kind;
  /** The HTTP status; 0 without a response. */
  readonly status: number;
  /** These two are the envelope's own, else those of its first error. */
  readonly errorCode?: string;
  readonly messageLocalized?: string;
  readonly errors: NonNullable<Envelope['errors']>;

  constructor(kind: Kind, status: number, { errorCode, messageLocalized, errors }: Envelope = {}) {
    super(`The request failed: ${kind} (${status})`);
    this.kind = kind;
    this.status = status;
    this.errors = Array.isArray(errors) ? errors : [];
    this.errorCode = toText(errorCode) ?? toText(this.errors[0]?.errorCode);
    this.messageLocalized = toText(messageLocalized) ?? toText(this.errors[0]?.messageLocalized);
  }
}

const toText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

const isOfKind =
  (kind: Kind) =>
  (error: unknown): error is RequestError =>
    error instanceof RequestError && error.kind === kind;

/** No response, or one from a gateway that can't reach the server either, as while it starts anew. */
export const isServerLost = ({ status }: { readonly status: number }) => [0, 502, 503, 504].includes(status);

/** The server was out of reach, at least for this operation. */
export const isLost = isOfKind('lost');
export const isRefusal = isOfKind('refused');
export const isUnconfirmed = isOfKind('unconfirmed');
export const isSignedOut = isOfKind('signedOut');

/** What the server wants the user to know about a failure. */
export const messageOf = (error: unknown) =>
  error instanceof RequestError ? error.messageLocalized : undefined;

/** What the first of its errors says, where the envelope's own text is a general one. */
export function reasonOf(error: unknown): Pick<Envelope, 'errorCode' | 'messageLocalized'> {
  if (!(error instanceof RequestError)) return {};
  const first = error.errors.at(0);
  return {
    errorCode: first?.errorCode || error.errorCode,
    messageLocalized: first?.messageLocalized || error.messageLocalized,
  };
}
