/*
 * Puts an Ionic toggle above an HTML description, a privacy link and whatever the parent projects.
 * The state sits in one two-way model: the parent's value positions the toggle, and a change by
 * the user is written back and so reaches the parent. Nothing is stored here; keeping the answer
 * is up to the parent.
 */
import { Component, input, model } from '@angular/core';
import { IonToggle } from '@ionic/angular/ion-toggle';
import type { ConsentType } from '@models/consent-type';
import { ExternalPrivacyLinkComponent } from './external-privacy-link';

/** A switch for one consent, with what the consent means and the edition's document about it. */
@Component({
  selector: 'consent-switch',
  imports: [ExternalPrivacyLinkComponent, IonToggle],
  template: `
    <ion-toggle
      justify="space-between"
      [checked]="checked()"
      (ionChange)="checked.set($event.detail.checked)"
    >
      {{ label() }}
    </ion-toggle>
    <div class="rich-text hint" [innerHTML]="description()"></div>
    <external-privacy-link [ctype]="ctype()" />
    <ng-content />
  `,
  styles: `
    :host {
      display: block;
    }
    ion-toggle {
      font-weight: 600;
    }
    .hint {
      padding-inline-end: var(--space-xl);
      font-size: var(--text-s);
    }
  `,
})
export class ConsentSwitch {
  readonly label = input.required<string>();
  /** HTML. */
  readonly description = input.required<string>();
  readonly ctype = input.required<ConsentType>();
  /**
   * False until the parent binds a value, so an unbound switch starts as not consented.
   */
  readonly checked = model(false);
}
