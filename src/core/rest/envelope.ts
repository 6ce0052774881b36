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
