import { Component, DestroyRef, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@core/texts/translator';
import { type Observable, Subscription } from 'rxjs';

/** "failed" is no verdict on the value: the server could not be asked. */
type Verdict = 'unasked' | 'pending' | 'accepted' | 'refused' | 'failed';

/** What the server thinks of a value while it is typed. Only the answer for the newest one counts. */
export class ServerCheck {
  readonly verdict = signal<Verdict>('unasked');

  private readonly ask: (value: string) => Observable<boolean>;
  private readonly changed: (verdict: Verdict) => void;
  private value: string | undefined;
  private running = Subscription.EMPTY;

  constructor(ask: ServerCheck['ask'], changed: ServerCheck['changed']) {
    this.ask = ask;
    this.changed = changed;
    inject(DestroyRef).onDestroy(() => this.running.unsubscribe());
  }

  /** Without a value nothing is asked. */
  start(value: string | undefined): void {
    this.value = value;
    this.running.unsubscribe();
    this.decide(value === undefined ? 'unasked' : 'pending');
    if (value === undefined) return;
    this.running = this.ask(value).subscribe({
      next: (isAccepted) => this.decide(isAccepted ? 'accepted' : 'refused'),
      error: () => this.decide('failed'),
    });
  }

  repeat(): void {
    this.start(this.value);
  }

  decide(verdict: Verdict): void {
    this.verdict.set(verdict);
    this.changed(verdict);
  }
}

/** Says that the server could not be asked, and offers to ask again. */
@Component({
  selector: 'failed-check',
  imports: [TranslatePipe],
  template: `
    @if (of().verdict() === 'failed') {
      <p class="control-message" role="alert">
        {{ message() | translate }}
        <button type="button" (click)="of().repeat()">{{ 'Erneut versuchen' | translate }}</button>
      </p>
    }
  `,
  styles: `
    p {
      display: flex;
      align-items: center;
      justify-content: space-between;
    }
    button {
      flex: none;
      min-height: var(--target);
      padding-inline: var(--space-s) 0;
      background: none;
      color: var(--brand-strong);
      font: inherit;
      font-weight: 700;
    }
  `,
})
export class FailedCheck {
  readonly of = input.required<ServerCheck>();
  readonly message = input.required<string>();
}
