/**
 * A month's last evening, when it is the next month in UTC.
 *
 * @jest-environment-options {"day": "2027-01-31"}
 */
import { AccessibilityInfo } from 'react-native';
import { entriesOf, inOrder, settingsOf } from '../tour/entries.ts';
import { stepsTo } from '../tour/stepsTo.ts';
import type { Stop } from '../tour/Stop.ts';
import { openHousehold, type Household } from './household.ts';
import { keepRecord } from './keepRecord.ts';
import { openPhone } from './phone.tsx';
import { readAndTry } from './readAndTry.ts';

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

const names: string[] = (process.env.TOUR_WORDS ?? 'shell').split(',');
const records = names.map(keepRecord);
const entries = names.flatMap((name, index) => {
  const { tour } = require(`../tour/tables/${name}.ts`) as { tour: Record<string, Stop> };
  const own = entriesOf(tour);
  const findFirst = (page: string) =>
    own.find(({ title }) => title === page) ?? own.find(({ route }) => route === page)!;
  return own.map((entry) => ({
    ...entry,
    record: records[index]!,
    first: findFirst(entry.route).title,
  }));
});
type Entry = (typeof entries)[number];

let household: Household;
let phone: ReturnType<typeof openPhone>;

beforeAll(async () => {
  household = await openHousehold();
  phone = openPhone(household.url);
});
afterAll(async () => {
  for (const record of records) record.close();
  await phone.stop();
  household.close();
});

/** Whatever else the app logs, it may log because it is refused what the controls ask for. */
const THROWN = /Error screen displayed|TypeError|ReferenceError|Invariant/;

/** Not on record: what these show is drawn by lot, or they take a single answer. */
const NEVER_ALIKE = ['CreditScoreEnroll_Questions', 'Onboarding_DetailedAttributionSurvey'];

/** Who the app is still open for, with nothing changed. Its dashboard is most of a stop's work. */
let running: string | undefined;
let hasChanged: boolean | undefined;

async function visit(entry: Entry): Promise<void> {
  const { title, first, route, stop } = entry;
  const { user = 'sam@example.com', variants = {}, changesData } = stop;
  const settings = settingsOf(stop);
  const canStay = !changesData && settings === running && (await phone.goToStart());
  running = undefined;
  if (!canStay) await phone.stop();
  await (changesData || hasChanged ? household.renew() : household.service('DELETE', '/test'));
  hasChanged = changesData;

  for (const [experiment, variant] of Object.entries(variants)) {
    const cohort = `${experiment}_${variant}`;
    await household.service('POST', '/test/controls', { experiment, cohort });
  }
  const steps = await stepsTo(route, stop, household.backstageFor(user));

  if (canStay) phone.errors.length = 0;
  else await phone.start(user);
  try {
    for (const step of steps) if (phone.errors.length === 0) await phone.take(step);
    await phone.settle(() => phone.routes().includes(route));
    expect(phone.errors).toEqual([]);
    expect(phone.routes()).toContain(route);
    const isOwnState = title === first || (stop.steps && !stop.user && !stop.variants);
    const lines = await readAndTry(isOwnState);
    if (!NEVER_ALIKE.includes(route)) entry.record.compare(title, first, lines);
    expect(phone.errors.splice(0).filter((error) => THROWN.test(error))).toEqual([]);
  } catch (error) {
    if (canStay) {
      const reason = String(error).slice(0, 300).replaceAll('\n', ' ');
      process.stderr.write(`${route} is tried on a fresh start, which takes its time: ${reason}\n`);
      hasChanged = true;
      return visit(entry);
    }
    throw error;
  }
  // The dashboard keeps what was tried on it for as long as the app runs.
  const isDashboard = phone.routes().includes('Home_Dashboard');
  if (user && !changesData && !stop.leavesTraces && !isDashboard) running = settings;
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
  (OUT_OF_REACH.includes(entry.title) ? test.skip : test)(entry.title, () => visit(entry));
}
