/*
 * Tests what happens on the net worth pages after a switch is pressed, and how the chart card
 * handles ranges and touches. A small simulated backend remembers which accounts are excluded and
 * can hold its responses back, so a test can inspect the screen between the press, the finished
 * mutation and the new history. The chart itself is replaced by a stub that records its props,
 * through which a test can act as the user's finger.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ComponentProps, ComponentType } from 'react';
import type { NetWorthChart } from '~/components/netWorth/NetWorthChart';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { NetWorthAssets } from '../assets/NetWorthAssets';
import { NetWorthSummary } from '../summary/NetWorthSummary';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { ChartWrapper } from '../summary/ChartWrapper';
import { HistoryChartCard } from './HistoryChartCard';
import { IncludeHomesInNetWorthToggle } from './inclusionToggles';

type Chart = ComponentProps<typeof NetWorthChart>;
/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
let mockChart: Chart;
jest.mock('~/components/netWorth/NetWorthChart', () => ({
  NetWorthChart(props: Chart) {
    mockChart = props;
    return null;
  },
}));

const ASSETS = [
  { __typename: 'AccountNetWorthAsset', id: 'bank', type: 'checking', valueCents: 100_000 },
  {
    __typename: 'AssetWithLoanNetWorthAsset',
    id: 'home',
    type: 'assetWithLoan',
    assetType: 'property',
    valueCents: 900_000,
    equityAmountCents: 500_000,
  },
];

/**
 * Simulates the backend. Each response contains the history of the accounts that are included in
 * net worth at that moment.
 */
function openAccounts() {
  // Created anew for each call, so exclusions do not leak from one test case into the next.
  const excluded = new Set<string>();
  const answer = ({ useEquity }: Record<string, unknown>) => {
    const counted = ASSETS.filter(({ id }) => !excluded.has(id));
    // The bank account has no equity amount, so its value stands in for it. With both accounts
    // counted, the total is 1,000,000 cents by value and 600,000 by equity.
    const total = counted.reduce(
      (sum, { valueCents, equityAmountCents = valueCents }) =>
        sum + (useEquity ? equityAmountCents : valueCents),
      0,
    );
    // Both points carry the same total, so once a history has loaded the header must report no
    // change, whatever is excluded.
    const history = [30, 0].map((days) => ({
      date: DateTime.now().minus({ days }).toISODate(),
      total,
    }));
    return {
      viewer: {
        __typename: 'User',
        id: 'user',
        netWorth: {
          assets: ASSETS.map((row) => ({
            ...row,
            name: row.id,
            includeInNetWorth: !excluded.has(row.id),
          })),
          sixMonthDailyHistory: history,
          allWeeklyHistory: history,
        },
      },
    };
  };
  // Only ever excludes: the requested `includeInNetWorth` is not read, because the tests start
  // with everything included and press a switch once.
  const change = ({ input }: Record<string, unknown>) => {
    const { assetType } = input as { assetType: string };
    excluded.add(assetType === 'home' ? 'home' : 'bank');
    return { toggleBatchIncludeInNetWorth: { __typename: 'Payload' } };
  };
  const held: (() => void)[] = [];
  // `give` runs on release and not on request. A held mutation therefore excludes its accounts
  // only when it is released, and a held history reflects the exclusions of that later moment.
  const slowly =
    (give: (variables: Record<string, unknown>) => object) =>
    (variables: Record<string, unknown>) =>
      new Promise<object>((resolve) => held.push(() => resolve(give(variables))));
  // `splice(0)` empties the queue before the callbacks run, so requests that arrive as a result
  // wait for the next release.
  const release = () => act(async () => held.splice(0).forEach((go) => go()));
  return { answer, slowly, change, release };
}

// The amounts follow from the two accounts: $1,000 is the bank account without the home, $9,000
// the home without the bank account, and $6,000 both together with the home counted at its equity
// of $5,000.
test.each([
  ['Include homes in Net Worth', NetWorthSummary, '$1,000'],
  ['Include checking in Net Worth', NetWorthAssets, '$9,000'],
  ['Use equity values in charts', NetWorthAssets, '$6,000'],
])(
  'after the user presses “%s”, the change since last month is hidden until the new history loads',
  async (name, Page, total) => {
    const { answer, slowly, change, release } = openAccounts();
    const { service } = await renderScreen(Page as ComponentType, {
      route: Route.Grow_Summary,
      api: {
        NetWorthSummary: answer,
        GrowAssets: answer,
        ToggleBatchIncludeInNetWorth: slowly(change),
      },
    });
    const toggle = await screen.findByRole('switch', { name });
    expect(screen.getByText('No change in the \nlast month')).toBeTruthy();
    // The first load was answered at once; from here on, the histories are held back too.
    service.answer({ NetWorthSummary: slowly(answer), GrowAssets: slowly(answer) });
    await fireEvent.press(toggle);
    // The equity switch changes only what the query asks for, so there is no mutation to wait for.
    const steps = name.startsWith('Include') ? ['change', 'history'] : ['history'];
    for (const awaited of steps) {
      // The amount must be on screen before the awaited response is released, while the comparison
      // with last month must be missing.
      expect(screen.getAllByText(total)).toBeTruthy();
      // The step's name is compared along with the result, so that a failure tells which step it
      // happened in.
      expect([awaited, screen.queryByText(/%$|last month/)]).toEqual([awaited, null]);
      await release();
    }
    expect(await screen.findByText('No change in the \nlast month')).toBeTruthy();
    expect(screen.getAllByText(total)).toBeTruthy();
  },
);

test('a user who owns a car but no home does not see the switch “Include homes in Net Worth”', async () => {
  // The car is a copy of the home, loan fields included, so only its `assetType` can make the
  // switch disappear.
  const car = { ...ASSETS[1], id: 'car', assetType: 'vehicle', includeInNetWorth: true };
  const history = [{ date: DateTime.now().toISODate(), total: 900_000 }];
  const netWorth = { assets: [car], sixMonthDailyHistory: history, allWeeklyHistory: history };
  await renderScreen(NetWorthSummary as ComponentType, {
    route: Route.Grow_Summary,
    api: { NetWorthSummary: { viewer: { netWorth } } },
  });
  // Waits for the loaded page first; before that, the switch would be missing for any data.
  await screen.findByLabelText(/^Assets, /);
  expect(screen.queryByRole('switch')).toBeNull();
});

test.each([
  [[true, false], true],
  [[false, false], false],
])(
  'the switch “Include homes in Net Worth” is on only if at least one home is included (case %#)',
  async (included, isOn) => {
    await renderScreen(
      () => (
        <IncludeHomesInNetWorthToggle
          homeAssets={included.map((includeInNetWorth) => ({ includeInNetWorth })) as never}
          isRecounting={false}
          runChange={jest.fn()}
        />
      ),
      { route: Route.Grow_Summary },
    );
    // `getByRole` throws unless exactly one switch has the expected state.
    expect(screen.getByRole('switch', { checked: isOn })).toBeTruthy();
  },
);

test.each([
  [18, [24]],
  [12, []],
])(
  'the chart range “ALL” grows with the net worth history, but shorter ranges do not change (case %#)',
  async (range, expected) => {
    // The oldest point is 20 months back, beyond the range of 18, which is expected to become 24.
    // A range of 12 must stay, although the history is longer than that too.
    const history = [20, 10, 0].map((months) => ({
      date: DateTime.now().minus({ months }).toISODate(),
      total: 100,
    }));
    const setHistoryRange = jest.fn();
    await renderScreen(
      () => (
        <HistoryChartCard
          history={{ sixMonthDailyHistory: history, allWeeklyHistory: history }}
          describePoint={() => ({ total: 0, groups: [] })}
          totalAmount={100}
          color="green500"
          subText="Total Assets"
          goalDirection="up"
          {...{ range, setHistoryRange }}
        />
      ),
      { route: Route.Grow_Summary },
    );
    // `flat` lists the arguments of all calls, so a repeated call would fail the test as well.
    expect(setHistoryRange.mock.calls.flat()).toEqual(expected);
  },
);

test('touching the chart shows the assets, debt and net worth of that day', async () => {
  // The older day has assets of 920 and a total of 720, today 900 and 700. The debt of 200 is the
  // same on both, so the other two values show which day was picked.
  const history = [20, 0].map((days) => ({
    date: DateTime.now().minus({ days }).toISODate(),
    asset: 900 + days,
    debt: 200,
    total: 700 + days,
  }));
  await renderScreen(
    () => (
      <ChartWrapper
        history={{ sixMonthDailyHistory: history, allWeeklyHistory: history }}
        totalAmount={700}
        range={1}
        setHistoryRange={jest.fn()}
        isRecounting={false}
        awaited={false}
        shouldShowLinkBanner={false}
      />
    ),
    { route: Route.Grow_Summary },
  );
  // Reads the store, since the box that displays the touched point is not rendered here.
  const readPoint = () => useNetWorthTabStore.getState().touchPointDisplayData;
  const touch = (coordinates: object | null) =>
    act(async () => {
      // The stub draws nothing, so the test calls the callbacks that the card passed to it.
      // `mockChart` is read at each touch and thus holds the props of the latest render.
      mockChart.setChartTopPosition!(0);
      mockChart.setTouchedCoordinates!(coordinates as never);
    });
  await touch({ dragPositionRatio: 0.3 });
  expect(readPoint()!.date).toBe(history[0]!.date);
  expect(readPoint()!.groups.map(({ label, value }) => [label, value])).toEqual([
    ['Assets', 920],
    ['Debt', 200],
    ['Net Worth', 720],
  ]);
  // Null coordinates mean that the finger was lifted, which must clear the stored point.
  await touch(null);
  expect(readPoint()).toBeNull();
});
