/** An RFID card or an app's access key. */
export interface Authenticator {
  readonly id: string;
  readonly name: string;
  readonly type: string;
  readonly disabled: boolean;
  readonly validUntil?: string | null;
}

type Row = Omit<Authenticator, 'id' | 'disabled'> & { readonly disabled?: unknown };

/** The server says "1" for a disabled key, and nothing else means it. */
export const toAuthenticator = (data: Row, id: string): Authenticator => ({
  ...data,
  id,
  disabled: data.disabled === '1',
});
