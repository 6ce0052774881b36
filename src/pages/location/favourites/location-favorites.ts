import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { firstValueFrom } from 'rxjs';
import { PageHeader } from '../../../components/page-header';
import { Overlays } from '../../../core/overlays/overlays';
import { Utilities } from '../../../core/overlays/utilities';
import { EvseResource, WrongEvseId } from '../../../core/stations/evse-resource';
import { text, TranslatePipe } from '../../../core/texts/translator';
import type { EvseModel } from '../../../models/evse';
import { EvseCard } from '../details/evse-card';

/** The charging points that the user has marked with a star, ready to charge at. */
@Component({
  selector: 'location-favorites',
  imports: [EvseCard, IonButton, IonContent, IonRefresher, IonRefresherContent, PageHeader, TranslatePipe],
  templateUrl: './location-favorites.html',
  styleUrl: './location-favorites.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LocationFavoritesComponent {
  private readonly evseResource = inject(EvseResource);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);

  private readonly loaded = signal<readonly EvseModel[]>([]);
  /** A card goes with its star. */
  protected readonly favorites = computed(() => this.loaded().filter(({ favorite }) => favorite));
  protected readonly isLoading = signal(true);
  /** The server has not told about all of them. */
  protected readonly isIncomplete = signal(false);

  constructor() {
    this.evseResource.favoriteAdded
      .pipe(takeUntilDestroyed())
      .subscribe((evse) =>
        this.loaded.update((evses) => [...evses.filter(({ id }) => id !== evse.id), evse]),
      );
    void this.loadAtFirst();
  }

  protected async loadAtFirst(): Promise<void> {
    await this.overlays.whileLoading(() => this.loadFavoritesData());
    this.isLoading.set(false);
  }

  protected async loadFavoritesData(refresher?: HTMLIonRefresherElement): Promise<void> {
    try {
      const ids = await this.evseResource.getFavoriteIds();
      const answers = await Promise.all(ids.map((id) => this.loadEvse(id)));
      this.isIncomplete.set(answers.includes(undefined));
      // What could not be loaded stays as it was, and so does what has been added meanwhile.
      const known = new Map(this.loaded().map((evse) => [evse.id, evse]));
      const evses = ids.map((id, at) => answers[at] ?? known.get(id)).filter((evse) => !!evse);
      this.loaded.set([...evses, ...this.loaded().filter(({ id }) => !ids.includes(id))]);
    } catch {
      this.utilities.displayToast(text('Leider ist ein Fehler beim Laden der Favoriten aufgetreten.'));
    }
    void refresher?.complete();
  }

  /** Null when there is no such charging point any more, undefined when nobody can tell. */
  private async loadEvse(id: string): Promise<EvseModel | null | undefined> {
    try {
      return await firstValueFrom(this.evseResource.queryCachedEvse(id));
    } catch (error) {
      if (!(error instanceof WrongEvseId && error.isCertain)) return undefined;
      console.log(`Evse with ID ${id} is not available anymore and is removed from favorites`);
      await this.evseResource.removeFromFavoritesById(id);
      return null;
    }
  }
}
