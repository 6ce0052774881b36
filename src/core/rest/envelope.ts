/** The form of every answer of the REST API but the downloads. */
export interface Envelope<T = unknown> {
  readonly success?: boolean;
  readonly data?: T;
  /** A message in the user's language, shown as it is. */
  readonly messageLocalized?: string;
  readonly errorCode?: string;
  readonly errors?: readonly Pick<Envelope, 'errorCode' | 'messageLocalized'>[];
}

/** `data` of an operation that delivers its list in pages. */
export interface Page<T> {
  readonly records: readonly { readonly id: string | number; readonly data: T }[];
  readonly additionalData?: Readonly<Record<string, unknown>>;
}

/** The list that an answer brings. One without a list is a failure, whatever else it says. */
export function listOf<T>(answer: Envelope<readonly T[]>): readonly T[] {
  if (!Array.isArray(answer?.data)) throw answer ?? new Error('The server gave no answer.');
  return answer.data;
}

/** What the server wants the user to know about a failure: of a request, or of an answer that refuses. */
export function messageOf(failure: unknown): string | undefined {
  const { error, messageLocalized } = (failure ?? {}) as { error?: Envelope } & Envelope;
  return error?.messageLocalized || messageLocalized || undefined;
}
