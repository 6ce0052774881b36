import { InjectionToken, type InputSignalWithTransform, type Type } from '@angular/core';
import { isRelease } from '@generated/editions';
import type { pages } from '../../app/pages';

/** One page: how it is loaded, and the address under which it can be opened, if it has one. */
export interface PageEntry {
  readonly load: () => Promise<Type<unknown>>;
  /** Path of the page's link; a part that begins with ":" is the parameter of that name. */
  readonly segment?: string;
  /** Pages that lie below it when it is opened from its link, bottom first. */
  readonly below?: readonly string[];
  /** The page is not built yet and something else stands in for it. */
  readonly isPlaceholder?: true;
}

/** Whether there is a way to the page: users never meet a placeholder. */
export const isOffered = ({ isPlaceholder }: PageEntry) => !(isRelease && isPlaceholder);

type PageTable = typeof pages;

/** The pages' names: those of their elements. */
export type Page = keyof PageTable;

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- the only type that every input extends
type Written<F> = F extends InputSignalWithTransform<any, infer Value> ? Value : never;

type Inputs<C> = { readonly [K in keyof C as [Written<C[K]>] extends [never] ? never : K]?: Written<C[K]> };

export type Parameters = Readonly<Record<string, unknown>>;

/** What a page can be told when it is opened: its inputs. */
export type PageParameters<P extends Page> = PageTable[P] extends { isPlaceholder: true }
  ? Parameters
  : PageTable[P] extends { load: () => Promise<new () => infer C> }
    ? Inputs<C>
    : never;

/** The table lies beside the pages, which everything here comes before. */
export const PAGE_TABLE = new InjectionToken<Readonly<Record<Page, PageEntry>>>('pages');
