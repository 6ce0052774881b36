import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
  signal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { lastValueFrom, type Subscription, tap } from 'rxjs';
import { FloatingActions } from '../../../components/floating-actions';
import { PageHeader } from '../../../components/page-header';
import { ClientResource } from '../../../core/editions/client-resource';
import { Overlays } from '../../../core/overlays/overlays';
import { Utilities } from '../../../core/overlays/utilities';
import { UserResource } from '../../../core/session/user-resource';
import { LocationResource } from '../../../core/stations/location-resource';
import { ClientTextPipe } from '../../../core/texts/client-text-pipe';
import { text, TranslatePipe } from '../../../core/texts/translator';
import { ClientType } from '../../../models/edition-enums';
import type { EvseModel } from '../../../models/evse';
import type { LocationModel } from '../../../models/location';
import { LocationDetailsEnduserComponent } from './location-details-enduser';
import { listPartnerActions, type LocationAction } from './partner-actions';

/** Free charging points first, then by id. */
const byAvailability = (a: EvseModel, b: EvseModel) =>
  Number(b.availableNow) - Number(a.availableNow) || (a.id < b.id ? -1 : 1);

/** One charging location, for drivers and for those who run it. */
@Component({
  selector: 'location-details-overview',
  imports: [
    ClientTextPipe,
    FloatingActions,
    IonButton,
    IonContent,
    LocationDetailsEnduserComponent,
    PageHeader,
    TranslatePipe,
  ],
  templateUrl: './location-details-overview.html',
  styleUrl: './location-details-overview.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LocationDetailsOverviewComponent {
  /** Shown without asking the server; whoever comes back to the page sees what it says then. */
  readonly location = input<LocationModel>();
  readonly locationId = input<number | string>();
  /** These two only complete the page's address. */
  readonly countryId = input<string>();
  readonly operatorId = input<string>();

  protected readonly clientResource = inject(ClientResource);
  private readonly locationResource = inject(LocationResource);
  private readonly overlays = inject(Overlays);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  protected readonly isForDrivers = this.clientResource.getClientType() === ClientType.ENDNUTZER;
  protected readonly shown = linkedSignal(() => this.location());
  /** What shows is from an earlier visit to the page, until the server has answered. */
  protected readonly isStale = signal(false);
  protected readonly hasFailed = signal(false);
  protected readonly sortedEvses = computed(() => this.shown()?.evses.toSorted(byAvailability) ?? []);
  protected readonly actions = this.listActions();

  private signIns?: Subscription;

  ionViewWillEnter(): void {
    this.signIns = this.userResource.userLogin.subscribe(() => this.loadLocationData());
    void this.loadLocationData();
  }

  ionViewDidLeave(): void {
    this.signIns?.unsubscribe();
    this.isStale.set(true);
  }

  protected async loadLocationData(): Promise<void> {
    if (this.shown() && !this.isStale()) return;
    this.hasFailed.set(false);
    const answers = this.locationResource.queryCachedLocation(parseInt(String(this.locationId()), 10));
    try {
      const found = await this.overlays.whileLoading(() =>
        lastValueFrom(answers.pipe(tap((location) => location && this.show(location)))),
      );
      if (!found) throw new Error('The server knows no such location.');
      this.isStale.set(false);
    } catch {
      this.hasFailed.set(true);
      this.utilities.displayToast(text('Leider ist ein Fehler beim Abruf der Standortdaten aufgetreten.'));
    }
  }

  /** A stored answer can be older than what already shows. */
  private show(location: LocationModel): void {
    const shown = this.shown();
    if (!shown || location.loadedAt >= shown.loadedAt) this.shown.set(location);
  }

  private listActions(): readonly LocationAction[] {
    const report: LocationAction = {
      label: text('Störung melden'),
      icon: 'lm-warning',
      run: (location) => this.overlays.openModal('disturbance-report', { location }),
    };
    if (!this.isForDrivers) return [report, ...listPartnerActions()];
    const navigate: LocationAction = {
      label: text('Navigation starten'),
      icon: 'lm-navigation',
      run: (location) => location.startNavigation(),
    };
    return [navigate, report];
  }
}
