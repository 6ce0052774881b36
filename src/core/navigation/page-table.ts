import { InjectionToken, type InputSignalWithTransform, type Type } from '@angular/core';

/** One page: the module whose default export it is, and its link, if it has one. */
export interface PageEntry {
  readonly load: () => Promise<{ readonly default: Type<unknown> }>;
  /** Path of the page's link; a part that begins with ":" is the parameter of that name. */
  readonly segment?: string;
  /** Pages that lie below it when it is opened from its link, bottom first. */
  readonly below?: readonly Page[];
  readonly needsLogin?: boolean;
  /** It opens for visitors all the same, and leads them to where they belong. */
  readonly leadsVisitors?: boolean;
}

/** What is known here of the app, which fills it in: `app/pages.ts` adds the type of its table as `pages`. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- a declaration to be merged with
export interface AppTypes {}

type PageTable = AppTypes['pages'];

/** The pages' names: those of their elements. */
export type Page = keyof PageTable;

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- the only type that every input extends
type Written<F> = F extends InputSignalWithTransform<any, infer Value> ? Value : never;

type Inputs<C> = { readonly [K in keyof C as [Written<C[K]>] extends [never] ? never : K]: Written<C[K]> };

/** An input's type doesn't say whether it is required: all are, but flags and those that take undefined. */
type OptionalKeys<I> = {
  [K in keyof I]: undefined extends I[K] ? K : I[K] extends boolean ? K : never;
}[keyof I];

type WithOptional<I> = Omit<I, OptionalKeys<I>> & Partial<I>;

type Instance<P extends Page> = InstanceType<Awaited<ReturnType<PageTable[P]['load']>>['default']>;

export type Parameters = Readonly<Record<string, unknown>>;

/** What a page can be told when it is opened: its inputs. */
export type PageParameters<P extends Page> = WithOptional<Inputs<Instance<P>>>;

/** The arguments after a page's name: its parameters, which may be left out where it requires none, and the rest. */
export type ParametersAnd<P extends Page, Rest extends unknown[] = []> =
  Record<never, never> extends PageParameters<P>
    ? [parameters?: PageParameters<P>, ...Rest]
    : [parameters: PageParameters<P>, ...Rest];

/** What a page hands to its opener: see `closeWith`. */
export type ModalResult<P extends Page> =
  Instance<P> extends { close(result?: infer Result): unknown } ? Result : undefined;

/** The table itself stands in `app/`, from which nothing here may import. */
export const PAGE_TABLE = new InjectionToken<Readonly<Record<Page, PageEntry>>>('pages');

/** Stands in for a page whose script can't be loaded. It takes the inputs `page` and `parameters`. */
export const MISSING_PAGE = new InjectionToken<Type<unknown>>('missing page');
