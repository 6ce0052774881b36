import { HttpErrorResponse } from '@angular/common/http';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
  signal,
} from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { lastValueFrom, tap } from 'rxjs';
import { PageHeader } from '../../../components/page-header';
import { validityOf } from '../../../core/forms/form-validity';
import { NavService } from '../../../core/navigation/nav-service';
import { Overlays } from '../../../core/overlays/overlays';
import { Utilities } from '../../../core/overlays/utilities';
import { messageOf } from '../../../core/rest/envelope';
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
  /** Chosen from the start. */
  readonly evse = input<EvseModel>();
  /** Without one it is that of the charging point, or the user's choice. */
  readonly location = input<LocationModel>();

  private readonly feedbackResource = inject(FeedbackResource);
  private readonly locationResource = inject(LocationResource);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly translator = inject(Translator);
  private readonly utilities = inject(Utilities);

  protected readonly disturbanceForm = inject(NonNullableFormBuilder).group({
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
  protected readonly locationDialog = {
    header: this.translator.translate(text('Bitte wählen Sie den betroffenen Standort aus!')),
  };
  protected readonly evseDialog = {
    header: this.translator.translate(text('Bitte wählen Sie den betroffenen Ladepunkt aus!')),
  };

  /** The location as it is known without asking the user. */
  private readonly knownLocation = linkedSignal(() => this.location());
  private readonly chosenId = toSignal(this.disturbanceForm.controls.location.valueChanges);
  /** Locations to choose from, while none is known. */
  private readonly locationList = signal<readonly LocationModel[] | undefined>(undefined);
  protected readonly ownLocations = computed(() => this.locationList()?.filter(({ roaming }) => !roaming));
  protected readonly reportedLocation = computed(
    () => this.knownLocation() ?? this.ownLocations()?.find(({ id }) => id === this.chosenId()),
  );
  /** Another network's charging points are none of ours: users see whom to call, if anybody. */
  protected readonly isForeign = computed(
    () => !!this.knownLocation()?.roaming || this.ownLocations()?.length === 0,
  );

  constructor() {
    const { evse, location } = this.disturbanceForm.controls;
    location.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => evse.reset());
  }

  ionViewWillEnter(): void {
    this.disturbanceForm.patchValue({ evse: this.evse()?.uid ?? null });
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

  private async findLocation(): Promise<void> {
    if (this.knownLocation()) return;
    await this.overlays.whileLoading(async () => {
      const id = this.evse()?.locationId;
      if (id) await this.loadLocation(id);
      if (!this.knownLocation()) await this.loadLocations();
    });
  }

  private async loadLocation(id: number): Promise<void> {
    const answers = this.locationResource.queryCachedLocation(id);
    try {
      await lastValueFrom(answers.pipe(tap((location) => location && this.knownLocation.set(location))));
    } catch {
      // What is stored will do, or the user's choice.
    }
  }

  private async loadLocations(): Promise<void> {
    const answers = this.locationResource.queryCachedLocations();
    try {
      await lastValueFrom(answers.pipe(tap((locations) => this.locationList.set(locations))));
    } catch {
      this.utilities.displayToast(text('Leider konnten die Standorte nicht geladen werden.'));
    }
  }
}
