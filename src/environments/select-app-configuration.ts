/**
 * The app configuration of a build: the first whose only edition is the build's own record, else the first with
 * its id, else the first of the list.
 */
export function selectAppConfiguration<
  E extends { id: string },
  C extends { id: string; clients: readonly E[] },
>(list: readonly C[], buildEdition: E, log: (line: string) => void = console.log): C {
  const found =
    list.find(({ clients }) => clients.length === 1 && clients[0] === buildEdition) ??
    list.find(({ id }) => id === buildEdition.id);
  log(
    found
      ? `Loading app configuration for '${buildEdition.id}'`
      : `No app configuration for '${buildEdition.id}' found, using first in list`,
  );
  return found ?? list[0];
}
