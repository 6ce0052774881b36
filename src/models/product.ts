/*
 * Turns a server row about a contract into fields that are worked out once, when the object is
 * built. Missing texts become empty and missing numbers null, while prices are picked from one
 * list by their codes.
 */
import { TariffCategory } from './location-enums';
import { ServerRecord } from './server-record';
import { toDate, toNumber } from './server-values';

export interface ProductRow {
  readonly name?: string;
  readonly productCode?: string;
  /** Both hold markup. */
  readonly cmsDescriptionExternal?: string;
  readonly cmsAgb?: string;
  readonly contractCancellationPeriod?: number;
  /** "days", "weeks", "months" or "years" */
  readonly contractCancellationPeriodType?: string;
  readonly contractInitialDuration?: number;
  readonly contractInitialDurationType?: string;
  readonly price?: readonly {
    readonly code: string;
    readonly validFrom: string;
    readonly salesPrice: number | string | null;
  }[];
}

/** The contract under which a site partner runs a device. Its prices are in euros; null is unknown. */
export class NonCommodityProduct extends ServerRecord<ProductRow> {
  /**
   * These initialisers run after the base constructor has set the row, which they all read.
   */
  readonly name = this.row.name ?? '';
  readonly productCode = this.row.productCode ?? '';
  readonly cmsDescriptionExternal = this.row.cmsDescriptionExternal ?? '';
  readonly cmsAgb = this.row.cmsAgb ?? '';
  readonly cancellationPeriod = {
    duration: toNumber(this.row.contractCancellationPeriod),
    unit: this.row.contractCancellationPeriodType,
  };
  readonly initialDuration = {
    duration: toNumber(this.row.contractInitialDuration),
    unit: this.row.contractInitialDurationType,
  };
  readonly setup = this.pricesOf(['emobility-setup']);
  readonly monthly = this.pricesOf(['emobility-monthly', 'monthly']);
  /**
   * Prices that are still to come are kept here, unlike in the two lists above.
   */
  readonly perSession = this.pricesOf([TariffCategory.EMOBILITY_PER_CHARGING_SESSION], { withFuture: true });

  private pricesOf(codes: readonly string[], { withFuture = false } = {}): (number | null)[] {
    // A date that cannot be read counts as infinitely late, so its price has not begun.
    const hasBegun = (validFrom: string) => (toDate(validFrom)?.getTime() ?? Infinity) < Date.now();
    // Keeps the server's order and one entry per match: "12.50" becomes 12.5, an unreadable price
    // stays in as null, and no list gives an empty one.
    return (this.row.price ?? [])
      .filter(({ code, validFrom }) => codes.includes(code) && (withFuture || hasBegun(validFrom)))
      .map(({ salesPrice }) => toNumber(salesPrice));
  }
}
