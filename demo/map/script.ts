/** Where this script came from: its back end also finds places. */
const { src } = document.currentScript as HTMLScriptElement;

export const query = new URL(src).searchParams;

export const beside = (path: string, parameters: Readonly<Record<string, string>> = {}): string => {
  const address = new URL(path, src);
  address.search = String(new URLSearchParams(parameters));
  return address.href;
};
