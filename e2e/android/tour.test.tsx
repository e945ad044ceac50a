/**
 * Runs on the last evening of a month, when the next month has already begun in UTC.
 *
 * @jest-environment-options {"day": "2027-01-31"}
 */
import { AccessibilityInfo } from 'react-native';
import { entriesOf, inOrder, settingsOf, type Entry as PlainEntry } from '../tour/entries.ts';
import { stepsTo } from '../tour/stepsTo.ts';
import type { Step, Stop } from '../tour/Stop.ts';
import { openHousehold, type Household } from './household.ts';
import { openSnapshot, shownBy, UNFOLDED } from './openSnapshot.ts';
import { MOVED, openPhone } from './phone.tsx';
import {
  dismissToasts,
  noteCalls,
  readAndTry,
  readAtRest,
  toPlain,
  type Change,
} from './readAndTry.ts';
import { holdTimers, SOON_MS } from './timers.ts';

// Makes random numbers and ids predictable. Otherwise, screens that choose their content at random
// would not match their snapshots.
let draws = 0;
Math.random = () => 0.5 + (draws += 1) / 1e9;
jest.mock('nanoid/non-secure', () => {
  let keys = 0;
  return { nanoid: () => String((keys += 1)) };
});

// Turns animations off, as in the browser tests. Otherwise, a snapshot would depend on how far an
// animation has come.
jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValue(true);
Object.assign(globalThis, { _REANIMATED_IS_REDUCED_MOTION: true });

// Tests the debug menu first. Otherwise, it would list the data that the app has loaded for earlier
// pages.
const words: string = process.env.TOUR_WORDS ?? 'shell';
const names = words
  .split(',')
  .toSorted((one, other) => Number(other === 'debug') - Number(one === 'debug'));
const tables = names.map((name) => ({
  name,
  record: openSnapshot(name),
  /** The texts of each page before any change, by route. */
  pages: new Map<string, string[]>(),
  /** Each operation, with the first entry that requests it. */
  changes: new Map<string, { entry: Entry; change: Change }>(),
}));
const entries: Entry[] = names.flatMap((name, index) => {
  const { tour } = require(`../tour/tables/${name}.ts`) as { tour: Record<string, Stop> };
  const own = entriesOf(tour);
  const findFirst = (page: string) =>
    own.find(({ title }) => title === page) ?? own.find(({ route }) => route === page)!;
  return own.map((entry) => ({
    ...entry,
    table: tables[index]!,
    first: findFirst(entry.route).title,
  }));
});
interface Entry extends PlainEntry {
  table: (typeof tables)[number];
  /**
   * The title of the first entry for the same page. The snapshot of a later entry contains only its
   * differences from the first one.
   */
  first: string;
}

let household: Household;
let phone: ReturnType<typeof openPhone>;

beforeAll(async () => {
  household = await openHousehold();
  phone = openPhone(household.url);
});
afterAll(async () => {
  for (const { record } of tables) record.close();
  await phone.stop();
  household.close();
});

/**
 * Matches errors that a press on a control must never cause. Other errors are expected, because the
 * service refuses the requested changes.
 */
const THROWN = new RegExp(`Error screen displayed|TypeError|ReferenceError|Invariant|${MOVED}`);

/** Pages without a snapshot, because they show random content or accept only one answer. */
const NEVER_ALIKE = ['CreditScoreEnroll_Questions', 'Onboarding_DetailedAttributionSurvey'];

/**
 * The user and settings of the running app. To save time, a visit with the same user and settings
 * does not restart the app. If undefined, the next visit restarts it.
 */
let running: string | undefined;
let hasChanged: boolean | undefined;
/**
 * Whether the tests have logged the user out by pressing a control. If so, the next visit restarts
 * the app.
 */
let hasLoggedOut = false;

/**
 * Matches the ids of recurring charges, which depend on the order in which users first sign in.
 * Snapshots omit them, except for `sam@example.com`, who is always first.
 */
const CHARGE = /\bsubscription_\d+|(?<=ubscriptionId: )\d+/g;

async function tryControls(entry: Entry): Promise<void> {
  const { title, first, route, stop, table } = entry;
  const found: Change[] = [];
  const all = await readAndTry({ onChange: (change) => found.push(change) });
  hasLoggedOut = found.some(({ operation }) => operation === '/client-api/logout');
  const lines = stop.user ? all.map((line) => line.replaceAll(CHARGE, '…')) : all;
  if (NEVER_ALIKE.includes(route)) return;
  table.record.compare(title, first, lines);
  if (title === first) {
    const shown = lines.filter((line) => !line.startsWith(UNFOLDED));
    table.pages.set(route, shown.map(shownBy));
  }
  for (const change of found) {
    const known = table.changes.get(change.operation);
    // If several entries request this operation, keeps the one that comes first in the table, even
    // if the tests visit another one earlier.
    const isFirst = !known || entries.indexOf(entry) < entries.indexOf(known.entry);
    if (isFirst) table.changes.set(change.operation, { entry, change });
  }
}

/**
 * The texts that each page showed last, by route. The function `accept` compares them with the
 * texts after a change.
 */
const seen = new Map<string, string[]>();

const readTexts = async () =>
  (await readAtRest()).map(({ text }) => toPlain(text)).filter((text) => text !== 'busy');

/**
 * Returns true if the visit starts on the dashboard or opens a tab. Tabs need the dashboard,
 * because it loads their code in advance.
 */
const needsDashboard = ({ route }: Entry, [first]: Step[]): boolean =>
  route.startsWith('Home_') || !first || !('open' in first || 'link' in first);

/**
 * Opens the entry's page and calls `work` there. If possible, uses the app that is already running,
 * because a restart takes long.
 */
async function visit(entry: Entry, work = tryControls): Promise<void> {
  const { route, stop } = entry;
  const { user = 'sam@example.com', variants = {}, changesData } = stop;
  const settings = settingsOf(stop);
  const canStay = !changesData && settings === running && (await phone.goToStart());
  running = undefined;
  hasLoggedOut = false;
  if (!canStay) await phone.stop();
  const isNew = changesData || (hasChanged && !canStay);
  await (isNew ? household.renew() : household.service('DELETE', '/test'));
  if (isNew) hasChanged = changesData;

  for (const [experiment, variant] of Object.entries(variants)) {
    const cohort = `${experiment}_${variant}`;
    await household.service('POST', '/test/controls', { experiment, cohort });
  }
  const steps = await stepsTo(route, stop, household.serviceFor(user));

  // A visit that accepts a change always renders the dashboard, because the dashboard may show the
  // change.
  const hasDashboard = work !== tryControls || needsDashboard(entry, steps);
  if (canStay) {
    if (hasDashboard) await phone.showDashboard();
    phone.errors.length = 0;
  } else {
    await phone.start(user, hasDashboard);
    seen.clear();
    if (work !== tryControls) seen.set(phone.routes().at(-1)!, await readTexts());
  }
  phone.passed.clear();
  try {
    for (const step of steps) {
      if (phone.errors.length > 0) break;
      await phone.take(
        'open' in step && step.params ? { ...step, params: noteCalls(step.params) } : step,
      );
    }
    // Some pages only show progress and soon open the next page. The test also accepts such a page
    // if it is no longer open.
    const places = () => [...phone.routes(), ...(stop.isWaiting ? phone.passed : [])];
    await phone.settle(() => places().includes(route));
    expect(phone.errors).toEqual([]);
    expect(places()).toContain(route);
    // After a visit to the dashboard, the app has to restart, because the dashboard keeps the
    // effects of the tried controls.
    const isDashboard = phone.routes().includes('Home_Dashboard');
    await work(entry);
    expect(phone.errors.splice(0).filter((error) => THROWN.test(error))).toEqual([]);
    const leavesTraces = changesData || stop.leavesTraces || hasLoggedOut;
    if (user && !leavesTraces && !isDashboard) running = settings;
  } catch (error) {
    if (canStay) {
      const reason = String(error).slice(0, 300).replaceAll('\n', ' ');
      process.stderr.write(`${route} is tried on a fresh start, which takes its time: ${reason}\n`);
      hasChanged = true;
      return visit(entry, work);
    }
    throw error;
  }
}

/**
 * Matches operations that may delete or rename a control. The next visit may need that control, so
 * it starts with a new app and fresh data.
 */
const IN_THE_WAY = /Delete|Destroy|Close|Remove|Cancel|Ignore|NotRecognized|Update|Edit/;

const MOST_TEXTS = 4;

const findNews = (before: string[], now: string[]): string[] => [
  ...now.filter((text) => !before.includes(text)).slice(0, MOST_TEXTS),
  ...before
    .filter((text) => !now.includes(text))
    .slice(0, MOST_TEXTS)
    .map((text) => `without: ${text}`),
];

/**
 * Repeats the request of one control, which the service refused before and now accepts. Returns how
 * the screen differs afterwards.
 */
async function accept(entry: Entry, change: Change): Promise<string[]> {
  let outcome = ['the control did not request this change again'];
  await visit(entry, async () => {
    const page = phone.routes().at(-1)!;
    async function follow(control: string, act: () => Promise<unknown>): Promise<void> {
      seen.set(page, await readTexts());
      // Keeps toasts open. On a busy machine, they could otherwise close before the test reads
      // them.
      const timers = holdTimers(SOON_MS);
      await act();
      await phone.settle();
      const all = await readTexts();
      dismissToasts();
      const texts = await readTexts();
      timers.letGo();
      const place = phone.routes().at(-1)!;
      const before = seen.get(place) ?? entry.table.pages.get(place) ?? [];
      seen.set(place, texts);
      outcome = [
        [toPlain(control), ...(place === page ? [] : [place])].join(' → '),
        ...all.filter((text) => !texts.includes(text)),
        ...findNews(before, texts),
      ];
      // Goes back, because the previous page must show the change, too.
      if (place !== page || !(await phone.goBack())) return;
      const behind = phone.routes().at(-1)!;
      const now = await readTexts();
      const news = findNews(seen.get(behind) ?? entry.table.pages.get(behind) ?? [], now);
      seen.set(behind, now);
      if (news.length > 0) outcome.push(`behind it, on ${behind}:`, ...news);
    }
    await readAndTry({ accepted: change, follow });
  });
  hasChanged = true;
  const isSignedIn = phone.routes().includes('AppModal_Main');
  if (!isSignedIn || IN_THE_WAY.test(change.operation)) running = undefined;
  return outcome;
}

/**
 * Table entries that are skipped, because the test runner cannot open their pages. Some need a
 * third-party SDK or a tooltip's position.
 */
const OUT_OF_REACH = [
  'AppModal_Alert',
  'AppModal_Debug (Versions)',
  'AppModal_EnablePushNotificationModal',
  'AppModal_WatchListAddedSuccess',
  'Home_Dashboard (campaign)',
  'Home_Dashboard (campaign carousel)',
  'Home_Dashboard (invitations)',
  'Home_Transactions (campaign)',
];

for (const entry of inOrder(entries)) {
  const name = `${entry.table.name}: ${entry.title}`;
  (OUT_OF_REACH.includes(entry.title) ? test.skip : test)(name, () => visit(entry));
}

test.each(tables)('$name: the screens show each accepted change', async ({ record, changes }) => {
  if (!record.isKept) return;
  // Makes the first visit restart the app with fresh data, because earlier tests may have changed
  // the data.
  running = undefined;
  hasChanged = true;
  for (const { entry, change } of changes.values()) {
    const title = `${entry.title}, once ${change.operation} is accepted`;
    record.compare(title, title, await accept(entry, change));
  }
});
