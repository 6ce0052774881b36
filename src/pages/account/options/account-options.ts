/*
 * Builds the account's menu from the edition's settings and the user's role, and sends a notice of
 * cancellation. Role and settings are read once, when the component is created, and decide which
 * entries and groups exist. Only whether an entry is disabled is asked anew, from the loaded
 * contract status. A notice goes from the modal to the action, which then loads that status again.
 */
import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { of } from 'rxjs';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { ClientId } from '@models/edition-enums';
import type { IconName } from '@models/icon-names';
import { toDay } from '@models/server-values';
import { ContractStatus } from '@models/session-enums';
import { contractSaveFailure, ContractResource } from '../contract-resource';
import { signOut } from '../sign-out';

/**
 * `isShown` is a plain value, settled when the lists are built. `isDisabled` is a function,
 * because the template asks it again and so follows the signals it reads.
 */
interface Option {
  readonly label: string;
  readonly icon: IconName;
  readonly isShown: boolean;
  readonly isDisabled?: () => boolean;
  readonly run: () => unknown;
}

/** Everything that the user can do with the account, as far as edition and role allow it. */
@Component({
  selector: 'account-options',
  imports: [ClientTextPipe, IonContent, LoadState, PageHeader, TranslatePipe],
  template: `
    @if (!isSegment()) {
      <page-header heading="Optionen" />
    }
    <ion-content class="ground">
      @if (status.hasFailed() && !status.value()) {
        <load-state [of]="status" />
      }
      <div class="page-text">
        @for (list of lists; track list.heading) {
          <h2>{{ list.heading | clientText | translate }}</h2>
          <ul class="card rows">
            @for (option of list.options; track option.label) {
              <li>
                <button
                  type="button"
                  class="row"
                  [attr.aria-disabled]="option.isDisabled?.()"
                  (click)="option.isDisabled?.() || option.run()"
                >
                  <span class="icon icon-{{ option.icon }}" aria-hidden="true"></span>
                  <span class="label">{{ option.label | clientText | translate }}</span>
                  <span class="icon icon-lm-forward" aria-hidden="true"></span>
                </button>
              </li>
            }
          </ul>
        }
      </div>
    </ion-content>
  `,
  styleUrl: '../account.css',
})
export default class AccountOptionsComponent {
  /** It stands in the account page, under that page's header. */
  readonly isSegment = input(false);

  private readonly clientResource = inject(ClientResource);
  private readonly contractResource = inject(ContractResource);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);

  private readonly isEmployee = this.contractResource.isEmployee();
  private readonly isPartner = this.clientResource.isPartnerApp();
  /**
   * Whoever is neither employee nor partner. The two are asked separately, so being either one is
   * enough to lose the driver's entries.
   */
  private readonly isDriver = !this.isEmployee && !this.isPartner;
  private readonly offersNotice = this.isDriver && this.clientResource.getCancelContractEnabled();
  /**
   * offersNotice shows the entry, takesNotice also has the status queried. An edition can thus
   * show the entry while no status is asked of the server.
   */
  private readonly takesNotice = this.offersNotice && !this.clientResource.getDisableTerminateContract();

  /**
   * Where there is nothing to ask, of('') gives the loader a result at once without a request. The
   * template shows a failure only while there is no value.
   */
  protected readonly status = new Loader(
    () => (this.takesNotice ? this.contractResource.queryContractStatus() : of('')),
    { onEveryVisit: true },
  );

  /**
   * Must come before `lists`, because actions() puts this function itself into its entry while the
   * lists are being built. The other entries look up what they need when clicked.
   */
  private readonly logout = signOut();

  private readonly sendNotice = action({
    send: (filingDate: string) => this.contractResource.cancelContractById(filingDate),
    success: text('Die Kündigungsanfrage wurde erfolgreich weitergeleitet'),
    // The entry goes by the status, so it has to be loaded again for the notice to show there.
    apply: () => void this.status.reload(),
    failure: contractSaveFailure,
  });

  /**
   * Drops the hidden entries first and then the groups left empty, so that no heading stands
   * alone. 'Aktionen' remains for everyone, since signing out is always shown. All fields that the
   * four methods read while building must stand above this one.
   */
  protected readonly lists = [
    { heading: text('Aktionen'), options: this.actions() },
    { heading: text('Verwalten'), options: this.belongings() },
    { heading: text('Rechnungen & Gutschriften'), options: this.bills() },
    { heading: text('Rechtliches'), options: this.legal() },
  ]
    .map(({ heading, options }) => ({ heading, options: options.filter(({ isShown }) => isShown) }))
    .filter(({ options }) => options.length);

  /**
   * Employees get no entry for the password, and only drivers can get the one for giving notice.
   */
  private actions(): Option[] {
    return [
      {
        label: text('Account bearbeiten'),
        icon: 'ios-contact',
        isShown: this.clientResource.getEditAccountIsEnabled(),
        run: () => this.nav.push('user-edit'),
      },
      {
        label: text('Passwort ändern'),
        icon: 'lm-lock-open',
        isShown: !this.isEmployee,
        run: () => this.nav.push('user-change-password'),
      },
      {
        label: text('Vertrag kündigen'),
        icon: 'lm-trash-bin',
        isShown: this.offersNotice,
        // Also disabled while the status has not come, as undefined is not ACTIVE, and while a
        // notice is being sent, which prevents a second one. The button only carries aria-disabled
        // and still receives clicks, so the click handler asks this as well.
        isDisabled: () => this.status.value() !== ContractStatus.ACTIVE || this.sendNotice.isRunning(),
        run: () => this.terminateContract(),
      },
      { label: text('Abmelden'), icon: 'logout', isShown: true, run: this.logout },
    ];
  }

  /**
   * Kept apart from the list below because both returns use the entry for the keys.
   */
  private belongings(): Option[] {
    const { clientResource, isDriver, isEmployee, isPartner, nav } = this;
    const keys: Option = {
      label: text('Zugriffsschlüssel'),
      icon: 'lm-key',
      isShown: true,
      run: () => nav.push('user-authenticators'),
    };
    // For this client a partner gets the keys alone. Everyone else gets an empty list, which
    // removes the whole group.
    if (clientResource.isClientIdIncluded(ClientId.HALDENWERK)) return isPartner ? [keys] : [];
    return [
      keys,
      {
        label: text('&Charge Verknüpfung'),
        icon: 'ios-link',
        isShown: !isPartner && clientResource.getAndChargeStatus(),
        run: () => nav.push('and-charge'),
      },
      {
        label: isEmployee ? text('Vergütungskonto') : text('Zahlungsmittel'),
        icon: 'lm-credit-card',
        isShown: isEmployee
          ? clientResource.getEnableEmployeeRefundSepaAccount()
          : isDriver && clientResource.getEnableUseraccountPaymentMethods(),
        // One page serves both labels: the refund account of an employee and the payment methods
        // of a driver. A partner gets neither, because isEmployee and isDriver are then both false
        // or the employee's setting decides.
        run: () => nav.push('user-payment-overview'),
      },
      {
        label: text('Nutzergruppe'),
        icon: 'lm-employee',
        isShown: isDriver && clientResource.getEnableUserGroups(),
        run: () => nav.push('customer-group'),
      },
      {
        label: text('Erstattungen'),
        icon: 'lm-reimbursements',
        isShown: isEmployee && clientResource.getEnableEmployeeReimbursementOverview(),
        run: () => this.nav.push('user-reimbursements'),
      },
    ];
  }

  /**
   * Partners and drivers reach the same page under different labels; that page asks for itself
   * whether it runs in the partner app.
   */
  private bills(): Option[] {
    return [
      {
        label: this.isPartner ? text('Gutschriften anzeigen') : text('Rechnungen anzeigen'),
        icon: 'lm-blank',
        isShown: !this.isEmployee && this.clientResource.getEnableShowBills(),
        run: () => this.nav.push('user-invoices'),
      },
    ];
  }

  /**
   * For employees and partners the only entry is hidden, so the group goes with it.
   */
  private legal(): Option[] {
    return [
      {
        label: text('Akzeptierte AGB anzeigen'),
        icon: 'lm-section',
        isShown: this.isDriver,
        run: () => this.nav.push('user-terms', { type: 'AGB' }),
      },
    ];
  }

  private async terminateContract(): Promise<void> {
    // Taken before the question opens: if the modal stays open past midnight, the notice still
    // bears the day on which the user chose the entry.
    const filingDate = toDay();
    // The modal gives true only when the app has to send the notice. After the edition's own page
    // was opened it gives false, and nothing is sent from here.
    if (await this.overlays.openModal('terminate-contract-modal')) await this.sendNotice(filingDate);
  }
}
