/*
 * Renders the savings screens against a fake backend and checks what the user sees, which requests
 * go out and which routes open. Tests give `renderScreen` a route and answers by operation name,
 * and replace answers midway with `service.answer`. `opened` records opened routes, alerts
 * included, so a test can take a callback from their params and call it as the opened page would.
 * The shared `done` mock takes the place of callbacks that leave a screen, and it is cleared
 * before each test because its calls are counted.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useReducer } from 'react';
import { Text, Toast } from '~/component-library';
import { transactionsListFilterSort } from '~/components/transactions/filters/transactionsListFilterSort';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { clipboard } from '~/platform/clipboard/clipboard.fake';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { localAuthentication } from '~/platform/localAuthentication/localAuthentication.fake';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { askToCloseAccount } from './Account/askToCloseAccount';
import { HYSAAccountInformationScreen } from './Account/HYSAAccountInformationScreen';
import { HYSAEditSavingsMethodSheet } from './Account/HYSAEditSavingsMethodSheet';
import { HYSAMoreOptionsSheet } from './Account/HYSAMoreOptionsSheet';
import { HYSAOverviewScreen } from './Account/HYSAOverviewScreen';
import {
  HYSAOnboardingInitialFundingScreen,
  HYSAOnboardingSourceAccountScreen,
} from './Opening/fundingSteps';
import { HYSAOnboardingProvider, useHYSAOnboarding } from './Opening/HYSAOnboardingProvider';
import {
  HYSAOnboardingEmploymentStatusScreen,
  HYSAOnboardingOccupationScreen,
} from './Opening/workSteps';
import { HYSAOnboardingPhoneNumberScreen } from './Opening/phoneSteps';
import { HYSAAddMoneyScreen } from './Transfer/HYSAAddMoneyScreen';
import { HYSAWithdrawalAmountScreen } from './Transfer/HYSAWithdrawalAmountScreen';

// Replaces navigation with mocks, so the test about unlocking can inspect the requested route.
jest.mock('~/navigation/helpers/navigate');

const done = jest.fn();
beforeEach(() => {
  done.mockClear();
  externalLinks.reset();
});
// A toast left over from one test could satisfy a search for the same text in the next.
afterEach(() => act(() => Toast.dismissAll()));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Waits for the field, because the form appears only after the query has been answered. The text
 * is in dollars, while requests carry cents.
 */
const typeAmount = async (text: string) => {
  await fireEvent.changeText(await screen.findByPlaceholderText('$0.00'), text);
  await press('Transfer');
};

/**
 * Balances are in cents: $800.50 in savings and $100.25 in the source account. The source's
 * `displayedBalance` is much higher, so a screen that preferred it would miss the overdraft at
 * $100.26.
 */
const account = {
  __typename: 'Account',
  id: 'a1',
  name: 'High-Yield Savings',
  number: '4321',
  available_balance: 80_050,
  savingsPlan: {
    id: 'p1',
    sourceAccount: {
      id: 'a2',
      number: '1234',
      available_balance: 10_025,
      displayedBalance: 99_999,
      institution: { id: 'i1', name: 'Acme Bank' },
    },
  },
};
/**
 * Builds an error that stands for a backend's refusal, with its code in `name`. A lost connection
 * is a `TypeError` instead, and the screens treat the two differently.
 */
const refusal = (name: string, message: string) => Object.assign(new Error(message), { name });
/**
 * A successful answer that fits both the deposit and the withdrawal mutation.
 */
const sent = { savingsPlan: { id: 'p1' }, transaction: { id: 't1', _id: '1' } };

test('a deposit above the available balance is sent only after the user confirms that amount', async () => {
  const { service, opened } = await renderScreen(
    () => <HYSAAddMoneyScreen accountNodeId="a1" onDismiss={done} />,
    {
      route: Route.AppModal_HYSAAddMoney,
      api: {
        HYSAAddMoneyScreen: {
          viewer: { id: 'u1', hysa: { manualDepositMinCents: 500, manualDepositMaxCents: 50_000 } },
          account,
        },
        DepositToSavingsPlan: refusal('NOPE', 'No'),
      },
    },
  );
  // One cent above the maximum of 50,000, so the form itself refuses it and no dialog opens.
  await typeAmount('500.01');
  expect(await screen.findByText('Must be at most $500.00')).toBeOnTheScreen();

  // One cent above the available 10,025 cents, which is enough to open the dialog. Cancelling it
  // must send nothing.
  await typeAmount('100.26');
  expect(await screen.findByText(/available balance in Acme Bank ···1234/)).toBeOnTheScreen();
  await press('Cancel');
  expect(service.requestsOf('DepositToSavingsPlan')).toEqual([]);

  // Exactly the available balance, so no confirmation is needed. The backend's refusal opens an
  // alert and leaves the user on the screen.
  await typeAmount('100.25');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(screen.queryByText('Overdraft alert')).not.toBeOnTheScreen();
  expect(done).not.toHaveBeenCalled();

  // Confirmed, then refused. The dialog has to close after the failure as well. A refusal settles
  // the attempt, so the same amount needs a new confirmation below.
  await typeAmount('200.50');
  await press('Continue with this amount');
  await waitFor(() => expect(opened).toHaveLength(2));
  await waitFor(() => expect(screen.queryByText('Overdraft alert')).not.toBeOnTheScreen());

  // From here on an attempt gets no response, which leaves open whether the deposit went through.
  service.answer({ DepositToSavingsPlan: () => Promise.reject(new TypeError('Connection lost')) });
  await typeAmount('200.50');
  await press('Continue with this amount');
  await waitFor(() => expect(opened).toHaveLength(3));
  await waitFor(() => expect(screen.queryByText('Overdraft alert')).not.toBeOnTheScreen());

  // The user has already confirmed $200.50, but the request got no response. Trying this amount
  // again needs no second confirmation.
  service.answer({ DepositToSavingsPlan: { depositToSavingsPlan: sent } });
  // One cent more is a new amount, so the dialog returns. Cancelling it must not make the app
  // forget the unanswered $200.50.
  await typeAmount('200.51');
  await press('Cancel');
  await typeAmount('200.50');
  expect(await screen.findByText('Deposit processing')).toBeOnTheScreen();
  expect(done).toHaveBeenCalledTimes(1);
  // Four requests: $100.25 refused, $200.50 refused, $200.50 unanswered, and its successful
  // repetition. The amounts that were cancelled or above the maximum are absent.
  expect(
    service.requestsOf('DepositToSavingsPlan').map(({ variables }) => variables),
  ).toMatchObject([
    { input: { savingsPlanNodeId: 'p1', amount: 10_025 } },
    { input: { savingsPlanNodeId: 'p1', amount: 20_050 } },
    { input: { savingsPlanNodeId: 'p1', amount: 20_050 } },
    { input: { savingsPlanNodeId: 'p1', amount: 20_050 } },
  ]);
});

test('after a withdrawal above the monthly limit is refused, the user can withdraw less', async () => {
  const message = 'You can withdraw $120 more until March 1.';
  const { service, opened } = await renderScreen(
    () => <HYSAWithdrawalAmountScreen accountNodeId="a1" onSuccess={done} />,
    {
      route: Route.HYSAWithdrawal_Amount,
      api: {
        HYSAWithdrawalAmountScreen: {
          viewer: {
            id: 'u1',
            hysa: { manualWithdrawalMinCents: 500, manualWithdrawalMaxCents: 100_000 },
          },
          account,
        },
        WithdrawFromSavingsPlan: refusal('EXCEED_MAXIMUM_PERIODIC_WITHDRAW_ERROR', message),
      },
    },
  );
  // One cent above the balance of 80,050. As that balance is below the maximum of 100,000, the
  // message names the balance and not the daily limit.
  await typeAmount('800.51');
  expect(await screen.findByText(/your available balance of \$800\.50/)).toBeOnTheScreen();
  // Passes the checks in the form, so this refusal comes from the backend, and its message appears
  // unchanged in the alert.
  await typeAmount('300');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({ title: 'Withdrawal limit reached.', message });
  expect(done).not.toHaveBeenCalled();

  service.answer({ WithdrawFromSavingsPlan: { withdrawFromSavingsPlan: sent } });
  await typeAmount('119.99');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  // Index 1 is the second request, because $800.51 was refused in the form and sent none.
  expect(service.requestsOf('WithdrawFromSavingsPlan')[1]?.variables['input']).toMatchObject({
    amount: 11_999,
  });
});

test('if a withdrawal gets no response, the user can repeat it, even if the balance no longer covers it', async () => {
  // Renders the screen anew with a given balance and backend answer, so the test can leave it and
  // come back.
  const show = (available_balance: number, answer: object) =>
    renderScreen(() => <HYSAWithdrawalAmountScreen accountNodeId="a1" onSuccess={done} />, {
      route: Route.HYSAWithdrawal_Amount,
      api: {
        HYSAWithdrawalAmountScreen: {
          viewer: { hysa: { manualWithdrawalMinCents: 500, manualWithdrawalMaxCents: 100_000 } },
          account: { ...account, available_balance },
        },
        WithdrawFromSavingsPlan: answer,
      },
    });
  // The balance covers $700.00, so the request goes out, but it gets no response.
  const first = await show(80_050, () => Promise.reject(new TypeError('Connection lost')));
  await typeAmount('700');
  await waitFor(() => expect(first.opened).toHaveLength(1));
  // Unmounting discards the component's state, so the unanswered withdrawal must be remembered
  // outside the screen for the rest to pass.
  await first.unmount();

  // The balance is now what a completed withdrawal would leave: 80,050 - 70,000 = 10,050 cents.
  const { service } = await show(10_050, { withdrawFromSavingsPlan: sent });
  // One cent more is not a repetition, so it is checked against the new balance and refused.
  await typeAmount('700.01');
  expect(await screen.findByText(/your available balance of \$100\.50/)).toBeOnTheScreen();
  await typeAmount('700');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  // Compares the whole recorded requests, so the repetition must match the first attempt in
  // everything it sends, not just in the amount.
  expect(service.requestsOf('WithdrawFromSavingsPlan')).toEqual(
    first.service.requestsOf('WithdrawFromSavingsPlan'),
  );
});

test('the user can change the savings method of an account, and its amount and frequency', async () => {
  // Holds an amount and a frequency for the custom method as well as a risk tolerance for the
  // automatic one, so switching methods finds a value.
  const plan = {
    __typename: 'SavingsPlan',
    id: 'p1',
    saving_strategy: 'custom',
    riskTolerance: 'aggressive',
    monthlySavingsCents: 33_350,
    frequency: 'everyTwoWeeks',
  };
  const { service, opened } = await renderScreen(
    () => <HYSAEditSavingsMethodSheet savingsPlanNodeId="p1" onRequestClose={done} />,
    {
      route: Route.AppModal_HYSAEditSavingsMethod,
      api: {
        HYSASavingsMethod: { plan },
        EditHYSA: refusal('NOPE', 'No'),
      },
    },
  );
  // Returns the configuration in the newest request. `count` is the total number of requests so
  // far, so it rises by one with each save that passes the form's validation.
  const save = async (count: number) => {
    await press('Save');
    await waitFor(() => expect(service.requestsOf('EditHYSA')).toHaveLength(count));
    return (service.requestsOf('EditHYSA').at(-1)!.variables['input'] as { savingsConfig: object })
      .savingsConfig;
  };
  const amount = await screen.findByDisplayValue('$333.50');
  // Saving without a change still sends the current settings. The backend refuses this first
  // request.
  expect(await save(1)).toEqual({
    custom: { monthlySavingsCents: 33_350, transferCadence: 'everyTwoWeeks' },
  });
  await waitFor(() => expect(opened).toHaveLength(1));
  // An empty amount is stopped in the form, which is why the next successful save is still number
  // 2.
  await fireEvent.changeText(amount, '');
  await press('Save');
  expect(await screen.findByText('Amount is required')).toBeOnTheScreen();

  service.answer({ EditHYSA: { editHYSA: { savingsPlan: plan } } });
  await fireEvent.changeText(amount, '$120.50');
  // The frequency is chosen on a separate route, so the test takes `onChange` from its params.
  // `act` makes React apply the new frequency before the save.
  await fireEvent.press(screen.getByLabelText('Transfer Frequency'));
  await waitFor(() => expect(opened).toHaveLength(2));
  const { onChange } = opened[1]!.params as { onChange: (cadence: string) => void };
  await act(async () => onChange('monthly'));
  expect(await save(2)).toEqual({
    custom: { monthlySavingsCents: 12_050, transferCadence: 'monthly' },
  });
  // The automatic method sends its risk tolerance alone. `toEqual` would fail if the amount or
  // frequency were still included.
  await fireEvent.press(screen.getByText('Smart Savings'));
  expect(await save(3)).toEqual({ automatic: { savingsRiskTolerance: 'aggressive' } });
  // Saves 2 and 3 succeeded. The refused first save must not have closed the sheet, or the count
  // would be 3.
  await waitFor(() => expect(done).toHaveBeenCalledTimes(2));
  await fireEvent.press(screen.getByText('Manual'));
  expect(await save(4)).toEqual({ manual: true });
  await waitFor(() => expect(done).toHaveBeenCalledTimes(3));
});

test.each([false, true])(
  'a savings account that is closing allows neither deposits nor withdrawals (case %#)',
  async (isClosing) => {
    // The plan is paused in both cases, so the two runs differ in `isClosing` alone.
    const plan = {
      id: 'p1',
      saving_strategy: 'custom',
      paused: true,
      isClosing,
      sumOfPendingDeposits: 2345,
      interestRate: { apy: 3.3, earnedCents: 678 },
    };
    const { opened } = await renderScreen(HYSAOverviewScreen, {
      route: Route.HomeStack_HYSAOverview,
      params: { accountNodeId: 'a1' },
      api: {
        HYSAOverviewScreen: {
          account: { ...account, closed: false, savingsPlan: plan },
          viewer: { transactions: { edges: [{ node: { id: 't1', shortName: 'Deposit' } }] } },
        },
      },
    });
    await screen.findByText('Account Management');
    // These are the fixture's values as displayed: 80,050 cents, an `apy` of 3.3, 678 earned
    // cents, 2,345 pending cents and the paused custom method.
    for (const text of ['$800.50', '3.30%', '$6.78', '$23.45', 'Custom Savings, paused'])
      expect(screen.getByText(text)).toBeOnTheScreen();
    // Presses in the order in which the routes are expected below. Account management comes first
    // because it stays available while the account is closing.
    for (const label of ['Account Management', 'Withdraw', 'Add Money'])
      await fireEvent.press(screen.getByText(label));
    const options = { savingsPlanNodeId: 'p1', savingStrategy: 'custom', isPaused: true };
    // Cuts the list to the first route for a closing account: the presses on Withdraw and Add
    // Money must then open nothing.
    const expected = [
      { name: Route.AppModal_HYSAMoreOptions, params: { accountNodeId: 'a1', ...options } },
      { name: Route.AppModal_HYSAWithdrawal, params: { accountNodeId: 'a1' } },
      { name: Route.AppModal_HYSAAddMoney, params: { accountNodeId: 'a1' } },
    ].slice(0, isClosing ? 1 : 3);
    await waitFor(() => expect(opened).toEqual(expected));
    await fireEvent.press(screen.getByText('View All'));
    // The filter lives in a store outside the screen, so it is read there to see that the list is
    // limited to this account.
    expect(transactionsListFilterSort.getState().transactionDetails.applied).toMatchObject({
      accountIds: ['a1'],
    });
  },
);

test('the page of a savings account shows the latest pending deposits and status each time it opens', async () => {
  const savingsPlan = { id: 'p1', saving_strategy: 'custom', sumOfPendingDeposits: 2345 };
  let openAgain = () => {};
  // A new `key` makes React discard the page and mount a fresh one, as when the user opens it
  // again. `openAgain` carries the trigger out of the component to the test.
  const Pages = (props: Parameters<typeof HYSAOverviewScreen>[0]) => {
    const [visit, goOn] = useReducer((count: number) => count + 1, 0);
    openAgain = goOn;
    return <HYSAOverviewScreen key={visit} {...props} />;
  };
  const { service } = await renderScreen(Pages, {
    route: Route.HomeStack_HYSAOverview,
    params: { accountNodeId: 'a1' },
    api: { HYSAOverviewScreen: { account: { ...account, closed: false, savingsPlan } } },
  });
  await screen.findByText('$23.45');
  const settled = { ...savingsPlan, sumOfPendingDeposits: 0 };
  // Changes the backend's answer before the page reopens, so a page that relied on its earlier
  // result would keep showing $23.45.
  service.answer({
    HYSAOverviewScreen: { account: { ...account, closed: false, savingsPlan: settled } },
  });
  await act(async () => openAgain());
  // With nothing pending, the whole entry disappears instead of showing a zero amount.
  await waitFor(() => expect(screen.queryByText('Pending deposits')).toBeNull());

  service.answer({
    HYSAOverviewScreen: { account: { ...account, closed: true, savingsPlan: settled } },
  });
  await act(async () => openAgain());
  expect(await screen.findByText('This account is closed')).toBeOnTheScreen();
});

test('when the user closes a savings account, a message shows the result, even if it is uncertain', async () => {
  // The screen renders nothing, because `askToCloseAccount` is a plain function. Rendering
  // supplies the fake backend and the record of opened routes.
  const { service, opened } = await renderScreen(() => null, { route: Route.AppModal_Main });
  askToCloseAccount('p1');
  await waitFor(() => expect(opened).toHaveLength(1));
  // The alert's first button confirms the closure. It is pressed again for each answer below,
  // although the alert was opened once.
  const [close] = (opened[0]!.params as AlertParams).buttons!;
  // A refusal is a definite failure, but a lost connection leaves the result unknown, so the
  // message must not claim either. The last two answers separate an account that is still closing
  // from one already closed.
  for (const [answer, outcome] of [
    [refusal('REFUSED', 'No'), /^Sorry! We ran into an error closing your account/],
    [() => Promise.reject(new TypeError('Lost')), /the closure may have gone through/],
    [{ closeSavingsPlan: { savingsPlan: { isClosing: true } } }, /^Your account will close once/],
    [{ closeSavingsPlan: { savingsPlan: { isClosing: false } } }, 'Your account has been closed.'],
  ] as const) {
    service.answer({ CloseSavingsPlan: answer });
    // `void` discards the handler's return value, so `act` does not wait for the request;
    // `findByText` waits for its message.
    await act(async () => void close!.onPress!());
    expect(await screen.findByText(outcome)).toBeOnTheScreen();
  }
});

// `isPaused` is the state before the press, so the label offers the opposite, and the request
// sends `!isPaused`.
test.each([
  ['Pause deposits', false, 'Deposits paused'],
  ['Resume deposits', true, 'Deposits resumed'],
])(
  'the options of a savings account include statements, “%s” and the savings method',
  async (label, isPaused, outcome) => {
    const { opened, service } = await renderScreen(
      () => (
        <HYSAMoreOptionsSheet
          accountNodeId="a1"
          savingsPlanNodeId="p1"
          savingStrategy="custom"
          isPaused={isPaused}
          onRequestClose={done}
        />
      ),
      {
        route: Route.AppModal_HYSAMoreOptions,
        api: {
          EditHYSA: refusal('REFUSED', 'Not now'),
          CreateHYSAStatementsLink: { createHYSAStatementsLink: { url: 'https://bank.test/s' } },
        },
      },
    );
    const choose = (text: string) => fireEvent.press(screen.getByText(text));
    await choose('Statements');
    await waitFor(() =>
      expect(externalLinks.calls).toMatchObject([{ args: ['https://bank.test/s'] }]),
    );
    // The first attempt is refused. The alert shows the backend's own message, and the sheet stays
    // open for another try.
    await choose(label);
    await waitFor(() => expect(opened).toMatchObject([{ params: { message: 'Not now' } }]));
    expect(done).not.toHaveBeenCalled();
    service.answer({ EditHYSA: {} });
    await choose(label);
    expect(await screen.findByText(outcome)).toBeOnTheScreen();
    expect(done).toHaveBeenCalledTimes(1);
    // Index 1 is the accepted second attempt. Pausing sends the plan and the flag, without
    // touching the savings method.
    expect(service.requestsOf('EditHYSA')[1]?.variables['input']).toEqual({
      savingsPlanNodeId: 'p1',
      pause: !isPaused,
    });
    await choose('Edit savings method');
    // The alert from the refused attempt was the first opened route, so this one is the second.
    await waitFor(() => expect(opened).toHaveLength(2));
    expect(opened[1]).toEqual({
      name: Route.AppModal_HYSAEditSavingsMethod,
      params: { savingsPlanNodeId: 'p1' },
    });
  },
);

// After the title come whether the app lock is on, whether authentication succeeds, and the
// expected numbers of page visits and alerts.
test.each([
  ['are shown after the user unlocks the device', true, true, 1, 0],
  ['stay hidden if the user does not unlock the device', true, false, 0, 0],
  ['stay hidden, with an explanation, if the app lock is turned off', false, true, 0, 1],
])(
  'the account and routing numbers of a savings account %s',
  async (_, isSetUp, success, visits, alerts) => {
    getStore();
    toggleTouchId(isSetUp, 'test', 'user_toggle');
    localAuthentication.script({
      authenticate: async () => (success ? { success } : { success, error: 'user_cancel' }),
    });
    const { opened } = await renderScreen(
      () => (
        <HYSAMoreOptionsSheet
          accountNodeId="a1"
          savingsPlanNodeId="p1"
          savingStrategy="no_auto_deposits"
          isPaused={false}
          onRequestClose={done}
        />
      ),
      { route: Route.AppModal_HYSAMoreOptions },
    );
    // The savings method `no_auto_deposits` has no deposits to pause.
    expect(screen.queryByText('Pause deposits')).toBeNull();
    // Calls from earlier cases would otherwise count towards this one.
    jest.mocked(navigateHomeStack).mockClear();
    await fireEvent.press(screen.getByText('Account information'));
    // Two cases expect no visit, and there is no event to wait for when nothing happens. A fixed
    // pause gives an unwanted navigation time to show up.
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    // For 0 visits the expected list is empty, so one assertion covers both outcomes.
    expect(jest.mocked(navigateHomeStack).mock.calls).toEqual(
      Array(visits).fill([Route.HomeStack_HYSAAccountInformation, { accountNodeId: 'a1' }]),
    );
    expect(opened).toHaveLength(alerts);
    localAuthentication.reset();
  },
);

test.each([
  ['Routing number', 'routingNumber'],
  ['Account number', 'accountNumber'],
])('%s is copied without being shown', async (label, kind) => {
  const numbers: Record<string, string> = { routingNumber: '021000021', accountNumber: '987654' };
  await renderScreen(HYSAAccountInformationScreen, {
    route: Route.HomeStack_HYSAAccountInformation,
    api: {
      // Answers according to the requested `kind`, so a row that asked for the wrong number would
      // put the wrong value on the clipboard.
      RevealHYSANumber: ({ input }) => ({
        revealHYSANumber: { number: numbers[(input as { kind: string }).kind] },
      }),
    },
  });
  await fireEvent.press(screen.getByText(label));
  await screen.findByText(`${label} copied`);
  expect(await clipboard.getString()).toBe(numbers[kind]);
  // The confirmation names the label, and the number itself must not be on the screen.
  expect(screen.queryByText(numbers[kind]!)).toBeNull();
});

/**
 * Props shared by the onboarding steps. Tests that need another `onContinue` set it after
 * spreading these.
 */
const step = { progress: 0.5, onCloseButtonPress: () => {}, onContinue: done };

test('a new phone number must be verified, but an already verified one is accepted', async () => {
  // Separate from `done`, so the test can tell skipping the code from continuing to it.
  const skip = jest.fn();
  const { service } = await renderScreen(
    () => (
      <HYSAOnboardingProvider>
        <HYSAOnboardingPhoneNumberScreen {...step} onSkipVerification={skip} />
      </HYSAOnboardingProvider>
    ),
    {
      route: Route.HYSAOnboarding_PhoneNumber,
      api: {
        ViewerPhoneData: {
          viewer: { mobile_phone_number: '+12125550123', didVerifyMobilePhone: true },
        },
        VerifyPhoneNumberAttempt: {},
      },
    },
  );
  const field = await screen.findByPlaceholderText('Phone number*');
  // Nothing has been typed: the verified number is already in the field, and it must not cause a
  // verification request.
  await press('Continue');
  await waitFor(() => expect(skip).toHaveBeenCalledTimes(1));
  expect(service.requestsOf('VerifyPhoneNumberAttempt')).toEqual([]);

  // Differs from the verified number, so a verification attempt is sent and the step continues
  // normally.
  await fireEvent.changeText(field, '(212) 555-0199');
  await press('Continue');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  // Still 1 from the first press, so the new number did not skip the code.
  expect(skip).toHaveBeenCalledTimes(1);
  expect(service.requestsOf('VerifyPhoneNumberAttempt')).toHaveLength(1);
});

test('a bank account that the user links during the savings application can fund the savings account', async () => {
  const node = { id: 'first', number: '4444', institution: { name: 'Harbor' } };
  const { service, opened } = await renderScreen(
    () => (
      <HYSAOnboardingProvider>
        <HYSAOnboardingSourceAccountScreen {...step} />
      </HYSAOnboardingProvider>
    ),
    {
      route: Route.HYSAOnboarding_SourceAccount,
      api: {
        SourceAccountSelectOptions: { viewer: { accounts: { edges: [] } } },
        CanLinkBankAccount: { viewer: { canLinkBankAccount: { allowed: true } } },
      },
    },
  );
  // There are no accounts yet, so the step offers to link one.
  await fireEvent.press(await screen.findByText('Link an Account'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The new answer has to be in place before `onSuccess` runs, because the step then looks for the
  // linked account.
  service.answer({
    SourceAccountSelectOptions: {
      viewer: { accounts: { edges: [{ node }] }, defaultSavingsPlanSourceAccount: node },
    },
  });
  await act(async () => (opened[0]!.params as { onSuccess: () => void }).onSuccess());
  await screen.findByText(/4444.*Harbor/);
  await press('Continue');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
});

test('a first deposit above the account’s available balance needs a confirmation', async () => {
  const node = {
    id: 'first',
    number: '4444',
    institution: { name: 'Harbor' },
    available_balance: 460_289,
  };
  // Shows the two steps in turn inside one provider, so the second knows the account chosen in the
  // first. The reducer can only switch from false to true.
  const Flow = () => {
    const [isChosen, choose] = useReducer(() => true, false);
    return isChosen ? (
      <HYSAOnboardingInitialFundingScreen {...step} />
    ) : (
      <HYSAOnboardingSourceAccountScreen {...step} onContinue={choose} />
    );
  };
  await renderScreen(
    () => (
      <HYSAOnboardingProvider>
        <Flow />
      </HYSAOnboardingProvider>
    ),
    {
      route: Route.HYSAOnboarding_SourceAccount,
      api: {
        SourceAccountSelectOptions: {
          viewer: {
            accounts: { edges: [{ node }] },
            defaultSavingsPlanSourceAccount: node,
            hysa: { initialFundingMinCents: 500, initialFundingMaxCents: 500_000 },
          },
        },
      },
    },
  );
  await screen.findByText(/4444.*Harbor/);
  await press('Continue');
  // $5,000.00 equals the maximum of 500,000 cents, so the amount is valid, but it exceeds the
  // $4,602.89 available. That leads to the confirmation instead of a form error.
  await fireEvent.changeText(await screen.findByLabelText('First Deposit'), '5000');
  await press('Continue');
  expect(await screen.findByText(/available balance in Harbor ···4444/)).toBeOnTheScreen();
  expect(done).not.toHaveBeenCalled();
  await press('Continue with this amount');
  expect(done).toHaveBeenCalledTimes(1);
});

test('the savings application remembers which account the user selected for transfers', async () => {
  const source = (number: string) => ({ id: `account ${number}`, number });
  // The changing `key` remounts the step while the provider stays mounted, so a remembered
  // selection must come from the provider.
  const Flow = () => {
    const [visit, comeAgain] = useReducer((count: number) => count + 1, 0);
    return (
      <HYSAOnboardingProvider>
        <HYSAOnboardingSourceAccountScreen key={visit} {...step} onContinue={comeAgain} />
      </HYSAOnboardingProvider>
    );
  };
  const { opened } = await renderScreen(Flow, {
    route: Route.HYSAOnboarding_SourceAccount,
    api: {
      SourceAccountSelectOptions: {
        viewer: {
          accounts: { edges: ['1111', '2222'].map((number) => ({ node: source(number) })) },
          // The default account is not in the list above, but the user must still be able to select
          // it.
          defaultSavingsPlanSourceAccount: source('3333'),
        },
      },
    },
  });
  // Reads the selected account from the accessibility value, the text that a screen reader
  // receives.
  const shown = () =>
    screen.getByLabelText('Transfer From').props['accessibilityValue'].text as string;
  await fireEvent.press(await screen.findByLabelText('Transfer From'));
  // Before any choice, the default account is selected.
  expect(shown()).toMatch('3333');
  await waitFor(() => expect(opened).toHaveLength(1));
  const { options, onChange } = opened[0]!.params as {
    options: { value: string }[];
    onChange: (id: string) => void;
  };
  // The default account is added after the listed ones.
  expect(options.map(({ value }) => value)).toEqual(
    ['1111', '2222', '3333'].map((number) => `account ${number}`),
  );
  await act(async () => onChange('account 2222'));
  await press('Continue');
  // Continue has remounted the step, so this shows the stored choice and not the default.
  await waitFor(() => expect(shown()).toMatch('2222'));
});

test('after saving the user’s occupation, the savings application continues unless it was denied', async () => {
  // Receives the provider's `updateData` once `Application` has rendered, so the test can change
  // the application's status from outside.
  let answer = (_: { requestOpenHYSAStatus: string }) => {};
  const Application = () => {
    answer = useHYSAOnboarding().updateData;
    return null;
  };
  // Even visits show the employment step and odd ones the occupation step. Continue adds one, so
  // the visit number tells how often a step was completed.
  const Flow = () => {
    const [visit, comeAgain] = useReducer((count: number) => count + 1, 0);
    const page = { ...step, onContinue: comeAgain };
    return (
      <HYSAOnboardingProvider>
        <Application />
        <Text.LabelSmall>{`Visit ${visit}`}</Text.LabelSmall>
        {visit % 2 === 0 ? (
          <HYSAOnboardingEmploymentStatusScreen {...page} />
        ) : (
          <HYSAOnboardingOccupationScreen key={visit} {...page} onRejected={done} />
        )}
      </HYSAOnboardingProvider>
    );
  };
  const { opened, service } = await renderScreen(Flow, {
    route: Route.HYSAOnboarding_Occupation,
    api: {
      HysaCddOccupationChoices: {
        hysaCddOccupationChoices: [
          { choiceId: 'o1', choiceDescription: 'Baker' },
          { choiceId: 'o2', choiceDescription: 'Nurse' },
        ],
      },
      SubmitHYSACddAnswers: {},
    },
  });
  await fireEvent.press(screen.getByText('Self-employed'));
  await press('Continue');
  await fireEvent.press(await screen.findByText('Occupation'));
  await waitFor(() => expect(opened).toHaveLength(1));
  const { onChange } = opened[0]!.params as { onChange: (id: string) => void };
  await act(async () => onChange('o2'));
  await press('Continue');
  await waitFor(() => expect(service.requestsOf('SubmitHYSACddAnswers')).toHaveLength(1));
  // The status stored by the first step must arrive together with the occupation from the second.
  expect(service.requestsOf('SubmitHYSACddAnswers')[0]?.variables.input).toMatchObject({
    employmentStatus: 'Self_employed',
    occupationChoiceId: 'o2',
  });
  // Visit 2 is the employment step again, with its status still selected, so Continue works at
  // once. Visit 3 mounts a new occupation step, which must show the stored choice.
  await screen.findByText('Visit 2');
  await press('Continue');
  expect(await screen.findByText('Nurse')).toBeOnTheScreen();
  expect(done).not.toHaveBeenCalled();
  // The denial arrives while the occupation step is open. The next press must call `onRejected`,
  // so visit 4 is never reached.
  await act(async () => answer({ requestOpenHYSAStatus: 'denied' }));
  await press('Continue');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('Visit 4')).toBeNull();
});

test.each([
  [false, 'Pause deposits', 'Deposits paused'],
  [true, 'Resume deposits', 'Deposits resumed'],
])(
  'if deposits cannot be paused or resumed, an error appears, and the user can try again (case %#)',
  async (isPaused, label, outcome) => {
    const { service, opened } = await renderScreen(
      () => (
        <HYSAMoreOptionsSheet
          {...{ isPaused, accountNodeId: 'a1', savingsPlanNodeId: 'p1', savingStrategy: 'custom' }}
          onRequestClose={done}
        />
      ),
      { route: Route.AppModal_HYSAMoreOptions, api: { EditHYSA: refusal('NOPE', 'No') } },
    );
    await fireEvent.press(screen.getByText(label));
    // The alert reports the failure, and the sheet must stay open so that the same option can be
    // pressed again.
    await waitFor(() => expect(opened[0]?.params).toMatchObject({ title: 'Error' }));
    expect(done).not.toHaveBeenCalled();
    service.answer({ EditHYSA: { editHYSA: { savingsPlan: { id: 'p1' } } } });
    await fireEvent.press(screen.getByText(label));
    expect(await screen.findByText(outcome)).toBeOnTheScreen();
    expect(done).toHaveBeenCalledTimes(1);
    // The second attempt must ask for the same change as the first, because a failure leaves
    // `isPaused` as it was.
    expect(service.requestsOf('EditHYSA')[1]?.variables['input']).toEqual({
      savingsPlanNodeId: 'p1',
      pause: !isPaused,
    });
  },
);
