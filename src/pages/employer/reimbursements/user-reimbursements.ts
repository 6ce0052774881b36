/*
 * Puts two separately loaded things on one page: the rate or limit of today, and the
 * reimbursements, requested in pieces of up to 100. Both come from the same resource, which
 * decides by the user's role whether the rate is an employee's own or an employer's limit.
 */
import { CurrencyPipe, DatePipe } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { ColonPipe } from '@core/texts/colon-pipe';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { CardComponent } from '@components/card';
import { InTurn } from '@components/loading/in-turn';
import { ListOrTable, type ListView } from '@components/loading/list-or-table';
import { LoadMore } from '@components/loading/load-more';
import { LoadState } from '@components/loading/load-state';
import { PagedTable } from '@components/loading/paged-table';
import { PageHeader } from '@components/page-header';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { PagedList } from '@core/loading/paged-list';
import { NavService } from '@core/navigation/nav-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { FloatingButton } from '@components/floating-button';
import { LateValue } from '../late-value';
import { QuantityPipe } from '../quantity-pipe';
import { ReimbursementCardComponent } from './reimbursement-card';
import { ReimbursementsResource } from './reimbursements-resource';

/**
 * Goes to the list alone; the loader of the rate is given no text of its own.
 */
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
    InTurn,
    IonButton,
    IonContent,
    LateValue,
    ListOrTable,
    LoadMore,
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
  private readonly nav = inject(NavService);

  /**
   * Read once, when the component is created. `getCurrentRate()` asks for the role again on each
   * call, so this field would not follow if the role changed while the page is open.
   */
  protected readonly isEmployee = this.resource.isEmployee();
  protected readonly reimbursementIndividual = inject(ClientResource).getEnableIndividualReimbursement();
  protected readonly segment = signal<ListView>('list');

  /**
   * For an employee without a record for today the default steps in: no records and a default of
   * 30 give a `reimbursementValue` of 30.
   */
  protected readonly rate = new Loader(() => this.resource.getCurrentRate(), { onEveryVisit: true });
  /**
   * The offset comes first and the limit second. Both are numbers, so the compiler would not
   * notice if they were swapped.
   */
  protected readonly reimbursements = new PagedList(
    (offset, limit) => this.resource.getEmployeeReimbursements(offset, limit),
    { limit: 100, failure, onEveryVisit: true },
  );
  /**
   * Has to stand below `reimbursements`, as fields are initialised from top to bottom.
   */
  protected readonly rows = this.reimbursements.items;

  protected createReimbursement(): Promise<void> {
    return this.nav.push('create-reimbursement-controller');
  }
}
