import { CurrencyPipe, DatePipe } from '@angular/common';
import { Component, computed, inject, signal } from '@angular/core';
import { ColonPipe } from '@core/texts/colon-pipe';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { CardComponent } from '@components/card';
import { ListOrTable, type ListView } from '@components/loading/list-or-table';
import { LoadState } from '@components/loading/load-state';
import { PagedTable } from '@components/loading/paged-table';
import { PageHeader } from '@components/page-header';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { ClientResource } from '@core/editions/client-resource';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { toDay, toNumber } from '@models/server-values';
import { map, type Observable } from 'rxjs';
import { FloatingButton } from '@components/floating-button';
import { LateValue } from '../late-value';
import { QuantityPipe } from '../quantity-pipe';
import type { CurrentRate } from './current-rate';
import { ReimbursementCardComponent } from './reimbursement-card';
import { maxReimbursementKey, ReimbursementsResource } from './reimbursements-resource';

const failure = text('Beim Laden der Erstattungen ist ein Fehler aufgetreten.');

/** What has been paid back for charging at home, below an employee's rate or an employer's limit. */
@Component({
  selector: 'user-reimbursements',
  imports: [
    CardComponent,
    ClientTextPipe,
    ColonPipe,
    CurrencyPipe,
    DatePipe,
    DefaultValuePipe,
    FloatingButton,
    IonButton,
    IonContent,
    LateValue,
    ListOrTable,
    LoadState,
    PagedTable,
    PageHeader,
    QuantityPipe,
    ReimbursementCardComponent,
    TranslatePipe,
  ],
  templateUrl: './user-reimbursements.html',
  styleUrl: './user-reimbursements.css',
})
export default class UserReimbursementsComponent {
  private readonly resource = inject(ReimbursementsResource);
  private readonly employeeListResource = inject(EmployeeListResource);
  private readonly nav = inject(NavService);

  protected readonly isEmployee = this.resource.isEmployee();
  protected readonly reimbursementIndividual = inject(ClientResource).getEnableIndividualReimbursement();
  protected readonly segment = signal<ListView>('list');

  protected readonly rate = new Loader(() => (this.isEmployee ? this.loadOwnRate() : this.loadLimit()), {
    onEveryVisit: true,
  });
  protected readonly reimbursements = new Loader(() => this.resource.getEmployeeReimbursements(), {
    failure,
    onEveryVisit: true,
  });
  protected readonly rows = computed(() => this.reimbursements.value() ?? []);

  /** An employee's form would call a limit that is unknown none. An employer can set one without knowing the last. */
  protected readonly canEdit = computed(
    () => !!this.rate.value() || (!this.isEmployee && this.rate.hasFailed()),
  );

  protected createReimbursement(): Promise<void> {
    const reimbursementValues = this.rate.value() ?? { reimbursementValue: null };
    return this.nav.push('create-reimbursement-controller', { reimbursementValues });
  }

  private loadOwnRate(): Observable<CurrentRate> {
    return this.resource.getEmployeeReimbursementValues(toDay()).pipe(
      map(({ records, defaultReimbursementValue, maxReimbursementValue }) => ({
        reimbursementValue: records.length ? records[0].reimbursementValue : defaultReimbursementValue,
        maxReimbursementValue,
        defaultReimbursementValue,
      })),
    );
  }

  private loadLimit(): Observable<CurrentRate> {
    return this.employeeListResource.getContractSettings().pipe(
      map(({ [maxReimbursementKey]: setting }) => ({
        reimbursementValue: toNumber(setting?.value),
        description: setting?.description,
      })),
    );
  }
}
