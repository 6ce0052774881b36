import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { ToastController } from '@ionic/angular/toast-controller';
import { Subject } from 'rxjs';
import { NavService } from '../navigation/nav-service';
import { Utilities } from './utilities';

describe('Utilities', () => {
  const pageChanged = new Subject<void>();
  let utilities: Utilities;
  /** Messages in the order in which they showed; `close` ends the one on screen. */
  let shown: string[];
  let close: () => Promise<void>;

  beforeEach(() => {
    shown = [];
    const create = ({ message }: { message: string }) => {
      const dismissed = Promise.withResolvers<void>();
      close = () => (dismissed.resolve(), dismissed.promise);
      return Promise.resolve({
        present: () => void shown.push(message),
        dismiss: close,
        onWillDismiss: () => dismissed.promise,
      });
    };
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        { provide: ToastController, useValue: { create } },
        { provide: NavService, useValue: { pageChanged } },
      ],
    });
    utilities = TestBed.inject(Utilities);
  });

  const expectShown = (...messages: string[]) => vi.waitFor(() => expect(shown).toEqual(messages));

  it('shows one message at a time and drops one that waits already', async () => {
    utilities.displayToast('a', { identifier: 'gps' });
    utilities.displayToast('again a', { identifier: 'gps' });
    utilities.displayToast('b');
    utilities.displayToast('c', { identifier: 'map' });
    utilities.displayToast('again c', { identifier: 'map' });
    await expectShown('a');
    await close();
    await expectShown('a', 'b');
    await close();
    await expectShown('a', 'b', 'c');
    await close();
    utilities.displayToast('a', { identifier: 'gps' });
    await expectShown('a', 'b', 'c', 'a');
  });

  it('withdraws messages on screen and in the queue', async () => {
    utilities.displayToast('offline', { duration: null, dismissOnPageChange: false, identifier: 'offline' });
    utilities.displayToast('map', { identifier: 'map' });
    utilities.displayToast();
    await expectShown('offline');
    utilities.dismissToast('map');
    pageChanged.next();
    utilities.dismissToast('offline');
    await expectShown('offline', 'Leider ist ein Fehler aufgetreten.');
  });

  it('closes a message with its page, but not one that waits', async () => {
    utilities.displayToast('a');
    utilities.displayToast('b');
    await expectShown('a');
    pageChanged.next();
    await expectShown('a', 'b');
  });
});
