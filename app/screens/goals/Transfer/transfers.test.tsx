/*
 * Tests the transfer forms, the survey and the goal's option sheet on rendered screens with a
 * simulated service. A test sets the service's answers, acts like a user through labels and
 * buttons, and then checks the screen, the callbacks and the requests that were sent. The `opened`
 * list records navigation, including alerts, so its length shows how many have appeared. Several
 * tests change the answers midway with `service.answer` to let a failed action succeed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { FinancialGoalsTransferNavigator } from '~/navigation/navigators/goals/FinancialGoalsTransferNavigator';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { GoalOptionSheet } from '../Details/GoalOptionSheet';
import { GoalTransfer } from './GoalTransfer';
import { GoalWithdrawal } from './GoalWithdrawal';
import { Survey } from './Survey';

/**
 * Shared by the tests as the callback under observation. Its calls are cleared before each test so
 * that the counts start at zero.
 */
const done = jest.fn();
beforeEach(() => done.mockClear());
// Removes messages that a test has left behind, so that the next one can't find them.
afterEach(() => act(() => Toast.dismissAll()));

/**
 * An error with its own name stands for a definite refusal by the service. A lost connection is
 * simulated with a TypeError instead, after which the outcome is unknown.
 */
const refusal = Object.assign(new Error('No'), { name: 'NOPE' });
/**
 * The two ids differ on purpose: callbacks and the survey must use `_id`, which is 51, and not
 * `id`.
 */
const sent = { transaction: { id: 't1', _id: '51', estimatedArrivalDate: '2027-03-05' } };
/**
 * Waits for the field first, because the form appears only after its query has been answered.
 */
const transfer = async (amount: string) => {
  await fireEvent.changeText(await screen.findByLabelText('Amount'), amount);
  await fireEvent.press(screen.getByRole('button', { name: 'Transfer' }));
};

/**
 * The displayed and available balances differ in both accounts, so a form that reads the wrong one
 * fails. Deposits are limited by the source account's 24_025 and withdrawals by this account's
 * 70_050.
 */
const account = {
  __typename: 'Account',
  id: 'a1',
  name: 'Trip',
  displayedBalance: 90_000,
  available_balance: 70_050,
  savingsPlan: {
    id: 'p1',
    category: 'emergency_fund',
    min_source_balance: 20_000,
    paused: true,
    sumOfPendingDeposits: 12_000,
    sourceAccount: {
      id: 'a2',
      name: 'Everyday',
      number: '1234',
      available_balance: 24_025,
      displayedBalance: 99_900,
    },
  },
};

/**
 * The estimated date is earlier than the one in `sent`, which shows which of the two a result
 * uses.
 */
const viewer = {
  financialGoalFeature: {
    estimatedWithdrawalAvailabilityDate: { date: '2027-03-02' },
    isInWithdrawalBalanceImprovementsExperiment: true,
  },
};

test('the deposit form closes only after a valid amount has been deposited', async () => {
  const { service, opened } = await renderScreen(
    () => <GoalTransfer accountId="a1" onTransferSuccess={jest.fn()} onFinishedDeposit={done} />,
    {
      route: Route.AppModal_FinancialGoalsMakeTransfer,
      api: { GoalTransfer: { account }, DepositToSavingsPlan: refusal },
    },
  );
  expect(await screen.findByText('$240.25 Available')).toBeOnTheScreen();
  // The first amount is one cent above the balance of $240.25, the second one cent below the
  // minimum deposit.
  for (const [amount, problem] of [
    ['$240.26', 'This number cannot exceed your available balance.'],
    ['$4.99', 'You must deposit at least $5.'],
  ] as const) {
    await transfer(amount);
    expect(await screen.findByText(problem)).toBeOnTheScreen();
  }
  // The exact balance is accepted, although it would leave less than the plan's minimum of $200.
  // The minimum is compared with the balance before the deposit.
  await transfer('$240.25');
  // The refusal opens one alert and must leave the form open.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(done).not.toHaveBeenCalled();
  service.answer({ DepositToSavingsPlan: { depositToSavingsPlan: sent } });
  await transfer('$25.50');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  // Index 1 is the second request that was sent. Index 0 is the refused $240.25, and the two
  // amounts rejected by the form never became requests.
  expect(service.requestsOf('DepositToSavingsPlan')[1]?.variables['input']).toMatchObject({
    savingsPlanNodeId: 'p1',
    amount: 2550,
  });
});

test('after a lost response, the user can repeat the deposit without paying twice', async () => {
  const { service, opened } = await renderScreen(
    () => <GoalTransfer accountId="a1" onTransferSuccess={jest.fn()} onFinishedDeposit={done} />,
    {
      route: Route.AppModal_FinancialGoalsMakeTransfer,
      api: {
        GoalTransfer: { account },
        // The request fails without an answer, so the app can't know whether the money was moved.
        DepositToSavingsPlan: () => Promise.reject(new TypeError('Connection lost')),
      },
    },
  );
  await transfer('$25.50');
  await waitFor(() => expect(opened).toHaveLength(1));
  // Set before the alert is answered, because Try Again sends the request at once. `isRepeat`
  // marks the answer as belonging to a deposit that had already been made.
  service.answer({ DepositToSavingsPlan: { depositToSavingsPlan: { ...sent, isRepeat: true } } });
  const question = await answerAlert(opened, 'Try Again');
  expect(question.title).toBe('Your deposit may have gone through');
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(opened[1]?.params).toMatchObject({
    title: 'Already sent',
    message: 'Your earlier deposit of $25.50 went through. Nothing more was sent.',
  });
  // An earlier deposit that went through also finishes the form, exactly once.
  expect(done).toHaveBeenCalledTimes(1);
  const [lost, again] = service.requestsOf('DepositToSavingsPlan');
  // Compares the whole requests. Anything in them that identifies the deposit must stay the same
  // on a repeat, or the service could take it for a new one.
  expect(again).toEqual(lost);
});

test.each([
  ['deposit', 'DepositToSavingsPlan', 'depositToSavingsPlan'],
  ['withdrawal', 'WithdrawFromSavingsPlan', 'withdrawFromSavingsPlan'],
])(
  'a %s whose response was lost can be repeated, even if the balance is now too low',
  async (kind, operation, field) => {
    // Puts the same balance on the source account and on the goal account, because deposits are
    // checked against the first and withdrawals against the second.
    const show = (available_balance: number, answer: object) => {
      const sourceAccount = { ...account.savingsPlan.sourceAccount, available_balance };
      const savingsPlan = { ...account.savingsPlan, sourceAccount };
      const held = { account: { ...account, available_balance, savingsPlan } };
      return renderScreen(
        () =>
          kind === 'deposit' ? (
            <GoalTransfer accountId="a1" onTransferSuccess={jest.fn()} onFinishedDeposit={done} />
          ) : (
            <GoalWithdrawal accountId="a1" onSuccess={done} onClose={jest.fn()} />
          ),
        {
          route: Route.AppModal_FinancialGoalsMakeTransfer,
          api: {
            GoalTransfer: held,
            GoalWithdrawalScreen: { viewer, ...held },
            [operation]: answer,
          },
        },
      );
    };
    // The balance of $240.25 covers the $200, so the request is sent and only its response is
    // lost.
    const first = await show(24_025, () => Promise.reject(new TypeError('Connection lost')));
    await transfer('$200');
    await waitFor(() => expect(first.opened).toHaveLength(1));
    // Unmounting discards the form's own state. The second form can recognize the repeated amount
    // only if the attempt was remembered outside the component.
    await first.unmount();

    // The balance is now $40.25, as if the first transfer had gone through.
    const { service } = await show(4025, { [field]: sent });
    // One cent more than the lost amount makes this a new transfer, so the balance check applies
    // and stops it.
    await transfer('$200.01');
    expect(await screen.findByText(/cannot exceed your available balance/)).toBeOnTheScreen();
    // The same amount as before skips the check, although $200 is more than $40.25.
    await transfer('$200');
    await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
    // Both lists hold one equal request. This also proves that the $200.01 was not sent.
    expect(service.requestsOf(operation)).toEqual(first.service.requestsOf(operation));
  },
);

test('a deposit that finishes after its form was closed shows a message but opens no screen', async () => {
  // Assigned when the service receives the request, hence the assertion for the compiler that it
  // will be set.
  let arrive!: (answer: object) => void;
  // Both callbacks are the same mock, so a call to either one would be noticed.
  const { service, unmount } = await renderScreen(
    () => <GoalTransfer accountId="a1" onTransferSuccess={done} onFinishedDeposit={done} />,
    {
      route: Route.AppModal_FinancialGoalsMakeTransfer,
      api: {
        GoalTransfer: { account },
        DepositToSavingsPlan: () => new Promise((resolve) => (arrive = resolve)),
      },
    },
  );
  await transfer('$25.50');
  // The request must be under way before the form is unmounted. Otherwise there would be no
  // deposit to finish, and `arrive` would still be unset.
  await waitFor(() => expect(service.requestsOf('DepositToSavingsPlan')).toHaveLength(1));
  await unmount();
  // Replaces the real message with a mock that does nothing, so its text can be read from the last
  // call without any screen.
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  arrive({ depositToSavingsPlan: sent });
  await waitFor(() =>
    expect(show.mock.lastCall?.[0].description).toBe('Your deposit of $25.50 is on its way.'),
  );
  // The user has already left the form, so its callbacks must not navigate on their behalf.
  expect(done).not.toHaveBeenCalled();
  show.mockRestore();
});

test.each([
  [
    'deposit',
    () => <GoalTransfer accountId="a1" onTransferSuccess={done} onFinishedDeposit={done} />,
  ],
  ['withdrawal', () => <GoalWithdrawal accountId="a1" onSuccess={done} onClose={done} />],
])('the %s form shows a message if the goal’s account no longer exists', async (_, Form) => {
  // Answers the queries of both forms, so that the same setup serves either row.
  await renderScreen(Form, {
    route: Route.AppModal_FinancialGoalsMakeTransfer,
    api: { GoalTransfer: { account: null }, GoalWithdrawalScreen: { viewer, account: null } },
  });
  await screen.findByText('We couldn’t find this account');
  await fireEvent.press(screen.getByText('Close'));
  // A single call shows that the button triggers just the closing callback, since the success
  // callback is the same mock.
  expect(done).toHaveBeenCalledTimes(1);
});

test('a deposit is rejected if the source account is below the plan’s minimum balance', async () => {
  // Just above the source balance of 24_025. The deposit of $25.50 would otherwise be valid, so
  // only the minimum can cause the rejection.
  const savingsPlan = { ...account.savingsPlan, min_source_balance: 24_100 };
  const { service } = await renderScreen(
    () => <GoalTransfer accountId="a1" onTransferSuccess={done} onFinishedDeposit={done} />,
    {
      route: Route.AppModal_FinancialGoalsMakeTransfer,
      api: { GoalTransfer: { account: { ...account, savingsPlan } } },
    },
  );
  await transfer('$25.50');
  expect(await screen.findByText(/balance is below \$241\.00/)).toBeOnTheScreen();
  // The form itself rejects the amount, and the service never hears of it.
  expect(service.requestsOf('DepositToSavingsPlan')).toEqual([]);
});

test('the user can withdraw the whole available balance, but not more', async () => {
  const { service } = await renderScreen(
    () => <GoalWithdrawal accountId="a1" onSuccess={done} onClose={jest.fn()} />,
    {
      route: Route.AppModal_FinancialGoalsMakeTransfer,
      api: {
        GoalWithdrawalScreen: { viewer, account },
        WithdrawFromSavingsPlan: { withdrawFromSavingsPlan: sent },
      },
    },
  );
  expect(await screen.findByText('Should arrive by Tue, Mar 2')).toBeOnTheScreen();
  // The balance on the screen leaves out pending deposits.
  expect(screen.getByText('$780.00')).toBeOnTheScreen();
  // One cent above the available balance of $700.50.
  await transfer('$700.51');
  expect(await screen.findByText(/cannot exceed your available balance/)).toBeOnTheScreen();
  // Replaces the rejected amount with the full balance, which must pass the same check.
  await fireEvent.press(screen.getByText('Use full available balance'));
  await fireEvent.press(screen.getByRole('button', { name: 'Transfer' }));
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  // The date comes from the service's answer and not from the estimate of March 2 on the form. The
  // amount is back in cents after having been entered as formatted text.
  expect(done).toHaveBeenCalledWith({
    amount: 70_050,
    transactionId: '51',
    estimatedAvailabilityDate: '2027-03-05',
    fromAccountName: 'Trip',
    toAccountName: 'Everyday ···1234',
    goalIsPaused: true,
  });
  // The rejected $700.51 must not have caused a request of its own.
  expect(service.requestsOf('WithdrawFromSavingsPlan')).toHaveLength(1);
});

test('after a withdrawal, a survey asks for the reason', async () => {
  const survey = { surveySlug: 'why', options: [{ label: 'I need it', value: 'need' }] };
  // Renders the navigator and not a single form, because the test follows the user from the
  // withdrawal through the confirmation to the survey.
  const { service } = await renderScreen(FinancialGoalsTransferNavigator, {
    route: Route.AppModal_FinancialGoalsMakeTransfer,
    params: { type: 'withdraw', accountId: 'a1' },
    api: {
      GoalWithdrawalScreen: { viewer, account },
      WithdrawFromSavingsPlan: { withdrawFromSavingsPlan: sent },
      FinancialGoalsSurveyConfig: { viewer: { financialGoalFeature: { survey } } },
      SubmitFinancialGoalSurveyResponse: {},
    },
  });
  await transfer('$50.00');
  const finish = await screen.findByText('Done');
  // The text about an active goal is missing, because this goal is paused.
  expect(screen.queryByText(/is still active/)).toBeNull();
  await fireEvent.press(finish);
  await fireEvent.press(await screen.findByText('I need it'));
  // The context id is the `_id` of the withdrawal's transaction, which ties the answer to that
  // withdrawal.
  await waitFor(() =>
    expect(
      service.requestsOf('SubmitFinancialGoalSurveyResponse')[0]?.variables['input'],
    ).toMatchObject({ contextId: '51', selection: 'need' }),
  );
});

test('the survey after a withdrawal asks for a comment only if the chosen reason needs one', async () => {
  // The service refuses at first, so the test also covers choosing again after a failed
  // submission.
  const { service, opened } = await renderScreen(
    () => <Survey surveySlug="why" contextId="51" onSubmit={done} onClose={jest.fn()} />,
    {
      route: Route.AppModal_FinancialGoalsMakeTransfer,
      api: {
        FinancialGoalsSurveyConfig: {
          viewer: {
            financialGoalFeature: {
              survey: {
                surveySlug: 'why',
                confirmationSection: { title: 'Thanks!' },
                options: [
                  { label: 'I need it', value: 'need' },
                  { label: 'Other', value: 'other', requestCommentOnSelect: true },
                ],
              },
            },
          },
        },
        SubmitFinancialGoalSurveyResponse: refusal,
      },
    },
  );
  await fireEvent.press(await screen.findByText('I need it'));
  // The first option needs no comment, so it is sent at once. The one opened entry is the error
  // alert.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(done).not.toHaveBeenCalled();
  service.answer({ SubmitFinancialGoalSurveyResponse: {} });
  // The options must be back after the failure, or there would be nothing to press here.
  await fireEvent.press(screen.getByText('Other'));
  // The second entry is the comment modal. Its `onSubmit` is taken from the route's parameters and
  // called directly, without rendering the modal.
  await waitFor(() => expect(opened).toHaveLength(2));
  const { onSubmit } = opened[1]!.params as { onSubmit: (comment: string) => Promise<void> };
  // Submitting closes the modal and then sends the answer, which updates the survey's state, so
  // the call is wrapped in `act`.
  await act(() => onSubmit('A boat'));
  expect(done).toHaveBeenCalledWith(expect.objectContaining({ title: 'Thanks!' }));
  // Two requests in this order: the refused one, then the one with the comment. Opening the modal
  // alone has sent nothing.
  expect(
    service
      .requestsOf('SubmitFinancialGoalSurveyResponse')
      .map(({ variables }) => variables['input']),
  ).toMatchObject([
    { contextId: '51', selection: 'need' },
    { contextId: '51', selection: 'other', selectionComment: 'A boat' },
  ]);
});

test.each([
  [null, 'Pause Deposits', 'Your savings goal has been paused.', true],
  ['2026-01-05T12:00:00Z', 'Resume Deposits', 'Your savings goal has resumed.', false],
])(
  'a goal’s options offer to pause or resume its deposits, whichever applies (paused since: %s)',
  async (pausedAt, label, outcome, pause) => {
    // The cast allows a goal with only the fields that matter to this test.
    const goal = {
      id: 7,
      config: { __typename: 'CustomSavingsGoalConfig' },
      pausedAt,
      savingsProjection: {
        projectedAmountCents: 123_400,
        monthsProjected: 6,
        isProjectionBasedOnCurrentSavingsRate: true,
      },
    } as SavingsGoal;
    // The sheet requires these callbacks, but the test doesn't use them.
    const actions = {
      navigateToGoalDeposit: jest.fn(),
      navigateToGoalWithdraw: jest.fn(),
      navigateToSavingsGoalEdit: jest.fn(),
      navigateToDeleteGoal: jest.fn(),
    };
    const { service, opened } = await renderScreen(
      // Passes an outdated `pausedAt`, because the sheet must show the current one from the
      // service.
      () => (
        <GoalOptionSheet
          goal={{ ...goal, pausedAt: pause ? '2026-01-05T12:00:00Z' : null }}
          onRequestClose={done}
          {...actions}
        />
      ),
      {
        route: Route.AppModal_FinancialGoalsOptions,
        api: {
          FinancialGoalOptionSheet: { viewer: { financialGoalFeature: { goal } } },
          SetSavingsGoalPaused: refusal,
        },
      },
    );
    // Runs twice, once against the refusal and once against the successful answer.
    const change = async () => {
      // Alerts from the earlier attempt are still in the list, so the test waits for one more than
      // before and not for a fixed number.
      const count = opened.length;
      await fireEvent.press(await screen.findByText(label));
      // Resuming takes effect at once, while pausing first asks for confirmation.
      if (!pause) return;
      await waitFor(() => expect(opened).toHaveLength(count + 1));
      const { message, buttons = [] } = opened.at(-1)!.params as AlertParams;
      // The amount is worked out from the goal's projection: 123_400 cents is shown as $1,234,
      // over the 6 projected months.
      expect(message).toContain('up to $1,234 in this account in 6 months');
      // The first button confirms the pause. It is called directly, outside the rendered tree, so
      // `act` is needed to apply the resulting updates.
      await act(async () => {
        await buttons[0]?.onPress?.();
      });
    };
    await change();
    await waitFor(() => expect(opened.at(-1)?.params).toMatchObject({ title: 'Error' }));
    // The sheet stays open after an error, so that the user can try again.
    expect(done).not.toHaveBeenCalled();
    service.answer({ SetSavingsGoalPaused: { setSavingsGoalPaused: { goal: { id: 7 } } } });
    await change();
    expect(await screen.findByText(outcome)).toBeOnTheScreen();
    expect(done).toHaveBeenCalledTimes(1);
    // Index 0 is the refused attempt. The second request must ask for the opposite of the goal's
    // current state.
    expect(service.requestsOf('SetSavingsGoalPaused')[1]?.variables).toMatchObject({
      input: { goalId: 7, pause },
    });
  },
);
