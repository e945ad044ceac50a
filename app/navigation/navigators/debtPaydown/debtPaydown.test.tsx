/*
 * Checks the debt paydown setup, plan and progress screens through their visible text, buttons and
 * accessibility labels, while a fake service answers their GraphQL operations. A test hands
 * `renderScreen` a map from operation name to answer, mostly built by `household`, and gets back
 * `service`, whose answers it can replace midway, and `opened`, the list of alerts and screens
 * that were requested. `alertIn` takes the newest item off that list; the test then calls its
 * button callbacks or passes its params to a second render. The session client and the app state
 * outlive a render, so tests that switch to demo mode also switch back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime, Interval } from 'luxon';
import { getDefaultStore } from 'jotai';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { DebtPaydownAccountTransactions } from '~/screens/debtPaydown/plan/DebtPaydownAccountTransactions';
import { DebtPaydownPlanMyPlan } from '~/screens/debtPaydown/plan/DebtPaydownPlanMyPlan';
import { DebtPaydownPlanProgress } from '~/screens/debtPaydown/plan/DebtPaydownPlanProgress';
import { DebtPaydownAccountUpdateOptionSheet } from '~/screens/debtPaydown/plan/DebtPaydownAccountUpdateOptionSheet';
import { DebtPaydownPlanMonthSelector } from '~/screens/debtPaydown/plan/months/DebtPaydownPlanMonthSelector';
import { DebtPaydownPlanView } from '~/screens/debtPaydown/plan/DebtPaydownPlanView';
import { DebtPaydownPlanViewNavigator } from '~/screens/debtPaydown/plan/DebtPaydownPlanViewNavigator';
import { resetSetUp } from '~/screens/debtPaydown/shared/debtPaydownPlanOnboarding';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { setUserHasDebtPaydownPlan } from '~/state/slices/appState/setUserHasDebtPaydownPlan';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { DebtPaydownOnboardingNavigator } from './DebtPaydownOnboardingNavigator';

// Jest hoists these calls above the imports, so the screens already receive the mocks when they
// load. The two navigation helpers become empty mocks: closing the modal or going to the home
// stack changes nothing on screen and shows up as a recorded call.
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
jest.mock('~/navigation/helpers/closeAppModal');
jest.mock('~/navigation/helpers/navigate');
jest.mock('~/state/slices/masterAccountPolling/beginPolling');
// Long enough for several `SLOW` waits in one test. With Jest's default limit of five seconds, a
// test would be cut off before a single such wait could report what it was looking for.
jest.setTimeout(90_000);

const SET_UP = Route.AppModal_DebtPaydownPlan_Onboarding;
const PLAN = Route.HomeStack_DebtManagerPaydownPlan;
const SLOW = { timeout: 15_000 };
/**
 * Computed once when the module loads and shared by fixtures and expectations, so both sides mean
 * the same month.
 */
const monthStart = DateTime.local().startOf('month').toISODate();

/**
 * Gives each answer the same user id. The given fields are spread last, so they could also replace
 * the type name or the id.
 */
const viewer = (fields: object = {}) => ({ viewer: { __typename: 'User', id: 'me', ...fields } });
const cohort = (slug: string) => ({ __typename: 'Cohort', slug });
/**
 * A mutation's answer sits under the mutation's own field name, hence the computed key:
 * `done('updateDebtPaydownPlan')` gives an object whose one key is `updateDebtPaydownPlan`.
 */
const done = (field: string) => ({
  [field]: { __typename: 'DebtPaydownPlanPayload', ...viewer() },
});

/**
 * The id equals the name, which lets expectations refer to a card as 'Big' or 'Small'. The minimum
 * payment is in cents, so the default of 3500 is $35.
 */
const card = (name: string, currentBalance: number, minimumPaymentAmountCents = 3500) => ({
  __typename: 'Account',
  id: name,
  name,
  number: '1234',
  currentBalance,
  institution: {
    __typename: 'Institution',
    id: 'bank',
    name: 'Harbor',
    short_name: 'Harbor',
    icon_url: null,
    light_color: null,
    primary_color: null,
  },
  liabilityDetails: null,
  liabilityMinimumPayment: {
    __typename: 'LiabilityMinimumPayment',
    minimumPaymentAmountCents,
  },
});
/**
 * The order matters twice: `monthOf` turns it into the payoff order, and it differs from the order
 * by balance, so a list that merely kept it would fail the sorting check in the setup test.
 */
const CARDS = [card('Big', 90_000, 4000), card('Empty', 0), card('Small', 20_000)];
const accountsOf = (cards: typeof CARDS) =>
  viewer({
    accounts: {
      __typename: 'AccountConnection',
      edges: cards.map((node) => ({ __typename: 'AccountEdge', node })),
    },
  });
const accounts = accountsOf(CARDS);

/**
 * Describes a month in which each card has a commitment of $100, an obligation of $105 and `paid`
 * cents paid. With the default of 4000, 10,500 - 4000 leaves 6500 cents, the $65 per card that
 * later tests look for. The original total uses 9900 per card instead of 10,000, so a screen that
 * shows it can be told apart from one that adds up the cards.
 */
const monthOf = (cards: typeof CARDS, paid = 4000) =>
  viewer({
    debtPaydownMonthlyDetails: {
      __typename: 'DebtPaydownMonthlyDetails',
      planId: 'plan',
      monthStart,
      planCreatedAt: '2020-01-01T00:00:00Z',
      oldestDebitDate: '2020-01-01',
      totalCommitmentCents: 10_000 * cards.length,
      totalOriginalCommitmentCents: 9900 * cards.length,
      totalObligationCents: 10_500 * cards.length,
      totalPaidCappedCents: paid * cards.length,
      accounts: cards
        .map((account, payoffOrder) => ({
          __typename: 'DebtPaydownMonthlyAccountDetail',
          id: `entry ${account.id}`,
          account,
          payoffOrder,
          isPriority: Number(payoffOrder === 0),
          monthlyCommitmentCents: 10_000,
          originalCommitmentCents: 10_000,
          monthlyObligationCents: 10_500,
          paidCappedThisMonthCents: paid,
          leftToPayCents: 10_500 - paid,
          spendThisMonthCents: 500,
        }))
        .toReversed(),
    },
  });

/**
 * Answers for a user who has cards but has not finished the setup. `planCards` changes just the
 * cards in the plan's month, while the account lists keep all of `CARDS`. Creating a plan fails
 * until a test supplies another answer; updating and deleting succeed unless a test overrides
 * them.
 */
const household = (explanation = 'off', planCards = CARDS) => ({
  IsDebtPaydownSetup: viewer({ debtPaydownMonthlyDetails: null }),
  DebtPaydownConfirmCardAccounts: accounts,
  DebtPaydownCollectCardDataLiabilities: accounts,
  DebtPaydownPlanViewMonth: monthOf(planCards),
  DebtPaydownPlanView: viewer({
    debtPaydownHistoricalProgress: [
      {
        __typename: 'DebtPaydownHistoricalProgressMonth',
        planId: 'plan',
        monthStart,
        ringPercent: 0.38,
      },
    ],
  }),
  DebtPaydownFeedbackExperiment: viewer({
    debtPaydownPlanInlineFeedback: cohort('debt-paydown-plan-inline-feedback_on'),
  }),
  DebtPaydownAnimatedExplainScreens: viewer({
    experiment: cohort(`debt-paydown-animated-explain-screens_${explanation}`),
  }),
  EnrollInLiabilityEntitlement: {
    enrollInLiabilityEntitlement: {
      __typename: 'EnrollInLiabilityEntitlementPayload',
      clientMutationId: null,
    },
  },
  CreateDebtPaydownPlan: new Error('Not now'),
  UpdateDebtPaydownPlan: done('updateDebtPaydownPlan'),
  DeleteDebtPaydownPlan: done('deleteDebtPaydownPlan'),
});

/**
 * Rejects if the text matches more than one element, so a passing call also shows that the text is
 * unique on screen. It resolves to the element, which callers can press.
 */
const see = (text: string | RegExp) => screen.findByText(text, {}, SLOW);
/**
 * Waits for a button that is neither disabled nor busy. Firing the event at a disabled button
 * would do nothing, and the test would fail later at a less obvious place.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false, busy: false }, SLOW));
/**
 * Replaces the whole content of the field, as `changeText` carries the complete new text. It needs
 * exactly one goal field to be found.
 */
const typeGoal = async (text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText('Enter here...', {}, SLOW), text);

/**
 * Removes the item it returns. A second call thus waits for something new, and a later check that
 * `opened` is empty means that nothing followed. It also serves for opened screens and sheets,
 * whose params the caller casts.
 */
async function alertIn(opened: { params?: unknown }[]): Promise<AlertParams> {
  await waitFor(() => expect(opened).not.toEqual([]), SLOW);
  return opened.pop()!.params as AlertParams;
}

/**
 * An entry of the `accounts` input as the mutations send it, with the amount in cents.
 */
const goal = (accountNodeId: string, monthlyAmount: number, priorityOrder: number) => ({
  accountNodeId,
  monthlyAmount,
  priorityOrder,
});

// Clears recorded calls but keeps mock implementations. The setup's state lives in jotai's default
// store, which is shared by the tests here, so without the reset one test's selected cards and
// goals could leak into the next.
beforeEach(() => {
  jest.clearAllMocks();
  getDefaultStore().set(resetSetUp);
});

// The experiment's cohort decides which explanations follow the review: three pages with a
// Continue button when off, five when on. The page that ends the setup with Done comes after these
// and is in neither list.
test.each([
  ['off', [/^Here's an example/, /^Pay your monthly goal/, /^Try not to spend/]],
  [
    'on',
    [
      /^Here's how it works/,
      /^Your ring represents/,
      /^Make credit card payments/,
      /^New spending/,
      /^Pay back additional/,
    ],
  ],
])(
  'the user can set up a debt plan, even if saving fails at first (animations %s)',
  async (variant, explanations) => {
    const { service, opened } = await renderScreen(DebtPaydownOnboardingNavigator, {
      route: SET_UP,
      api: household(variant),
    });
    await press('Continue');
    // The label says "Select", so the card without a balance starts out unselected. Waiting for it
    // also makes sure the list has loaded before the synchronous queries below.
    await screen.findByLabelText('Select account Empty', {}, SLOW);
    // The cards appear by rising balance, 0, 20,000 and 90,000, and not in the order in which the
    // service sent them.
    const listed = screen.getAllByText(/^(Big|Empty|Small)\b/);
    expect(listed.map(({ props }) => props['children'] as string)).toEqual([
      'Empty',
      'Small',
      'Big',
    ]);
    // The label switches with the selection, so the second name is found only if the first press
    // worked. Empty ends up unselected again, which leaves Small and Big for the plan.
    for (const name of ['Select account Empty', 'Deselect account Empty'])
      await fireEvent.press(screen.getByLabelText(name));
    await press('Continue');

    await see(/^In what order/);
    // The accessibility action reorders the cards without a drag gesture. Big ends up first, which
    // the request at the end confirms with a `priorityOrder` of 0.
    await fireEvent(screen.getByRole('adjustable', { name: 'Big' }), 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    });
    await press('Continue');

    // Big's minimum of 4000 cents. An empty goal does not yet count as below the minimum, but
    // Continue refuses it with a message.
    await see('Minimum due: $40.00');
    expect(screen.queryByText(/^This goal is below the minimum due/)).toBeNull();
    expect(screen.getAllByText(/^Since this is your top priority/)).toHaveLength(1);
    await press('Continue');
    await see('Enter a monthly goal');
    // Jumps ahead to Small while Big still has no goal. After Small gets its $35, Continue leads
    // back to Big, which is why the next amount typed, $1,250, is Big's.
    const dots = screen.getByRole('adjustable', { name: 'Cards in your plan' });
    await fireEvent(dots, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
    await typeGoal('$35');
    await press('Continue');
    await typeGoal('$1,250');
    await press('Continue');
    // Small's minimum is also $35, so this covers the boundary: a goal equal to the minimum gives
    // no warning. The total is 1,250 + 35 = $1,285.
    await typeGoal('$35');
    await see('Total card payments: $1,285 / mo');
    expect(screen.queryByText(/^This goal is below the minimum due/)).toBeNull();
    // One dollar is below the minimum, and the total drops to 1,250 + 1 = $1,251. The warning does
    // not block: Continue still leads to the review.
    await typeGoal('$1');
    await see(/^This goal is below the minimum due/);
    await see('Total card payments: $1,251 / mo');
    await press('Continue');

    await see('Review your pay down plan');
    // Editing from the review opens Small's goal with the typed amount still in place, and
    // Continue returns to the review, whose heading the loop below expects first.
    await fireEvent.press(screen.getByLabelText('Edit monthly payment for Small'));
    await screen.findByDisplayValue('$1', {}, SLOW);
    await press('Continue');
    for (const heading of ['Review your pay down plan', ...explanations]) {
      await see(heading);
      await press('Continue');
    }
    // `household` answers the creation with an error. The modal has to stay open so that the input
    // is kept for another attempt.
    await press('Done');
    expect(await alertIn(opened)).toMatchObject({ title: 'Unable to create plan' });
    expect(closeAppModal).not.toHaveBeenCalled();

    // Replaces the answer to this one operation. Pressing Done again then sends the same plan
    // without repeating a step.
    service.answer({ CreateDebtPaydownPlan: done('createDebtPaydownPlan') });
    await press('Done');
    await waitFor(() => expect(closeAppModal).toHaveBeenCalledWith(SET_UP, expect.any(String)));
    expect(navigateHomeStack).toHaveBeenCalledWith(PLAN, expect.anything());
    expect(getStore().getState().appState.userHasDebtPaydownPlan).toBe(true);
    // The failed attempt was recorded too, so the last request is the one that succeeded.
    // `toMatchObject` compares the length of arrays, so Empty would make this fail if it were
    // sent. The amounts are in cents: $1,250 becomes 125,000 and $1 becomes 100.
    expect(service.requestsOf('CreateDebtPaydownPlan').at(-1)!.variables.input).toMatchObject({
      accounts: [goal('Big', 125_000, 0), goal('Small', 100, 1)],
    });
  },
);

test('if a partner has already created a debt plan, the plan opens instead of the setup', async () => {
  // An existing month in the answer to `IsDebtPaydownSetup` is what marks the plan as created. The
  // entry point must arrive at the plan's route unchanged.
  await renderScreen(DebtPaydownOnboardingNavigator, {
    route: SET_UP,
    params: { entryPoint: 'More Tab' },
    api: { ...household(), IsDebtPaydownSetup: monthOf(CARDS) },
  });
  await waitFor(() => expect(closeAppModal).toHaveBeenCalledWith(SET_UP, expect.any(String)));
  expect(navigateHomeStack).toHaveBeenCalledWith(PLAN, { entryPoint: 'More Tab' });
  expect(screen.queryByText(/^Say goodbye/)).toBeNull();
});

// Both cases have an empty list of accounts; the bank's `metaStatus` alone selects the
// explanation.
test.each([
  ['ok', /^We found no credit cards/],
  ['waiting', /^Once your bank is done/],
])(
  'a user without credit cards, whose bank has the status %s, sees why none are listed',
  async (state, text) => {
    const masterAccounts = { edges: [{ node: { metaStatus: state } }] };
    const { opened, service } = await renderScreen(DebtPaydownOnboardingNavigator, {
      route: SET_UP,
      api: {
        ...household(),
        CanLinkBankAccount: viewer({ canLinkBankAccount: { allowed: true } }),
        DebtPaydownConfirmCardAccounts: viewer({ accounts: { edges: [] }, masterAccounts }),
      },
    });
    await press('Continue');
    await see(text);
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await press('Add credit cards');
    await waitFor(() => expect(opened).toHaveLength(1));
    // The answers must change before `onSuccess` runs, because the callback makes the list load
    // again. Big then appears already selected, with no restart of the setup.
    service.answer(household());
    await act(async () => (opened[0]!.params as { onSuccess: () => void }).onSuccess());
    expect(await screen.findByLabelText('Deselect account Big', {}, SLOW)).toBeTruthy();
  },
);

test('in the setup of a debt plan, Android’s back button asks for confirmation, except on the first step', async () => {
  const pressBack = watchBackButton();
  const { opened } = await renderScreen(DebtPaydownOnboardingNavigator, {
    route: SET_UP,
    api: household(),
  });
  await press('Continue');
  await see('Select all that apply.');
  await pressBack();
  // Taking the question off the list matters for the end of this test, where an empty `opened`
  // shows that the second back press asked nothing.
  const question = await alertIn(opened);
  expect(screen.getByText('Select all that apply.')).toBeTruthy();

  // The first button is the one that confirms; it returns to the first step and does not close the
  // modal.
  await act(async () => question.buttons![0]!.onPress!());
  await see(/^Say goodbye/);
  // The first step has no input that could be lost, so the modal closes without asking for
  // confirmation.
  await pressBack();
  expect(closeAppModal).toHaveBeenCalledWith(SET_UP, expect.any(String));
  expect(opened).toEqual([]);
});

test('a new payment goal for one credit card is sent with the goals of the plan’s other cards', async () => {
  // The first render is there to obtain the params that the plan page passes to the editor. The
  // second render uses them as they are, so both sides of the handover are covered.
  const plan = await renderScreen(DebtPaydownPlanMyPlan, { route: PLAN, api: household() });
  const edit = await screen.findByLabelText('Edit monthly payment for Small', {}, SLOW);
  expect(screen.getAllByText('$100')).toHaveLength(CARDS.length);
  const listed = screen.getAllByLabelText(/^Edit monthly payment for/);
  // The service sends the cards reversed, so this order proves that the page sorts by
  // `payoffOrder`.
  expect(listed.map(({ props }) => props['accessibilityLabel'] as string)).toEqual(
    CARDS.map(({ name }) => `Edit monthly payment for ${name}`),
  );
  await fireEvent.press(edit);
  // Three times 9900 cents. The sum of the cards' own goals would be $300, so the figure comes
  // from the plan's original total.
  await see('Total card payments: $297 / mo');
  const params = await alertIn(plan.opened);
  await plan.unmount();

  const { service, opened } = await renderScreen(DebtPaydownOnboardingNavigator, {
    route: SET_UP,
    params,
    api: { ...household(), UpdateDebtPaydownPlan: new Error('Not now') },
  });
  await typeGoal('$75');
  await press('Continue');
  // After a failed update the editor stays open with the new goal, and pressing Continue again is
  // enough to retry.
  expect(await alertIn(opened)).toMatchObject({ title: 'Unable to update plan' });
  expect(closeAppModal).not.toHaveBeenCalled();
  service.answer(household());
  await press('Continue');
  await waitFor(() => expect(closeAppModal).toHaveBeenCalledWith(SET_UP, expect.any(String)));
  // Index 0 is the attempt that failed. The edited card changes to 7500 cents, and the others are
  // sent along with their current goals. The array follows the order in which the service listed
  // the cards, so the priority is carried by `priorityOrder` and not by position.
  expect(service.requestsOf('UpdateDebtPaydownPlan')[0]!.variables.input).toMatchObject({
    debtPaydownPlanId: 'plan',
    accounts: [goal('Small', 7500, 2), goal('Empty', 10_000, 1), goal('Big', 10_000, 0)],
  });
});

test('a debt plan’s list of card transactions includes payments, but no purchases from before the plan', async () => {
  // A positive amount is a purchase and a negative one a payment.
  const entry = (shortName: string, amount: number, date: string) => ({
    node: { id: shortName, shortName, amount, date },
  });
  // The range covers the month, while `oldestDebitDate` sets the first day from which purchases
  // count.
  const month = {
    accountId: 'Big',
    label: 'Big',
    value: '$900',
    institution: null,
    analytics: {} as never,
    dateRange: Interval.fromISO('2026-02-01/2026-02-27'),
    oldestDebitDate: DateTime.fromISO('2026-02-10'),
  };
  const { service } = await renderScreen(() => <DebtPaydownAccountTransactions {...month} />, {
    route: Route.AppModal_DebtPaydownAccountTransactions,
    api: {
      TransactionsModalLayoutScreen: {
        viewer: {
          transactions: {
            edges: [
              entry('Shoes', 4500, '2026-02-10'),
              entry('Lamp', 2500, '2026-02-09'),
              entry('Payment', -10_000, '2026-02-02'),
            ],
          },
        },
      },
    },
  });
  // Shoes falls exactly on the oldest debit date and stays; Lamp, one day earlier, is hidden. The
  // payment is older than both but stays, since the limit applies to purchases.
  await see('Shoes');
  expect(screen.getByText('Payment')).toBeTruthy();
  expect(screen.queryByText('Lamp')).toBeNull();
  // The upper bound is exclusive, so a range that ends on the 27th is requested as before the
  // 28th. Otherwise transactions of the last day would be missing.
  expect(service.requestsOf('TransactionsModalLayoutScreen')[0]!.variables).toMatchObject({
    accountIds: ['Big'],
    gteDate: '2026-02-01',
    ltDate: '2026-02-28',
  });
});

test('the month selector of a debt plan continues into the next year and shows that year’s number', async () => {
  const tile = (month: number, year: number) => ({ month, year, percentComplete: 40 });
  await renderScreen(
    () => (
      <DebtPaydownPlanMonthSelector
        months={[tile(11, 2026), tile(12, 2026)]}
        selected={tile(12, 2026)}
        fetching={false}
        setSelected={jest.fn()}
      />
    ),
    { route: PLAN },
  );
  // Matches each non-empty text in render order. After the last given month come three more, and
  // the year stands before January, where it changes.
  const texts = screen.getAllByText(/./).map(({ children }) => children[0]);
  expect(texts).toEqual(['Nov', 'Dec', '2027', 'Jan', 'Feb', 'Mar']);
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Dec');
});

test('swiping over the months of a debt plan does not switch to another tab', async () => {
  await renderScreen(() => <DebtPaydownPlanViewNavigator goHome={jest.fn()} />, {
    route: PLAN,
    api: household(),
  });
  const plan = await screen.findByRole('tab', { name: 'My plan' }, SLOW);
  // No swipe is simulated. The check reads `scrollEnabled` on the native pager: off while the
  // progress tab with its months is showing, on once the other tab is selected.
  const [pager] = screen.container.queryAll(({ type }) => type === 'RNCViewPager');
  expect(pager).toHaveProp('scrollEnabled', false);
  await fireEvent.press(plan);
  expect(pager).toHaveProp('scrollEnabled', true);
});

test('a debt plan disappears only after the service has accepted its deletion', async () => {
  const goHome = jest.fn();
  getStore();
  setUserHasDebtPaydownPlan(true);
  const { service, opened } = await renderScreen(() => <DebtPaydownPlanMyPlan goHome={goHome} />, {
    route: PLAN,
    api: { ...household(), DeleteDebtPaydownPlan: new Error('Not now') },
  });
  await fireEvent.press(await see('Delete plan'));
  const question = await alertIn(opened);
  // Keeps using the same question after it has left the list, so the deletion can be confirmed
  // three times: with a failing service, in demo mode and with success.
  const confirm = () => act(async () => question.buttons![0]!.onPress!());
  await confirm();
  expect(await alertIn(opened)).toMatchObject({ title: 'Error' });
  expect(goHome).not.toHaveBeenCalled();
  const hasPlan = () => getStore().getState().appState.userHasDebtPaydownPlan;
  expect(hasPlan()).toBe(true);

  // Switches the session to demo mode. The deletion is then refused with its own alert, and the
  // plan's flag stays set.
  createClientForSessionCacheKey('demo', true);
  await confirm();
  expect(await alertIn(opened)).toMatchObject({ title: 'Please exit Demo Mode' });
  expect(goHome).not.toHaveBeenCalled();
  expect(hasPlan()).toBe(true);

  // Leaves demo mode, for the last attempt here and for the tests that follow.
  createClientForSessionCacheKey('own', false);
  service.answer(household());
  await confirm();
  // Counts over all three attempts, so the two refused ones did not navigate.
  expect(goHome).toHaveBeenCalledTimes(1);
  expect(hasPlan()).toBe(false);
  expect(service.requestsOf('DeleteDebtPaydownPlan').at(-1)!.variables.input).toMatchObject({
    planId: 'plan',
  });
});

test('the editor of a debt plan reflects changes that were made to the plan on another phone', async () => {
  const plan = await renderScreen(DebtPaydownPlanMyPlan, { route: PLAN, api: household() });
  await fireEvent.press(await screen.findByLabelText('Edit monthly payment for Small', {}, SLOW));
  await press('Edit plan');
  // Both presses are left in the list on purpose of order: the params for one card come first,
  // those for the whole plan second. Neither press makes the plan page load its month again.
  await waitFor(() => expect(plan.opened).toHaveLength(2));
  expect(plan.service.requestsOf('DebtPaydownPlanViewMonth')).toHaveLength(1);
  await plan.unmount();

  const [card, all] = plan.opened.map(({ params }) => params as object);
  // Combines params taken from the old plan with a service that already has the changed one, as if
  // another phone had edited it in between.
  const open = (params: object, cards: typeof CARDS) =>
    renderScreen(DebtPaydownOnboardingNavigator, {
      route: SET_UP,
      params,
      api: household('off', cards),
    });
  // Only Big is left in the plan. Empty was part of it when the params were made but is now
  // unselected, so the selection follows the newly loaded plan.
  const edit = await open(all!, [CARDS[0]!]);
  await screen.findByLabelText('Deselect account Big', {}, SLOW);
  expect(screen.getByLabelText('Select account Empty')).toBeTruthy();
  await edit.unmount();
  // The plan has no cards left, so the editor stays open and lets the user choose some.
  const empty = await open(all!, []);
  // Big is selected although the plan is empty, just as in a new setup.
  await screen.findByLabelText('Deselect account Big', {}, SLOW);
  await empty.unmount();
  // The credit card to edit is no longer part of the plan, so the editor closes.
  jest.mocked(closeAppModal).mockClear();
  // These params name Small, while the plan now contains Big alone.
  await open(card!, [CARDS[0]!]);
  await waitFor(() => expect(closeAppModal).toHaveBeenCalledWith(SET_UP, expect.any(String)));
});

test('the user can close the editor of a debt plan while the plan is still loading', async () => {
  jest.mocked(closeAppModal).mockClear();
  await renderScreen(DebtPaydownOnboardingNavigator, {
    route: SET_UP,
    params: { mode: 'UPDATE_PLAN' },
    api: { DebtPaydownPlanViewMonth: () => new Promise(() => undefined) },
  });
  await press('Close Modal');
  expect(closeAppModal).toHaveBeenCalledWith(SET_UP, expect.any(String));
});

test('an edited debt plan contains only the cards that are still selected, even those without a balance', async () => {
  const plan = await renderScreen(DebtPaydownPlanMyPlan, { route: PLAN, api: household() });
  await press('Edit plan');
  const params = await alertIn(plan.opened);
  await plan.unmount();

  // Adds a card that has no balance, like Empty, but is not in the plan. Empty starts selected and
  // Unused does not, so when editing, membership in the plan decides and not the balance.
  const api = {
    ...household(),
    DebtPaydownConfirmCardAccounts: accountsOf([...CARDS, card('Unused', 0)]),
  };
  const { service } = await renderScreen(DebtPaydownOnboardingNavigator, {
    route: SET_UP,
    params,
    api,
  });
  expect(await screen.findByLabelText('Deselect account Empty', {}, SLOW)).toBeTruthy();
  expect(screen.getByLabelText('Select account Unused')).toBeTruthy();

  await fireEvent.press(screen.getByLabelText('Deselect account Small'));
  await press('Continue');
  // The last heading is listed twice because the goal step needs one Continue for each of the two
  // remaining cards. The final Continue saves directly, without the review.
  for (const heading of [/^In what order/, /^How much will you pay/, /^How much will you pay/]) {
    await see(heading);
    await press('Continue');
  }
  await waitFor(() => expect(service.requestsOf('UpdateDebtPaydownPlan')).toHaveLength(1));
  expect(service.requestsOf('UpdateDebtPaydownPlan')[0]!.variables.input).toMatchObject({
    accounts: [goal('Big', 10_000, 0), goal('Empty', 10_000, 1)],
  });
});

describe('the monthly progress of a debt plan', () => {
  const goHome = jest.fn();
  // Shows the option sheet for Big next to the page, so tests can press "Remove from Plan" without
  // opening the sheet first. Its close callback does nothing, which keeps the sheet in place for
  // repeated attempts.
  const Progress = () => (
    <>
      <DebtPaydownPlanProgress goHome={goHome} />
      <DebtPaydownAccountUpdateOptionSheet accountId="Big" onRequestClose={() => undefined} />
    </>
  );
  // Both the history and the month are null here. The pair matters: a missing month with an
  // existing history leads to a notice, while both missing opens the setup.
  const NO_PLAN = {
    DebtPaydownPlanView: viewer({ debtPaydownHistoricalProgress: null }),
    DebtPaydownPlanViewMonth: viewer({ debtPaydownMonthlyDetails: null }),
  };

  test('the progress of a debt plan opens in the month from the link, and the user can switch months', async () => {
    const start = DateTime.fromISO(monthStart!);
    const named = start.minus({ months: 2 }).toFormat('yyyy-MM');
    const months = [2, 1, 0].map((ago) => ({
      planId: 'plan',
      monthStart: start.minus({ months: ago }).toISODate(),
      ringPercent: 0.38,
    }));
    const { service } = await renderScreen(
      () => <DebtPaydownPlanProgress goHome={goHome} yearMonth={named} />,
      {
        route: PLAN,
        api: {
          ...household(),
          DebtPaydownPlanView: viewer({ debtPaydownHistoricalProgress: months }),
        },
      },
    );
    const before = start.minus({ months: 1 });
    // Switches from the linked month, two months ago, to the one after it. The first request must
    // already name the linked month, which shows that the current month was not loaded before it.
    await fireEvent.press(await see(before.toFormat('MMM')));
    expect(service.requestsOf('DebtPaydownPlanViewMonth')[0]!.variables).toEqual({
      selectedMonth: named,
    });
    await waitFor(() =>
      expect(service.requestsOf('DebtPaydownPlanViewMonth').at(-1)!.variables).toEqual({
        selectedMonth: before.toFormat('yyyy-MM'),
      }),
    );
  });

  test('removing the last card from a debt plan returns the user to home, without opening the setup', async () => {
    const { service, opened } = await renderScreen(Progress, {
      route: PLAN,
      api: household('off', CARDS.slice(0, 1)),
    });
    // One card: 10,500 - 4000 cents are left, which is $65, and the obligation of $105 is $5 above
    // the commitment of $100.
    await see('$65');
    await see('$40 / $105');
    await see('Great job! You paid $40 so far this month.');
    await see(/increased by \$5/);
    await fireEvent.press(screen.getByLabelText(/dismiss/i));
    expect(screen.queryByText(/increased by/)).toBeNull();

    await press('Remove from Plan');
    const question = await alertIn(opened);
    const remove = () => act(async () => question.buttons![0]!.onPress!());
    // Set before confirming, so that whatever loads after the deletion finds no plan.
    service.answer(NO_PLAN);
    await remove();
    await waitFor(() => expect(goHome).toHaveBeenCalledTimes(1));
    // Gives late effects a moment to run. Without the pause, `opened` could be empty merely
    // because the setup had not been opened yet.
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    // Removing the only card deletes the plan instead of updating it to an empty list.
    expect(service.requestsOf('DeleteDebtPaydownPlan')).toHaveLength(1);
    expect(opened).toEqual([]);

    const hasPlan = () => getStore().getState().appState.userHasDebtPaydownPlan;
    expect(hasPlan()).toBe(false);
    // Puts the flag back, so the check after the refused attempt in demo mode can tell whether it
    // was changed.
    setUserHasDebtPaydownPlan(true);
    createClientForSessionCacheKey('demo', true);
    await remove();
    expect(await alertIn(opened)).toMatchObject({ title: 'Please exit Demo Mode' });
    expect(hasPlan()).toBe(true);
    createClientForSessionCacheKey('own', false);
  });

  test('a card leaves the debt plan only after its removal is saved, and the other cards keep their goals', async () => {
    // Reversing the first two cards puts Empty first and Big second, and together they have 2 ×
    // $65 = $130 left. After Big is removed, Empty must keep its goal of 10,000 cents and its
    // order of 0.
    const { service, opened } = await renderScreen(Progress, {
      route: PLAN,
      api: {
        ...household('off', CARDS.slice(0, 2).toReversed()),
        UpdateDebtPaydownPlan: new Error('Not now'),
      },
    });
    await see('$130');
    await press('Remove from Plan');
    const question = await alertIn(opened);
    expect(question.title).toMatch('"Big ****1234"');
    const remove = () => act(async () => question.buttons![0]!.onPress!());
    await remove();
    expect(await alertIn(opened)).toMatchObject({ title: 'Unable to remove card from plan' });

    // The update now succeeds and the month contains Empty alone, so the amount falls to $65 once
    // the page has loaded it.
    service.answer({
      UpdateDebtPaydownPlan: done('updateDebtPaydownPlan'),
      DebtPaydownPlanViewMonth: monthOf(CARDS.slice(1, 2)),
    });
    await remove();
    await see('$65');
    expect(service.requestsOf('UpdateDebtPaydownPlan').at(-1)!.variables.input).toMatchObject({
      debtPaydownPlanId: 'plan',
      accounts: [goal('Empty', 10_000, 0)],
    });
  });

  test('in an earlier month of a debt plan, pressing a card opens its transactions from that month', async () => {
    const now = DateTime.local().startOf('month');
    const earlier = now.minus({ months: 1 });
    const { service, opened } = await renderScreen(Progress, {
      route: PLAN,
      api: {
        ...household(),
        DebtPaydownPlanView: viewer({
          debtPaydownHistoricalProgress: [earlier, now].map((month) => ({
            planId: 'plan',
            monthStart: month.toISODate(),
            ringPercent: 0.38,
          })),
        }),
      },
    });
    await press(earlier.toFormat('LLL'));
    // Each card has paid $40 of $105, so all three count as not paid.
    await see(`3 cards not paid in ${earlier.toFormat('LLLL')}`);
    await press(/Small/);
    const { dateRange } = (await alertIn(opened)) as { dateRange?: Interval };
    // The range spans the whole earlier month and does not run on to today.
    expect(dateRange?.toISODate()).toBe(
      `${earlier.toISODate()}/${earlier.endOf('month').toISODate()}`,
    );
    expect(service.requestsOf('DebtPaydownPlanViewMonth').at(-1)!.variables).toEqual({
      selectedMonth: earlier.toFormat('yyyy-MM'),
    });
  });

  test('if there is no debt plan, the progress page opens the setup', async () => {
    const { opened } = await renderScreen(Progress, {
      route: PLAN,
      api: { ...household(), ...NO_PLAN },
    });
    // The array must match in length as well, so the setup is opened exactly once.
    await waitFor(() => expect(opened).toMatchObject([{ name: SET_UP }]));
  });

  test('if the debt plan’s history fails to load, an error appears, and the user can try again', async () => {
    const api = {
      ...household(),
      DebtPaydownPlanViewMonth: monthOf(CARDS, 10_000),
      DebtPaydownPlanView: new Error('Not now'),
    };
    // Makes sure that no earlier test has dismissed the notice about an increased goal. Otherwise,
    // the check below that it is absent could not fail.
    setDismissableValue('debtPaydownPlanGoalCommitmentChangedBanner', false);
    const { service, opened } = await renderScreen(DebtPaydownPlanView, { route: PLAN, api });
    await see('Try again');
    service.answer(household());
    await press('Try again');
    // Three cards with $5 left each, from the month that was loaded at first. The new answers
    // contain a month with $65 left per card, so a total of $195 here would mean that the retry
    // had reloaded the month along with the history.
    await see('$15');
    expect(screen.queryByText(/^This month’s pay down goal increased/)).toBeNull();
    expect(opened).toEqual([]);
    await press(/Small/);
    // Separates the range from the other params, since it is a luxon object and is compared by its
    // ISO dates. For the current month it reaches to the end of the month.
    const { dateRange, ...params } = (await alertIn(opened)) as { dateRange?: Interval };
    expect(params).toMatchObject({ accountId: 'Small', value: '$100 / $105' });
    const monthEnd = DateTime.local().endOf('month').toISODate();
    expect(dateRange?.toISODate()).toBe(`${monthStart}/${monthEnd}`);
  });

  test.each([
    ['has no cards', household('off', []), /^Your plan has no cards in/],
    [
      'belongs to a plan that another phone has deleted',
      { ...household(), DebtPaydownPlanViewMonth: NO_PLAN.DebtPaydownPlanViewMonth },
      /^This plan has been deleted/,
    ],
  ])('the progress page shows a notice for a month that %s', async (_, api, notice) => {
    await renderScreen(Progress, { route: PLAN, api });
    expect(await see(notice)).toBeTruthy();
  });
});
