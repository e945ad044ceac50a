/*
 * Renders the spend limit card for made-up months and checks its sentences, rows, chart,
 * navigation and analytics. The tests share one ordinary current month and override only the
 * values they are about. A helper turns these values, which are in cents, into the GraphQL
 * fragment and picks a date that makes the month current or past.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import * as analytics from '~/analytics/trackEvent';
import { makeFragmentData } from '~/graphql/makeFragmentData';
import { SpendLimitEntryPoint } from '~/models/spending/SpendLimitEntryPoint';
import { Route } from '~/navigation/helpers/Route';
import { useSpendLimitStore } from '~/state/stores/spendLimit/useSpendLimitStore';
import { renderScreen } from '~/testing/renderScreen';
import { SpendLimitCard } from './SpendLimitCard';
import { SpendLimitCard_ViewerFragmentDoc } from './SpendLimitCard.generated';

/**
 * $880 of a $1,000 limit is spent and $1,004 is projected, so the projection is $4 above the limit
 * although the status is “ok”. The cast on the amount lets tests pass null for a month without a
 * limit.
 */
const USUAL = {
  type: 'spendLimit',
  amount: 100_000 as number | null,
  spent: 88_000,
  projected: 100_400,
  status: 'ok',
  isOn: true,
  isPast: false,
  typeNow: 'spendLimit',
  income: 80_000,
};

/**
 * Renders the given number of cards on one screen. The sum without the budget exclusions is $100
 * higher than the other one, so a text with $780 instead of $880 proves that a budget month reads
 * the second sum.
 */
function show(changes: Partial<typeof USUAL>, copies = 1) {
  const month = { ...USUAL, ...changes };
  const viewer = {
    limitNow: { spendLimitType: month.typeNow },
    spendLimit: {
      amountInCents: month.amount,
      incomeFallbackAmountInCents: month.income,
      spendLimitType: month.type,
      spendProjection: {
        status: month.status,
        spendProjectionEnabled: month.isOn,
        spendingCurve: [month.projected],
      },
    },
    curentMonthSpendForSpendLimit: { transactionAmountSum: month.spent },
    curentMonthExcludeBudgetForSpendLimit: { transactionAmountSum: month.spent - 10_000 },
  };
  // The card treats this very instant as part of the current month. Luxon reads minus(1) as one
  // millisecond, which leads to the last instant of the previous month.
  const firstInstant = DateTime.now().startOf('month');
  const Cards = () =>
    Array.from({ length: copies }, (_, index) => (
      <SpendLimitCard
        key={index}
        date={month.isPast ? firstInstant.minus(1) : firstInstant}
        entryPoint={SpendLimitEntryPoint.spendTabEnableButton}
        spendLimitViewerFragment={makeFragmentData(
          viewer as never,
          SpendLimitCard_ViewerFragmentDoc,
        )}
      />
    ));
  return renderScreen(Cards, { route: Route.Home_Spending });
}

/**
 * Without a limit and with an income of 0, there is nothing to compare the spending with.
 */
const NO_INCOME = { type: 'income', amount: null, income: 0 };

// Each row has the changes to the usual month, then the texts that must all appear. A string must
// match a whole text; the patterns allow for the days left, which depend on the day of the test
// run. Spending that equals the limit gives “On Track” and $0. A limit of 0 still counts as a
// limit, so the full $1,004 is above it.
test.each<[Partial<typeof USUAL>, ...(string | RegExp)[]]>([
  [{}, "You're projected to spend $4 above your limit of $1,000.", '$1,004'],
  [
    { isOn: false },
    /^You've spent \$880 of your limit of \$1,000, with \d+ days? left\.$/,
    'Enable',
  ],
  [{ status: 'not_enough_data' }, /^You've spent \$880/, 'In progress, check back tomorrow'],
  [{ isPast: true }, 'You spent $880, $120 below your limit of $1,000.', 'Under Limit By', '$120'],
  [
    { isPast: true, type: 'budget' },
    'You spent $780, $220 below your budget of $1,000.',
    'Total Budget',
  ],
  [
    { isPast: true, type: 'income', amount: null },
    'You spent $880, $80 above your average income of $800.',
    'Over Income By',
    'Set Up',
  ],
  [NO_INCOME, "You're projected to spend $1,004."],
  [{ ...NO_INCOME, isOn: false }, /^You've spent \$880, with \d+ days? left\.$/],
  [{ ...NO_INCOME, isPast: true }, 'You spent $880.'],
  [{ isPast: true, spent: 100_000 }, 'On Track', '$0'],
  [{ amount: 0 }, "You're projected to spend $1,004 above your limit of $0."],
])('for a month with %j, the spend limit card says “%s”', async (changes, ...texts) => {
  await show(changes);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('the spend limit card makes no comparison for a past month without a limit or an income', async () => {
  await show({ ...NO_INCOME, isPast: true });
  expect(screen.queryByText(/Income By|On Track/)).toBeNull();
});

test.each([
  [80_000, true],
  [0, false],
])(
  'the chart in the spend limit card has a line for the income only if there is any (case %#)',
  async (income, isDrawn) => {
    await show({ ...NO_INCOME, income });
    // No native layout takes place in a test, so the chart, found as the first view that ignores
    // touches, is sent a layout event with a width of 300.
    const [chart] = screen.container.queryAll(({ props }) => props['pointerEvents'] === 'none');
    await fireEvent(chart!, 'layout', { nativeEvent: { layout: { width: 300 } } });
    // The chart's words are SVG text, which getByText does not look at, so they are read from the
    // native SVG nodes.
    const words = screen.container
      .queryAll(({ type }) => type === 'RNSVGTSpan')
      .map(({ props }) => props['content']);
    expect(words.includes('Income')).toBe(isDrawn);
  },
);

test.each([
  [
    'if a past month has no spend limit, “Set Up” opens the editor for spend limits',
    {},
    'Set Up',
    true,
  ],
  [
    'if a past month has no spend limit and the user now has a budget, “None” opens the budget',
    { typeNow: 'budget' },
    'None',
    false,
  ],
])('spend limit card: %s', async (_, now, value, isEditor) => {
  const { opened } = await show({ isPast: true, type: 'income', amount: null, ...now });
  await userEvent.press(screen.getByText(value));
  await waitFor(() => expect(opened).toHaveLength(1));
  // Covers both rows at once. For the budget, it proves only that the screen that opened is not
  // the limit editor.
  expect(opened[0]?.name === Route.AppModal_EditSpendLimitSheet).toBe(isEditor);
});

test('the spend limit card reports a projection to analytics at most once a day', async () => {
  // The store outlives a single render, so the time of the last report is cleared to make the
  // result independent of earlier tests.
  useSpendLimitStore.setState({ lastTimeSpendGaugeAnalyticsSent: null });
  const trackEvent = jest.spyOn(analytics, 'trackEvent');
  const getReports = () =>
    trackEvent.mock.calls.filter(([name]) => name === 'Spending Gauge Loaded');
  // Without enough data, there is no gauge to report, and this render must not use up the report
  // of the day.
  await show({ status: 'not_enough_data' });
  expect(getReports()).toEqual([]);
  // Two cards that appear together must still send a single report.
  await show({}, 2);
  expect(getReports()).toEqual([
    [
      'Spending Gauge Loaded',
      expect.objectContaining({ gaugePosition: 'Good', hasLimitSet: true }),
    ],
  ]);
});
