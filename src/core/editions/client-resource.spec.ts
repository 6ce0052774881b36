/*
 * Builds a `ClientResource` on a hand-made app configuration and checks its getters and the choice
 * of another edition. Each test gets its record from `edition` and hands it to `create`, or calls
 * `create` with nothing to run without an active edition.
 */
import { TestBed } from '@angular/core/testing';
import type { AppConfiguration, ClientEdition } from '@models/client-edition';
import { ClientType } from '@models/edition-enums';
import { DefaultMarkerColors, MarkerSvgFragments } from '@models/marker-svg';
import { EventBus } from '../events';
import { APP_CONFIGURATION } from './app-configuration';
import { ClientResource } from './client-resource';

/**
 * `fields` is spread last, so a test can override any of the defaults, even the id.
 */
const edition = (id: string, fields: Partial<ClientEdition> = {}): ClientEdition => ({
  id,
  title: id,
  clientType: ClientType.ENDNUTZER,
  apiKey: '',
  apiRoot: 'https://api.example',
  registerIsEnabled: true,
  ...fields,
});

/**
 * Call it once per test: TestBed refuses to be configured again after something has been injected.
 */
function create(activeClient?: ClientEdition): ClientResource {
  const value: AppConfiguration = { id: 'app', applicationName: 'App', clients: [], activeClient };
  TestBed.configureTestingModule({ providers: [{ provide: APP_CONFIGURATION, useValue: value }] });
  return TestBed.inject(ClientResource);
}

describe('ClientResource', () => {
  it('keeps another choice for the next start, and tells of it once', () => {
    const clientResource = create(edition('one'));
    const chosen = vi.fn();
    TestBed.inject(EventBus).subscribe('client:setActiveClient', chosen);
    // This is a new object with the active id, so choosing the same edition must be recognised by
    // its content, not by object identity.
    clientResource.setActiveClient(edition('one'));
    expect(chosen).not.toHaveBeenCalled();
    clientResource.setActiveClient(edition('two'));
    expect(chosen).toHaveBeenCalledExactlyOnceWith(edition('two'));
    expect(localStorage.getItem('activeClientId')).toBe('two');
    // The running edition stays 'one'. The stored 'two' is what `findActiveClient` reads when a
    // configuration is next loaded.
    expect(clientResource.activeClient?.id).toBe('one');
  });

  describe('settings', () => {
    it('have a default each while no edition is active', () => {
      const clientResource = create();
      // Maps the name of each getter to what it returns without an edition. `as const` keeps the
      // literal types; note that 'null' for `getAndChargeCallback` is a string, while
      // `getClientType` gives a real null.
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
      // The getter's name is passed as the message, so a failure in the loop tells which setting
      // broke.
      for (const [getter, value] of Object.entries(values)) {
        expect(clientResource[getter as keyof typeof values](), getter).toEqual(value);
      }
      expect(clientResource.isClientIdIncluded('o')).toBe(false);
    });

    // An empty text must give an empty list, not a list that holds one empty string.
    it('hold no greeting where the record’s text is empty', () => {
      expect(create(edition('quiet', { welcomeText: '' })).getWelcomeText()).toEqual([]);
    });

    // The last id differs from the second only in its ending, so a test for the common beginning
    // would wrongly accept it.
    it.each([
      ['standortpartner-korvelin-brivo', true],
      ['standortpartner-korvelin-brivo-playground', true],
      ['standortpartner-korvelin-brivo-messe', false],
    ])('follow the whole id for the rules of Brivo: %s', (id, expected) => {
      expect(create(edition(id)).isKorvelinBrivo()).toBe(expected);
    });

    it('come from the record, and empty values count as missing only where nothing could mean them', () => {
      // Zero, empty and false values are set deliberately. A zoom level of 0 falls back to 10 and
      // an empty `faqUrl` to null, but false stays false for `cancelContractEnabled`. For
      // `lppDisableNewLocation` false counts as missing and gives null.
      const clientResource = create(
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
      );
      expect(clientResource.getMapZoomLevel()).toBe(10);
      expect(clientResource.getFaq()).toBeNull();
      expect(clientResource.getCancelContractEnabled()).toBe(false);
      expect(clientResource.getPasswordForgottenIsEnabled()).toBe(false);
      expect(clientResource.getLppDisableNewLocation()).toBeNull();
      expect(clientResource.getWelcomeText()).toEqual(['Willkommen']);
      expect(clientResource.getClientLocationHeaderPath(true)).toBe('header.png');
      // `demoMode: true` in the record isn't enough by itself to make this getter return true.
      expect(clientResource.getDemoIsActivated()).toBe(false);
      // Here a part of the id suffices, unlike the rule above that needs the whole id.
      expect(clientResource.isClientIdIncluded('haldenwerk')).toBe(true);
      // Placeholder and pattern belong together: whoever changes one must keep the example valid
      // for the other.
      expect(clientResource.getLicensePlatePlaceholder()).toMatch(clientResource.getLicensePlateRegex());
    });
  });
});
