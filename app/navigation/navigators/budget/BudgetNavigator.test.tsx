/*
 * Walks through the budget setup as a user would, by pressing buttons and reading text, and then
 * checks which requests reached the service. `household` supplies default answers by operation
 * name, and a test replaces some of them by spreading its own entries after it. `press` and
 * `goOnFrom` carry a test from step to step, and their waiting keeps it in time with the
 * asynchronous answers. The service's amounts are in cents, while the screens show dollars. Alerts
 * and modals that the setup opens are read from `opened`, where the test answers them itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ComponentProps } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { Gesture, type PanGesture } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { trackEvent } from '~/analytics/trackEvent';
import { useQuery } from '~/graphql/useQuery';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import type { ManualBillCreateParams } from '~/screens/recurring/add/ManualBillParams';
import { BudgetWorkflowSavedPlanDocument } from '~/screens/budget/workflow/save/saveQueries.generated';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { ManualBillCreateNavigator } from '../recurring/ManualBillCreateNavigator';
import { BudgetNavigator } from './BudgetNavigator';
import { BudgetWorkflowNavigator } from './BudgetWorkflowNavigator';
import { BudgetWorkflowNavigatorForDebug } from './BudgetWorkflowNavigatorForDebug';

jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
// The automatic mock closes nothing, so a test can check the call and its arguments while the
// screen stays rendered.
jest.mock('~/navigation/helpers/closeAppModal');

/**
 * The name serves both as a key of the service's answers and as the argument of `requestsOf`.
 */
const SAVE = 'SaveBudgetPlanAndUpdateSubscriptionCategories';

const viewer = (fields: object) => ({ viewer: { __typename: 'User', id: 'me', ...fields } });
const none = (__typename: string) => ({ __typename, edges: [] });
const subscriptions = none('SubscriptionConnection');
const budgetPlan = {
  __typename: 'BudgetPlan',
  id: 'plan',
  custom_income: 300_000,
  custom_bills: 0,
};

/**
 * Describes a user with no plan, income or bills, so that whatever a test finds in the saved plan
 * comes from its own steps or overrides. The flag decides whether the setup includes the steps for
 * spending and savings. The slider test relies on the typical spend of $2,000 and the default
 * savings target of $1,000.
 */
const household = (isEligibleForSavingsInBudgets: boolean) => ({
  IsBudgetSetup: viewer({ budgetPlan: null }),
  BudgetWorkflowIncome: viewer({ transactions: none('TransactionConnection') }),
  BudgetWorkflowBills: viewer({ subscriptions, billPayments: [] }),
  BudgetWorkflowUtilities: viewer({ subscriptions }),
  BudgetWorkflowSubscriptions: viewer({ subscriptions }),
  BudgetWorkflowTransactionCategory: viewer({ transactionCategories: [] }),
  IsEligibleForSavingsInBudgets: viewer({ isEligibleForSavingsInBudgets }),
  SpendHistoryAndDefaultSavingsTargetForBudgetActivation: viewer({
    spendHistoryAndDefaultSavingsTargetForBudgetActivation: {
      __typename: 'SpendHistoryAndDefaultSavingsTarget',
      spendHistory: {
        __typename: 'BudgetActivationSpendHistory',
        medianSpend: 200_000,
        lastMonthSpend: 200_000,
        twoMonthsAgoSpend: 200_000,
        threeMonthsAgoSpend: 200_000,
      },
      defaultSavingsTarget: 100_000,
      calculatedSpendingBudgetCents: 200_000,
    },
  }),
  [SAVE]: {
    saveBudgetPlanAndUpdateSubscriptionCategories: {
      __typename: 'SaveBudgetPlanAndUpdateSubscriptionCategoriesPayload',
      budgetPlan,
    },
  },
  BudgetWorkflowSavedPlan: viewer({
    budgetPlan: { ...budgetPlan, amountBudgeted: 200_000, savings_target: 100_000 },
  }),
});

/**
 * Waits until the button is enabled and not busy, because a press on a button that is still
 * disabled would do nothing and leave the test stuck on its step.
 */
async function press(name: string | RegExp) {
  await fireEvent.press(await screen.findByRole('button', { name, disabled: false, busy: false }));
}

/**
 * Waiting for the heading first ties each press to its step. The buttons' labels all start with
 * the same word, so the label alone would not show that the step has changed.
 */
async function goOnFrom(...headings: (string | RegExp)[]) {
  for (const heading of headings) {
    await screen.findByText(heading);
    await press(/^Continue/);
  }
}

// Clears the recorded calls but keeps the mocks. The tests share `trackEvent` and `closeAppModal`,
// and a call left over from one test would satisfy `toHaveBeenCalled` in the next.
beforeEach(() => jest.clearAllMocks());

// The eligible user passes two more steps than the other one. `savingsTarget` also sets the
// eligibility in the service's answer, so the expected steps and the answer cannot disagree.
test.each([
  { lastSteps: [/^You have \$/, /^Set your spending budget/], savingsTarget: 100_000 },
  { lastSteps: [], savingsTarget: undefined },
])(
  'the budget’s setup saves a savings target only if the user was asked for one ($savingsTarget)',
  async ({ lastSteps, savingsTarget }) => {
    const onCompleteBudgetOnboarding = jest.fn();
    const { service } = await renderScreen(BudgetNavigator, {
      route: Route.AppModal_Budget,
      params: { entryPoint: 'SpendingQuiz', onCompleteBudgetOnboarding },
      api: household(savingsTarget !== undefined),
    });

    await press('Start My Budget');
    await press('Set Earnings Manually');
    // The field takes dollars: 3000 typed here is saved as 300_000 cents.
    await fireEvent.changeText(await screen.findByLabelText('Total Monthly Earnings'), '3000');
    await press('Continue');
    await goOnFrom(
      'Great! Next is Bills & Utilities.',
      'What are Bills & Utilities?',
      /^Uncheck any bills/,
      'Next up: Utilities',
      /^Do you consider/,
      /[Oo]ther recurring expenses\.$/,
      'Here are all of your recurring expenses.',
      /^How much do you want/,
      ...lastSteps,
    );
    await screen.findByText(savingsTarget ? 'Your budget is all set!' : 'All set!');
    // The income is $3,000 in both runs. With a savings target it is the one amount of that size
    // on the page; without one, and with no bills to subtract, a second amount equals it.
    expect(screen.getAllByText('$3,000')).toHaveLength(savingsTarget ? 1 : 2);
    await press('Done');

    // The navigator also hands this callback to the close button of the confirmation step, so the
    // exact count shows that finishing with Done reports once.
    await waitFor(() => expect(onCompleteBudgetOnboarding).toHaveBeenCalledTimes(1));
    expect(screen.queryByText('Set Up Category Budgets')).toBeNull();
    const saves = service.requestsOf(SAVE).map(({ variables }) => variables.input);
    // Comparing the whole array also proves that the setup saved just once.
    expect(saves).toEqual([expect.objectContaining({ custom_income: 300_000 })]);
    // `objectContaining` ignores other fields, so it would not notice an unwanted target. This
    // line does: for the user who was not asked, the field has to be absent or undefined.
    expect((saves[0] as { savings_target?: number }).savings_target).toBe(savingsTarget);
    expect(trackEvent).toHaveBeenCalledWith(
      'Budget Plan Created',
      expect.objectContaining({ entry_point: 'SpendingQuiz' }),
    );
  },
  60_000,
);

test('on the first step of the budget’s setup, Android’s back button asks before closing the setup', async () => {
  const pressBack = watchBackButton();

  // `isBudgetSetUp: false` does not settle the matter: `Budget` turns it into null and asks the
  // service, which answers here that there is no plan. `skipEntry` then makes the income step the
  // first in the stack, which is the case where going back would leave the setup.
  const { opened } = await renderScreen(BudgetNavigator, {
    route: Route.AppModal_Budget,
    params: { isBudgetSetUp: false, skipEntry: true },
    api: household(true),
  });
  await screen.findByText('No Income Detected');
  expect(screen.queryByLabelText('Back button')).toBeNull();
  // Both ways of going back make the same round trip, from the first step to the second and back
  // again, so the second pass starts where the first one did. The arrow is looked up inside the
  // function because it does not exist until the second step is open.
  for (const goBack of [() => fireEvent.press(screen.getByLabelText('Back button')), pressBack]) {
    await press('Set Earnings Manually');
    await screen.findByLabelText('Total Monthly Earnings');
    await goBack();
    await waitFor(() => expect(screen.queryByLabelText('Total Monthly Earnings')).toBeNull());
  }
  expect(screen.queryByLabelText('Back button')).toBeNull();
  // Going back from the second step must not ask anything. This check has to come before the next
  // press, which does open the alert.
  expect(opened).toEqual([]);
  await pressBack();
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_Alert, params: { title: 'Exit budget set up?' } },
    ]),
  );
  // The alert alone must not close the modal; that waits for the user's answer.
  expect(closeAppModal).not.toHaveBeenCalled();
  await answerAlert(opened, 'Yes, Exit Setup');
  expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_Budget, expect.any(String));
});

test('a budget that a partner has created opens instead of the setup, with the partner’s amounts', async () => {
  const plan = { ...budgetPlan, savings_target: 60_000, budgetItems: [] };
  // Plays a page below the modal that has already loaded its budget data. It renders nothing, but
  // its mounted query can be made to reload.
  const PageBeneath = () => {
    useQuery({ query: BudgetWorkflowSavedPlanDocument, variables: { month: '2025-03-01' } });
    return null;
  };
  const Screens = (props: ComponentProps<typeof BudgetNavigator>) => (
    <>
      <PageBeneath />
      <BudgetNavigator {...props} />
    </>
  );
  // The param says that there is no plan while the service returns one, as happens when the
  // partner has created it since the app last looked.
  const { service } = await renderScreen(Screens, {
    route: Route.AppModal_Budget,
    params: { isBudgetSetUp: false },
    api: {
      ...household(true),
      IsBudgetSetup: viewer({ budgetPlan: plan }),
      ManageBudget: viewer({ budgetPlan: plan }),
    },
  });
  await screen.findByLabelText('Manage budget options');
  expect(screen.queryByText('Start My Budget')).toBeNull();
  // One request comes from mounting `PageBeneath`, the other from `markStale` once the modal has
  // learned of the plan.
  await waitFor(() => expect(service.requestsOf('BudgetWorkflowSavedPlan')).toHaveLength(2));
});

/**
 * Called without nodes, it gives an empty connection.
 */
const connection = (__typename: string, ...nodes: object[]) => ({
  __typename: `${__typename}Connection`,
  edges: nodes.map((node) => ({ __typename: `${__typename}Edge`, node })),
});

test('the budget contains only the income and bills that stayed selected during the setup', async () => {
  // Gives the tenth day of a past month. Starting from the first of the month keeps the result
  // independent of today's date: on any day in May, `monthsAgo(1)` is 10 April.
  const monthsAgo = (months: number) =>
    DateTime.now().startOf('month').minus({ months }).plus({ days: 9 }).toISODate();
  // Income has a negative amount in the service's data, so 'Taken back', passed as -30_000,
  // becomes a positive amount, which is money going out. The id doubles as the name, so that a
  // test can press the text and later look for the same word among the saved ids.
  const deposit = (id: string, months: number, amount: number) => ({
    id,
    shortName: id,
    amount: -amount,
    date: monthsAgo(months),
  });
  const charge = (id: string, amount: number) => ({
    id,
    custom_name: id,
    frequency: 12,
    amount,
    nextCharge: { chargeAmount: amount },
  });
  const list = (...nodes: object[]) => ({ edges: nodes.map((node) => ({ node })) });
  const { service } = await renderScreen(BudgetNavigator, {
    route: Route.AppModal_Budget,
    params: { onCompleteBudgetOnboarding: jest.fn() },
    api: {
      ...household(false),
      BudgetWorkflowIncome: viewer({
        historyStart: monthsAgo(12),
        transactions: list(
          deposit('Pay 1', 1, 300_000),
          deposit('Gift', 1, 50_000),
          deposit('Pay 2', 2, 280_000),
          deposit('Pay 3', 3, 290_000),
          deposit('Taken back', 3, -30_000),
        ),
      }),
      BudgetWorkflowSearchIncomeAccounts: viewer({ accounts: list({ id: 'checking' }) }),
      // Filters by name as the service would, and a null query matches both names. Without
      // accounts it returns nothing, so the search has to pass them on. 'Pay 1' is in every other
      // answer although the setup has already detected it, which lets the test check that the
      // search leaves it out.
      BudgetWorkflowSearchIncome: ({ query, accounts }) => {
        const found = ['Refund', 'Garage sale'].filter((name) =>
          name.includes((query as string | null) ?? ''),
        );
        return viewer({
          transactions: accounts
            ? list(...found.map((name) => deposit(name, 1, 30_000)), deposit('Pay 1', 1, 300_000))
            : list(),
        });
      },
      BudgetWorkflowBills: viewer({
        subscriptions: list(charge('Rent', 120_000), charge('Old TV', 5000)),
      }),
      BudgetWorkflowUtilities: viewer({ subscriptions: list(charge('Power', 9000)) }),
      // Two steps use this operation with different service types: one gets Films and Music, the
      // other gets Charity.
      BudgetWorkflowSubscriptions: ({ serviceTypes }) =>
        viewer({
          subscriptions: (serviceTypes as string[]).includes('subscription')
            ? list(charge('Films', 1500), charge('Music', 1100))
            : list(charge('Charity', 2000)),
        }),
      BudgetWorkflowTransactionCategory: viewer({
        transactionCategories: ['income', 'other'].map((iconKey) => ({ id: iconKey, iconKey })),
      }),
      SetTransactionsCategory: {},
    },
  });
  await press('Start My Budget');
  await press('Add Missing Income');
  // The first press selects the refund and the second deselects it, so it must count neither as
  // income nor in the category change checked at the end.
  await fireEvent.press(await screen.findByText('Refund'));
  await fireEvent.press(screen.getByText('Refund'));
  expect(screen.queryByText('Pay 1')).toBeNull();
  await fireEvent.changeText(screen.getByLabelText('Search your transactions'), 'sale');
  // Waits for the filtered results, since the earlier ones also contain 'Garage sale' and the next
  // press could otherwise hit a row about to be replaced.
  await waitFor(() => expect(screen.queryByText('Refund')).toBeNull());
  await fireEvent.press(await screen.findByText('Garage sale'));
  await press('Save');
  // Each row holds a step's heading, then the texts to press before continuing. Pressing Gift and
  // Old TV deselects them, while pressing Films marks it as a bill.
  for (const [heading, ...choices] of [
    [/^First, let’s confirm/, 'Gift'],
    [/^How much do you expect to earn/, 'Average'],
    ['Great! Next is Bills & Utilities.'],
    ['What are Bills & Utilities?'],
    [/^Uncheck any bills/, 'Old TV'],
    ['Next up: Utilities'],
    [/^Do you consider/, 'Films'],
    [/[Oo]ther recurring expenses\.$/],
    ['Here are all of your recurring expenses.'],
    [/^How much do you want/, 'Average'],
  ] as const) {
    await screen.findByText(heading);
    for (const choice of choices) await fireEvent.press(await screen.findByText(choice));
    await press(/^Continue/);
  }
  await waitFor(() => expect(service.requestsOf(SAVE)).toHaveLength(1));
  const firstOf = (months: number) => DateTime.now().startOf('month').minus({ months }).toISODate();
  // The current month is not complete yet, so the setup uses the income of the three months before
  // it.
  expect(service.requestsOf('BudgetWorkflowIncome')[0]!.variables).toMatchObject({
    startingDate: firstOf(3),
    endingDate: firstOf(0),
  });
  // The amount is what income leaves after bills: 300_000 - 130_500 = 169_500. The last request is
  // the one to check, because earlier ones may have been sent before the choices were complete.
  expect(service.requestsOf('IsEligibleForSavingsInBudgets').at(-1)!.variables).toEqual({
    everythingElseBudget: 169_500,
  });
  // Income is the average of three months: Pay 1, 2 and 3 with the garage sale make 300_000 +
  // 280_000 + 290_000 + 30_000 = 900_000, and a third of that is 300_000. The gift, the refund and
  // the money taken back would each change it. Bills are Rent, Power and Films: 120_000 + 9000 +
  // 1500 = 130_500. Music and Charity were not chosen as bills, so they do not count.
  expect(service.requestsOf(SAVE)[0]!.variables.input).toMatchObject({
    custom_income: 300_000,
    custom_bills: 130_500,
    subscriptionIdsBillsAndUtilities: ['Rent', 'Power', 'Films'],
    subscriptionIdsUncategorized: ['Old TV'],
    month: DateTime.now().startOf('month').toISODate(),
  });
  expect(
    service.requestsOf('SetTransactionsCategory').map(({ variables }) => variables.input),
  ).toMatchObject([{ transactionNodeIds: ['Garage sale'], transactionCategoryNodeId: 'income' }]);
}, 60_000);

test('the budget saves the split between spending and savings that the user sets by slider or in dollars', async () => {
  // The spy still calls the real method and records the gestures it returns, which `slide` needs.
  // It has to be in place before the slider renders.
  jest.spyOn(Gesture, 'Pan');
  // Saving fails at first, so that the end of the test can try again with the same choices.
  const { opened, service } = await renderScreen(BudgetWorkflowNavigatorForDebug, {
    route: Route.AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry,
    api: {
      ...household(true),
      BudgetWorkflowTransactionCategory: viewer({
        transactionCategories: [{ id: 'income', iconKey: 'income' }],
      }),
      SetTransactionsCategory: {},
      [SAVE]: new Error('Down'),
    },
  });
  await goOnFrom('You have $2,500 left for your spending budget & savings target.');
  const [slider] = screen.container.queryAll(
    ({ props }) => StyleSheet.flatten((props as ViewProps).style)?.aspectRatio !== undefined,
  );
  // Nothing is laid out in a test, so the slider has to be told its width. With 250 units for
  // $2,500, one unit of movement is worth $10.
  await fireEvent(slider!, 'layout', { nativeEvent: { layout: { width: 250 } } });
  const getSplit = () =>
    screen
      .getAllByLabelText(/^(Spending budget|Savings target): /)
      .map(({ props }) => (props['accessibilityLabel'] as string).split(': ')[1]);
  // The default target of $1,000 leaves $1,500 of the $2,500 for spending. That is $500 below the
  // typical $2,000, hence the 25% checked below.
  expect(getSplit()).toEqual(['$1,500', '$1,000']);
  screen.getByText(/^This spending budget is .* less than the .* you typically spend/);
  screen.getByText('25%');

  // Takes the most recent gesture, because a render may have created a new one whose handlers know
  // the current split. Each phase has its own `act`, so its state is rendered before the next
  // phase starts.
  const slide = async (distance: number) => {
    const pan = jest.mocked(Gesture.Pan).mock.results.at(-1)!.value as PanGesture;
    const finger = createGestureController(pan);
    await act(async () => finger.begin({ absoluteX: 150, absoluteY: 0 }));
    await act(async () => finger.activate({ absoluteX: 150, absoluteY: 0 }));
    await act(async () => finger.update({ absoluteX: 150 + distance, absoluteY: 0 }));
    await act(async () => finger.end({ absoluteX: 150 + distance, absoluteY: 0 }));
  };
  await slide(50);
  expect(getSplit()).toEqual(['$2,000', '$500']);
  screen.getByText(/^You typically spend/);
  // The finger starts at 150 again, yet the split goes on from $2,000: the distance moved counts,
  // not the position. 30 units add $300 to spending and take it from savings.
  await slide(30);
  expect(getSplit()).toEqual(['$2,300', '$200']);
  screen.getByText(/^This spending budget is .* more than the .* you typically spend/);

  await press('Savings target: $200');
  await waitFor(() => expect(opened).toHaveLength(1));
  const { openedWith, onDone } = opened[0]!.params as {
    openedWith: string;
    onDone: (split: object) => void;
  };
  expect(openedWith).toBe('savingsTarget');
  // Answers in place of the modal that edits the amounts. The two parts again make up the whole:
  // 180_000 + 70_000 = 250_000.
  await act(async () => onDone({ spendingBudgetCents: 180_000, savingsTargetCents: 70_000 }));
  await press('Continue');
  await waitFor(() => expect(service.requestsOf(SAVE)).toHaveLength(1));
  // From here on the service accepts the save. The user presses the same button again without
  // entering anything anew.
  service.answer(household(true));
  await press('Continue');
  await screen.findByText('Your budget is all set!');
  // Both attempts must carry the same input, which shows that the failure did not lose the split
  // entered in dollars.
  expect(service.requestsOf(SAVE).map(({ variables }) => variables.input)).toMatchObject(
    Array(2).fill({ custom_income: 300_000, custom_bills: 50_000, savings_target: 70_000 }),
  );
});

/**
 * Finds an inactive subscription through the screen for adding bills and restores it. It renders
 * that screen with the params the budget passed when opening it, so any callbacks among them are
 * the budget's own.
 */
async function bringBackNetflix(params: ManualBillCreateParams) {
  const found = {
    __typename: 'Subscription',
    id: 'netflix',
    amount: 1500,
    custom_name: 'Netflix',
    active: false,
    transactionCategory: null,
    colors: { __typename: 'Colors', base: '#111111', faded: '#111111', light: '#111111' },
    service: null,
  };
  await renderScreen(ManualBillCreateNavigator, {
    route: Route.AppModal_ManualBillCreate,
    params: { ...params, initialValue: 'Netflix' },
    api: {
      ManualBillSearch: viewer({
        allServices: connection('Service'),
        activeSubscriptions: connection('Subscription'),
        inactiveSubscriptions: connection('Subscription', found),
        hiddenSubscriptions: connection('Subscription'),
      }),
      MarkSubscriptionActive: {
        markSubscriptionActive: {
          __typename: 'SubscriptionPayload',
          subscription: {
            __typename: 'Subscription',
            id: 'netflix',
            active: true,
            manual: false,
            end_date: null,
          },
        },
      },
    },
  });
  await fireEvent.press(await screen.findByText('Netflix'));
  await waitFor(() => expect(closeAppModal).toHaveBeenCalled());
}

// The first case calls the budget's callback directly; the second goes through the real screens.
test.each<[string, (params: ManualBillCreateParams) => unknown]>([
  [
    'created',
    ({ onCreateManualBill: report }) => act(async () => report!({ id: 'netflix' } as never)),
  ],
  ['restored', bringBackNetflix],
])(
  'the budget’s list of expenses includes a subscription that the user has just %s',
  async (_, add) => {
    const netflix = {
      __typename: 'Subscription',
      id: 'netflix',
      custom_name: 'Netflix',
      service_type: 'subscription',
      frequency: 12,
      amount: 1500,
      lastTransaction: null,
      nextCharge: { __typename: 'NextCharge', chargeAmount: 1500, chargeAmountFluctuates: false },
      service: null,
      colors: { __typename: 'Colors', base: '#111111' },
    };
    // Holds the resolver of the latest pending request. The test calls it after the subscription
    // has been added, so the addition takes place while the list is still loading.
    let answer!: (data: object) => void;
    // `findByText` is kept from this render because `bringBackNetflix` renders again, after which
    // `screen` refers to the newer tree.
    const { opened, findByText } = await renderScreen(
      () => <BudgetWorkflowNavigator initialRouteName={Route.Budget_WorkflowBillSummary} />,
      {
        route: Route.AppModal_Budget,
        api: {
          ...household(true),
          BudgetWorkflowSubscriptions: ({ serviceTypes }) =>
            (serviceTypes as string[]).includes('subscription')
              ? new Promise((resolve) => (answer = resolve))
              : viewer({ subscriptions }),
        },
      },
    );
    await fireEvent.press(await screen.findByText('Add A Missing Recurring Expense'));
    await waitFor(() => expect(opened).toHaveLength(1));
    await add(opened[0]!.params as ManualBillCreateParams);
    await act(async () => answer(viewer({ subscriptions: connection('Subscription', netflix) })));
    // Netflix is the sole expense in the answers, so a count of one means that the new
    // subscription is included.
    await findByText('Continue with 1 Expense');
  },
);
