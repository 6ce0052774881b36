import { inject, Injectable, Injector } from '@angular/core';
import { hasEmployerMark } from '@models/contract';
import { KestoType } from '@models/edition-enums';
import { ClientResource } from '../editions/client-resource';
import { NavService } from '../navigation/nav-service';
import { Overlays } from '../overlays/overlays';
import { Utilities } from '../overlays/utilities';
import { isRefusal, isSignedOut } from '../rest/request-error';
import { PartnerHome } from '../stations/partner-home';
import { UserStorage } from '../storage/user-storage';
import { text } from '../texts/translator';
import { AgbAcceptedService } from './agb-accepted-service';
import { PasswordResetCheckService } from './password-reset-check-service';
import { SameUser } from './same-user';
import { PaymentResource } from '../payment/payment-resource';
import { UserResource } from './user-resource';

/** Stored once the contract has passed: a sign-out takes it away, so that the next sign-in owes the check again. */
const contractCheckedKey = 'contract_checked';

/**
 * What must still be checked once somebody is signed in: terms, kind of contract, password, payment. The checks run
 * over the page beneath the sign-in and don't end with it.
 */
@Injectable({ providedIn: 'root' })
export class SignInChecks {
  private readonly sameUser = inject(SameUser);
  private readonly userResource = inject(UserResource);
  private readonly clientResource = inject(ClientResource);
  private readonly agbAccepted = inject(AgbAcceptedService);
  private readonly passwordResetCheck = inject(PasswordResetCheckService);
  private readonly paymentResource = inject(PaymentResource);
  private readonly storage = inject(UserStorage);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly nav = inject(NavService);
  private readonly injector = inject(Injector);

  /** Runs right after a sign-in. */
  async afterSignIn(): Promise<void> {
    const isEmployee = this.userResource.isEmployee();
    try {
      if (!(await this.agbAccepted.checkCurrentAgbAccepted())) {
        if (!isEmployee) {
          this.utilities.displayToastEvenPageChange(
            text('Sie müssen die neuen AGB akzeptieren bevor Sie fortfahren können.'),
            { showCloseButton: true },
          );
        }
        await this.askToAcceptTerms();
        return await this.tellExpiredPassword();
      }
    } catch (error) {
      if (!isEmployee && !isSignedOut(error)) {
        this.utilities.displayToastEvenPageChange(text('Die Ausführung hat einen Fehler verursacht.'), {
          showCloseButton: true,
        });
      }
      return this.tellExpiredPassword();
    }
    void this.greet();
    void this.tellExpiredPassword();
    void this.checkPayment();
  }

  /** Runs at a start with a stored login. A check whose request fails waits for the next start. */
  async atStart(): Promise<void> {
    void this.userResource.learnRole();
    try {
      if (!(await this.agbAccepted.checkCurrentAgbAccepted())) return await this.askToAcceptTerms();
    } catch {
      return;
    }
    await this.checkOwedContract();
  }

  /** Shows the terms in force until they are accepted or refused; refusing them signs out. */
  async askToAcceptTerms(): Promise<void> {
    const isAccepted = await this.overlays.openModal(
      'user-terms',
      { type: 'AGB', displayAcceptButtons: true },
      { compulsory: true, isDue: true },
    );
    if (isAccepted) await this.checkOwedContract();
  }

  /** Waits for the contract if it could not be loaded. */
  private async checkOwedContract(): Promise<void> {
    await this.userResource.learnRole();
    if (!(await this.storage.get(contractCheckedKey))) await this.checkContract();
  }

  /**
   * Whether the login goes on: a contract of the wrong kind ends it, and so does a server that has none. One that can't
   * be reached says nothing, and the check stays owed.
   */
  private async checkContract(): Promise<boolean> {
    const isSameUser = this.sameUser.watch();
    const isRight = await this.isRightContract().catch((error) => !isRefusal(error));
    if (!isSameUser()) return false;
    if (isRight) return true;
    this.utilities.displayToastEvenPageChange(text('Beim Anmelden ist ein Fehler aufgetreten.'));
    this.userResource.logout();
    return false;
  }

  private async greet(): Promise<void> {
    if (!(await this.checkContract())) return;
    this.utilities.displayToastEvenPageChange(text('Sie haben sich erfolgreich angemeldet.'));
    await this.checkOwedContract();
  }

  /** Whether the edition serves the user: partners here, drivers there, and some admit only employers. */
  private async isRightContract(): Promise<boolean> {
    const contract = await this.userResource.getKnownContract();
    const isPartnerApp = this.clientResource.isPartnerApp();
    const isRight =
      this.userResource.isEmployee() ||
      (contract.type === (isPartnerApp ? 'non_commodity' : 'emobility') &&
        (this.clientResource.getKestoEnumType() !== KestoType.EMPLOYER_ONLY || hasEmployerMark(contract)));
    // An address that the map service can't find keeps nobody out.
    if (isRight && isPartnerApp) await this.injector.get(PartnerHome).find(contract).catch(console.warn);
    if (isRight) void this.storage.set(contractCheckedKey, true);
    return isRight;
  }

  private async tellExpiredPassword(): Promise<void> {
    if (!this.passwordResetCheck.isPasswordResetLockTokenSet()) return;
    await this.overlays.tell({
      title: text('Abgelaufenes Passwort'),
      message: text('Ihr derzeitiges Passwort ist abgelaufen. Bitte vergeben Sie ein neues Passwort.'),
      confirm: text('Password ändern'),
    });
    await this.nav.setRoot('user-change-password');
  }

  private async checkPayment(): Promise<void> {
    const canPay = await this.paymentResource.hasValidDefaultPayment().catch(() => undefined);
    if (canPay !== undefined) await this.storage.set('hasValidDefaultPaymentMethod', canPay);
  }
}
