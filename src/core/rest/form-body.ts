/**
 * The text of a form as the server reads it: lists as `name[0]=…`, null as the word, and no records or dates.
 */
export function formBody(data: object): string {
  const isRecord = (value: unknown) => typeof value === 'object' && value !== null;
  const pair = (name: string, value: unknown) => `${name}=${encodeURIComponent(String(value))}`;
  return Object.entries(data)
    .flatMap(([name, value]) => {
      if (Array.isArray(value)) {
        return value.filter((item) => !isRecord(item)).map((item, at) => pair(`${name}[${at}]`, item));
      }
      return isRecord(value) ? [] : [pair(name, value)];
    })
    .join('&');
}
