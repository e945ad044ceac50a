/*
 * Covers the quiz from the functions that turn query results into questions, through single
 * components, to a run through the whole navigator. The data tests call those functions directly
 * with small hand-made responses, and the others render with `renderScreen` and press what the
 * user would press. Amounts are in cents. Tests that check the score reset the quiz state first,
 * because answers are written to the store.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { SpendingQuizNavigator } from '~/navigation/navigators/spending/SpendingQuizNavigator';
import { resetSpendingQuiz } from '~/state/slices/spendingQuiz/spendingQuizReducer';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { ContinueButton } from './ContinueButton';
import {
  getQuestion1Data,
  getQuestion2Data,
  getQuestion3Data,
  getQuestion3QueryVariables,
  getQuestion4Data,
} from './questionData';
import { SpendingQuizQuestion5 } from './questions/SpendingQuizQuestion5';
import { SpendingQuizInterests } from './results/SpendingQuizInterests';
import type { DataState } from './useSpendingQuiz';

const from = (fields: object) => ({ viewer: fields as never });

test('the quiz’s yearly cost of subscriptions includes bundles, but not bills', () => {
  const charge = (service_type: string, amount: number, frequency: number) => ({
    node: { service_type, frequency, active: true, nextCharge: { chargeAmount: amount } },
  });
  const edges = [
    charge('subscription', 1000, 12),
    charge('bundled', 500, 1),
    charge('bill', 9, 12),
  ];
  // 1,000 × 12 plus 500 × 1 makes 12,500. The bill would add 9 × 12 = 108, so counting it by
  // mistake would show in the sum.
  expect(getQuestion1Data(from({ subscriptions: { edges } }))).toEqual({
    data: { amount: 12_500, isBudgetSetUp: false },
    hasCompleteData: true,
  });
});

test('the quiz’s monthly spending is the average of the three full months before the current one', () => {
  // The last day of January checks that both dates move to the first of a month and that the
  // window reaches back into the previous year. October, November and December count, and the end
  // date is the day after them.
  jest.useFakeTimers({ now: new Date(2027, 0, 31, 12) });
  expect(getQuestion3QueryVariables()).toEqual({
    startOfCurrentTimePeriod: '2026-10-01',
    endOfCurrentTimePeriod: '2027-01-01',
  });
  jest.useRealTimers();
  // 90,300 over three months is 30,100 a month.
  expect(getQuestion3Data(from({ transactionAmountSum: 90_300 }))).toEqual({
    data: { amount: 30_100 },
    hasCompleteData: true,
  });
  // A negative sum gives no spending to guess, so the question counts as incomplete.
  expect(getQuestion3Data(from({ transactionAmountSum: -5000 })).hasCompleteData).toBe(false);
});

test('the quiz asks about merchants only if there are at least four of them', () => {
  const ask = (amounts: number[]) =>
    getQuestion2Data(
      from({
        frequentNonSubscriptionTransactions: amounts.map((amount, id) => ({
          amount,
          mostRecentTransaction: { id: String(id), shortName: `Place ${id}` },
        })),
      }),
    );
  // Two places share the top amount of 7, and the first of them, at index 1, is the right answer.
  expect(ask([1, 7, 7, 2])).toMatchObject({
    correct: { id: '1', amount: 7 },
    hasCompleteData: true,
  });
  expect(ask([1, 7, 7]).hasCompleteData).toBe(false);
});

test('the quiz does not offer uncategorized spending as an answer', () => {
  // Entry 0 has by far the largest amount but no category, so it must neither win nor appear. That
  // leaves exactly four options, of which index 3 has the largest amount, 4.
  const entries = [900, 1, 2, 4, 3].map((amount, id) => ({
    amount,
    transactionCategory: {
      id: String(id),
      categoryType: id === 0 ? 'no_category_type' : 'expense',
      colors: {},
    },
  }));
  const question = getQuestion4Data(from({ spendingByCategoriesExcludingBillsUtils: entries }));
  expect(question).toMatchObject({ correct: { id: '3' }, hasCompleteData: true });
  expect(question.data?.map(({ id }) => id).sort()).toEqual(['1', '2', '3', '4']);
});

/**
 * In the order of the options on screen, so that `slice(n)` leaves out the first n features.
 */
const REAL = [/Savings/, /Negotiation/, /Sharing/, /Dashboard/, /Cancellation/];

// The rows cover everything right, everything plus the decoy, and then one, two and three
// forgotten features, which are joined differently. The fourth row also picks Lottery Tickets, yet
// expects only the forgotten features to be named.
test.each([
  [REAL, /^You found the Velmor Money features! /, ['features']],
  [[...REAL, /Lottery/], /but Lottery Tickets is not one of them\.$/, []],
  [REAL.slice(1), 'You forgot Automatic Savings', []],
  [[...REAL.slice(2), /Lottery/], 'You forgot Automatic Savings and Bill Negotiation', []],
  [REAL.slice(3), 'You forgot Automatic Savings, Bill Negotiation, and Account Sharing!', []],
])(
  'the quiz question about app features shows which answers are missing or wrong (case %#)',
  async (names, answer, correctAnswers) => {
    getStore().dispatch(resetSpendingQuiz());
    await renderScreen(() => <SpendingQuizQuestion5 onContinue={jest.fn()} />, {
      route: Route.SpendingQuiz_Question5,
    });
    const hidden = { includeHiddenElements: true };
    for (const name of names)
      await userEvent.press(screen.getByRole('checkbox', { name, ...hidden }));
    await userEvent.press(screen.getByRole('button', { name: 'Submit', ...hidden }));
    expect(screen.getByText(answer, hidden)).toBeOnTheScreen();
    // The route moves on to the results after submission even when the answer is wrong.
    expect(getStore().getState().spendingQuiz).toMatchObject({
      currentRoute: Route.SpendingQuiz_Results,
      correctAnswers,
    });
  },
);

test('“Next” in the spending quiz does not continue before the data has loaded', async () => {
  const onContinue = jest.fn();
  // Replaced by the page's own setter on render, so that the test can change the data state from
  // outside.
  let setState: (state: DataState) => void = () => {};
  const { opened } = await renderScreen(
    function Page() {
      const [dataState, set] = useState<DataState>('loading');
      setState = set;
      return <ContinueButton label="Next" dataState={dataState} onContinue={onContinue} />;
    },
    { route: Route.SpendingQuiz_Question1 },
  );
  const next = () => userEvent.press(screen.getByRole('button', { name: 'Next' }));
  await next();
  expect(onContinue).not.toHaveBeenCalled();
  // The press made while loading is remembered: once the data turns out to be incomplete, the
  // alert opens without a second press.
  await act(async () => setState('incomplete'));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  // A new load that succeeds must not continue by itself, because the alert has used up the
  // earlier press.
  await act(async () => setState('loading'));
  await act(async () => setState('hasData'));
  expect(onContinue).not.toHaveBeenCalled();
  // Two presses in a row may continue only once.
  await next();
  await next();
  expect(onContinue).toHaveBeenCalledTimes(1);
  expect(opened).toHaveLength(1);
});

test.each([
  [true, 'Manage Budget'],
  [false, 'Set up a Budget'],
])(
  'if `isBudgetSetUp` is %s, the quiz suggests “%s” to a user who is interested in budgets',
  async (isBudgetSetUp, budget) => {
    // `unknown` matches no link and must be dropped, while the other three interests keep their
    // order.
    const { opened } = await renderScreen(
      () => (
        <SpendingQuizInterests
          interests={['goals', 'budget', 'unknown', 'subscriptions']}
          yearlySubscriptionCost={72_600}
          isBudgetSetUp={isBudgetSetUp}
        />
      ),
      { route: Route.SpendingQuiz_Results },
    );
    const headlines = screen.getAllByText(/^(Start a Goal|.* Budget|Cancel a Subscription)$/);
    expect(headlines.map(({ props }) => props.children)).toEqual([
      'Start a Goal',
      budget,
      'Cancel a Subscription',
    ]);
    screen.getByText('You currently pay $726/year for subscriptions.');
    await userEvent.press(screen.getByText(budget));
    await waitFor(() =>
      expect(opened).toMatchObject([{ name: Route.AppModal_Budget, params: { isBudgetSetUp } }]),
    );
  },
);

test('the quiz says whether each answer is correct, and shows the score at the end', async () => {
  getStore().dispatch(resetSpendingQuiz());
  // Grocer and Gifts have the largest amounts, so they are the right answers to questions 2 and 4.
  const places = { Bakery: 5000, Grocer: 70_000, Cinema: 4000, Florist: 3000 };
  const categories = { Travel: 1200, Pets: 300, Gifts: 9900, Dining: 500, Books: 400 };
  await renderScreen(SpendingQuizNavigator, {
    route: Route.SpendingQuiz,
    api: {
      SpendingQuiz: {
        viewer: {
          subscriptions: {
            edges: [
              {
                node: {
                  service_type: 'subscription',
                  active: true,
                  frequency: 12,
                  nextCharge: { chargeAmount: 1000 },
                },
              },
            ],
          },
          frequentNonSubscriptionTransactions: Object.entries(places).map(([id, amount]) => ({
            amount,
            mostRecentTransaction: { id, shortName: id },
          })),
          transactionAmountSum: 900_000,
          spendingByCategoriesExcludingBillsUtils: Object.entries(categories).map(
            ([label, amount]) => ({
              amount,
              transactionCategory: { id: label, label, categoryType: 'expense' },
            }),
          ),
        },
      },
    },
  });
  // Waits for the text, since the press before it may have led to another screen.
  const press = async (text: string) => userEvent.press(await screen.findByText(text));
  const answer = async (choice: RegExp, verdict: string, text: RegExp) => {
    // Presses the last match, because the first one may be the slider's current value, which is
    // shown above the ticks.
    await userEvent.press((await screen.findAllByLabelText(choice)).at(-1)!);
    await press('Submit');
    await screen.findByText(verdict);
    screen.getByText(text);
    await press('Continue');
  };
  await press('Start quiz');
  // The yearly total is 12 × 1,000 = 12,000 cents, or $120, and the $100 tick is close enough to
  // count.
  await answer(/^\$100$/, 'Good job!', /^Your yearly subscription total is \$120\.$/);
  await press('Next question');
  await answer(/^Grocer$/, 'Good job!', /^You spent \$700 at Grocer in the past 3 months/);
  // Asks for a reminder, which puts the budget among the interests shown with the results.
  await press('Remind me to set up a Budget');
  await press('Next question');
  // 900,000 over three months is 300,000 cents, or $3,000.
  await answer(/^\$3,000$/, 'Good job!', /^Your average monthly spend is \$3,000\.$/);
  await press('Next question');
  await answer(/^Pets$/, 'Almost!', /^Your largest spend category was Gifts\.$/);
  await press('Next question');
  await answer(/^Lottery/, 'Almost!', /^You forgot/);
  // Questions 1 to 3 were right, 4 and 5 wrong. The results follow question 5 directly, without
  // another "Next question".
  await screen.findByText('3/5');
  screen.getByText('Seasoned Explorer');
  screen.getByText('Set up a Budget');
  expect(screen.queryByText('Start a Goal')).toBeNull();
}, 30_000);
