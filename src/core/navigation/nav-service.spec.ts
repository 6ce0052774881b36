import { createEnvironmentInjector, EnvironmentInjector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { UserResource } from '../session/user-resource';
import { NavService } from './nav-service';
import { PAGE_TABLE } from './page-table';

describe('NavService', () => {
  it('tells the main stack when the user moves on within a modal, and not when one opens', async () => {
    TestBed.configureTestingModule({
      providers: [
        { provide: PAGE_TABLE, useValue: {} },
        { provide: UserResource, useValue: {} },
      ],
    });
    const inModal = [NavService, { provide: IonModalToken, useValue: {} }];
    const modal = createEnvironmentInjector(inModal, TestBed.inject(EnvironmentInjector)).get(NavService);
    const [changes, moves] = [vi.fn(), vi.fn()];
    modal.pageChanged.subscribe(changes);
    TestBed.inject(NavService).movedOn.subscribe(moves);

    let shown = 'first page';
    const stack = { getActive: () => Promise.resolve(shown), getLength: () => Promise.resolve(0) };
    const element = Object.assign(new EventTarget(), stack);
    modal.attach(element as unknown as HTMLIonNavElement);
    element.dispatchEvent(new Event('ionNavDidChange'));
    await vi.waitFor(() => expect(changes).toHaveBeenCalledTimes(1));
    expect(moves).not.toHaveBeenCalled();
    shown = 'second page';
    element.dispatchEvent(new Event('ionNavDidChange'));
    await vi.waitFor(() => expect(moves).toHaveBeenCalledOnce());
  });
});
