/*
 * Loads one charging point into a form and writes the changes back. The same mapping serves twice:
 * it fills the form, and on saving it brings a newly requested state into the form's shape, so
 * that the edited fields can be laid over it. Success closes the modal with true, which tells the
 * opener that something has changed.
 */
import { Component, inject, input } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { firstValueFrom } from 'rxjs';
import type { Option } from '@components/forms/field';
import { SelectField } from '@components/forms/select-field';
import { SubmitButton } from '@components/forms/submit-button';
import { TextField } from '@components/forms/text-field';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { editedIn } from '@core/forms/edited-in';
import { fillForm } from '@core/forms/fill-form';
import { Loader } from '@core/loading/loader';
import { closeWith } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { inTurn } from '@core/rest/in-turn';
import { text, TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import type { AdHocType } from '@models/station-rows';
import { InfoButton } from '../info-button';
import { StandortpartnerResource } from '../standortpartner-resource';

/**
 * Only the string '1' counts as roaming. An empty adhoc_type becomes null, the form's value for no
 * choice, while a missing parking space or position becomes an empty text.
 */
const toFormValue = ({ in_roaming, adhoc_type, parking_space_number, position }: EvseModel) => ({
  inRoaming: in_roaming === '1',
  adHocType: adhoc_type || null,
  parkingSpaceNumbers: parking_space_number ?? '',
  position: position ?? '',
});

/** The settings of one charging point. A modal that closes with true once they are saved. */
@Component({
  selector: 'chargepoint-edit',
  imports: [
    InfoButton,
    IonContent,
    IonToggle,
    LoadState,
    PageHeader,
    ReactiveFormsModule,
    SelectField,
    SubmitButton,
    TextField,
    TranslatePipe,
  ],
  templateUrl: './chargepoint-edit.html',
  styles: `
    .explained {
      display: flex;
      align-items: end;
    }
    .explained > :first-child {
      flex: 1;
    }
    select-field + info-button {
      margin-bottom: var(--space-m);
    }
  `,
})
export default class ChargepointEditComponent {
  readonly locationId = input.required<number>();
  readonly chargePointId = input.required<string>();

  readonly close = closeWith<true>();

  private readonly resource = inject(StandortpartnerResource);

  /**
   * The arrow function puts off reading the required inputs, which throw if they are read before
   * Angular has set them.
   */
  protected readonly chargePoint = new Loader(() => this.load());
  protected readonly chargePointForm = inject(NonNullableFormBuilder).group({
    inRoaming: false,
    adHocType: null as AdHocType | null,
    parkingSpaceNumbers: '',
    position: '',
  });
  protected readonly adHocTypes: readonly Option<AdHocType>[] = [
    { value: 'free', label: text('Kostenlos') },
    { value: 'standard', label: text('Kostenpflichtig') },
    { value: 'none', label: text('Kein Ad-Hoc-Zugang') },
  ];
  /**
   * False instead of an object for other clients, so it has to be tested before a text is read
   * from it.
   */
  protected readonly explanations = inject(ClientResource).isKorvelinBrivo() && {
    roaming: text('Für das aktivierte Roaming gilt dann der in der Standortanlage definierte Roaming-Tarif.'),
    adHoc: text(
      'Für den Ad-hoc-Zugang kann zwischen dem in den Standort-Details eingestellten Tarif oder den Optionen „kostenfrei“ bzw. „kein Ad-hoc-Zugang“ gewählt werden.',
    ),
  };

  protected readonly submit = action({
    mayRepeat: true,
    // The edits are taken from the form at the moment of sending, before the stored state is
    // requested.
    send: () => this.change(editedIn(this.chargePointForm)),
    success: ({ messageLocalized }) => messageLocalized || text('Ladepunkt erfolgreich aktualisiert.'),
    done: () => this.close(true),
  });

  constructor() {
    fillForm(this.chargePointForm, this.chargePoint, toFormValue);
  }

  private change(edited: object) {
    // Reading and writing share one callback, so that the state a write builds on is read within
    // the same turn.
    return inTurn('charging point', async () => {
      // All fields are written, and others may have changed the rest meanwhile.
      const stored = toFormValue(await firstValueFrom(this.load()));
      // The later spread wins: stored position 'A' and roaming false with an edited position 'B'
      // send position 'B' and inRoaming '0'. The two fields taken out need translating back to the
      // server's strings, with null as an empty text; the rest goes as it is.
      const { inRoaming, adHocType, ...place } = { ...stored, ...edited };
      return this.resource.changeChargePoint({
        chargePointId: this.chargePointId(),
        inRoaming: inRoaming ? '1' : '0',
        adHocType: adHocType ?? '',
        ...place,
      });
    });
  }

  /**
   * Used by the loader for display and by change() before each write, which asks again and does
   * not rely on what the loader holds.
   */
  private load() {
    return this.resource.getChargePoint(this.locationId(), this.chargePointId());
  }
}
