/** How long a page could not follow a finger, read from the browser's trace. */
import type { Page } from '@playwright/test';

interface ProfileNode {
  readonly id: number;
  readonly parent?: number;
  readonly callFrame: { readonly url?: string };
}

/** Times are in µs. */
interface TraceEvent {
  readonly name: string;
  readonly id?: string;
  readonly pid: number;
  readonly tid: number;
  readonly ts: number;
  readonly dur?: number;
  readonly args: {
    readonly name?: string;
    readonly data?: {
      readonly startTime?: number;
      readonly timeDeltas?: readonly number[];
      readonly cpuProfile?: { readonly nodes?: readonly ProfileNode[]; readonly samples?: readonly number[] };
    };
  };
}

const categories = ['toplevel', 'disabled-by-default-devtools.timeline'];

async function trace(page: Page, action: () => Promise<void>, more: readonly string[] = []) {
  const browser = page.context().browser()!;
  // Playwright's own script comes with the first wait, and must not count.
  await page.waitForFunction(() => true);
  await browser.startTracing(page, { categories: [...categories, ...more] });
  await action();
  const { traceEvents: events } = JSON.parse((await browser.stopTracing()).toString()) as {
    traceEvents: readonly TraceEvent[];
  };
  const threads = events.filter(({ args }) => args.name === 'CrRendererMain');
  const onMainThread = events.filter(({ pid, tid }) =>
    threads.some((thread) => thread.pid === pid && thread.tid === tid),
  );
  return { events, onMainThread, tasks: onMainThread.filter(({ name }) => name === 'RunTask') };
}

/** The longest task during the action, in ms. */
export async function longestTask(page: Page, action: () => Promise<void>): Promise<number> {
  const { tasks } = await trace(page, action);
  return Math.max(...tasks.map(({ dur = 0 }) => dur)) / 1000;
}

/** The most that the page's own scripts took of any one task, in ms: without other origins' scripts, layout and paint. */
export async function longestOwnShare(page: Page, action: () => Promise<void>): Promise<number> {
  const { events, onMainThread, tasks } = await trace(page, action, ['disabled-by-default-v8.cpu_profiler']);
  const origin = `${new URL(page.url()).origin}/`;
  const own = onMainThread
    .filter(({ name }) => name === 'Profile')
    .flatMap((profile) => readSamples(profile, events))
    .filter(({ url }) => url.startsWith(origin));
  const shareOf = ({ ts, dur = 0 }: TraceEvent) =>
    own.reduce(
      (sum, { at, lasts }) => (at >= ts && at < ts + dur ? sum + Math.min(lasts, ts + dur - at) : sum),
      0,
    );
  return Math.max(...tasks.map(shareOf)) / 1000;
}

/** When which script ran. A built-in function counts for the script that called it. */
function readSamples({ id, pid, args }: TraceEvent, events: readonly TraceEvent[]) {
  const chunks = events
    .filter((event) => event.name === 'ProfileChunk' && event.id === id && event.pid === pid)
    .map(({ args }) => args.data!);
  const urls = new Map<number | undefined, string>();
  for (const { id, parent, callFrame } of chunks.flatMap(({ cpuProfile }) => cpuProfile?.nodes ?? []))
    urls.set(id, callFrame.url || (urls.get(parent) ?? ''));
  const deltas = chunks.flatMap(({ timeDeltas = [] }) => timeDeltas);
  let at = args.data!.startTime!;
  return chunks
    .flatMap(({ cpuProfile }) => cpuProfile?.samples ?? [])
    .map((node, index) => ({
      url: urls.get(node)!,
      at: (at += deltas[index]),
      lasts: deltas[index + 1] ?? 0,
    }));
}
