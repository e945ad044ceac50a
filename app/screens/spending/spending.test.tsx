/*
 * Renders spending screens, cards, lists and alerts with prepared data and checks the texts,
 * requests and navigation that result. Whole screens get their data from `api`, keyed by operation
 * name, while cards take a `viewer` prop cast to `never` so that a partial object is enough.
 * `renderScreen` hands back `opened`, the routes opened so far with their params, and `service`,
 * which records requests and can be given new answers midway. Amounts in the data are in cents and
 * appear on screen in dollars. Tests that depend on today set the fake clock before they render.
 * The Redux store comes from `getStore` and outlives a single render, so tests that rely on its
 * state set it first.
 */
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
  within,
} from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Toast } from '~/component-library';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import {
  markQuestionCorrect,
  resetSpendingQuiz,
  setCurrentRoute,
} from '~/state/slices/spendingQuiz/spendingQuizReducer';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { getTimePeriodByName } from '~/utilities/timePeriods/getTimePeriodByName';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { CategorySummaryListModal } from './breakdown/lists/CategorySummaryListModal';
import { TagsSummaryModalSectioned } from './breakdown/lists/TagsSummaryModalSectioned';
import { SpendingBreakdown } from './breakdown/SpendingBreakdown';
import { FrequentSpend as FrequentSpendCard } from './insights/cards/FrequentSpend';
import { LargestPurchases as LargestPurchasesCard } from './insights/cards/LargestPurchases';
import { NeedsCategorization as NeedsCategorizationCard } from './insights/cards/NeedsCategorization';
import { NonSpendingCard } from './insights/cards/NonSpendingCard';
import { Noteworthy as NoteworthyCard } from './insights/cards/Noteworthy';
import { FrequentSpend } from './insights/lists/FrequentSpend';
import { LargestTransactions } from './insights/lists/LargestTransactions';
import { NeedsCategorization } from './insights/lists/NeedsCategorization';
import { Noteworthy } from './insights/lists/Noteworthy';
import { RefundSpend } from './insights/refunds/RefundSpend';
import { useLimitDrag } from './limit/editor/useLimitDrag';
import { EnableSpendProjectionModal } from './limit/projection/EnableSpendProjectionModal';
import { ProjectedSpendDetailsScreen } from './limit/projection/ProjectedSpendDetailsScreen';
import { SpendProjectionUpcomingBills } from './limit/projection/SpendProjectionUpcomingBills';
import { showDisableProjectionModal } from './limit/projection/projectionAlerts';
import { getSpendingVariables } from './overview/getSpendingVariables';
import { ExposedNavigationBarChartCarousel } from './overview/periods/ExposedNavigationBarChartCarousel';
import { showLeftForSavingsModal } from './overview/summary/showLeftForSavingsModal';
import { SpendingSummaryCard } from './overview/summary/SpendingSummaryCard';
import { ShownTimePeriod } from './ShownTimePeriod';
import { QuizEntryCard } from './quiz/entry/QuizEntryCard';
import { SpendToIncomeL2 } from './toIncome/SpendToIncomeL2';

// Both the fake clock and the spies on `Toast.show` would otherwise carry over into the next test,
// which may need real time or the real toast.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Builds one entry of a daily series, with the amount in cents.
 */
const day = (date: string, amount: number) => ({ date, amount });

// Each row gives the spending, the income the user entered, and three expected texts. In the
// first, 40,000 - 46,000 = -6,000 cents gives "$60 less", and 300,000 - 40,000 leaves $2,600. The
// last row shows that an entered income of 0 counts as an income and does not fall back to the
// median: all $500 is over it.
test.each([
  [40_000, null, '$60 less than this time last month', 'Left to spend', '$2,600'],
  [46_000, null, 'Same as this time last month', 'Left to spend', '$2,540'],
  [46_000, 40_000, 'Same as this time last month', 'Over income by', '$60'],
  [50_000, 0, '$40 more than this time last month', 'Over income by', '$500'],
])(
  'spending of %i cents is compared with last month’s spending and with the user’s income',
  async (spent, customEarningsCents, comparison, label, difference) => {
    // Months count from 0 here, so this is noon on March 10. `advanceTimers` lets the fake clock
    // move along with real time, so that pending timers still fire while the test awaits the
    // query. The previous month is therefore compared up to February 10: the 46,000 counts and the
    // 900,000 of February 11 does not. The earnings are negated because income arrives as negative
    // amounts, and their median, 300,000, is deliberately not in the middle of the list.
    jest.useFakeTimers({ now: new Date(2027, 2, 10, 12), advanceTimers: true });
    const { opened } = await renderScreen(SpendToIncomeL2, {
      route: Route.HomeStack_SpendToIncomeL2,
      api: {
        SpendToIncomeL2: {
          viewer: {
            attributes: { customEarningsCents },
            current: [day('2027-03-01', spent - 1000), day('2027-03-10', 1000)],
            previous: [day('2027-02-10', 46_000), day('2027-02-11', 900_000)],
            earningsHistory: [300_000, 100_000, 500_000].map((amount) => ({ amount: -amount })),
          },
        },
      },
    });
    // Waiting for this text also waits for the query, so the lookups after it can be immediate.
    await screen.findByText(comparison);
    screen.getByText(label);
    // The amount can occur more than once, which would make `getByText` throw. With an income of 0
    // and $500 spent, the heading, the "Spent so far" row and the difference all read "$500".
    expect(screen.getAllByText(difference)).not.toEqual([]);
    await fireEvent.press(screen.getByText('Set monthly income'));
    // `??` keeps an entered 0, as the screen does, and takes the median only for null.
    const customOrMedianIncome = customEarningsCents ?? 300_000;
    // Matching against an array of one also requires that exactly one route was opened.
    await waitFor(() => expect(opened).toMatchObject([{ params: { customOrMedianIncome } }]));
  },
);

// For the month in progress the limit is looked up as of today, March 10. For a past month it is
// looked up as of that month's last day, February 28.
test.each([
  [3, '2027-03-10'],
  [2, '2027-02-28'],
])('for month %i, the spending tab requests the spend limit that applied on %s', (month, date) => {
  // Nothing is awaited in this test, so the clock can stand still.
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 12) });
  const period = createStandardTimePeriod({ type: 'month', dateParts: { year: 2027, month } });
  expect(getSpendingVariables(period)).toMatchObject({
    spendLimitDate: date,
    budgetPlanMonth: `2027-0${month}-01`,
  });
});

/**
 * Wraps a card in the context of February 2027 and returns a component, not an element, because
 * that is what `renderScreen` takes. The period is created when the component renders, after the
 * test has set its clock.
 */
const inFebruary = (card: ReactElement) => () => {
  const dateParts = { year: 2027, month: 2 };
  const period = createStandardTimePeriod({ type: 'month', dateParts });
  return <ShownTimePeriod value={period}>{card}</ShownTimePeriod>;
};

test('net income is the income minus bills and other spending', async () => {
  // March 10 makes February a past month, which the check for "Start a Budget" below depends on.
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 12), advanceTimers: true });
  // Bills and other spending arrive separately and the card adds them: 34,000 + 120,000 = 154,000
  // cents, or $1,540. Net income is then 500,000 - 154,000 = 346,000 cents, or $3,460.
  const viewer = {
    currentEarned: 500_000,
    discretionarySpend: 120_000,
    billsUtilitiesTransactionCategory: { id: 'bills', billsUtilitiesSpend: 34_000 },
  };
  const { opened } = await renderScreen(
    inFebruary(<SpendingSummaryCard viewer={viewer as never} />),
    { route: Route.Home_Spending },
  );
  // The pattern is anchored at both ends, so sentences that merely contain an amount are left out.
  // The matches come in tree order, which lets the next check cover the order of the three figures
  // too.
  const amounts = screen.getAllByText(/^\$[\d,]+$/).map(({ props }) => props['children'] as string);
  expect(amounts).toEqual(['$5,000', '$1,540', '$3,460']);
  // Users cannot start a budget for a past month.
  expect(screen.queryByText('Start a Budget')).toBeNull();
  await fireEvent.press(screen.getByText('Net Income'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The alert's message is a React element inside the route's params, so it has to be rendered
  // before its text can be searched. From here on, `screen` refers to this new render and no
  // longer to the card.
  await render((opened[0]!.params as { message: ReactElement }).message);
  screen.getByText(/made \$5,000 and spent \$340 on bills and \$1,200 on other spending/);
});

test('in the spending breakdown, the user can leave out bills or switch to tags', async () => {
  // Spreading the current cohorts changes this one flag and keeps the others as they are.
  setCohorts({ ...getStore().getState().abtests, refundSpendingVisualization: true });
  const colors = { base: 'red500', light: 'red100', faded: 'red200' };
  // Amounts rise with the index, from 0 for tag a to 600 cents for tag g.
  const tag = (id: string, index: number) => ({
    transactionTag: { id, tagName: `Tag ${id}`, colors: null },
    amount: 100 * index,
    percentSpend: 1,
  });
  // The two categories add up to the total, 12,300 + 40,000 = 52,300 cents. Each has two shares,
  // one of all spending and one that ignores bills, so the test can tell which of them is shown.
  // Refunds are negative amounts, and "auto" has refunds without being among the spending
  // categories.
  const viewer = {
    currentSpentForBreakdown: 52_300,
    spendingByTransactionTags: ['a', 'b', 'c', 'd', 'e', 'f', 'g'].map(tag),
    improvedManageTags: { slug: 'improved-tags-management_off' },
    refundsByCategories: ['pets', 'auto'].map((id) => ({
      transactionCount: 2,
      amount: -1500,
      transactionCategory: { id },
    })),
    spendingByCategories: [
      {
        transactionCategory: { id: 'pets', label: 'Pets', iconKey: 'pets', colors },
        amount: 12_300,
        percentSpend: 45,
        percentSpendExcludingBills: 67,
      },
      {
        transactionCategory: { id: 'bills', label: 'Rent', iconKey: 'bills_utilities', colors },
        amount: 40_000,
        percentSpend: 55,
        percentSpendExcludingBills: 0,
      },
    ],
    transactionCategories: [],
  };
  const { opened } = await renderScreen(
    inFebruary(<SpendingBreakdown viewer={viewer as never} />),
    { route: Route.Home_Spending },
  );
  // Counts and amounts are summed over both categories: 2 + 2 refunds, and 1,500 + 1,500 cents
  // make $30.
  screen.getByText(/includes 4 refunds for \$30\./);
  await fireEvent.press(screen.getByLabelText(/^Learn more about refunds/));
  await waitFor(() => expect(opened).toHaveLength(1));
  // `ltDate` is exclusive, so the first of March stands for the end of February.
  expect(opened[0]?.params).toMatchObject({
    period: { gteDate: '2027-02-01', ltDate: '2027-03-01' },
  });

  // The same element is read before and after the switch is pressed, so this follows one donut as
  // it updates. Without the 40,000 cents of bills, $523 becomes $123, the share of pets changes
  // from 45% to 67%, and the row for rent goes away.
  const total = screen.getByTestId('donut-total');
  expect(total).toHaveTextContent('$523');
  screen.getByText('45% of spend');
  await fireEvent.press(screen.getByLabelText('Include bills switch'));
  expect(total).toHaveTextContent('$123');
  screen.getByText('67% of non-bill spend');
  expect(screen.queryByText('Rent')).toBeNull();

  // Seven tags were supplied and six are listed. The check is on the number of rows and does not
  // say which tag is left out.
  await fireEvent.press(screen.getByText('Tags'));
  expect(screen.getAllByText(/^Tag /)).toHaveLength(6);
  screen.getByText('Add custom tag');
});

// February 7, 2027 is the Sunday that ends this week, so the week is still in progress. One day
// later it is a past week and is named by its first day.
test.each([
  ['2027-02-07T12:00', /^Spent so far this week$/],
  ['2027-02-08T12:00', /spend in week of Feb. 1$/],
])('on %s, the spending breakdown for the week of February 1 says %s', async (today, caption) => {
  // This order matches neither of the two expected below, so a list that did not sort at all would
  // fail both checks. The amounts add up to 11,800 cents, the total in `viewer`.
  const nodes = [
    ['Books', '2027-02-02', 1500],
    ['Shoes', '2027-02-03', 9900],
    ['Bread', '2027-02-05', 400],
  ].map(([shortName, date, amount]) => ({
    node: { id: shortName, shortName, longName: shortName, date, amount },
  }));
  const viewer = {
    currentSpentForBreakdown: 11_800,
    spendingByCategories: [],
    spentTransactions: { edges: nodes },
  };
  // Week 5 of 2027 runs from Monday, February 1 to Sunday, February 7.
  const week = createStandardTimePeriod({
    type: 'week',
    dateParts: { weekYear: 2027, weekNumber: 5 },
  });
  // A date and time without an offset is read as local time, so noon stays on the intended day in
  // every time zone.
  jest.useFakeTimers({ now: new Date(today), advanceTimers: true });
  await renderScreen(
    () => (
      <ShownTimePeriod value={week}>
        <SpendingBreakdown viewer={viewer as never} />
      </ShownTimePeriod>
    ),
    { route: Route.Home_Spending },
  );
  expect(screen.getByText(caption)).toBeOnTheScreen();
  // Reads the names again on each call, in the order shown, so it can be used before and after the
  // sort changes.
  const getNames = () =>
    screen.getAllByText(/^(Books|Shoes|Bread)$/).map(({ props }) => props['children'] as string);
  // Largest amount first: 9,900, 1,500, 400.
  expect(getNames()).toEqual(['Shoes', 'Books', 'Bread']);
  await fireEvent.press(screen.getByText('By Date'));
  // Latest date first: February 5, 3, 2.
  expect(getNames()).toEqual(['Bread', 'Shoes', 'Books']);
});

// Each row pairs an operation with the field of `viewer` that its answer fills and the list that
// reads it. `as const` keeps the field names as literal types, so that `answers[field]` below
// type-checks.
test.each([
  ['LargestTransactionsScreen', 'largestNonSubscriptionTransactions', LargestTransactions],
  ['NoteworthyScreen', 'feeTransactions', Noteworthy],
  ['NeedsCategorizationScreen', 'unCategorizedTransactions', NeedsCategorization],
  ['FrequentSpendScreen', 'frequentNonSubscriptionTransactions', FrequentSpend],
] as const)(
  '%s shows the transactions of the selected period and their total',
  async (name, field, List) => {
    // The rows are already in the expected order, largest first. Their sum, 9,900 + 1,500 = 11,400
    // cents, is the $114 that all four lists must show.
    const rows = [
      { id: 't1', shortName: 'Shoes', amount: 9900, date: '2027-02-03' },
      { id: 't2', shortName: 'Books', amount: 1500, date: '2027-02-02' },
    ];
    // The same two transactions in the shape each field uses: nested under `mostRecentTransaction`
    // with a count, wrapped in edges and nodes, or as a plain array. The frequent rows have a
    // count of 4 and yet the same total is expected, so `amount` already covers the whole group
    // and must not be multiplied.
    const answers = {
      frequentNonSubscriptionTransactions: rows.map(({ amount, ...mostRecentTransaction }) => ({
        mostRecentTransaction,
        amount,
        count: 4,
      })),
      unCategorizedTransactions: { edges: rows.map((node) => ({ node })) },
      largestNonSubscriptionTransactions: rows,
      feeTransactions: rows,
    };
    const timePeriod = createStandardTimePeriod({
      type: 'month',
      dateParts: { year: 2027, month: 2 },
    });
    // Only the field under test is answered, under the name of its own operation.
    const { service, opened } = await renderScreen(
      () => <List timePeriod={timePeriod} popModal={jest.fn()} />,
      {
        route: Route.Home_Spending,
        api: { [name]: { viewer: { [field]: answers[field] } } },
      },
    );
    await screen.findByText('$114 total spend');
    const names = screen
      .getAllByText(/^(Shoes|Books)$/)
      .map(({ props }) => props['children'] as string);
    expect(names).toEqual(['Shoes', 'Books']);
    // The request covers the period passed as a prop. Its end is the first day after February.
    expect(service.requests[0]?.variables).toMatchObject({
      startOfCurrentTimePeriod: '2027-02-01',
      endOfCurrentTimePeriod: '2027-03-01',
    });
    // Pressing the second row shows that the id belongs to the pressed row. In the frequent list
    // that id comes from `mostRecentTransaction`.
    await fireEvent.press(screen.getByText('Books'));
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(opened[0]?.params).toMatchObject({ transactionId: 't2' });
  },
);

// With the flag on, "See more" opens a modal for the insight. With it off, the card expands in
// place.
test.each([true, false])(
  'each spending insight shows only three rows until the user presses “See more” (case %#)',
  async (isSpendingInsightsScreensOn) => {
    // Makes four rows, a to d, worth 1,000 to 4,000 cents. The extra arguments are merged by
    // position, so the first one changes only row a. Spreading a missing one adds nothing.
    const list = (name: string, ...more: object[]) =>
      ['a', 'b', 'c', 'd'].map((id, index) => ({
        id: name + id,
        shortName: `${name} ${id}`,
        amount: 1000 * (index + 1),
        date: '2027-02-02',
        ...more[index],
      }));
    const checks = { iconKey: 'cash_checks', colors: { base: 'red500' } };
    // "Deposit" and "Odd a" share a category and differ in the sign of their amounts. The negative
    // one must stay hidden and the positive one must be shown, so the category alone does not
    // decide. Deposit also comes first, so it has to be removed before the list is cut to three
    // rows. Otherwise only two "Odd" rows would be left.
    const viewer = {
      largestNonSubscriptionTransactions: list('Large'),
      feeTransactions: list('Fee'),
      frequentNonSubscriptionTransactions: list('Often').map(({ amount, ...transaction }) => ({
        mostRecentTransaction: transaction,
        amount,
        count: 4,
      })),
      unCategorizedTransactions: {
        edges: [
          { id: 'deposit', amount: -500, shortName: 'Deposit', category: checks },
          ...list('Odd', { category: checks }),
        ].map((node) => ({ node })),
      },
    };
    const insight = { isSpendingInsightsScreensOn, viewer: viewer as never };
    const { opened } = await renderScreen(
      inFebruary(
        <>
          <LargestPurchasesCard {...insight} />
          <NoteworthyCard {...insight} />
          <FrequentSpendCard {...insight} />
          <NeedsCategorizationCard {...insight} />
        </>,
      ),
      { route: Route.Home_Spending },
    );
    // Counts the rows of all four cards together: 4 × 3 = 12 while collapsed and 4 × 4 = 16 when
    // expanded.
    const countRows = () => screen.getAllByText(/^(Large|Fee|Often|Odd) [a-d]$/).length;
    expect(countRows()).toBe(12);
    expect(screen.queryByText('Deposit')).toBeNull();
    // The buttons are collected once, before the first press, so the loop is not affected when a
    // label turns into "See less". Awaiting each press keeps the opened routes in the order of the
    // cards.
    for (const button of screen.getAllByText('See more')) await fireEvent.press(button);
    if (!isSpendingInsightsScreensOn) {
      expect(countRows()).toBe(16);
      // Collapsing one card hides one row, 16 - 1 = 15, so each card keeps its own state.
      await fireEvent.press(screen.getAllByText('See less')[0]!);
      expect(countRows()).toBe(15);
      return;
    }
    await waitFor(() => expect(opened).toHaveLength(4));
    expect(opened.map(({ name }) => name)).toEqual([
      Route.AppModal_SpendingLargestTransactions,
      Route.AppModal_SpendingNoteworthy,
      Route.AppModal_SpendingFrequentSpend,
      Route.AppModal_SpendingUncategorized,
    ]);
    // Each modal must receive the period shown around the cards, February, and not the current
    // month.
    const period = opened.map(({ params }) => (params as { timePeriod: TimePeriod }).timePeriod);
    expect(period.map(({ interval }) => interval.start.toISODate())).toEqual(
      Array.from({ length: 4 }, () => '2027-02-01'),
    );
  },
);

// Three rules are checked in one pass: sorting by amount, the "< 1%" label, and rows for
// categories without spending.
test('the list of spending categories shows the share of each category, largest first', async () => {
  const category = (id: string, more: object = {}) => ({ id, label: id, iconKey: id, ...more });
  // 99 is a decoy. If the list used the share without bills, that number would appear in the
  // texts.
  const spending = (name: string, amount: number, percentSpend: number) => ({
    transactionCategory: category(name),
    amount,
    percentSpend,
    percentSpendExcludingBills: 99,
  });
  // Pets has spending but a share of 0, which must read "< 1%" and not "0%". It is also in
  // `transactionCategories` and still must appear only once. Travel has no spending and is added
  // with $0 because it counts as spending, while income is left out.
  const { opened } = await renderScreen(CategorySummaryListModal, {
    route: Route.AppModal_CategorySummaryListModal,
    api: {
      CategoryListSummary: {
        viewer: {
          spendingByCategories: [
            spending('pets', 4200, 0),
            spending('groceries', 53_000, 62),
            spending('bills_utilities', 31_000, 37),
          ],
          transactionCategories: [
            category('travel', { includeInSpending: true }),
            category('income', { includeInSpending: false }),
            category('pets', { includeInSpending: true }),
          ],
        },
      },
    },
  });
  await screen.findByText('groceries');
  // The pattern matches any text that is not empty, so this captures everything in order, and an
  // unexpected extra text before the button fails the check. If the button were missing, `indexOf`
  // would give -1, the slice would drop only the last text, and the comparison would normally
  // fail.
  const texts = screen.getAllByText(/./).map(({ props }) => props['children'] as string);
  expect(texts.slice(0, texts.indexOf('Add Custom Category'))).toEqual([
    'This Month',
    'groceries',
    '62% of spend',
    '$530',
    'bills_utilities',
    '37% of spend',
    '$310',
    'pets',
    '< 1% of spend',
    '$42',
    'travel',
    '0% of spend',
    '$0',
  ]);
  await fireEvent.press(screen.getByText('Manage Categories'));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toMatchObject({
    name: Route.AppModal_SettingsCategoriesAndTransactionRules,
    params: { mode: 'categories' },
  });
});

test('recently used tags are listed separately from the others', async () => {
  const tag = (tagName: string) => ({
    transactionTag: { __typename: 'TransactionTag', id: tagName, tagName, status: 'active' },
    amount: 1000,
  });
  // The period lives in the shared store, so the old one is kept here and put back at the end for
  // the tests that follow.
  const { timePeriod } = getStore().getState().reports;
  await act(() => setTimePeriod(getTimePeriodByName('past3Months')!));
  await renderScreen(TagsSummaryModalSectioned, {
    route: Route.AppModal_SectionedTagsSummaryModal,
    api: {
      TagsSummarySectioned: {
        viewer: {
          recentlyUsedTransactionTags: [tag('Trip')],
          notRecentlyUsedTransactionTags: [tag('Garden'), tag('Party')],
        },
      },
    },
  });
  await screen.findByText('Other tags');
  // Matching the headings together with the tags shows which section each tag falls under.
  const texts = screen
    .getAllByText(/^(Trip|Garden|Party|.* tags)$/)
    .map(({ props }) => props['children'] as string);
  expect(texts).toEqual(['Recently used tags', 'Trip', 'Other tags', 'Garden', 'Party']);
  // There are three tags but two matches, one for each section.
  expect(screen.getAllByText('spent past 3 months')).toHaveLength(2);
  await act(() => setTimePeriod(timePeriod));
});

// Only Rent and Phone count: 90,000 + 4,550 = 94,550 cents, or $945.50. If the inactive Gym and
// the negative Payback were added as well, the total would be $925.50.
test('the list of upcoming bills leaves out inactive charges and expected refunds', async () => {
  const charge = (custom_name: string, chargeAmount: number, active = true) => ({
    id: custom_name,
    chargeAmount,
    chargeDate: '2027-03-20',
    subscription: { id: custom_name, custom_name, active },
  });
  const projectedRecurringCharges = [
    charge('Rent', 90_000),
    charge('Gym', 3000, false),
    charge('Payback', -5000),
    charge('Phone', 4550),
  ];
  await renderScreen(SpendProjectionUpcomingBills, {
    route: Route.AppModal_SpendProjectionUpcomingBills,
    api: {
      SpendProjectionUpcomingBills: {
        viewer: { spendLimit: { spendProjection: { projectedRecurringCharges } } },
      },
    },
  });
  // The total proves that the sum leaves the two charges out, and the next check proves the same
  // for the rows.
  await screen.findByText(/\$945\.50/);
  expect(screen.getAllByText(/^(Rent|Gym|Payback|Phone)$/)).toHaveLength(2);
});

test('pressing a row under "Non-Spending" opens that row’s category', async () => {
  // These rows navigate through the root navigator, so the test replaces it and reads the
  // dispatched action instead of using `opened`.
  const dispatch = jest.fn();
  navigationRefs.root.current = { dispatch } as never;
  navigationRefs.homeOrOnboarding.current = {} as never;
  const summary = (totalAmount: number) => ({ totalAmount, totalNumTransactions: 7 });
  const group = (amount: number) => ({
    colorSet: { base: 'red500' },
    spendingSummary: summary(amount),
  });
  // Every amount is different, so each figure on the card can be traced to its field.
  const viewer = {
    reimbursementSummary: summary(1100),
    transferSummary: summary(2200),
    taxDeductibleTransactionMetaCategory: group(3300),
    ignoredTransactionMetaCategory: group(4400),
    transactionCategories: ['transfer', 'pets', 'reimbursement'].map((iconKey) => ({
      id: `category ${iconKey}`,
      label: iconKey,
      iconKey,
      colors: { base: 'red500', light: 'red100', faded: 'red200' },
    })),
  };
  await renderScreen(() => <NonSpendingCard viewer={viewer as never} />, {
    route: Route.Home_Spending,
  });
  // The amounts are those for tax deductible, reimbursed and ignored transactions. Transfers show
  // their number, 7, and not their $22.
  expect(
    screen.getAllByText(/^(\$\d+|7)$/).map(({ props }) => props['children'] as string),
  ).toEqual(['$33', '$11', '$44', '7']);
  for (const [label, key] of [
    ['Reimbursements', 'reimbursement'],
    ['Transfers', 'transfer'],
  ] as const) {
    await fireEvent.press(screen.getByText(label));
    // After the second press, `lastCall` may still hold the first action for a moment. Retrying
    // until the params match covers that.
    await waitFor(() =>
      expect(dispatch.mock.lastCall?.[0].payload.params).toMatchObject({
        transactionCategoryId: `category ${key}`,
      }),
    );
  }
});

// The parts are chosen to agree with the end of the curve: 12,300 + 45,600 + 19,800 = 77,700
// cents. The $777 therefore appears twice, before the three parts and after them.
test('projected spending is the sum of past spending, upcoming bills and other expected spending', async () => {
  const spendProjection = {
    status: 'ok',
    spendingCurve: [10_000, 77_700],
    actualSpend: [day('2027-03-01', 10_000), day('2027-03-02', 2300)],
    projectedRecurringSpend: [day('2027-03-20', 45_600)],
    projectedNonRecurringSpend: [day('2027-03-15', 9800), day('2027-03-16', 10_000)],
  };
  await renderScreen(() => <ProjectedSpendDetailsScreen onRequestClose={() => {}} />, {
    route: Route.AppModal_ProjectedSpendDetails,
    api: { ProjectedSpendDetails: { viewer: { spendLimit: { spendProjection } } } },
  });
  await screen.findByText('Upcoming Bills');
  const amounts = screen.getAllByText(/^\$\d+$/).map(({ props }) => props['children'] as string);
  expect(amounts).toEqual(['$777', '$123', '$456', '$198', '$777']);

  // The figures are the same as before and only the status differs, so the status alone must bring
  // up the message.
  await renderScreen(() => <ProjectedSpendDetailsScreen onRequestClose={() => {}} />, {
    route: Route.AppModal_ProjectedSpendDetails,
    api: {
      ProjectedSpendDetails: {
        viewer: { spendLimit: { spendProjection: { ...spendProjection, status: 'pending' } } },
      },
    },
  });
  await screen.findByText('In progress, check back tomorrow');
});

// The modal may close only after the server has accepted the change. One failed attempt is
// followed by one that succeeds in the same open modal.
test('if the spending projection cannot be turned on, an error message appears', async () => {
  const close = jest.fn();
  // The empty implementation keeps a real toast from appearing while its arguments are recorded.
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const { service } = await renderScreen(
    () => (
      <EnableSpendProjectionModal enableProjectionEventProps={{} as never} onRequestClose={close} />
    ),
    {
      route: Route.AppModal_EnableSpendProjectionModal,
      api: { SetSpendProjectionEnabled: new Error('Down') },
    },
  );
  const enable = () => fireEvent.press(screen.getByText('Enable Spend Projection'));
  await enable();
  await waitFor(() => expect(show).toHaveBeenCalledTimes(1));
  expect(show.mock.lastCall?.[0].variant).toBe('warning');
  // This comes after the wait for the toast, when the failure has been handled, so a wrong call to
  // `close` would already have happened.
  expect(close).not.toHaveBeenCalled();
  // Replaces the answer for later requests, so the second press succeeds without a new render.
  service.answer({ SetSpendProjectionEnabled: {} });
  await enable();
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
});

test('if the spending projection cannot be turned off, its page stays open', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const onRequestClose = jest.fn();
  // The alert is opened by a function and not by a component, so the screen behind it can be
  // empty. No answer is set up for the mutation, which makes the first attempt fail.
  const { opened, service } = await renderScreen(() => null, { route: Route.AppModal_Alert });
  showDisableProjectionModal({ disableProjectionEventProps: {} as never, onRequestClose });
  await answerAlert(opened, 'Yes, Disable');
  await waitFor(() => expect(show.mock.lastCall?.[0].description).toMatch(/was not disabled/));
  expect(onRequestClose).not.toHaveBeenCalled();
  service.answer({ SetSpendProjectionEnabled: { setSpendProjectionEnabled: {} } });
  // The same alert is answered a second time, now that the mutation has an answer.
  await answerAlert(opened, 'Yes, Disable');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  // Index 1 is the second request. Index 0 is the one that failed.
  expect(service.requestsOf('SetSpendProjectionEnabled')[1]?.variables.input).toMatchObject({
    spendProjectionEnabled: false,
  });
});

// The sign of `savingsAmount` picks the sentence, and the amount is shown without its sign. The
// button to save needs both money left over and no savings account, so only the first row has it.
test.each([
  [12_300, false, /so you had \$123 left over\./, ['Save toward a goal']],
  [12_300, true, /so you had \$123 left over\./, []],
  [-12_300, false, /so you spent \$123 more than you earned\./, []],
])(
  'the net income alert suggests saving if money is left and the user has no savings account (case %#)',
  async (savingsAmount, hasPlan, text, buttons) => {
    const { opened } = await renderScreen(() => null, { route: Route.AppModal_Alert });
    // The other figures stay the same in all rows. They add up for the positive case, 500,000 -
    // 150,000 - 337,700 = 12,300, and the negative case shows that the sentence follows
    // `savingsAmount` and is not worked out again.
    showLeftForSavingsModal({
      savingsAmount,
      currentEarned: 500_000,
      billsAmountSpentTotal: 150_000,
      thisPeriodNonBillsSpent: 337_700,
      hasSavingsPlanAccount: hasPlan,
      isNetIncome: true,
    });
    await waitFor(() => expect(opened).toHaveLength(1));
    const alert = opened[0]!.params as { message: ReactElement; buttons: { text: string }[] };
    await render(alert.message);
    screen.getByText(text);
    screen.getByText(/made \$5,000 and spent \$1,500 on bills and \$3,377 on other spending/);
    expect(alert.buttons.map((button) => button.text)).toEqual(buttons);
  },
);

test('the card for the spending quiz shows the user’s progress in the quiz', async () => {
  const { dispatch } = getStore();
  // The quiz state is in the shared store, so it is reset before rendering to get the invitation
  // that a new user sees.
  dispatch(resetSpendingQuiz());
  await renderScreen(QuizEntryCard, { route: Route.Home_Spending });
  screen.getByText(/know your spending\?/);
  // The dispatch happens outside any component, so `act` is needed to apply the resulting update
  // before the text is read. `void` drops the value that `dispatch` returns.
  await act(async () => void dispatch(setCurrentRoute(Route.SpendingQuiz_Question3FollowUp)));
  screen.getByText('3 / 5');
  await act(async () => {
    dispatch(markQuestionCorrect('budget'));
    dispatch(setCurrentRoute(Route.SpendingQuiz_Results));
  });
  screen.getByText('Check out your results!');
});

// The finger moves up by 50 - 40 = 10 of the chart's 100 units. The chart spans 200,000 cents, so
// that adds 20,000 to the limit of 120,000 at the start of the drag, which gives 140,000. Starting
// from the first limit would give 120,000, and from the latest 150,000.
test('the distance of a drag is added to the spend limit that applied when the drag began', async () => {
  const setLocalSpendLimit = jest.fn();
  const graph = { historyMaximum: 200_000, chartHeight: 100, setLocalSpendLimit };
  const { result, rerender } = await renderHook(
    ({ spendLimit }: { spendLimit: number }) => useLimitDrag({ ...graph, spendLimit }),
    { initialProps: { spendLimit: 100_000 } },
  );
  const gesture = result.current;
  await rerender({ spendLimit: 120_000 });
  // The gesture must remain the same object across renders, because the limit can change while a
  // drag is under way. Its handlers therefore have to read the current limit when the drag begins
  // and not the one from the render that created them.
  expect(result.current).toBe(gesture);
  const { onBegin, onUpdate } = gesture.handlers;
  onBegin?.({ absoluteY: 50 } as never);
  // A change during the drag must not move the starting point.
  await rerender({ spendLimit: 130_000 });
  onUpdate?.({ absoluteY: 40 } as never);
  expect(setLocalSpendLimit).toHaveBeenLastCalledWith(140_000);
});

test('the bar of a selected month shows a spinner while that month loads', async () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 12), advanceTimers: true });
  const bars = ['2027-01-01', '2027-02-01', '2027-03-01'].map((date) => day(date, 1000));
  const viewer = {
    exposedNavigationBarChartEarningByInterval: bars,
    exposedNavigationBarChartSpendingByInterval: bars,
  };
  const march = createStandardTimePeriod({
    type: 'month',
    dateParts: { year: 2027, month: 3 },
  });
  // Assigned during the first render, so that the test can change the `fetching` prop from outside
  // as a parent would.
  let setFetching: (fetching: boolean) => void;
  await renderScreen(
    () => {
      const [fetching, set] = useState(false);
      setFetching = set;
      return (
        <ShownTimePeriod value={march}>
          <ExposedNavigationBarChartCarousel viewer={viewer as never} fetching={fetching} />
        </ShownTimePeriod>
      );
    },
    { route: Route.Home_Spending },
  );
  const load = (fetching: boolean) => act(async () => setFetching(fetching));
  // `getAllByRole` throws if nothing matches, so this is called only while something is loading.
  const getBusy = () =>
    within(screen.getByTestId('period-bars'))
      .getAllByRole('button', { busy: true })
      .map(({ props }) => props['accessibilityLabel'] as string);
  // The press and the start of loading share one `act`, as when a press on a bar triggers the
  // request.
  await act(async () => {
    await fireEvent.press(screen.getByLabelText('Feb'));
    setFetching(true);
  });
  expect(getBusy()).toEqual(['Feb']);
  // The end of a load clears the memory of the pressed bar. The next load starts without a press,
  // so no single month is singled out and all bars are busy.
  await load(false);
  await load(true);
  expect(getBusy()).toEqual(['Jan', 'Feb', 'Mar']);
});

// The rows cover the singular and plural titles. Only a category page narrows the request to its
// category.
test.each([
  ['spending', 1, 'You have 1 refund in your spending categories', undefined],
  ['category', 2, 'You have 2 refunds in your Shopping category', ['category_7']],
] as const)(
  'the list of refunds that opens from the %s page covers the same period as that page',
  async (context, totalCount, title, transactionCategoryIds) => {
    const period = { gteDate: '2027-03-01', ltDate: '2027-04-01' };
    // `transactionCategoryId` is passed in both cases, so the context must decide whether it is
    // used. The count in the `viewer` prop is 0, so the number in the title has to come from the
    // answer to the query.
    const { service } = await renderScreen(
      () => (
        <RefundSpend
          viewer={{ flaggedTransaction: { totalCount: 0, negativeSpendTransactions: null } }}
          context={context}
          transactionCategoryId="category_7"
          period={period}
          popModal={() => {}}
        />
      ),
      {
        route: Route.AppModal_SpendingRefundSpend,
        api: {
          RefundSpendScreen: {
            viewer: {
              flaggedTransaction: { totalCount },
            },
          },
          RefundSpendCategoryScreenTitle: {
            transactionCategory: { __typename: 'TransactionCategory', label: 'Shopping' },
          },
        },
      },
    );
    await screen.findByText(title);
    // `toEqual` rejects extra variables, so a category filter sent from the spending page would
    // fail here. Spreading `undefined` adds no key in that case.
    expect(service.requestsOf('RefundSpendScreen')[0]?.variables).toEqual({
      ...period,
      ...(transactionCategoryIds && { transactionCategoryIds }),
    });
  },
);
