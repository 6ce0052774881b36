/*
 * Frames the profile with an emblem and a button for signing out, and puts the employee's data or
 * the contract between them, depending on who is signed in. Only the chosen component is created,
 * so only its requests are made.
 */
import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { FloatingButton } from '@components/floating-button';
import { PageHeader } from '@components/page-header';
import { UserResource } from '@core/session/user-resource';
import { signOut } from '../sign-out';
import { AccountContractComponent } from './account-contract';
import { AccountEmployeeComponent } from './account-employee';

/** Who is signed in. */
@Component({
  selector: 'account-profile',
  imports: [AccountContractComponent, AccountEmployeeComponent, IonContent, FloatingButton, PageHeader],
  template: `
    @if (!isSegment()) {
      <page-header heading="Profil" />
    }
    <ion-content>
      <div class="emblem"><span class="icon icon-person" aria-hidden="true"></span></div>
      @if (isEmployee) {
        <account-employee />
      } @else {
        <account-contract />
      }
      <floating-button slot="fixed" icon="logout" label="Abmelden" (tapped)="logout()" />
    </ion-content>
  `,
})
export default class AccountProfileComponent {
  /** It stands in the account page, under that page's header. */
  readonly isSegment = input(false);

  /**
   * Taken once at creation, so the page does not switch between the two views while it exists.
   */
  protected readonly isEmployee = inject(UserResource).isEmployee();
  /**
   * signOut() calls inject() and therefore has to run here, during construction. The tap only
   * starts the action it returned.
   */
  protected readonly logout = signOut();
}
