/*
 * Fetches the contract of the signed-in user and hands it to the template, together with two flags
 * that tell which edition of the app is running. The flags are taken once, when the component is
 * created, and stay as they are; the contract is loaded anew.
 */
import { Component, inject } from '@angular/core';
import { DataItem, DataSection, DataSheet } from '@components/data-sheet';
import { LoadState } from '@components/loading/load-state';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { text } from '@core/texts/translator';
import { ClientId } from '@models/edition-enums';
import { ContractResource } from '../contract-resource';

/** The numbers and the address of the user's contract. */
@Component({
  selector: 'account-contract',
  imports: [DataItem, DataSection, DataSheet, DefaultValuePipe, LoadState],
  templateUrl: './account-contract.html',
})
export class AccountContractComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly contractResource = inject(ContractResource);

  protected readonly isEndUser = this.clientResource.isDriverApp();
  /** That utility keeps its customers' numbers and addresses itself. */
  protected readonly isHaldenwerk = this.clientResource.isClientIdIncluded(ClientId.HALDENWERK);

  /**
   * Loading on every visit lets a change made on another page show when the user comes back. A
   * failure has its own text here, not the one shared by the payment and employee pages.
   */
  protected readonly contract = new Loader(() => this.contractResource.getContract(), {
    failure: text('Es ist ein Fehler beim Abruf Ihrer Vertragsdaten aufgetreten.'),
    onEveryVisit: true,
  });
}
