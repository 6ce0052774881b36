/*
 * Draws an icon button that is either plain or a toggle, depending on `status`. The parent
 * supplies the starting status; from then on each click flips a local copy, from which both the
 * icon and `aria-expanded` follow.
 */
import { Component, computed, input, linkedSignal, output } from '@angular/core';
import type { IconName } from '@models/icon-names';
import { ButtonStatus } from '@models/screen-enums';

/** A square button with one icon; with a status it opens and closes something and changes its icon. */
@Component({
  selector: 'square-icon-button',
  template: `
    <button
      type="button"
      [attr.aria-label]="label()"
      [attr.aria-expanded]="state() === ButtonStatus.NONE ? null : state() === ButtonStatus.EXPANDED"
      (click)="clicked($event)"
    >
      <span class="icon icon-{{ currentIcon() }}" aria-hidden="true"></span>
    </button>
  `,
  styles: `
    button {
      display: grid;
      place-items: center;
      width: var(--target);
      height: var(--target);
      border: 0;
      border-radius: var(--radius-s);
      background: transparent;
      color: var(--brand-strong);
    }
  `,
})
export class SquareIconButtonComponent {
  readonly icon = input<IconName>();
  readonly iconExpandedName = input<IconName>();
  readonly iconCollapsedName = input<IconName>();
  readonly status = input<ButtonStatus>(ButtonStatus.NONE);
  /** What the button does, for those who can't see its icon. */
  readonly label = input.required<string>();
  readonly onClick = output<Event>();

  /**
   * A template reaches only members of its class, hence this copy of the enum.
   */
  protected readonly ButtonStatus = ButtonStatus;
  /**
   * Writable, yet reset whenever the parent's value changes. With COLLAPSED bound, a click makes
   * this EXPANDED, and it stays so until the parent binds something other than COLLAPSED.
   */
  protected readonly state = linkedSignal(this.status);
  protected readonly currentIcon = computed(
    () =>
      ({
        [ButtonStatus.NONE]: this.icon(),
        [ButtonStatus.EXPANDED]: this.iconExpandedName(),
        [ButtonStatus.COLLAPSED]: this.iconCollapsedName(),
      })[this.state()],
  );

  /**
   * The parent hears of the click first, while the old state still stands. With NONE it ends
   * there; otherwise COLLAPSED and EXPANDED swap.
   */
  protected clicked(event: Event): void {
    this.onClick.emit(event);
    if (this.state() === ButtonStatus.NONE) return;
    this.state.set(this.state() === ButtonStatus.COLLAPSED ? ButtonStatus.EXPANDED : ButtonStatus.COLLAPSED);
  }
}
