/*
 * Repeats one tour through the app in a single page and records the heap after each round, so that
 * memory which is never released shows up as growth. `coldStart` opens the page and calls
 * `prepare` before the address is loaded, which sets up the phone that later drives the app. The
 * rounds must share that page, because a new one would start with a new heap.
 */
import type { Page } from 'playwright-core';
import { steer } from '../tour/phone.ts';
import { coldStart, type Launch } from './coldStart.ts';

const ROUNDS = 5;

/**
 * Neighbouring routes must differ, because `visit` throws if the route name stays the same.
 */
const TABS = [
  'Home_Recurring',
  'Home_Spending',
  'Home_Transactions',
  'Home_Goals',
  'Home_NetWorth',
  'Home_CreditReport',
  'Home_Learning',
  'Home_Dashboard',
];

/**
 * Maps each route to its parameters. Routes with `undefined` are still visited, because
 * `Object.entries` keeps them.
 */
const FLOWS = {
  AppModal_CustomizeDashboard: undefined,
  AppModal_ReviewCategories: undefined,
  AppModal_WeeklyReview: undefined,
  AppModal_Challenges: { entryPoint: 'dashboard' },
  AppModal_Budget: { isBudgetSetUp: false },
  AppModal_AddFreeTrial: undefined,
  AppModal_PartnershipOffers: undefined,
  AppModal_SettingsNewCategory: undefined,
  AppModal_DebtPaydownPlan_Onboarding: { entryPoint: 'deeplink' },
  AppModal_WidgetSplash: undefined,
};

const routeOf = (page: Page) =>
  page.evaluate(() => window.toured?.navigationRefs.root?.current?.getCurrentRoute()?.name);

/**
 * Opens all tabs and ten flows in several rounds. Returns the memory that is still in use after
 * each round, in bytes.
 */
export function heapByRound(launch: Launch): Promise<number[]> {
  // Set by `prepare` before the page loads, and read only in the measuring callback, which runs
  // later.
  let phone: Awaited<ReturnType<typeof steer>>;
  const prepare = async (page: Page) => (phone = await steer(page, {}));
  return coldStart({ ...launch, prepare }, async (page) => {
    async function visit(route: string, params?: object) {
      const before = await routeOf(page);
      await phone.take({ open: route, params });
      await phone.settle();
      if ((await routeOf(page)) === before) throw new Error(`${route} did not open.`);
      await phone.closePopUps();
    }

    const cdp = await page.context().newCDPSession(page);
    const heaps = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      for (const route of TABS) await visit(route);
      for (const [route, params] of Object.entries(FLOWS)) await visit(route, params);
      await phone.settle();
      // Collects garbage first, so that the figure counts what is still reachable and not what
      // merely awaits collection.
      await cdp.send('HeapProfiler.collectGarbage');
      heaps.push((await cdp.send('Runtime.getHeapUsage')).usedSize);
    }
    return heaps;
  });
}
