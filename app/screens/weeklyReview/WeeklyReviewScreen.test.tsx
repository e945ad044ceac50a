/*
 * Tests the weekly review mostly by playing it from start to end against a faked API. `play`
 * renders the screen, checks one text per step and presses on until the last step, where the
 * streak tests take over. Two smaller tests render a single step or the feedback buttons alone.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DateTime, Settings } from 'luxon';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { FeedbackButtons } from './frame/FeedbackButtons';
import { SpendByCategory } from './steps/SpendByCategory';
import { WeeklyReviewScreen } from './WeeklyReviewScreen';

const category = {
  __typename: 'TransactionCategory',
  id: 'c',
  label: 'Groceries',
  iconKey: 'groceries',
  colors: { __typename: 'Colors', base: 'green500' },
};

/**
 * Ids derive from the amounts, so the amounts within one list must differ to keep the ids unique.
 */
const list = (date: unknown, amounts: number[]) => ({
  __typename: 'TransactionConnection',
  edges: amounts.map((amount) => ({
    __typename: 'TransactionEdge',
    node: {
      __typename: 'Transaction',
      id: `t${amount}`,
      amount,
      date,
      category,
      shortName: 'Mine',
      merchantShortName: 'Market',
    },
  })),
});

const streak = (currentStreakCount: number, hasCompletedStreakThisWeek: boolean) => ({
  __typename: 'Streak',
  currentStreakCount,
  hasCompletedStreakThisWeek,
  longestStreakCount: 5,
  totalEntries: 9,
  completedWeekStartDates: [],
});

/**
 * One text for each step before the last, in step order. The purchases of 5000 and 2001 cents make
 * $70.01. Over 7 days that is $10.00 a day, and over 2 purchases $35.005, shown as $35.01. The
 * previous week had $80.00, which is $9.99 more.
 */
const TWO_PURCHASES = [
  'Your weekly review',
  'You spent an average of $10.00/day, with Tuesday being your highest spend day.',
  '2 transactions, averaging $35.01, added to your Groceries total.',
  'You spent the most frequently at Market, with 2 transactions, totaling $70.01.',
  'You spent $9.99 less than the previous week.',
  'Your largest transaction was $50',
];

/**
 * Plays the review up to its last step and returns the fake service, so that a test can inspect
 * the requests. `AddStreakEntry` is the faked reply to that mutation; an `Error` makes it fail.
 */
async function play(
  AddStreakEntry: object,
  amounts = [5000, 2001],
  texts = TWO_PURCHASES,
  known = streak(3, false),
) {
  let day: DateTime | undefined;
  const { service } = await renderScreen(WeeklyReviewScreen, {
    route: Route.AppModal_WeeklyReview,
    api: {
      AddStreakEntry,
      WeeklyReviewScreen({ reviewWeekStart, previousWeekStart }) {
        // The review week starts on a Monday, so one day later is the Tuesday that the texts name
        // as the highest spend day. It is taken from the request, so it fits whatever date the
        // test runs on.
        day = DateTime.fromISO(String(reviewWeekStart)).plus({ days: 1 });
        const week = list(day.toISODate(), amounts);
        const amount = amounts.reduce((sum, one) => sum + one, 0);
        return {
          viewer: {
            __typename: 'User',
            id: 'u',
            streak: known,
            totalSpendTransactions: week,
            reviewWeekTransactions: week,
            reviewWeekTransactionsForCategoryCount: week,
            currentWeekTransactions: week,
            previousWeekTransactions: list(previousWeekStart, [8000]),
            reviewWeekSpendingByCategories: amounts.length
              ? [{ __typename: 'SpendingByCategory', amount, transactionCategory: category }]
              : [],
          },
        };
      },
    },
  });
  // Each press moves one step on, so the texts must cover the steps in order. Six texts lead from
  // the first step to the seventh.
  for (const text of texts) {
    await screen.findByText(text);
    // All purchases share one date, so the step that lists them must show that date once per
    // purchase.
    if (text.startsWith('Your largest transaction was'))
      expect(screen.getAllByText(day!.toFormat('MMMM d'))).toHaveLength(amounts.length);
    await fireEvent.press(screen.getByLabelText('Next insight'));
  }
  return service;
}

// Puts back the real clock, because Luxon's setting is global and would leak into the tests that
// follow.
afterEach(() => {
  Settings.now = () => Date.now();
});

// The first and last minutes of the same week, Monday to Sunday. Both must review March 3 to 9,
// but the wait until the next Monday is 7 days in one case and 1 day in the other.
test.each([
  ['2025-03-10T00:01', '7 days'],
  ['2025-03-16T23:59', '1 day'],
])(
  'on %s, a finished weekly review adds the current week to the streak',
  async (now, wait) => {
    Settings.now = () => new Date(now).getTime();
    const service = await play({
      addStreakEntry: { __typename: 'AddStreakEntryPayload', streak: streak(4, true) },
    });
    await screen.findByText('4 week streak');
    await fireEvent.press(screen.getByLabelText('Next insight'));
    await screen.findByText(
      `Nice job! You added a week to your streak. Check back in ${wait} for your next review.`,
    );
    // The check comes after the last step has been pressed once more, which shows that staying
    // there sends no second request.
    expect(service.requestsOf('AddStreakEntry')).toHaveLength(1);
    // The stored date is the faked current day, not a date from the reviewed week.
    expect(getStore().getState().dismissables.streakCompletedDate).toBe(now.slice(0, 10));
    expect(service.requestsOf('WeeklyReviewScreen')[0]?.variables).toEqual({
      previousWeekStart: '2025-02-24',
      previousWeekEnd: '2025-03-03',
      reviewWeekStart: '2025-03-03',
      reviewWeekEnd: '2025-03-10',
    });
  },
  30_000,
);

test('the weekly review names the top spending category even if no purchases in it are listed', async () => {
  // The category total and the list used for counting are separate fields, so one can hold $80.00
  // while the other is empty.
  const viewer = {
    reviewWeekSpendingByCategories: [{ amount: 8000, transactionCategory: category }],
    reviewWeekTransactionsForCategoryCount: list(null, []),
  };
  await renderScreen(
    () => (
      <SpendByCategory
        viewer={viewer as never}
        startDate={DateTime.fromISO('2025-03-03')}
        direction="forward"
        onPrevious={jest.fn()}
        onNext={jest.fn()}
      />
    ),
    { route: Route.AppModal_WeeklyReview },
  );
  expect(screen.getByText('Groceries was your top spending category.')).toBeOnTheScreen();
});

test('a user who changes their feedback about an insight is thanked only once', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  await renderScreen(() => <FeedbackButtons screenName="total_spend" />, {
    route: Route.AppModal_WeeklyReview,
  });
  await fireEvent.press(screen.getByText('Helpful'));
  await fireEvent.press(screen.getByText('Not helpful'));
  // `getByRole` throws if several buttons match, so this also proves that the first choice is no
  // longer selected.
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Not helpful');
  expect(show).toHaveBeenCalledTimes(1);
  show.mockRestore();
});

test('if the week cannot be added to the streak, the streak stays the same, and the user is not praised', async () => {
  // The failed mutation leaves the count at the 3 weeks that the query returned.
  await play(new Error('down'));
  await screen.findByText('3 week streak');
  expect(screen.queryByText(/^Nice job!/)).toBeNull();
  // The review does not count as done, so the dashboard continues to suggest it.
  expect(getStore().getState().dismissables.streakCompletedDate).not.toBe(
    DateTime.local().toISODate(),
  );
}, 30_000);

// The first case has one purchase of $80.00, the same as the previous week, so the comparison
// finds no difference. The second has none, so the steps fall back to general headings, and the
// comparison shows the full $80.00 as less spending.
test.each([
  [
    [8000],
    [
      'You spent a total of $80',
      '1 transaction, averaging $80.00, added to your Groceries total.',
      'Your top merchant was Market',
      'You spent the same as the previous week',
      'Your largest transactions accounted for 100% of your total spend.',
    ],
  ],
  [
    [],
    [
      'Your total spending',
      'Your top spending categories',
      'Your top merchants',
      'You spent $80.00 less than the previous week.',
      'Your largest transactions',
    ],
  ],
])(
  'the weekly review has a text on each page, even if the week had no purchases (case %#)',
  async (amounts, texts) => {
    // The streak request fails here so that both cases end on the known count, whatever the
    // purchases were.
    await play(new Error('down'), amounts, ['Your weekly review', ...texts]);
    expect(await screen.findByText('3 week streak')).toBeTruthy();
  },
  30_000,
);

test('finishing the weekly review does not add the same week to the streak twice', async () => {
  // This streak already includes the current week, so reaching the last step must send nothing.
  // Going back and forward again checks that a second visit does not send anything either.
  const service = await play({}, undefined, undefined, streak(3, true));
  await screen.findByText('3 week streak');
  await fireEvent.press(screen.getByLabelText('Previous insight'));
  await screen.findByText('Your largest transaction was $50');
  await fireEvent.press(screen.getByLabelText('Next insight'));
  await screen.findByText('3 week streak');
  expect(service.requestsOf('AddStreakEntry')).toEqual([]);
}, 30_000);
