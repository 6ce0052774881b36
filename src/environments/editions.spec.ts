import { AppConfigurationList } from '@generated/editions';
import { ClientId, ClientType } from '../models/edition-enums';
import { appConfigurations } from './app-configurations';
import type { BuiltConfiguration } from './assemble';
import { selectAppConfiguration } from './select-app-configuration';

const listed = [
  ...new Set(
    AppConfigurationList.flatMap(({ clients, networkClient }) => [...clients, networkClient ?? []].flat()),
  ),
];
const records = await Promise.all(listed.map(({ load }) => load()));

describe('editions', () => {
  it('are all there', () => {
    expect(AppConfigurationList.length).toBe(appConfigurations.length);
    const typeOf = new Map(records.map(({ id, clientType }) => [id, clientType]));
    for (const [at, { id, clients, networkClient }] of AppConfigurationList.entries()) {
      expect(clients.every(Boolean), id).toBe(true);
      expect(networkClient?.id, id).toBe(appConfigurations[at].networkClient);
      expect(new Set(clients.map((client) => typeOf.get(client.id))).size, id).toBe(1);
    }
  });

  it('get their own app from a build, a network’s record its network’s, and its members the first', () => {
    for (const edition of listed) {
      const chosen = selectAppConfiguration(AppConfigurationList, edition, () => undefined);
      const isAlone = ({ clients }: BuiltConfiguration) => clients.length === 1 && clients[0] === edition;
      if (AppConfigurationList.some(isAlone)) expect(chosen.clients, edition.id).toEqual([edition]);
      else if (AppConfigurationList.some(({ networkClient }) => networkClient === edition))
        expect(chosen.networkClient, edition.id).toBe(edition);
      else expect(chosen, edition.id).toBe(AppConfigurationList[0]);
    }
  });

  it('have ids that can stand in a host name and switch no other edition’s behaviour', () => {
    for (const { id, apiKey, clientType } of records) {
      expect(id).toMatch(/^[a-z0-9]+(-[a-z0-9]+)*$/);
      expect(id.length, id).toBeLessThan(64);
      expect(apiKey, id).toMatch(/^[0-9a-f]{32}$/);
      expect(Object.values(ClientType), id).toContain(clientType);
      for (const own of [ClientId.KORVELIN_EMPLOYEE, ClientId.KORVELIN_EMPLOYER]) {
        expect(id === own || !id.includes(own), id).toBe(true);
      }
    }
  });

  it('are never written to', () => {
    const { legendEntrys } = records.find(({ id }) => id === 'lindfurt')!;
    expect(() => Object.assign(legendEntrys![0], { icon: '' })).toThrow();
  });
});

describe('selectAppConfiguration', () => {
  const own = { id: 'own' };
  const other = { id: 'other' };
  const network = { id: 'network', clients: [own, other] };
  const single = { id: 'single', clients: [own] };

  beforeEach(() => void vi.spyOn(console, 'log').mockImplementation(() => undefined));
  afterEach(() => vi.restoreAllMocks());

  it.each([
    ['its only edition is the build’s', [network, { id: 'own', clients: [other] }, single], own, single],
    ['it has the build edition’s id', [single, network], { id: 'network' }, network],
    ['its edition only looks the same', [{ id: 'a', clients: [{ id: 'own' }] }, network], own, undefined],
  ])('takes the configuration where %s', (_, list, build, expected) => {
    expect(selectAppConfiguration(list, build)).toBe(expected ?? list[0]);
  });

  it('says when there is none and it takes the first', () => {
    expect(selectAppConfiguration([network, single], { id: 'lost' })).toBe(network);
    expect(console.log).toHaveBeenCalledWith("No app configuration for 'lost' found, using first in list");
  });
});
