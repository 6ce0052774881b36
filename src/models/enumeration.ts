/**
 * Enumerations are constant objects, so that they can be read by name and by value and listed in their order.
 * Each comes with a type of the same name for its values.
 */
type Enumeration = Readonly<Record<string, string | number>>;

export type ValueOf<E> = E[keyof E];

/** The member name of a value; where members share one, the later member's. */
export function nameOf<E extends Enumeration>(enumeration: E, value: unknown): keyof E | undefined {
  return Object.keys(enumeration).findLast((name) => String(enumeration[name]) === String(value));
}
