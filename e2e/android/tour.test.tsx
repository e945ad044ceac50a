/**
 * A month's last evening, when it is the next month in UTC.
 *
 * @jest-environment-options {"day": "2027-01-31"}
 */
import { AccessibilityInfo } from 'react-native';
import { entriesOf, inOrder, settingsOf, type Entry as PlainEntry } from '../tour/entries.ts';
import { stepsTo } from '../tour/stepsTo.ts';
import type { Step, Stop } from '../tour/Stop.ts';
import { openHousehold, type Household } from './household.ts';
import { keepRecord, shownBy, UNFOLDED } from './keepRecord.ts';
import { MOVED, openPhone } from './phone.tsx';
import {
  dismissToasts,
  overhear,
  readAndTry,
  readAtRest,
  toPlain,
  type Change,
} from './readAndTry.ts';
import { holdTimers, SOON_MS } from './timers.ts';

// Chance stands still, and what is drawn by lot is always the same. The keys of pages are drawn too.
let draws = 0;
Math.random = () => 0.5 + (draws += 1) / 1e9;
jest.mock('nanoid/non-secure', () => {
  let keys = 0;
  return { nanoid: () => String((keys += 1)) };
});

// As in the browser: what moves would be read wherever it has got to.
jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValue(true);
Object.assign(globalThis, { _REANIMATED_IS_REDUCED_MOTION: true });

// The debug menu lists what the pages before it have loaded, so it goes first.
const words: string = process.env.TOUR_WORDS ?? 'shell';
const names = words
  .split(',')
  .toSorted((one, other) => Number(other === 'debug') - Number(one === 'debug'));
const tables = names.map((name) => ({
  name,
  record: keepRecord(name),
  /** What the pages showed before anything was changed, by their routes. */
  pages: new Map<string, string[]>(),
  /** Each operation once, where it is first asked for. */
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
  /** Of the same page. */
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

/** Whatever else the app logs, it may log because it is refused what the controls ask for. */
const THROWN = new RegExp(`Error screen displayed|TypeError|ReferenceError|Invariant|${MOVED}`);

/** Not on record: what these show is drawn by lot, or they take a single answer. */
const NEVER_ALIKE = ['CreditScoreEnroll_Questions', 'Onboarding_DetailedAttributionSurvey'];

/** Who the app is still open for, with nothing changed. Its dashboard is most of a stop's work. */
let running: string | undefined;
let hasChanged: boolean | undefined;
/** The app lets go of its user whatever the service answers. */
let hasLoggedOut = false;

/** Charges are numbered in the order in which users sign in. Sam is always the first. */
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
    // The order of the visits depends on the other tables.
    const isFirst = !known || entries.indexOf(entry) < entries.indexOf(known.entry);
    if (isFirst) table.changes.set(change.operation, { entry, change });
  }
}

/** What each page has shown since the app started, once changes are let through. */
const seen = new Map<string, string[]>();

const readTexts = async () =>
  (await readAtRest()).map(({ text }) => toPlain(text)).filter((text) => text !== 'busy');

/** Whether a visit looks at it first, or opens a tab, which it loads ahead. */
const needsDashboard = ({ route }: Entry, [first]: Step[]): boolean =>
  route.startsWith('Home_') || !first || !('open' in first || 'link' in first);

/** Opens this page, and does there what it is opened for. */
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
  const steps = await stepsTo(route, stop, household.backstageFor(user));

  // An accepted change may show on it.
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
        'open' in step && step.params ? { ...step, params: overhear(step.params) } : step,
      );
    }
    // What a page waits for may lead on before a busy machine has looked.
    const places = () => [...phone.routes(), ...(stop.isWaiting ? phone.passed : [])];
    await phone.settle(() => places().includes(route));
    expect(phone.errors).toEqual([]);
    expect(places()).toContain(route);
    // It keeps what was tried on it for as long as the app runs.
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

/** What others press on their way may be gone after these, or have another name. */
const IN_THE_WAY = /Delete|Destroy|Close|Remove|Cancel|Ignore|NotRecognized|Update|Edit/;

const MOST_TEXTS = 4;

const findNews = (before: string[], now: string[]): string[] => [
  ...now.filter((text) => !before.includes(text)).slice(0, MOST_TEXTS),
  ...before
    .filter((text) => !now.includes(text))
    .slice(0, MOST_TEXTS)
    .map((text) => `without: ${text}`),
];

/** Lets a single change through, and tells what the app shows once it is answered. */
async function accept(entry: Entry, change: Change): Promise<string[]> {
  let outcome = ['is not asked for again'];
  await visit(entry, async () => {
    const page = phone.routes().at(-1)!;
    async function follow(control: string, act: () => Promise<unknown>): Promise<void> {
      seen.set(page, await readTexts());
      // A message would go again, sooner or later than a busy machine looks.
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
      // What lies behind it has to know of the change as well.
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

/** The runner doesn't get to these: they wait for the drawer, a tooltip's place or an outside kit. */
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

test.each(tables)('$name: what accepted changes lead to', async ({ record, changes }) => {
  if (!record.isKept) return;
  // What another table has changed is not to be seen.
  running = undefined;
  hasChanged = true;
  for (const { entry, change } of changes.values()) {
    const title = `${entry.title}, once ${change.operation} is accepted`;
    record.compare(title, title, await accept(entry, change));
  }
});
