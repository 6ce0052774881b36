/*
 * Checks how `Overlays.open` orders three requests made on the same page, with fake overlays and
 * no Ionic. Each fake `present` changes `top`, which the fake `watch` compares with its value at
 * the request, so opening one overlay counts as the user being elsewhere.
 */
import { TestBed } from '@angular/core/testing';
import { ClientResource } from '../editions/client-resource';
import { PAGE_TABLE } from '../navigation/page-table';
import { UserPlace } from '../navigation/user-place';
import { Translator } from '../texts/translator';
import { Overlays } from './overlays';

it('shows what is due above a window that still opens, and drops what a tap has asked for elsewhere', async () => {
  let top = 'page';
  const watch = () => {
    const start = top;
    return () => top === start;
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: ClientResource, useValue: {} },
      { provide: PAGE_TABLE, useValue: {} },
      { provide: Translator, useValue: {} },
      { provide: UserPlace, useValue: { watch } },
    ],
  });
  const overlays = TestBed.inject(Overlays);
  const order: string[] = [];
  const opening = Promise.withResolvers<void>();
  const open = (name: string, isDue = false) => {
    const present = async () => {
      top = name;
      order.push(name);
      // Stays pending until the test resolves `opening`, which keeps `presenting` unsettled and
      // the due overlay waiting.
      if (name === 'window') await opening.promise;
    };
    const element = { present, dismiss: vi.fn(), remove: vi.fn(), onDidDismiss: () => Promise.resolve({}) };
    return overlays.open(name, () => Promise.resolve(element), isDue);
  };
  // All three start while `top` is 'page'; 'tapped' finds 'window' there once loaded, and is
  // removed.
  const begun = [open('window'), open('due', true), open('tapped')];
  await vi.waitFor(() => expect(order).toEqual(['window']));
  opening.resolve();
  await Promise.all(begun);
  expect(order).toEqual(['window', 'due']);
});
