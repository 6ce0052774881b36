/*
 * Shows the profile and the options of a signed-in user as two tabs under one header, and
 * remembers in the app's storage which tab was chosen. The tab is a signal that starts out
 * undefined, so neither tab's content is rendered until the stored choice arrives or the user
 * picks one. Without a signed-in user the template stays empty and each visit leads to the
 * charging list.
 */
import { Component, inject, signal } from '@angular/core';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { PageHeader } from '@components/page-header';
import { NavService } from '@core/navigation/nav-service';
import { onEveryVisit } from '@core/navigation/page-visits';
import { UserResource } from '@core/session/user-resource';
import { AppStorage } from '@core/storage/app-storage';
import { TranslatePipe } from '@core/texts/translator';
import AccountOptionsComponent from './options/account-options';
import AccountProfileComponent from './profile/account-profile';

type Segment = 'profile' | 'options';

/**
 * Whatever isn't 'options' becomes 'profile', also the undefined of a first start or an outdated
 * stored value.
 */
const toSegment = (value: unknown): Segment => (value === 'options' ? value : 'profile');

const segmentKey = 'accountContainerSegment';

/** The signed-in user's place for everything about their own account. */
@Component({
  selector: 'account-container',
  imports: [
    AccountOptionsComponent,
    AccountProfileComponent,
    IonSegment,
    IonSegmentButton,
    IonToolbar,
    PageHeader,
    TranslatePipe,
  ],
  template: `
    @if (userResource.isAuthenticated) {
      <page-header heading="Nutzerkonto">
        <ion-toolbar>
          <ion-segment [value]="segment()" (ionChange)="updateSegment($event.detail.value)">
            <ion-segment-button value="profile">{{ 'Profil' | translate }}</ion-segment-button>
            <ion-segment-button value="options">{{ 'Optionen' | translate }}</ion-segment-button>
          </ion-segment>
        </ion-toolbar>
      </page-header>
      @switch (segment()) {
        @case ('profile') {
          <account-profile [isSegment]="true" />
        }
        @case ('options') {
          <account-options [isSegment]="true" />
        }
      }
    }
  `,
  styles: `
    account-profile,
    account-options {
      display: contents;
    }
  `,
})
export default class AccountContainerComponent {
  protected readonly userResource = inject(UserResource);
  private readonly nav = inject(NavService);
  private readonly storage = inject(AppStorage);

  /** None until the one that was chosen last has been read. */
  protected readonly segment = signal<Segment | undefined>(undefined);

  /**
   * Storage answers later than the constructor ends, so a tab tapped in the meantime wins: `chosen
   * ?? …` takes the stored value just while nothing has been chosen.
   */
  constructor() {
    onEveryVisit(() => {
      if (!this.userResource.isAuthenticated) void this.nav.main.setRoot('charging-list-overview');
    });
    void this.storage
      .get(segmentKey)
      .then((stored) => this.segment.update((chosen) => chosen ?? toSegment(stored)));
  }

  protected updateSegment(value: unknown): void {
    this.segment.set(toSegment(value));
    // Stores the signal's value, not the event's, so that what is kept has passed `toSegment`.
    void this.storage.set(segmentKey, this.segment());
  }
}
