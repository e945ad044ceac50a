import { act, screen } from '@testing-library/react-native/pure';
import { openHousehold, type Household } from './household.ts';
import { openPhone } from './phone.tsx';

/**
 * The tabs, by the links that open them. If a query in `own` fails, an error page replaces the tab.
 * Once loaded, the tab shows the text `words`.
 */
const TABS = {
  '/dashboard': { own: ['DashboardQuery'], words: 'Current spend this month' },
  '/dashboard/recurring': { own: ['UpcomingSubscriptionsMonitored'], words: 'Coming up' },
  '/dashboard/spending': { own: ['Spending'], words: 'View my spending' },
  // If a query fails, this tab stays open, because its list shows the error below the search.
  '/dashboard/transactions': { own: [], words: /total spend$/ },
};

let household: Household;
let phone: ReturnType<typeof openPhone>;
/** The names of all queries sent since the set was last cleared. */
const asked = new Set<string>();
let isAnswered: (query: string) => boolean;

beforeAll(async () => {
  household = await openHousehold();
  phone = openPhone(household.url);
  const { fetch } = globalThis;
  globalThis.fetch = async (address, options) => {
    const { operationName: query } = JSON.parse(
      typeof options?.body === 'string' ? options.body : '{}',
    ) as { operationName?: string };
    if (query) asked.add(query);
    if (!query || isAnswered(query)) return fetch(address, options);
    return new Response('', { status: 404, statusText: query });
  };
});
afterAll(async () => {
  await phone.stop();
  household.close();
});

/** Returns the queries whose failure replaced a page with an error page. Clears the errors. */
const takePages = (): string[] =>
  phone.errors
    .splice(0)
    .flatMap((error) => /^Error screen displayed .*?(\w+)\n/.exec(error)?.[1] ?? []);

/**
 * Tells the app that the network is back, but lets only the queries succeed that `isAnsweredNow`
 * allows.
 */
async function reconnect(isAnsweredNow: typeof isAnswered): Promise<void> {
  const { changeNetwork } = await import('~/platform/network/network.fake');
  isAnswered = isAnsweredNow;
  await act(() => changeNetwork(true));
}

test('if a tab’s main data fails to load, an error page replaces the tab until the network is back', async () => {
  isAnswered = () => false;
  await phone.start('sam@example.com');
  for (const [link, { own }] of Object.entries(TABS)) {
    await phone.take({ link });
    await phone.settle();
    expect([link, takePages()]).toEqual([link, own]);
  }

  const own = Object.values(TABS).flatMap((tab) => tab.own) as string[];
  await reconnect((query) => own.includes(query) || query === 'Ping');
  for (const [link, tab] of Object.entries(TABS)) {
    await phone.take({ link });
    if (tab.own.length) await phone.take({ see: tab.words });
  }
  expect(takePages()).toEqual([]);

  await reconnect(() => true);
  await phone.take({ see: TABS['/dashboard/transactions'].words });
}, 600_000);

/** Returns every text of the four tabs, including those of the hidden tabs. */
const readAll = (): string[] =>
  screen
    .queryAllByText(/\S/, { includeHiddenElements: true })
    .map(({ children }) => children.filter((part) => typeof part === 'string').join(''));

/** Clears the session and the cache, so the tabs lose their old data and fetch everything again. */
async function refetchAll(isAnsweredNow: typeof isAnswered): Promise<void> {
  const { clearCache } = await import('~/state/clearCache');
  const { endClientSession } = await import('~/graphql/createClientForSessionCacheKey');
  isAnswered = isAnsweredNow;
  await act(() => {
    endClientSession();
    clearCache();
  });
  await phone.settle();
}

test('if only a part of a tab fails to load, the tab stays open and is complete once the network is back', async () => {
  const tabs = Object.values(TABS);
  const mayTakePage = new Set<string>(tabs.flatMap(({ own }) => own));
  // Opens the dashboard first, because its lower cards are rendered only while it is visible.
  await phone.take({ link: '/dashboard' });
  asked.clear();
  await refetchAll(() => true);
  await phone.settle(() => tabs.every(({ words }) => readAll().some((text) => text.match(words))));
  const whole = readAll();
  const queries = [...asked];
  expect(queries.length).toBeGreaterThan(15);

  const problems: string[] = [];
  for (const query of queries) {
    const findMissing = () => {
      const shown = new Set(readAll());
      return whole.filter((text) => !shown.has(text));
    };
    await refetchAll((name) => name !== query);
    const taken = takePages();
    if (taken.length > 0 && !mayTakePage.has(query))
      problems.push(`A failure of ${query} replaces a page with an error page`);
    await reconnect(() => true);
    await phone.settle(() => findMissing().length === 0);
    const missing = findMissing();
    if (missing.length > 0)
      problems.push(`After ${query} failed once, these texts do not return: ${missing.join(', ')}`);
  }
  expect(problems).toEqual([]);
}, 900_000);
