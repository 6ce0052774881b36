import { Component, DestroyRef, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@core/texts/translator';
import { type Observable, Subscription } from 'rxjs';

/** "failed" is no verdict on the value: the request has failed. */
type Verdict = 'unchecked' | 'pending' | 'accepted' | 'refused' | 'failed';

/** What the server thinks of a value while it is typed. Only the response for the newest one counts. */
export class ServerCheck {
  readonly verdict = signal<Verdict>('unchecked');

  private readonly request: (value: string) => Observable<boolean>;
  private readonly changed: (verdict: Verdict) => void;
  private value: string | undefined;
  private running = Subscription.EMPTY;

  constructor(request: ServerCheck['request'], changed: ServerCheck['changed']) {
    this.request = request;
    this.changed = changed;
    inject(DestroyRef).onDestroy(() => this.running.unsubscribe());
  }

  /** Without a value no request is sent. */
  start(value: string | undefined): void {
    this.value = value;
    this.running.unsubscribe();
    this.decide(value === undefined ? 'unchecked' : 'pending');
    if (value === undefined) return;
    this.running = this.request(value).subscribe({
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

/** Says that the check has failed, and offers to repeat it. */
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
