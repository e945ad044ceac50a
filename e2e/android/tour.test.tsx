import { entriesOf, inOrder, settingsOf } from '../tour/entries.ts';
import { stepsTo } from '../tour/stepsTo.ts';
import type { Stop, Visit } from '../tour/Stop.ts';
import { openHousehold, type Household } from './household.ts';
import { openPhone } from './phone.tsx';

const names: string[] = (process.env.TOUR_WORDS ?? 'shell').split(',');
const tables = names.map(
  (name) => require(`../tour/tables/${name}.ts`) as { tour: Record<string, Stop> },
);

let household: Household;
let phone: ReturnType<typeof openPhone>;

beforeAll(async () => {
  household = await openHousehold();
  phone = openPhone(household.url);
});
afterAll(async () => {
  await phone.stop();
  household.close();
});

/** Who the app is still open for, with nothing changed. Its dashboard is most of a stop's work. */
let running: string | undefined;
let hasChanged: boolean | undefined;

async function visit(route: string, stop: Visit): Promise<void> {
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

  if (!canStay) await phone.start(user);
  try {
    for (const step of steps) if (phone.errors.length === 0) await phone.take(step);
    await phone.settle(() => phone.routes().includes(route));
    expect(phone.errors).toEqual([]);
    expect(phone.routes()).toContain(route);
  } catch (error) {
    if (canStay) {
      const reason = String(error).slice(0, 300).replaceAll('\n', ' ');
      process.stderr.write(`${route} is tried on a fresh start, which takes its time: ${reason}\n`);
      return visit(route, stop);
    }
    throw error;
  }
  if (user && !changesData && !stop.leavesTraces) running = settings;
}

/** The runner doesn't get to these: they wait for the drawer, a tooltip's place or an outside kit. */
const OUT_OF_REACH = [
  'AppModal_Alert',
  'AppModal_Debug (Versions)',
  'AppModal_EnablePushNotificationModal',
  'AppModal_WatchListAddedSuccess',
  'HomeDrawer_Main',
  'HomeDrawer_Main (fewest rows)',
  'HomeDrawer_Main (without widgets)',
  'Home_Dashboard (campaign)',
  'Home_Dashboard (campaign carousel)',
  'Home_Dashboard (invitations)',
];

for (const { title, route, stop } of inOrder(tables.flatMap(({ tour }) => entriesOf(tour)))) {
  (OUT_OF_REACH.includes(title) ? test.skip : test)(title, () => visit(route, stop));
}
