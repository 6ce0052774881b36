/** A mail that a real back end would send; here it can be read at `/mails`. */
export interface Mail {
  readonly to: string;
  readonly subject: string;
  /** A code or a link. */
  readonly text: string;
}

export const mails = (): Mail[] => [];
