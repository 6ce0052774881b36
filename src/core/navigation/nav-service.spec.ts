/*
 * Checks when the main stack hears of a move and which page objects survive a reopening. Both
 * tests fill the page table with pages that load an empty component. They await each push, as the
 * stack changes only after loading.
 */
import { Component, createEnvironmentInjector, EnvironmentInjector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { UserResource } from '../session/user-resource';
import { NavService } from './nav-service';
import { PAGE_TABLE } from './page-table';

@Component({ template: '' })
class EmptyPage {}

describe('NavService', () => {
  it('tells the main stack when the user moves on within a modal, and not when one opens', async () => {
    const entry = { load: () => Promise.resolve({ default: EmptyPage }) };
    TestBed.configureTestingModule({
      providers: [
        { provide: PAGE_TABLE, useValue: { 'user-login': entry, 'user-register': entry } },
        { provide: UserResource, useValue: {} },
      ],
    });
    // Without its own NavService here, the injector would hand out the main stack's instance.
    const inModal = [NavService, { provide: IonModalToken, useValue: {} }];
    const modal = createEnvironmentInjector(inModal, TestBed.inject(EnvironmentInjector)).get(NavService);
    const moves = vi.fn();
    TestBed.inject(NavService).movedOn.subscribe(moves);

    await modal.push('user-login');
    expect(modal.current()?.page).toBe('user-login');
    expect(moves).not.toHaveBeenCalled();
    // Now a page lies beneath the new one, so show() fires movedOn on the main stack.
    await modal.push('user-register');
    expect(moves).toHaveBeenCalledOnce();
  });

  it('makes anew only what a sign-in lets in, which the history still knows', async () => {
    const load = () => Promise.resolve({ default: EmptyPage });
    // An empty UserResource counts as not signed in, so this page loads through the
    // sign-in-required entry.
    const table = { 'user-terms': { load }, 'account-profile': { load, needsLogin: true } };
    TestBed.configureTestingModule({
      providers: [
        { provide: PAGE_TABLE, useValue: { ...table, 'sign-in-required': { load } } },
        { provide: UserResource, useValue: {} },
      ],
    });
    const nav = TestBed.inject(NavService);
    await nav.push('user-terms');
    await nav.push('account-profile');
    const [below, top] = nav.pages();
    await nav.reopen();
    expect(nav.pages()[0]).toBe(below);
    // The copy keeps its key for the history, but views are stored by object, so it is loaded
    // again.
    expect(nav.pages()[1]).toEqual(top);
    expect(nav.pages()[1]).not.toBe(top);
  });
});
