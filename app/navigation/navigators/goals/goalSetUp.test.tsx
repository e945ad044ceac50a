/*
 * Tests the goal setup, the guided edit and the choice of an own account by driving real screens
 * against scripted API answers. Most tests walk through the steps as a user would and then check
 * the requests that were sent or the callbacks that were called. Alerts and pickers are not
 * pressed on screen: the tests take the params with which they were opened and call the callbacks
 * in them. Earlier steps can stay mounted under the current one, so shared helpers look for the
 * last match.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ComponentProps, ComponentType } from 'react';
import { RESET_SESSION } from '~/api/sessionConstants';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { CreateVelmorSavingsAccountSheet } from '~/screens/goals/BringOwnAccount/CreateVelmorSavingsAccountSheet';
import { SavingsNameConfirmation } from '~/screens/goals/SavingsOnboarding/identity/SavingsNameConfirmation';
import {
  FinancialGoalsSetupContext,
  type FinancialGoalsSetup,
} from '~/screens/goals/SavingsOnboarding/FinancialGoalsSetupContext';
import {
  FirstMilestoneUnlockedScreen,
  SettingUpFinancialGoalScreen,
} from '~/screens/goals/SavingsOnboarding/routes/savingRoutes';
import {
  buildAutomatedSavingsState,
  type StepParams,
} from '~/screens/goals/SavingsOnboarding/setupState';
import { goalToggled, subGoalToggled } from '~/state/slices/goals/goalsReducer';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { FinancialGoalsBringOwnAccountNavigator } from './FinancialGoalsBringOwnAccountNavigator';
import { FinancialGoalsGuidedEditNavigator } from './FinancialGoalsGuidedEditNavigator';
import { ModalFinancialGoalsSetupNavigator } from './FinancialGoalsSetupNavigator';

/** A long timeout, because a screen's code is compiled when the screen first opens. */
const PATIENT = { timeout: 30_000 };

/**
 * Wraps an account in a node, as the API's lists of edges do.
 */
const checking = (id: string, name: string) => ({
  node: { id, name, number: '1234', institution: { id: 'i1', name: 'Acme Bank' } },
});
/**
 * A template with a `recommendationPriority` competes to be the preselected one; null means that
 * it has none.
 */
const template = (id: number, name: string, recommendationPriority: number | null) => ({
  id,
  name,
  recommendationPriority,
  templateType: 'Standard',
});
/**
 * The first account is also the default source in `openSetUp`, so a test that wants a change of
 * account has to pick 'a2'.
 */
const accounts = { edges: [checking('a1', 'Household'), checking('a2', 'Everyday')] };

/**
 * The goal that the API returns after creation. Its name and id are fixed and don't depend on what
 * a test typed.
 */
const goal = {
  id: 7,
  name: 'Cabin',
  config: { __typename: 'CustomSavingsGoalConfig' },
};

/**
 * Opens the setup in its modal with answers for the queries that the tests share. `more` is spread
 * last, so a test can replace a shared answer as well as add one. The same holds for `params`,
 * where the default mode has no intro and needs no cohorts.
 */
async function openSetUp(more: ApiAnswers, params: object = { mode: 'createNewGoal' }) {
  const { service, opened } = await renderScreen(ModalFinancialGoalsSetupNavigator, {
    route: Route.AppModal_FinancialGoalsGoalSetup,
    params: { entryPoint: 'GoalOverview', ...params },
    api: {
      ChooseTemplate: {
        viewer: {
          financialGoalFeature: {
            goals: [{ id: 1, config: { __typename: 'IncompleteSetupGoalConfig' } }],
            templates: [
              template(4, 'New Home', null),
              template(3, 'Vacation', 1),
              { ...template(5, 'Emergency Fund', null), templateType: 'Emergency' },
            ],
          },
        },
      },
      FinancialGoalsOnboarding: {
        viewer: {
          accounts: { edges: [{ node: { id: 's1', available_balance: 100_001 } }] },
          financialGoalFeature: { financialInfo: { monthlyExpensesCents: 120_000 } },
        },
      },
      GoalsFinancialInfo: {
        viewer: {
          financialGoalFeature: {
            financialInfo: { monthlyIncomeCents: 0, monthlyExpensesCents: 120_000 },
          },
        },
      },
      SourceAccountSelectOptions: {
        viewer: { accounts, defaultSavingsPlanSourceAccount: accounts.edges[0]!.node },
      },
      GoalValueProps: { viewer: {} },
      TrackConsentAgreement: {},
      ...more,
    },
  });
  // Waits for a text, which is how the tests know that the next step has opened.
  const title = (text: string | RegExp) => screen.findByText(text, {}, PATIENT);
  // Takes the last button with this name, because a step further down in the stack may still have
  // a “Continue” of its own.
  const press = (name: string | RegExp) =>
    fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  // Runs an action that should open an alert or a picker, and returns the params it was opened
  // with. The count is taken before the action, so the helper fails if nothing opens and can't
  // return an older entry by mistake.
  const answer = async <Params,>(open: () => Promise<unknown>) => {
    const count = opened.length;
    await open();
    await waitFor(() => expect(opened).toHaveLength(count + 1));
    return opened.at(-1)!.params as Params;
  };
  // Stops before the final press, because that button is “Confirm” in one flow and “Continue” in
  // another.
  const agreeAndSign = async () => {
    await title('Where should the money come from?');
    await fireEvent.press(screen.getByText(/^I agree to the savings plan/));
    await press('Agree and Continue');
    await title('Please confirm your legal name');
    await fireEvent.changeText(screen.getByLabelText('First Name'), 'Sam');
    await fireEvent.changeText(screen.getByLabelText('Last Name'), 'Rivera');
  };
  return { service, opened, title, press, answer, agreeAndSign };
}

test('a new goal is saved with all answers, even if the legal name and the account are refused at first', async () => {
  // Both the name check and the creation are refused from the start. The test later replaces one
  // answer at a time, so each refusal is seen before it is resolved.
  const { service, title, press, answer } = await openSetUp({
    GoalNameValidation: {
      viewer: { financialGoalsNameValidation: { slug: 'financial-goals-name-validation_on' } },
    },
    ValidateGoalAccountHolderName: {
      validateGoalAccountHolderName: { isValid: false, isBlocked: false },
    },
    CreateSavingsGoal: Object.assign(new Error('No'), { name: 'PLAID_RECONNECT_NEEDED_ERROR' }),
    AssociatedMasterAccountRelink: {
      sourceAccount: { __typename: 'Account', id: 'a1', name: 'Household' },
    },
  });

  await title('New Home');
  expect(screen.getByText('Let’s start working toward your top goal.')).toBeOnTheScreen();
  // Vacation has priority 1 and New Home has none, so Vacation is preselected although it comes
  // second in the list. Choosing New Home next proves that the user's choice wins.
  expect(screen.getByRole('radio', { name: /Vacation/ })).toBeSelected();
  await fireEvent.press(screen.getByText('New Home'));
  await press('Continue');
  await title('What should we call this goal?');
  // The name field starts with the template's name, so it can be found by that value.
  await fireEvent.changeText(screen.getByDisplayValue('New Home'), 'Cabin');
  await press('Continue');
  await title(/^Setting the right goal target/);
  // The amount is typed in dollars and sent in cents: $2,700 becomes 270_000 in the request.
  await fireEvent.changeText(screen.getByLabelText('Amount'), '$2,700');
  await press('Continue');
  await title('We’ll move money into a secured savings account');
  await press('Continue');

  await title('Select your savings method.');
  await fireEvent.press(screen.getByText('Custom Savings'));
  // Custom savings brings up an alert first. Its second button is the one that goes on to the
  // monthly amount.
  const { buttons } = await answer<Required<AlertParams>>(() => press('Continue'));
  await act(async () => buttons[1]?.onPress?.());
  await title('How much do you want to save each month?');
  // The amount picker hands back cents, so 22_500 appears as $225.
  const amount = await answer<{ onContinue: (cents: number) => void }>(() =>
    press('Choose custom amount'),
  );
  await act(async () => amount.onContinue(22_500));
  expect(screen.getByText('$225')).toBeOnTheScreen();
  await press('Continue');

  await title('Where should the money come from?');
  await fireEvent.press(screen.getByText(/^I agree to the savings plan/));
  // Called twice, because the user has to agree and sign again after changing the account.
  const agree = async () => {
    await press('Agree and Continue');
    await title('Please confirm your legal name');
    await fireEvent.changeText(screen.getByLabelText('First Name'), 'Sam');
    await fireEvent.changeText(screen.getByLabelText('Last Name'), 'Rivera');
    await press('Confirm');
  };
  await agree();
  await title('Please double-check the name and try again.');
  // Keeps the second name check open until the test resolves it. That makes it possible to see
  // that the old error disappears as soon as the check starts, not when it succeeds.
  const verdict = Promise.withResolvers<object>();
  service.answer({ ValidateGoalAccountHolderName: () => verdict.promise });
  await press('Confirm');
  await waitFor(() => expect(screen.queryByText(/^Please double-check/)).toBeNull());
  verdict.resolve({ validateGoalAccountHolderName: { isValid: true, isBlocked: false } });
  // The name is accepted now, so the goal is sent. The error's name, not its message, is what
  // leads to the reconnect step.
  await title('Reconnect Account');
  await press('Back button');
  await title(/^We couldn’t reach the account you chose/);
  // The source field exists on more than one mounted step, so the last one is pressed.
  const source = await answer<{ onChange: (id: string) => void }>(async () =>
    fireEvent.press(screen.getAllByText('Transfer From').at(-1)!),
  );
  await act(async () => source.onChange('a2'));
  // Must be set before the user agrees again, or the second request would be refused like the
  // first.
  service.answer({ CreateSavingsGoal: { createSavingsGoal: { goal } } });
  await agree();
  await waitFor(() => expect(service.requestsOf('CreateSavingsGoal')).toHaveLength(2), PATIENT);
  // $2,700 at $225 a month takes 12 months, so the goal is reached in the same month of next year.
  await title(new RegExp(`by ${DateTime.now().plus({ months: 12 }).toFormat('MMMM yyyy')}`));
  // Includes the refused request, so the two attempts can be compared.
  const sent = service.requestsOf('CreateSavingsGoal').map(({ variables }) => variables['input']);
  // What both attempts must contain. The date is the start of the day 12 months from now, which is
  // 270_000 divided by 22_500.
  const answers = {
    templateId: 4,
    goalName: 'Cabin',
    totalCentsToSave: 270_000,
    config: { customSaving: { monthlySavingsCents: 22_500, transferCadence: 'weekly' } },
    desiredAchievedDate: DateTime.now().plus({ months: 12 }).startOf('day').toISO(),
    minimumSourceBalanceCents: 25_000,
    firstName: 'Sam',
    lastName: 'Rivera',
    source: 'GoalOverview',
  };
  // Nothing but the source account may differ: going back to repair the connection must not lose
  // the other answers.
  expect(sent).toMatchObject([
    { ...answers, sourceAccountNodeId: 'a1' },
    { ...answers, sourceAccountNodeId: 'a2' },
  ]);
}, 60_000);

// A null type stands for a user who selected nothing. A 'Custom' template gives the goal a general
// name instead of the template's own.
test.each([
  ['nothing in particular', null, 'Pay Off Debt'],
  ['a car', 'Standard', 'Save for a Car'],
  ['something else', 'Custom', 'My Savings'],
])(
  'the first goal that a user is offered depends on what they want to save for: %s',
  async (_, type, goalName) => {
    // Selecting a goal is a toggle, so a selection left over from an earlier case would be undone
    // instead of made. The reset keeps the cases apart.
    const { dispatch } = getStore();
    dispatch({ type: RESET_SESSION });
    const savings = { id: 'savings', slug: 'savings', goalName: 'Grow my savings' };
    const financialGoalTemplate = { id: 5, name: 'Save for a Car', templateType: type };
    // The parent id ties this choice to the savings goal, which is why deselecting savings later
    // also removes the choice from the title.
    const choice = { id: 'car', slug: 'car', goalName: 'A car', parentGoalId: savings.id };
    if (type) dispatch(goalToggled({ goal: savings }));
    if (type) dispatch(subGoalToggled({ ...choice, financialGoalTemplate }));
    // The extended onboarding mode waits for the cohorts, so they need an answer even though the
    // user is in none.
    const { title, press, answer } = await openSetUp(
      { GoalSetupCohorts: { viewer: {} }, FinancialGoalsBringOwnAccountVaporScreenExperiment: {} },
      { mode: 'extendedOnboarding' },
    );
    await title(type ? /save for a car!$/ : /start saving for your financial goals!$/);
    // “Start Saving” opens the next step, and its params show the state that the intro has built.
    const { currentState } = await answer<StepParams>(() => press('Start Saving'));
    expect(currentState).toMatchObject({
      goalName,
      creationModeDetail: { goalTemplate: type && financialGoalTemplate },
    });
    // If the user goes back and deselects savings, the title no longer names a goal.
    await act(async () => void dispatch(goalToggled({ goal: savings })));
    if (type) await title(/start saving for your financial goals!$/);
  },
);

/**
 * Ranges are 5000 cents wide, so `range(20_000)` is shown as “$200-250 a month”.
 */
const range = (minSavingsCents: number) => ({
  minSavingsCents,
  maxSavingsCents: minSavingsCents + 5000,
});
/**
 * Answers for the automated savings method. The three ranges don't overlap, so the amount on
 * screen tells which risk level is selected.
 */
const AUTOPILOT = {
  GoalsEstimatedAutomatedSavings: {
    viewer: {
      financialGoalFeature: {
        goals: [],
        financialInfo: {
          estimatedAutomatedSavings: {
            comfy: range(10_000),
            moderate: range(20_000),
            aggressive: range(30_000),
          },
        },
      },
    },
  },
  GoalNameValidation: { viewer: {} },
  CreateSavingsGoal: { createSavingsGoal: { goal } },
};

// Covers the longest path, with legal address, date of birth and Social Security number, and then
// a retry after a lost response.
test('an emergency fund is created only once, even if the response to the first request is lost', async () => {
  const { service, title, press, answer, agreeAndSign } = await openSetUp({
    ...AUTOPILOT,
    GoalNameValidation: {
      viewer: { hysaExtendedKycGoalsVapor: { slug: 'hysa-extended-kyc-goals-vapor_on' } },
    },
    // A connection error says nothing about whether the goal was saved, unlike a refusal by the
    // service. Because this is a function, the rejected promise is created when the request is
    // made.
    CreateSavingsGoal: () => Promise.reject(new TypeError('Connection lost')),
  });
  await fireEvent.press(await title('Emergency Fund'));
  await press('Continue');
  // Three months of expenses at 120_000 cents are 360_000 cents, the $3,600 checked below.
  await title('3 Months of Expenses');
  expect(screen.getByText('$3,600')).toBeOnTheScreen();
  await press('Continue');
  await title('We’ll move money into a secured savings account');
  await press('Continue');
  await title('Select your savings method.');
  await press('Continue');
  await title('$200-250 a month');
  // The control starts at the moderate level. One step up selects the aggressive one, whose range
  // is $300-350.
  await fireEvent(screen.getByLabelText('How fast to save'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  await title('$300-350 a month');
  await press('Continue');
  await agreeAndSign();
  await press('Confirm');

  await title('Next, please enter your legal address.');
  // Suits fields whose placeholder is unique on the screen. The field for “Mobile” shares its
  // placeholder with others, so it is picked by position.
  const type = (placeholder: string, text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
  await type('Start typing address', '12 Quince St');
  await fireEvent.changeText(screen.getAllByPlaceholderText('Enter here...')[1]!, 'Mobile');
  // The state is chosen in a picker that opens as a route of its own, so its `onChange` is called
  // directly.
  const state = await answer<{ onChange: (value: string) => void }>(() =>
    fireEvent.press(screen.getByText('State')),
  );
  await act(async () => state.onChange('AL'));
  await type('00000', '36602');
  await press('Continue');
  await title('Enter your date of birth.');
  // Opens the date picker, moves the year by one step and submits the form, so each call also runs
  // the age check.
  const turnYear = async (actionName: string) => {
    await fireEvent.press(screen.getByText('Date of birth'));
    const year = screen.getByLabelText('Year');
    await fireEvent(year, 'accessibilityAction', { nativeEvent: { actionName } });
    await press('Confirm');
    await press('Continue');
  };
  // The picker starts 18 years back. One year up gives an age of 17, which is refused; one year
  // down returns to exactly 18, which passes.
  await turnYear('increment');
  await title('You must be at least 18 years old.');
  // `getByText` throws if there is no match, so this line is a check even without `expect`.
  screen.getByText(DateTime.now().minus({ years: 17 }).toFormat('MM/dd/yyyy'));
  await turnYear('decrement');
  await title('Enter your Social Security Number.');
  await type('XXX-XX-XXXX', '219-09-9999');
  await press('Continue');

  // The wording leaves the outcome open, because the app can't know whether the lost request was
  // carried out.
  await title('Your goal may have been saved');
  // `isRepeat` is how the service says that it already knew the request. The app then tells the
  // user that nothing more was sent.
  service.answer({ CreateSavingsGoal: { createSavingsGoal: { goal, isRepeat: true } } });
  // “Try Again” sends the same request id, so that the service does not create a second goal. This
  // must work even after more than a day.
  const now = Date.now;
  // Moves the clock 50 hours ahead. The real `Date.now` is saved first, as the mock would
  // otherwise call itself without end.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 50 * 3_600_000);
  await press('Try Again');
  await title('Your earlier request went through. Nothing more was sent.');
  // The expected date further down is computed from the current time, so the clock has to be real
  // again by then.
  clock.mockRestore();
  await waitFor(() => expect(service.requestsOf('CreateSavingsGoal')).toHaveLength(2), PATIENT);
  // Comparing the whole requests covers the request id as well as the answers.
  const [lost, again] = service.requestsOf('CreateSavingsGoal');
  expect(again).toEqual(lost);
  // The target of 360_000 cents at 30_000 a month, the low end of the aggressive range, gives the
  // 12 months expected here.
  expect(again!.variables['input']).toMatchObject({
    templateId: 5,
    goalName: 'Emergency Fund',
    totalCentsToSave: 360_000,
    config: { automatedSavings: { riskTolerance: 'aggressive' } },
    sourceAccountNodeId: 'a1',
    minimumSourceBalanceCents: 10_000,
    desiredAchievedDate: DateTime.now().plus({ months: 12 }).startOf('day').toISO(),
  });
}, 60_000);

// This cohort skips the name and the target, so the goal is open: it has a monthly plan but no
// amount to reach.
test('during onboarding, the user reviews a goal without a target before it is saved', async () => {
  const onContinueOnboarding = jest.fn();
  const { service, title, press, agreeAndSign } = await openSetUp(
    {
      ...AUTOPILOT,
      GoalSetupCohorts: {
        viewer: {
          openGoals: {
            slug: 'financial-goals-open-goals-onboarding-funnel_financial-goals-upsell',
          },
        },
      },
      FinancialGoalsBringOwnAccountVaporScreenExperiment: { viewer: {} },
    },
    { mode: 'dynamicExtendedOnboarding', onContinueOnboarding },
  );
  await title('Start Saving');
  await press('Start Saving');
  await title('We’ll move money into a secured savings account');
  await press('Continue');
  await title('Smart Savings');
  await press('Continue');
  await title('$200-250 a month');
  await press('Continue');
  await agreeAndSign();
  await press('Continue');
  await title('Review your plan');
  // The review must show the missing target as “No set amount” along with the plan and the source
  // account.
  for (const text of ['No set amount', '$200-250', /^Household/, '$100'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  // Nothing may be sent before the user accepts the review.
  expect(service.requestsOf('CreateSavingsGoal')).toEqual([]);
  await press('Start Saving');
  await title('Would you like to personalize your first goal?');
  // Without a target the plan goes into `automatedOpenSavings` instead of `automatedSavings`. The
  // level is 'moderate' because the test leaves the control where it starts.
  expect(service.requestsOf('CreateSavingsGoal')[0]!.variables['input']).toMatchObject({
    templateId: null,
    totalCentsToSave: null,
    config: { automatedOpenSavings: { riskTolerance: 'moderate' } },
    sourceAccountNodeId: 'a1',
  });
  // Declining to personalize the goal ends the setup, and onboarding must go on exactly once.
  await press('Maybe later');
  expect(onContinueOnboarding).toHaveBeenCalledTimes(1);
}, 60_000);

// Skipping and closing are tested in one run. The callback is a mock, so the intro stays open
// after the skip and the setup can still be started.
test('onboarding continues if the user skips or abandons the setup of a first goal', async () => {
  const onContinueOnboarding = jest.fn();
  const { title, press, answer } = await openSetUp(
    { GoalSetupCohorts: { viewer: {} }, FinancialGoalsBringOwnAccountVaporScreenExperiment: {} },
    { mode: 'dynamicExtendedOnboarding', onContinueOnboarding },
  );
  await title('Start Saving');
  await press(/skip/i);
  expect(onContinueOnboarding).toHaveBeenCalledTimes(1);
  await press('Start Saving');
  await title('How much do you want to save for this goal?');
  // The close button in a modal asks first, so what it opens is an alert.
  const { buttons } = await answer<Required<AlertParams>>(() => press(/close/i));
  // Still 1, because opening the alert must not continue onboarding before the user has decided.
  expect(onContinueOnboarding).toHaveBeenCalledTimes(1);
  // The first button confirms that the user abandons the setup, which brings the count to 2.
  await act(async () => buttons[0]?.onPress?.());
  expect(onContinueOnboarding).toHaveBeenCalledTimes(2);
});

// The goal already exists at this point, so a failed edit costs the user a name and a target but
// must not hold up what comes next.
test('the setup of a first goal ends even if its new name and target can’t be saved', async () => {
  const onFinished = jest.fn();
  // The existing plan of the goal. The user is not asked for its cadence or monthly amount again,
  // so the edit has to take them from here.
  const custom = {
    __typename: 'CustomSavingsGoalConfig',
    transferConfig: { transferCadence: 'weekly' },
    destinationAccount: { savingsPlan: { min_source_balance: 25_000 } },
  };
  // The minimum monthly saving is 22_500 cents, the value that the request must repeat.
  const created = { ...goal, config: custom, monthlySavings: { minSavingsCents: 22_500 } };
  const { service, opened } = await renderScreen(FinancialGoalsGuidedEditNavigator, {
    route: Route.AppModal_FinancialGoalsGuidedEdit,
    params: {
      currentState: { creationModeDetail: { creationMode: 'edit', goal: created }, step: 0 },
      onFinished,
    },
    api: {
      FinancialGoalsOnboarding: {
        viewer: { accounts: { edges: [{ node: { id: 's1', available_balance: 100_001 } }] } },
      },
      EditFinancialGoal: new Error('Not now'),
    },
  });
  const press = async (text: string) => fireEvent.press(await screen.findByText(text, {}, PATIENT));
  // The name field shows the current name of the goal, “Cabin”, which also proves that the params
  // reached the first screen.
  await fireEvent.changeText(await screen.findByDisplayValue('Cabin', {}, PATIENT), 'Boat');
  await press('Continue');
  // A preset target, which the request below shows to be 100_000 cents.
  await press('Starter Goal');
  await press('Finalize goal');
  // The alert carries the message of the service's error, so the user learns why the edit failed.
  await waitFor(() =>
    expect(opened[0]?.params).toMatchObject({
      title: "We couldn't update your goal",
      message: 'Not now',
    }),
  );
  // Called once although the edit failed, so the caller can carry on.
  expect(onFinished).toHaveBeenCalledTimes(1);
  // The new name and target are sent together with the unchanged plan of 22_500 cents a week-based
  // transfer.
  expect(service.requestsOf('EditFinancialGoal')[0]!.variables['input']).toMatchObject({
    goalId: 7,
    name: 'Boat',
    totalCentsToSave: 100_000,
    config: { customSaving: { monthlySavingsCents: 22_500, transferCadence: 'weekly' } },
  });
});

// The pair of callbacks shows which way the user went, and each case expects one call to one of
// them.
test.each([
  ['choosing the account ends the goal’s setup', true, /^Use my own bank account/],
  ['choosing the goal continues its setup', false, 'Financial Goals'],
])('if the user can save to their own account or to a new goal, %s', async (_, isOwn, choice) => {
  const [onFinancialGoalCreate, onExitFlow] = [jest.fn(), jest.fn()];
  const { opened } = await renderScreen(FinancialGoalsBringOwnAccountNavigator, {
    route: Route.AppModal_FinancialGoalsBringOwnAccountChoice,
    params: {
      entryPoint: 'ExtendedOnboarding',
      isExtendedOnboarding: true,
      onFinancialGoalCreate,
      onExitFlow,
    },
  });
  const press = async (text: string | RegExp) =>
    fireEvent.press(await screen.findByText(text, {}, PATIENT));
  await press(choice);
  await press('Start Saving');
  // An own account takes several more steps, whereas a new goal hands over to the goal setup right
  // away.
  if (isOwn) {
    await press('Get started');
    await press(/^Only use a portion/);
    await press('Continue');
    await press('Done');
    await waitFor(() => expect(opened).toHaveLength(1));
    // The sheet is recorded as an opened route instead of being shown. The test therefore renders
    // it with the recorded params, so that its button calls the real callback.
    const sheet = opened[0]!.params as ComponentProps<typeof CreateVelmorSavingsAccountSheet>;
    await render(<CreateVelmorSavingsAccountSheet {...sheet} />);
    await press('No thanks');
  }
  // Swaps the roles of the two mocks, so both cases share the same checks.
  const [wanted, other] = isOwn
    ? [onExitFlow, onFinancialGoalCreate]
    : [onFinancialGoalCreate, onExitFlow];
  await waitFor(() => expect(wanted).toHaveBeenCalledTimes(1));
  // Calling both would end the setup and continue it at the same time.
  expect(other).not.toHaveBeenCalled();
});

// Shows the difference between a check that fails and one that refuses the user: the first can be
// tried again, the second ends the setup.
test('a user who is refused a savings account leaves the goal’s setup without a confirmation', async () => {
  const [leave, proceed] = [jest.fn(), jest.fn()];
  // Renders the step without its navigator, so the close and continue callbacks can be watched
  // directly.
  const { service } = await renderScreen(
    () => (
      <SavingsNameConfirmation
        currentState={{
          creationModeDetail: { creationMode: 'onboarding', goalTemplate: null },
          step: 5,
        }}
        isKYCVaporExperimentEligible={false}
        goalCreationErrorMessage={null}
        onBackButtonPress={jest.fn()}
        onCloseButtonPress={leave}
        onFooterButtonPress={proceed}
      />
    ),
    {
      route: Route.FinancialGoalsOnboarding_SavingsNameConfirmation,
      api: {
        GoalNameValidation: {
          viewer: { financialGoalsNameValidation: { slug: 'financial-goals-name-validation_on' } },
        },
        ValidateGoalAccountHolderName: new Error('Not now'),
      },
    },
  );
  await fireEvent.changeText(await screen.findByLabelText('First Name'), 'Sam');
  await fireEvent.changeText(screen.getByLabelText('Last Name'), 'Rivera');
  await fireEvent.press(screen.getByText('Continue'));
  // The request itself failed, so the user stays on the step and can press “Continue” again.
  await screen.findByText('Failed to validate name. Please try again.');
  // `isBlocked` is what makes this final. With `isValid: false` alone, the user is asked to
  // correct the name.
  service.answer({
    ValidateGoalAccountHolderName: {
      validateGoalAccountHolderName: { isValid: false, isBlocked: true },
    },
  });
  await fireEvent.press(screen.getByText('Continue'));
  await screen.findByText(/^We're sorry, you're not eligible/);
  // The same button now leaves the setup instead of checking the name again.
  await fireEvent.press(screen.getByText('Continue'));
  // The argument `true` tells the modal's close handler to leave without its alert, since there is
  // nothing left to abandon.
  expect(leave.mock.calls).toEqual([[true]]);
  expect(proceed).not.toHaveBeenCalled();
});

// The numbers are the expected calls of `goBack`, `closeSetupModal` and `onContinueOnboarding`, in
// this order. The modal closes itself, the milestone step in a stack goes back, and the step for a
// goal without a target continues onboarding.
test.each([
  ['a goal', FirstMilestoneUnlockedScreen, 'modal', [0, 1, 0]],
  ['a goal during onboarding', FirstMilestoneUnlockedScreen, 'stack', [1, 1, 0]],
  ['a goal without a target', SettingUpFinancialGoalScreen, 'stack', [0, 1, 1]],
] as const)(
  'if the service refuses %s, the setup closes and an alert shows the reason',
  async (_, Step, context, calls) => {
    const [goBack, closeSetupModal, onContinueOnboarding] = [jest.fn(), jest.fn(), jest.fn()];
    const currentState = {
      creationModeDetail: { creationMode: 'onboarding', goalTemplate: null },
      sourceAccountDetail: { sourceAccountNodeId: 'a1', minimumSourceBalanceCents: 10_000 },
      ...buildAutomatedSavingsState(),
    };
    // Holds just the part of the context that this test needs, hence the cast.
    const setup = {
      params: { mode: 'createNewGoal', entryPoint: 'Debug', onContinueOnboarding },
      navigationContext: context,
      closeSetupModal,
    } as unknown as FinancialGoalsSetup;
    // The user has already tried to repair the bank connection, so the app does not ask for that
    // again.
    const params = { currentState, didUserAlreadyTryToFixSourceAccountConnection: true };
    // In a stack the error asks for a reconnect, which has been tried already, so it must end in
    // the alert like any other refusal.
    const name = context === 'stack' ? 'PLAID_RECONNECT_NEEDED_ERROR' : 'NOPE';
    // The two steps have different props, and the cast lets one piece of JSX render either of
    // them.
    const Shown = Step as ComponentType<object>;
    const { opened } = await renderScreen(
      () => (
        <FinancialGoalsSetupContext value={setup}>
          <Shown {...{ route: { params }, navigation: { goBack } }} />
        </FinancialGoalsSetupContext>
      ),
      {
        route: Route.FinancialGoalsOnboarding_FirstMilestoneUnlocked,
        api: { CreateSavingsGoal: Object.assign(new Error('Not now'), { name }) },
      },
    );
    // The alert is the last visible sign of the refusal, so the callbacks are counted after it has
    // opened.
    await waitFor(() =>
      expect(opened[0]?.params).toMatchObject({
        title: 'We couldn’t create your goal',
        message: 'Not now',
      }),
    );
    // Counts the calls in the same order as the numbers in the table above.
    const called = [goBack, closeSetupModal, onContinueOnboarding].map(
      ({ mock }) => mock.calls.length,
    );
    expect(called).toEqual(calls);
  },
);
