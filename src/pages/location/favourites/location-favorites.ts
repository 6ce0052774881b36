import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { LoadState } from '@components/loading/load-state';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { filter, firstValueFrom } from 'rxjs';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { ConnectivityService } from '@core/platform/connectivity-service';
import { EvseResource } from '@core/stations/evse-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import { EvseCard } from '../details/evse-card';

/** The charging points that the user has marked with a star, ready to charge at. */
@Component({
  selector: 'location-favorites',
  imports: [EvseCard, IonButton, IonContent, LoadState, PageHeader, PullToRefresh, TranslatePipe],
  templateUrl: './location-favorites.html',
})
export default class LocationFavoritesComponent {
  private readonly evseResource = inject(EvseResource);

  protected readonly evses: Loader<readonly EvseModel[]> = new Loader(() => this.loadFavoritesData(), {
    afterAbsence: true,
    failure: text('Leider ist ein Fehler beim Laden der Favoriten aufgetreten.'),
  });
  /** A card disappears as soon as its star is taken away. */
  protected readonly favorites = computed(() => this.evses.value()?.filter(({ favorite }) => favorite) ?? []);
  /** The server has not told about all of them. */
  protected readonly isIncomplete = signal(false);

  constructor() {
    inject(ConnectivityService)
      .cameOnline.pipe(filter(this.isIncomplete), takeUntilDestroyed())
      .subscribe(() => void this.evses.reload());
    this.evseResource.favoriteAdded
      .pipe(takeUntilDestroyed())
      .subscribe((evse) =>
        this.evses.value.update((evses = []) => [...evses.filter(({ id }) => id !== evse.id), evse]),
      );
  }

  private async loadFavoritesData(): Promise<readonly EvseModel[]> {
    this.isIncomplete.set(false);
    const ids = await this.evseResource.getFavoriteIds();
    const responses = await Promise.all(ids.map((id) => this.loadEvse(id)));
    // What could not be loaded stays as it was, and so does what has been added meanwhile. What the server doesn't know
    // is hidden but stays a favourite: it may show the charging point only to users, or only in another edition.
    const known = this.evses.value() ?? [];
    const evses = ids
      .map((id, at) => (responses[at] === undefined ? known.find((evse) => evse.id === id) : responses[at]))
      .filter((evse) => !!evse);
    this.isIncomplete.set(responses.includes(undefined) || (!!ids.length && !evses.length));
    return [...evses, ...known.filter(({ id }) => !ids.includes(id))];
  }

  /** Null when there is no such charging point any more, undefined when nobody can tell. */
  private loadEvse(id: string): Promise<EvseModel | null | undefined> {
    return firstValueFrom(this.evseResource.queryCachedEvse(id)).catch(() => undefined);
  }
}
