/** Stands in `index.html`, which uses it for scripts that did not come. */
declare function failStart(): void;

/** For a start that did not get to its first page: the first time the app starts anew, then it tells the user. */
export function showStartFailure(error: unknown): void {
  failStart();
  reportError(error);
}
