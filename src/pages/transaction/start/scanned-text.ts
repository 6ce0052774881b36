import { isWebUrl } from '@core/platform/outside-browser';

/** An EVSE id within other text. "%2a" is how a link writes "*". */
const evseId =
  /[A-z]{2}(\*|%2a)?[A-z0-9]{3}(\*|%2a)?E([A-z0-9*]|%2a){1,30}|(\+|\*|%2a)?[0-9]{1,3}(\*|%2a)?[0-9]{3}(\*|%2a)?[0-9*%2a]{1,32}/;

/** The EVSE id that a code, a tag or a link holds, as it stands there. */
export const findEvseId = (text: string): string | undefined => evseId.exec(text)?.[0];

/** Whether the text holds a link of the stickers' own service; "www." or the like can stand before its host. */
export function hasShortLink(text: string, hosts: readonly string[]): boolean {
  const host = /https:\/\/(?:[a-z]{3}\.)?([^\s/]+)\/\w/i.exec(text)?.[1];
  return !!host && hosts.includes(host);
}

/** The web URL that a text means; nothing for everything else that a code can hold. */
export function toWebUrl(text: string, scheme: 'http' | 'https'): string | undefined {
  const url = /^[a-z][a-z\d+-]*:/i.test(text) ? text : `${scheme}://${text}`;
  try {
    // The oldest web view has no URL.canParse.
    return isWebUrl(url) && new URL(url) ? url : undefined;
  } catch {
    return undefined;
  }
}
