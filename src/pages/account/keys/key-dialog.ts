import { Component, computed, input } from '@angular/core';
import { FormControl } from '@angular/forms';
import { DialogBox } from '@components/dialog-box';
import { TextField } from '@components/forms/text-field';
import { TranslatePipe } from '@core/texts/translator';

export type CloseDialog = () => Promise<unknown>;

export interface KeyQuestion<Name extends string = string> {
  readonly title: string;
  /** An edition's own text, which may hold a link. */
  readonly message?: string;
  readonly fields?: readonly { readonly name: Name; readonly label: string; readonly isSecret?: boolean }[];
  readonly confirm: string;
  /** With it the dialog stays, with what was typed, until it is closed. Without it a yes closes it with true. */
  readonly submit?: (values: Record<Name, string>, close: CloseDialog) => unknown;
}

/** Asks before a card is ordered, or for what activates or renames a key. */
@Component({
  selector: 'key-dialog',
  imports: [DialogBox, TextField, TranslatePipe],
  template: `
    <dialog-box #box [heading]="question().title" [confirm]="question().confirm" (confirmed)="submit(box)">
      @if (question().message; as message) {
        <p class="rich-text" [innerHTML]="message | translate"></p>
      }
      @for (field of fields(); track field.name) {
        <text-field
          [label]="field.label"
          [type]="field.isSecret ? 'password' : 'text'"
          [autocomplete]="field.isSecret ? 'new-password' : 'off'"
          [control]="field.control"
        />
      }
    </dialog-box>
  `,
})
export class KeyDialog {
  readonly question = input.required<KeyQuestion>();

  protected readonly fields = computed(() =>
    (this.question().fields ?? []).map((field) => ({
      ...field,
      control: new FormControl('', { nonNullable: true }),
    })),
  );

  protected submit({ close }: DialogBox): unknown {
    const { submit } = this.question();
    const values = Object.fromEntries(this.fields().map(({ name, control }) => [name, control.value]));
    return submit ? submit(values, close) : close(true);
  }
}
