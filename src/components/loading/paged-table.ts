import {
  Component,
  computed,
  effect,
  input,
  output,
  signal,
  untracked,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@core/texts/translator';

const pageSize = 10;

export const PaginatorLabels = {
  /** "1  - 10", without a total: the server may have more than has been loaded. */
  getRangeLabel: (page: number, size: number, length: number) =>
    `${length && page * size + 1}  - ${Math.min(length, (page + 1) * size)}`,
};

/**
 * A table that shows ten rows at a time and stays on its page when the rows change. Its content is `thead` and a
 * `tbody` over `page()`. A button in a row's cell makes the whole row tappable; figures get the class `number`.
 */
@Component({
  selector: 'paged-table',
  imports: [TranslatePipe],
  templateUrl: './paged-table.html',
  host: { class: 'card' },
  styleUrl: './paged-table.css',
  // The rows are the page's own elements.
  encapsulation: ViewEncapsulation.None,
})
export class PagedTable<Row> {
  readonly rows = input.required<readonly Row[]>();
  /** The table's name for screen readers. */
  readonly label = input.required<string>();
  /** Rows are on their way, so that no more can be requested. */
  readonly isBusy = input(false);
  /** The moment to load more: the user has turned a page, or the rows don't reach beyond the page turned to. */
  readonly paged = output();

  private readonly wanted = signal(0);
  protected readonly lastIndex = computed(() => Math.max(0, Math.ceil(this.rows().length / pageSize) - 1));
  protected readonly index = computed(() => Math.min(this.wanted(), this.lastIndex()));
  readonly page = computed(() => this.rows().slice(this.index() * pageSize, (this.index() + 1) * pageSize));
  protected readonly range = computed(() =>
    PaginatorLabels.getRangeLabel(this.index(), pageSize, this.rows().length),
  );

  /** How many rows there were when more were requested, until that has changed. */
  private requestedAt?: number;

  constructor() {
    // The page may have been turned while rows were on their way, or they were too few.
    effect(() => {
      if (this.rows().length === this.requestedAt) return;
      this.requestedAt = undefined;
      if (!this.isBusy() && this.wanted() >= (this.lastIndex() || 1)) untracked(() => this.requestMore());
    });
  }

  protected turn(by: number): void {
    const index = this.index() + by;
    if (index < 0 || index > this.lastIndex()) return;
    this.wanted.set(index);
    if (!this.isBusy()) this.requestMore();
  }

  private requestMore(): void {
    this.requestedAt = this.rows().length;
    this.paged.emit();
  }
}
