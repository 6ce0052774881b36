import { TestBed } from '@angular/core/testing';
import type { AppConfiguration, ClientEdition } from '@models/client-edition';
import { ClientType } from '@models/edition-enums';
import { DefaultMarkerColors, MarkerSvgFragments } from '@models/marker-svg';
import { EventBus } from '../events';
import { APP_CONFIGURATION } from './app-configuration';
import { ClientResource } from './client-resource';

const edition = (id: string, fields: Partial<ClientEdition> = {}): ClientEdition => ({
  id,
  title: id,
  clientType: ClientType.ENDNUTZER,
  apiKey: '',
  apiRoot: 'https://api.example',
  registerIsEnabled: true,
  ...fields,
});

function create(
  clients: readonly ClientEdition[],
  configuration: Partial<AppConfiguration> = {},
): ClientResource {
  const value: AppConfiguration = { id: 'app', applicationName: 'App', clients, ...configuration };
  TestBed.configureTestingModule({ providers: [{ provide: APP_CONFIGURATION, useValue: value }] });
  return TestBed.inject(ClientResource);
}

describe('ClientResource', () => {
  beforeEach(() => localStorage.clear());

  describe('active edition', () => {
    const members = [edition('one'), edition('two')];

    it('is the only one, whatever is stored', () => {
      localStorage.setItem('activeClientId', 'two');
      expect(create([members[0]]).activeClient).toBe(members[0]);
    });

    it('is the stored one of a network app', () => {
      localStorage.setItem('activeClientId', 'two');
      expect(create(members).activeClient).toBe(members[1]);
    });

    it.each([undefined, 'gone'])('is none while %s is stored, until one is chosen', (stored) => {
      if (stored) localStorage.setItem('activeClientId', stored);
      const networkClient = edition('network');
      const clientResource = create(members, { networkClient });
      const chosen = vi.fn();
      TestBed.inject(EventBus).subscribe('client:setActiveClient', chosen);
      expect(clientResource.activeClient).toBeUndefined();
      expect(clientResource.networkClient).toBe(networkClient);

      clientResource.setActiveClient(members[1]);
      clientResource.setActiveClient(members[1]);
      expect(clientResource.activeClient).toBe(members[1]);
      expect(localStorage.getItem('activeClientId')).toBe('two');
      expect(chosen).toHaveBeenCalledExactlyOnceWith(members[1]);
    });
  });

  describe('settings', () => {
    it('have a default each while no edition is active', () => {
      const clientResource = create([edition('one'), edition('two')]);
      const values = {
        getShowFavoritesInSideMenu: true,
        getEmailConfirmIsEnabled: false,
        getRegisterIsEnabled: undefined,
        getInAppBrowserConsentEnabled: false,
        getMapZoomLevel: 10,
        getCssTheme: '',
        getFeedbackMailToEmail: '',
        getClientType: null,
        getAndChargeCallback: 'null',
        getClientMarkerColors: DefaultMarkerColors,
        getClientMarkerCarIcon: MarkerSvgFragments.carIcon,
        getWelcomeText: [],
      } as const;
      for (const [getter, value] of Object.entries(values)) {
        expect(clientResource[getter as keyof typeof values](), getter).toEqual(value);
      }
      expect(clientResource.isClientIdIncluded('o')).toBe(false);
    });

    it('hold no greeting where the record’s text is empty', () => {
      expect(create([edition('quiet', { welcomeText: '' })]).getWelcomeText()).toEqual([]);
    });

    it.each([
      ['standortpartner-korvelin-brivo', true],
      ['standortpartner-korvelin-brivo-playground', true],
      ['standortpartner-korvelin-brivo-messe', false],
    ])('follow the whole id for the rules of Brivo: %s', (id, expected) => {
      expect(create([edition(id)]).isKorvelinBrivo()).toBe(expected);
    });

    it('come from the record, and empty values count as missing only where nothing could mean them', () => {
      const clientResource = create([
        edition('haldenwerk-test', {
          mapZoomLevel: 0,
          faqUrl: '',
          cancelContractEnabled: false,
          passwordForgottenIsEnabled: false,
          lppDisableNewLocation: false,
          welcomeText: 'Willkommen',
          locationHeader: 'header.png',
          demoMode: true,
          apiRoot: 'https://api.example',
        }),
      ]);
      expect(clientResource.getMapZoomLevel()).toBe(10);
      expect(clientResource.getFaq()).toBeNull();
      expect(clientResource.getCancelContractEnabled()).toBe(false);
      expect(clientResource.getPasswordForgottenIsEnabled()).toBe(false);
      expect(clientResource.getLppDisableNewLocation()).toBeNull();
      expect(clientResource.getWelcomeText()).toEqual(['Willkommen']);
      expect(clientResource.getClientLocationHeaderPath(true)).toBe('header.png');
      expect(clientResource.getDemoIsActivated()).toBe(false);
      expect(clientResource.isClientIdIncluded('haldenwerk')).toBe(true);
      expect(clientResource.getLicensePlatePlaceholder()).toMatch(clientResource.getLicensePlateRegex());
    });
  });
});
