/*
 * Lists employees page by page as radio buttons and closes with the one that was picked. The paged
 * list feeds the options, the options feed a single form control, and the picked employee is
 * looked up from that control's value in the loaded items. Confirming hands over this employee,
 * while cancelling closes with nothing. A preselected employee is shown as checked but does not
 * count as picked.
 */
import { Component, computed, effect, inject, input } from '@angular/core';
import { FormControl } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { RadioField } from '@components/forms/radio-field';
import { LoadMore } from '@components/loading/load-more';
import { LoadState } from '@components/loading/load-state';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { PageHeader } from '@components/page-header';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import { followControl } from '@core/forms/follow-control';
import { PagedList } from '@core/loading/paged-list';
import { closeWith } from '@core/navigation/nav-service';
import { TranslatePipe } from '@core/texts/translator';
import type { Employee } from '@models/employee';

/**
 * The modal's result, reduced to what the opener needs to store and show.
 */
export interface ChosenEmployee {
  readonly uuid: string;
  readonly name: string;
}

/**
 * Empty parts are dropped before joining, so a missing first name leaves no leading space.
 */
const nameOf = ({ firstname, surname }: Employee) => [firstname, surname].filter(Boolean).join(' ');

/**
 * References tell employees of the same name apart. With '17' and an empty second field the label
 * ends in ', (17)'; with neither there are no brackets.
 */
function getEmployeeLabel(employee: Employee): string {
  const references = [employee.referenceField1, employee.referenceField2].filter(Boolean).join(', ');
  return references ? `${nameOf(employee)}, (${references})` : nameOf(employee);
}

/** Picks one of the contract's employees. Opened as a modal. */
@Component({
  selector: 'employee-selection-modal',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    LoadMore,
    LoadState,
    PageHeader,
    PullToRefresh,
    RadioField,
    TranslatePipe,
  ],
  template: `
    <page-header
      heading="Arbeitnehmer auswahl"
      [hasMenu]="false"
      [isClosable]="true"
      [closeResult]="selectedEmployee()"
    />
    <ion-content>
      <pull-to-refresh slot="fixed" [of]="employees" />
      <load-state
        [of]="employees"
        [isEmpty]="!employees.items().length"
        emptyText="Derzeit stehen keine Arbeitnehmer zur Auswahl."
        emptyIcon="lm-employee"
      />
      @if (options().length) {
        <radio-field class="page-text" label="Arbeitnehmer" [options]="options()" [control]="choice" />
        <load-more [of]="employees" />
      }
    </ion-content>
    <ion-footer class="buttons">
      <ion-button fill="outline" (click)="close()">{{ 'Abbrechen' | translate }}</ion-button>
      <ion-button [disabled]="!selectedEmployee()" (click)="close(selectedEmployee())">
        {{ 'Auswählen' | translate }}
      </ion-button>
    </ion-footer>
  `,
  styles: `
    radio-field {
      margin-block: 0;
    }
  `,
})
export default class EmployeeSelectionModalComponent {
  /**
   * The employee to show as checked at the start, if there is one.
   */
  readonly selectedEmployeeUuid = input<string>();

  private readonly employeeListResource = inject(EmployeeListResource);

  readonly close = closeWith<ChosenEmployee>();

  /**
   * Fetches 50 employees at a time. The options grow with the loaded items, so a preselected
   * employee on a later page has no radio button until that page is loaded.
   */
  protected readonly employees = new PagedList(
    (offset, limit) => this.employeeListResource.queryEmployees(offset, limit),
    { limit: 50 },
  );
  protected readonly options = computed(() =>
    this.employees.items().map((employee) => ({ value: employee.uuid, label: getEmployeeLabel(employee) })),
  );
  /**
   * One control serves the preselection and the partner's own choice; only its `dirty` flag tells
   * them apart.
   */
  protected readonly choice = new FormControl<string | null>(null);
  /** Who was tapped since the picker opened. */
  protected readonly selectedEmployee = followControl(
    () => this.choice,
    ({ dirty, value }): ChosenEmployee | undefined => {
      // While the control is not dirty the search matches nobody, so the result is undefined and
      // the confirming button stays disabled. Name and uuid are copied into a new object instead
      // of handing out the whole record.
      const employee = this.employees.items().find(({ uuid }) => dirty && uuid === value);
      return employee && { uuid: employee.uuid, name: nameOf(employee) };
    },
  );

  constructor() {
    // Setting a value in code does not mark a control as dirty, which is what keeps the
    // preselection from counting as a choice. Null, for no input, leaves all buttons unchecked.
    effect(() => this.choice.setValue(this.selectedEmployeeUuid() ?? null));
  }
}
