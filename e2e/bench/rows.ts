/*
 * Defines the measurements that can be named on the command line, each as a generator that yields
 * lines with a figure and its target. Most rows build a `Launch`, wrap it into a repeatable task
 * and let `ratio` run it in turn with a second task, usually the floor page. Dividing by the
 * floor's time takes much of the machine's own speed out of the figure. The storage of a signed-in
 * user comes from the shared `Bench`, while each run gets a new browser.
 */
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { coldStart, type Launch, type Storage } from './coldStart.ts';
import { heapByRound } from './heapByRound.ts';
import { scroll, type Scroll } from './scroll.ts';
import { SIGHTS } from './sights.ts';
import { TABS, timeTab, type Tab } from './tabs.ts';

export interface Bench {
  runs: number;
  appUrl: string;
  floorUrl: string;
  storageOf: (user: string) => Promise<Storage>;
}

/**
 * One printed result. The limits are inclusive, and a row sets the one that suits its figure:
 * `atMost` for times and sizes, `atLeast` for frame rates.
 */
export interface Line {
  what: string;
  figure: number;
  /** A text that explains `figure`, such as `310 ms against 205 ms`. */
  detail: string;
  atMost?: number;
  atLeast?: number;
}

type Row = (bench: Bench) => AsyncGenerator<Line>;

/** The time for which a user looks at a screen before the next action. */
const PAUSE_MS = 1500;

/**
 * Sorts a copy by number. With an even count it takes the upper of the two middle values, so 1, 2,
 * 3, 4 gives 3. The list must not be empty.
 */
const median = (values: number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;

async function dashboard(bench: Bench, user = 'twentythousand'): Promise<Launch> {
  return { url: bench.appUrl, sight: SIGHTS.dashboardFigure, storage: await bench.storageOf(user) };
}

async function transactions(bench: Bench): Promise<Launch> {
  const url = new URL('/dashboard/transactions', bench.appUrl).href;
  // Takes the signed-in storage from the dashboard's launch; `url` and `sight` must come after the
  // spread to replace its values.
  return { ...(await dashboard(bench)), url, sight: SIGHTS.transactionRow };
}

const floor = (bench: Bench): Launch => ({ url: bench.floorUrl, sight: SIGHTS.floorRow });

/**
 * Returns a task and starts nothing yet, because `ratio` calls it once for each run.
 */
const start = (launch: Launch) => () => coldStart(launch, (_, ms) => ms);

const afterPause = <Result>(launch: Launch, measure: (page: Page) => Promise<Result>) =>
  coldStart(launch, async (page) => {
    // Lets work that continues after the first sight finish, as it would while a user reads the
    // screen, so that it does not count towards the next action.
    await page.waitForTimeout(PAUSE_MS);
    return measure(page);
  });

const opening = (launch: Launch, tab: Tab) => () =>
  afterPause(launch, (page) => timeTab(page, tab));

/**
 * Divides the time of the first task by the time of the second. Runs them in turn, so that other
 * work on the machine slows both equally.
 */
async function ratio({ runs }: Bench, ...pair: [() => Promise<number>, () => Promise<number>]) {
  const [ours, theirs]: [number[], number[]] = [[], []];
  for (let run = 0; run < runs; run += 1) {
    ours.push(await pair[0]());
    theirs.push(await pair[1]());
  }
  // Takes each median on its own, so one slow run does not shift the result. Medians of 310 and
  // 205 ms give a figure of 1.51.
  const [ms, baseMs] = [median(ours), median(theirs)];
  return { figure: ms / baseMs, detail: `${Math.round(ms)} ms against ${Math.round(baseMs)}` };
}

const startRow = (goal: string, atMost: number, launchOf: (bench: Bench) => Promise<Launch>): Row =>
  async function* (bench) {
    const launch = await launchOf(bench);
    for (const slowdown of [1, 4]) {
      const speed = slowdown === 1 ? '' : `, slowed ${slowdown} times`;
      // Slows the app and the floor by the same factor, so that the ratio compares like with like.
      const [app, bare] = [start({ ...launch, slowdown }), start({ ...floor(bench), slowdown })];
      const what = `cold start to ${goal}${speed}, times the floor`;
      yield { what, atMost, ...(await ratio(bench, app, bare)) };
    }
  };

/** Returns the scripts that the page had loaded after `ms` milliseconds, largest first. */
async function scriptsBefore(page: Page, ms: number) {
  // `responseEnd` and `ms` both count from the start of the page's navigation, so they can be
  // compared directly.
  const urls = await page.evaluate(
    (until) =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= until)
        .map(({ name }) => name),
    ms,
  );
  // Counts a script once even if it was requested twice. Fetches it again and compresses it here,
  // so that the size does not depend on how the server sent it. The name loses its hash:
  // `index-3fa9.js` becomes `index`.
  const scripts = [...new Set(urls)].map(async (url) => ({
    name: path.basename(url).replace(/-[0-9a-f]+\.js$/, ''),
    kb: gzipSync(await (await fetch(url)).arrayBuffer()).length / 1000,
  }));
  return (await Promise.all(scripts)).toSorted((a, b) => b.kb - a.kb);
}

export const ROWS: Record<string, Row> = {
  transactions: startRow('the first transaction row', 1.8, transactions),

  dashboard: startRow('the dashboard’s first figure', 2, dashboard),

  async *javascript(bench) {
    const scripts = await coldStart(await dashboard(bench), scriptsBefore);
    const largest = scripts.slice(0, 6).map(({ name, kb }) => `${name} ${Math.round(kb)}`);
    yield {
      what: 'JavaScript before the dashboard’s first figure, KB gzipped',
      figure: scripts.reduce((sum, { kb }) => sum + kb, 0),
      detail: `${scripts.length} files: ${largest.join(', ')}`,
      atMost: 900,
    };
  },

  async *tabs(bench) {
    const launch = await dashboard(bench);
    for (const tab of TABS) {
      const what = `first opening of ${tab}, times the floor’s cold start`;
      yield { what, atMost: 1, ...(await ratio(bench, opening(launch, tab), start(floor(bench)))) };
    }
  },

  async *growth(bench) {
    // Both users open the same app and differ in their data, so a ratio near 1 means that the
    // opening time hardly depends on the number of transactions.
    const [large, small] = [await dashboard(bench), await dashboard(bench, 'thousand')];
    for (const tab of TABS) {
      const what = `first opening of ${tab}, 20,000 transactions against 1,000`;
      yield {
        what,
        atMost: 1.2,
        ...(await ratio(bench, opening(large, tab), opening(small, tab))),
      };
    }
  },

  async *scrolling(bench) {
    const launch = await transactions(bench);
    const [ours, bare]: [Scroll[], Scroll[]] = [[], []];
    // The slowdown also applies to the start and the pause, because it is set when the page is
    // opened.
    const slowed = (list: Launch, row: string) =>
      afterPause({ ...list, slowdown: 4 }, (page) => scroll(page, row));
    for (let run = 0; run < bench.runs; run += 1) {
      ours.push(await slowed(launch, 'transaction_row'));
      bare.push(await slowed(floor(bench), 'floor_row'));
    }
    // Takes the median of each field separately, so the rate and the distance may come from
    // different runs.
    const of = (scrolls: Scroll[], key: keyof Scroll) => median(scrolls.map((one) => one[key]));
    const times = (of(ours, 'rate') / of(bare, 'rate')).toFixed(2);
    yield {
      what: 'scrolling the transactions, slowed 4 times, frames a second',
      figure: of(ours, 'rate'),
      detail: `${times} times the floor; ${Math.round(of(ours, 'moved'))} px against ${Math.round(of(bare, 'moved'))}`,
      atLeast: 50,
    };
    const detail = `the floor has ${of(bare, 'blank')}`;
    yield { what: 'blank frames meanwhile', figure: of(ours, 'blank'), detail, atMost: 0 };
  },

  async *heap(bench) {
    const heaps = await heapByRound(await dashboard(bench));
    yield {
      what: 'heap after every tab and ten flows, fifth round against second',
      figure: heaps[4]! / heaps[1]!,
      detail: `${heaps.map((bytes) => (bytes / 1e6).toFixed(1)).join(', ')} MB`,
      atMost: 1.1,
    };
  },
};
