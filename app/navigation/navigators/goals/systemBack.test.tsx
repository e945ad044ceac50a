/*
 * Tests what the back button does while a request that moves money, or creates, deletes or closes
 * something, is still unanswered, and what it does after the answer. The flows open on top of a
 * plain page made by `over`, so a press that leaves a flow reveals that page's text. Requests wait
 * on promises that a test settles by hand, which leaves a gap for pressing back between sending
 * and answering. `pressBack` is renewed before each test, while `cover` is set by the flow's own
 * page and is usable only once that page has mounted.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, type ComponentType } from 'react';
import { Text } from 'react-native';
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import { Alert } from '~/navigation/frames/alert/Alert';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { useAppNavigation } from '~/navigation/helpers/useAppNavigation';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { askToCloseAccount } from '~/screens/savingsAccount/Account/askToCloseAccount';
import { useHYSAOnboarding } from '~/screens/savingsAccount/Opening/HYSAOnboardingProvider';
import { saveNewGoal, type SavedGoal } from '~/screens/goals/SavingsOnboarding/saving/saveNewGoal';
import { buildAutomatedSavingsState } from '~/screens/goals/SavingsOnboarding/setupState';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { useFullModalScreens } from '../appModal/fullModalScreens';
import { HYSAOnboardingNavigator } from '../savingsAccount/HYSAOnboardingNavigator';
import { HYSAWithdrawalNavigator } from '../savingsAccount/HYSAWithdrawalNavigator';
import { FinancialGoalsDetailsNavigator } from './FinancialGoalsDetailsNavigator';
import { ModalFinancialGoalsSetupNavigator } from './FinancialGoalsSetupNavigator';
import { FinancialGoalsTransferNavigator } from './FinancialGoalsTransferNavigator';

// Starts the setups of goals and savings accounts at the terms, so that these tests can skip all
// questions.
jest.mock('~/screens/goals/SavingsOnboarding/routes/stepRoutes', () => ({
  // Jest moves `jest.mock` calls above the imports and lets their factories use outer names only
  // if these start with "mock", in upper or lower case. Renaming the Mock components would break
  // this.
  ChooseGoalTemplateScreen: () => <MockGoalTerms />,
}));
jest.mock('~/screens/savingsAccount/Positioning/HYSAVaporTest', () => ({
  HYSAVaporTest: () => <MockAccountTerms />,
}));
// Without a factory, the mocked function returns undefined until a test gives it a return value.
// Clearing the mocks between tests removes recorded calls but keeps such a return value.
jest.mock('~/screens/goals/SavingsOnboarding/saving/saveNewGoal');
jest.mock('~/screens/goals/Details/GoalDetail', () => ({
  GoalDetail: () => <MockGoal />,
}));
jest.mock('~/navigation/helpers/closeAppModal');
jest.mock('~/components/goals/showGoalsToast');

function MockGoal() {
  const navigation = useAppNavigation();
  // Both constants are declared further down, which works because this line runs only when the
  // component renders, after the whole module has been evaluated.
  const params = { goal, sourceAccount } as never;
  return (
    <Text onPress={() => navigation.navigate(Route.FinancialGoalsDetails_DeleteSurvey, params)}>
      Delete Goal
    </Text>
  );
}

function MockGoalTerms() {
  const navigation = useAppNavigation();
  const currentState = {
    creationModeDetail: { creationMode: 'create', goalTemplate: { id: 3, name: 'Vacation' } },
    step: 9,
    ...buildAutomatedSavingsState(),
  } as const;
  return (
    <Text
      onPress={() =>
        navigation.navigate(Route.FinancialGoalsOnboarding_FirstMilestoneUnlocked, { currentState })
      }
    >
      Agree
    </Text>
  );
}

function MockAccountTerms() {
  const navigation = useAppNavigation();
  const { updateData } = useHYSAOnboarding();
  const agree = () => {
    // Fills in what the skipped questions would have collected (500 cents are $5) before the next
    // page opens.
    updateData({ sourceAccountId: 'checking', initialFundingAmountCents: 500 });
    navigation.navigate(Route.HYSAOnboarding_CreatingSavingsPlan);
  };
  return <Text onPress={agree}>Agree</Text>;
}

/** A long timeout, because a screen's code is compiled when the screen first opens. */
const PATIENT = { timeout: 30_000 };

let pressBack: () => Promise<void>;

beforeEach(() => {
  // Two rows of the deposit test each expect exactly one call of `closeAppModal`. Without
  // clearing, the second row would also count the call of the first.
  jest.clearAllMocks();
  pressBack = watchBackButton();
});

const institution = {
  __typename: 'Institution',
  id: 'bank',
  name: 'Harbor',
  icon_url: null,
  light_color: null,
  primary_color: null,
  short_name: null,
};
const sourceAccount = {
  __typename: 'Account',
  id: 'checking',
  name: 'Checking',
  number: '4821',
  available_balance: 90_000,
  displayedBalance: 90_000,
  institution,
  masterAccount: { __typename: 'MasterAccount', id: 'connection', institution },
};
const account = {
  __typename: 'Account',
  id: 'savings',
  name: 'Savings',
  number: '1234',
  displayedBalance: 9000,
  available_balance: 9000,
  financialGoal: null,
  balanceHistoryFast: [],
  savingsPlan: {
    __typename: 'SavingsPlan',
    id: 'plan',
    category: 'save_money',
    paused: false,
    min_source_balance: 10_000,
    hasPendingDeposit: false,
    hasPendingWithdrawal: false,
    sumOfPendingDeposits: 0,
    sourceAccount,
    destinationAccount: null,
  },
};
/**
 * The 9000 cents saved here are the $90.00 that the deletion test waits for in its outcome.
 */
const goal = {
  __typename: 'FinancialGoal',
  id: 1,
  name: 'Trip',
  currentCentsSaved: 9000,
  totalCentsToSave: 50_000,
  desiredAchievedDate: null,
  isComplete: false,
  pausedAt: null,
  markedForClosureAt: null,
  createdAt: '2026-01-05T12:00:00Z',
  monthlySavings: { __typename: 'SavingsRange', minSavingsCents: 0, maxSavingsCents: 5000 },
  template: null,
  config: {
    __typename: 'AutomatedSavingsGoalConfig',
    riskTolerance: 'comfy',
    sourceAccount,
    destinationAccount: account,
  },
};
/**
 * The limits are in cents, so both deposits and withdrawals may range from $5 to $5,000. The
 * $40.00 that the tests type is 4000 cents and lies within them.
 */
const viewer = {
  __typename: 'User',
  id: 'me',
  hysa: {
    __typename: 'HYSA',
    manualDepositMinCents: 500,
    manualDepositMaxCents: 500_000,
    manualWithdrawalMinCents: 500,
    manualWithdrawalMaxCents: 500_000,
  },
  financialGoalFeature: {
    __typename: 'FinancialGoalFeature',
    estimatedWithdrawalAvailabilityDate: {
      __typename: 'WithdrawalAvailabilityEstimate',
      date: '2027-01-05',
    },
    isInWithdrawalBalanceImprovementsExperiment: false,
    goals: [goal],
  },
};
/**
 * The deposit test reuses the inner payload under the name `depositToSavingsPlan`, so a change to
 * its fields affects both directions of transfer.
 */
const sent = {
  withdrawFromSavingsPlan: {
    __typename: 'SavingsTransferPayload',
    clientMutationId: 'key',
    isRepeat: false,
    savingsPlan: null,
    transaction: {
      __typename: 'Transaction',
      id: 'row',
      _id: '1',
      estimatedArrivalDate: '2027-01-05',
    },
  },
};

/** Covers the flow with another page, as an open alert does, or removes that page. */
let cover: { show: () => void; hide: () => void };

/** Opens the flow above another page, so that there is a page to go back to. */
function over(Flow: ComponentType<never>) {
  // All pages share one route name, and their params decide what they show: `isCover` shows
  // nothing, `isFlow` shows the flow, and neither shows the page below. After the start the stack
  // is page below, flow; `cover.show()` makes it page below, flow, cover.
  return function Host(host: ScreenProps) {
    return host.route.params && 'isCover' in host.route.params ? null : <Page {...host} />;
  };

  function Page({ route, navigation }: ScreenProps) {
    const isFlow = Boolean(route.params && 'isFlow' in route.params);
    useEffect(() => {
      // Pushes explicitly, because navigating to the name of the current page would change that
      // page's params instead of adding a page.
      const push = (params: object) =>
        navigation.dispatch({ type: 'PUSH', payload: { name: route.name, params } });
      // The page below pushes the flow as soon as it mounts, passing on the test's own params. The
      // added `isFlow` keeps the new page from pushing yet another one.
      if (!isFlow) return push({ ...route.params, isFlow: true });
      // `hide` simply pops one page, so it must follow a `show`. Called on its own, it would
      // remove the flow.
      cover = {
        show: () => push({ isCover: true }),
        hide: () => navigation.dispatch({ type: 'POP', payload: { count: 1 } }),
      };
    }, [isFlow, navigation, route]);
    const Content = Flow as ComponentType<object>;
    return isFlow ? <Content {...{ route, navigation }} /> : <Text>The page below</Text>;
  }
}

// The two flows name the account differently in their params and end with different texts, but
// both send `WithdrawFromSavingsPlan`, so one test body fits both.
test.each([
  [
    'a goal',
    FinancialGoalsTransferNavigator,
    { type: 'withdraw', accountId: 'savings' },
    /^Your money should arrive/,
  ],
  [
    'the savings account',
    HYSAWithdrawalNavigator,
    { accountNodeId: 'savings' },
    'Your Funds Are On The Way',
  ],
])(
  'a withdrawal from %s can’t be interrupted or repeated with the back button',
  async (_, Flow, params, confirmation) => {
    // Stays pending until `resolve` is called, which holds the withdrawal in its sending state
    // during the first press.
    const { promise: answer, resolve } = Promise.withResolvers<object>();
    const api: ApiAnswers = {
      GoalWithdrawalScreen: { viewer, account },
      HYSAWithdrawalAmountScreen: { viewer, account },
      WithdrawFromSavingsPlan: () => answer,
    };
    const { service } = await renderScreen(over(Flow), { route: Route.AppModal_Main, params, api });
    await fireEvent.changeText(await screen.findByPlaceholderText(/^\$0/, {}, PATIENT), '$40.00');
    await fireEvent.press(screen.getByText('Transfer'));

    // The request is unanswered here, so the press must have no effect. The amount field, found by
    // its placeholder, serves as the sign that the form is still showing.
    await pressBack();
    expect(screen.getByPlaceholderText(/^\$0/)).toBeTruthy();

    await act(async () => resolve(sent));
    await screen.findByText(confirmation, {}, PATIENT);
    await pressBack();
    // Includes hidden elements because a form that remains in the stack under another page counts
    // as hidden. A plain query would miss it, although the user could still return to it and send
    // the money again.
    expect(screen.queryByPlaceholderText(/^\$0/, { includeHiddenElements: true })).toBeNull();
    expect(screen.getByText('The page below')).toBeTruthy();
    expect(service.requestsOf('WithdrawFromSavingsPlan')).toHaveLength(1);
  },
  90_000,
);

// The texts in each row are the one shown while the creation is pending and the one shown once it
// has succeeded.
test.each([
  [
    'a goal',
    ModalFinancialGoalsSetupNavigator,
    { mode: 'createNewGoal', entryPoint: 'Debug' },
    'Finalizing your goal',
    'First milestone unlocked!',
  ],
  [
    'the savings account',
    HYSAOnboardingNavigator,
    { cohort: 'any' },
    'Creating your account',
    'Congrats there!',
  ],
])(
  'the back button neither interrupts the creation of %s nor returns to the terms afterwards',
  async (_, Flow, params, waiting, confirmation) => {
    const { promise: answer, resolve } = Promise.withResolvers<void>();
    // A goal is created through the mocked `saveNewGoal`, a savings account through the
    // `CreateHYSA` request. Both wait for the same `answer`, so a single `resolve()` completes
    // whichever one the row uses.
    jest.mocked(saveNewGoal).mockReturnValue(answer.then(() => ({ isRepeat: false }) as SavedGoal));
    const created = {
      createHYSA: {
        __typename: 'CreateHYSAPayload',
        isRepeat: false,
        savingsPlan: { __typename: 'SavingsPlan', id: 'plan' },
      },
    };
    await renderScreen(over(Flow), {
      route: Route.AppModal_Main,
      params,
      api: { CreateHYSA: () => answer.then(() => created) },
    });
    await fireEvent.press(await screen.findByText('Agree', {}, PATIENT));
    await screen.findByText(waiting, {}, PATIENT);

    await pressBack();
    expect(screen.getByText(waiting)).toBeTruthy();

    await act(async () => resolve());
    await screen.findByText(confirmation, {}, PATIENT);
    await pressBack();
    // The terms must be gone from the stack, not merely covered by the confirmation, or a later
    // press could lead back to them and start a second creation.
    expect(screen.queryByText('Agree', { includeHiddenElements: true })).toBeNull();
  },
  90_000,
);

/** Returns a modal page as the app renders it, including its listener for the back button. */
const modalPage = (name: Route) =>
  function ModalPage(props: object) {
    // Calls a hook, so the lookup has to happen while the page renders. A route that is not in the
    // list fails right here, since destructuring undefined throws.
    const { component } = useFullModalScreens().find(({ route }) => route === name)!;
    const Content = component as ComponentType<object>;
    return <Content {...props} />;
  };

/**
 * The deposit test resolves its first answer with this error rather than rejecting the promise, so
 * the error itself is the scripted answer.
 */
const FAILURE = Object.assign(new Error('Internal error'), { name: 'INTERNAL_SERVER_ERROR' });

/**
 * Reads the buttons from the params of the opened page instead of from the screen, so tests can
 * call `onPress` directly. It waits for exactly one opened page and therefore suits only the first
 * one after a render.
 */
async function buttonsOfAlert(opened: { params?: unknown }[]) {
  await waitFor(() => expect(opened).toHaveLength(1), PATIENT);
  return (opened[0]!.params as AlertParams).buttons!;
}

const PROMPT = Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction;

// The last column tells how a row proceeds. With true, the test types an amount and the flow
// finishes by calling `closeAppModal`; with false, the amount is part of the button, and a success
// page follows.
test.each([
  [
    'a goal',
    FinancialGoalsTransferNavigator,
    { type: 'deposit', accountId: 'savings' },
    'Transfer',
    true,
  ],
  [
    'the savings account',
    modalPage(Route.AppModal_HYSAAddMoney),
    { accountNodeId: 'savings' },
    'Transfer',
    true,
  ],
  [
    'a goal after a paycheck',
    modalPage(PROMPT),
    { transactionId: 'pay', promptCategory: 'paycheck' },
    'Deposit $5',
    false,
  ],
])(
  'the back button can’t interrupt a deposit to %s, even if the deposit is repeated after a failure',
  async (_, Flow, params, button, closes) => {
    // One answer for each attempt, so that the failure and the repeat can be timed separately.
    const [first, second] = [Promise.withResolvers<object>(), Promise.withResolvers<object>()];
    const transaction = {
      __typename: 'Transaction',
      id: 'pay',
      amount: -9,
      name: 'Pay',
      shortName: 'Pay',
    };
    const { service, opened } = await renderScreen(over(Flow), {
      route: Route.AppModal_Main,
      params,
      api: {
        GoalTransfer: { viewer, account },
        HYSAAddMoneyScreen: { viewer, account },
        PromptDepositBasedOnTransaction: { viewer, transaction },
        DepositToSavingsPlan: () => first.promise,
      },
    });
    // The pattern covers the headings of all three flows, so one check works for every row.
    const isOpen = () => screen.queryByText(/^(To Savings|Put a little)/) !== null;
    await screen.findByText(button, {}, PATIENT);
    if (closes) await fireEvent.changeText(screen.getByPlaceholderText(/^\$0/), '$40.00');
    await fireEvent.press(screen.getByText(button));
    await pressBack();
    expect(isOpen()).toBe(true);

    await act(async () => first.resolve(FAILURE));
    const [tryAgain] = await buttonsOfAlert(opened);
    // Must come before the repeat starts. The first promise has already settled with the failure,
    // so a repeat that still used it would fail at once.
    service.answer({ DepositToSavingsPlan: () => second.promise });
    // Repeats the deposit while another page covers the flow, as happens when the user presses a
    // button of an open alert. Once the cover is gone, the flow must block the back button even
    // though the request began while it was covered.
    await act(async () => cover.show());
    await act(async () => void tryAgain!.onPress!());
    await act(async () => cover.hide());
    await pressBack();
    expect(isOpen()).toBe(true);

    await act(async () => second.resolve({ depositToSavingsPlan: sent.withdrawFromSavingsPlan }));
    if (closes) {
      // `closeAppModal` is mocked and closes nothing, so the call itself is the evidence that the
      // flow has finished.
      await waitFor(() => expect(closeAppModal).toHaveBeenCalledTimes(1), PATIENT);
    } else {
      await screen.findByText('Great job saving!', {}, PATIENT);
      await pressBack();
      expect(screen.getByText('The page below')).toBeTruthy();
    }
    // The second request must equal the first in everything that was recorded, and there must be
    // no third.
    const [one, two, ...more] = service.requestsOf('DepositToSavingsPlan');
    expect([two, more]).toEqual([one, []]);
  },
  90_000,
);

test('the back button does not close a goal’s pages until the goal’s deletion is complete', async () => {
  const { promise: answer, resolve } = Promise.withResolvers<object>();
  const { service } = await renderScreen(over(FinancialGoalsDetailsNavigator), {
    route: Route.AppModal_Main,
    params: { mode: 'details', goalId: 1, accountId: 'savings' },
    api: { TryCloseFinancialGoalAndSubmitSurvey: () => answer },
  });
  await fireEvent.press(await screen.findByText('Delete Goal', {}, PATIENT));
  // Choosing a reason is the last press before the answer arrives, so no further confirmation
  // stands between it and the deletion request.
  await fireEvent.press(await screen.findByText('Savings goal reached', {}, PATIENT));
  await pressBack();
  expect(screen.getByText('Tell us why you want to delete your goal')).toBeTruthy();

  // The answer lists no goals any more, yet the outcome must still show the amount that the
  // deleted goal held.
  await act(async () =>
    resolve({
      tryCloseFinancialGoalAndSubmitSurvey: {
        __typename: 'FinancialGoalsPayload',
        financialGoalFeature: { __typename: 'FinancialGoalFeature', goals: [] },
      },
    }),
  );
  await screen.findByText('Withdrawal of $90.00', {}, PATIENT);
  await pressBack();
  expect(screen.getByText('The page below')).toBeTruthy();
  expect(service.requestsOf('TryCloseFinancialGoalAndSubmitSurvey')).toHaveLength(1);
}, 90_000);

test('a user who goes back while the savings account is being closed still sees the outcome', async () => {
  const { promise: answer, resolve } = Promise.withResolvers<object>();
  // This first render shows nothing and exists only to capture the params that `askToCloseAccount`
  // passes to its alert. The second render then shows the real alert with those params, including
  // the callbacks of its buttons.
  const { opened, unmount } = await renderScreen(() => null, { route: Route.AppModal_Main });
  askToCloseAccount('plan');
  await buttonsOfAlert(opened);
  await unmount();
  await renderScreen(over(Alert), {
    route: Route.AppModal_Alert,
    params: opened[0]!.params as object,
    api: { CloseSavingsPlan: () => answer },
  });
  await fireEvent.press(await screen.findByText('Yes, Close Account', {}, PATIENT));
  // Unlike in the other tests, this press may leave the page while the request is pending. The
  // request must carry on without the alert.
  await pressBack();
  expect(screen.getByText('The page below')).toBeTruthy();

  const savingsPlan = { __typename: 'SavingsPlan', id: 'plan', isClosing: false };
  await act(async () =>
    resolve({ closeSavingsPlan: { __typename: 'SavingsPlanPayload', savingsPlan } }),
  );
  // With the alert gone, the toast is the only place where the user learns the outcome, so its
  // exact content is checked.
  await waitFor(
    () =>
      expect(showGoalsToast).toHaveBeenCalledWith({
        variant: 'success',
        description: 'Your account has been closed.',
      }),
    PATIENT,
  );
}, 90_000);
