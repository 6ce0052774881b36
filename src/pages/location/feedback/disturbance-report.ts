import { HttpErrorResponse } from '@angular/common/http';
import { ChangeDetectionStrategy, Component, computed, inject, input, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { firstValueFrom, lastValueFrom, tap } from 'rxjs';
import { PageHeader } from '../../../components/page-header';
import { ClientResource } from '../../../core/editions/client-resource';
import { validityOf } from '../../../core/forms/form-validity';
import { NavService } from '../../../core/navigation/nav-service';
import { Overlays } from '../../../core/overlays/overlays';
import { Utilities } from '../../../core/overlays/utilities';
import { messageOf } from '../../../core/rest/envelope';
import { EvseResource } from '../../../core/stations/evse-resource';
import { LocationResource } from '../../../core/stations/location-resource';
import { ClientTextPipe } from '../../../core/texts/client-text-pipe';
import { text, TranslatePipe, Translator } from '../../../core/texts/translator';
import type { EvseModel } from '../../../models/evse';
import type { LocationModel } from '../../../models/location';
import { DisturbanceType } from '../../../models/location-enums';
import { FeedbackResource } from './feedback-resource';
import { MessageField } from './message-field';

/** Reports that something is wrong with a charging point or its location. Opened as a modal. */
@Component({
  selector: 'disturbance-report',
  imports: [
    ClientTextPipe,
    IonButton,
    IonContent,
    IonRadio,
    IonRadioGroup,
    IonSelect,
    IonSelectOption,
    MessageField,
    PageHeader,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  templateUrl: './disturbance-report.html',
  styleUrl: './disturbance-report.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DisturbanceReportComponent {
  readonly evse = input<EvseModel>();
  /** Finds the charging point where `evse` is not given. */
  readonly evseId = input<string | null>();
  readonly location = input<LocationModel>();
  /** These three find the location where `location` is not given. */
  readonly countryId = input<string>();
  readonly operatorId = input<string>();
  readonly locationId = input<number | string>();
  /** Another network's charging points are none of ours: users see whom to call, if anybody. */
  readonly roaming = input(false);

  private readonly clientResource = inject(ClientResource);
  private readonly evseResource = inject(EvseResource);
  private readonly feedbackResource = inject(FeedbackResource);
  private readonly locationResource = inject(LocationResource);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly translator = inject(Translator);
  private readonly utilities = inject(Utilities);

  protected readonly disturbanceForm = inject(FormBuilder).nonNullable.group({
    /** The `uid` of a charging point. */
    evse: [null as string | null],
    location: [null as number | null],
    type: [DisturbanceType.Other as DisturbanceType],
    message: ['', Validators.required],
  });
  protected readonly isValid = validityOf(this.disturbanceForm);
  protected readonly formDisturbanceTypeOptions = [
    { value: DisturbanceType.Vandalism, label: text('Vandalismus') },
    { value: DisturbanceType.Other, label: text('Sonstige Störung') },
  ];
  protected readonly locationDialog = this.describeDialog(
    text('Bitte wählen Sie den betroffenen Standort aus!'),
  );
  protected readonly evseDialog = this.describeDialog(
    text('Bitte wählen Sie den betroffenen Ladepunkt aus!'),
  );

  /** The location as it is known without asking the user. */
  private readonly knownLocation = signal<LocationModel | null>(null);
  private readonly chosenId = toSignal(this.disturbanceForm.controls.location.valueChanges);
  /** Locations to choose from, while none is known. */
  protected readonly locationList = signal<readonly LocationModel[] | null>(null);
  protected readonly ownLocations = computed(() => this.locationList()?.filter(({ roaming }) => !roaming));
  protected readonly reportedLocation = computed(
    () => this.knownLocation() ?? this.ownLocations()?.find(({ id }) => id === this.chosenId()),
  );
  protected readonly isForeign = computed(
    () => this.roaming() || !!this.knownLocation()?.roaming || this.ownLocations()?.length === 0,
  );

  constructor() {
    const { evse, location } = this.disturbanceForm.controls;
    location.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => evse.reset());
  }

  ionViewWillEnter(): void {
    void this.preselectEvse();
    void this.findLocation();
  }

  protected async sendDisturbance(): Promise<void> {
    const location = this.reportedLocation();
    if (!location || this.disturbanceForm.invalid) return;
    const { type, message, evse } = this.disturbanceForm.getRawValue();
    try {
      await this.overlays.whileLoading(() =>
        this.feedbackResource.submitEmobilityError(type, message, location.id, evse),
      );
    } catch (error) {
      // The end of the login has its own message.
      if (!(error instanceof HttpErrorResponse && error.status === 401))
        this.utilities.displayToast(messageOf(error));
      return;
    }
    this.utilities.displayToast(text('Ihre Nachricht wurde übermittelt.'));
    await this.nav.close();
  }

  private async preselectEvse(): Promise<void> {
    const id = this.evseId();
    try {
      const evse = this.evse() ?? (id && (await firstValueFrom(this.evseResource.queryCachedEvse(id))));
      if (evse) this.disturbanceForm.patchValue({ evse: evse.uid });
    } catch {
      // The user can still choose it.
    }
  }

  private async findLocation(): Promise<void> {
    const location = this.location();
    if (location) return this.knownLocation.set(location);
    await this.overlays.whileLoading(async () => {
      if (!(await this.loadLocation())) await this.loadLocations();
    });
  }

  /** Tells whether there is one now. */
  private async loadLocation(): Promise<boolean> {
    const id = parseInt(String(this.locationId()), 10);
    if (!this.countryId() || !this.operatorId() || !id) return false;
    try {
      await lastValueFrom(
        this.locationResource
          .queryCachedLocation(id)
          .pipe(tap((location) => location && this.knownLocation.set(location))),
      );
    } catch {
      // What is stored will do.
    }
    return !!this.knownLocation();
  }

  private async loadLocations(): Promise<void> {
    try {
      await lastValueFrom(
        this.locationResource
          .queryCachedLocations()
          .pipe(tap((locations) => this.locationList.set(locations))),
      );
    } catch {
      this.utilities.displayToast(text('Leider konnten die Standorte nicht geladen werden.'));
    }
  }

  private describeDialog(title: string) {
    return { header: this.translator.translate(title), cssClass: this.clientResource.getCssTheme() };
  }
}
