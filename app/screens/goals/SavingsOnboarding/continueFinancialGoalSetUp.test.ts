/*
 * Tests how the goal setup moves between its screens: which route follows a step, how a goal
 * without a target keeps its savings method, how onboarding branches by cohort, and which screen
 * opens first. Navigation is a mock function, so the tests read routes and states from its
 * recorded calls and render no screens.
 */
import { Route } from '~/navigation/helpers/Route';
import { continueFinancialGoalSetUp, type StepRequest } from './continueFinancialGoalSetUp';
import type { SetupParams } from './FinancialGoalsSetupContext';
import { getInitialRoute } from './getInitialRoute';
import { OpenGoalsInOnboardingExperiment } from './openGoalsExperiment';
import { buildAutomatedSavingsState, getGoalDefaultName, type SetupState } from './setupState';

/**
 * The default plan must not have `hasGoals` set, because the case of the first goal below relies
 * on that.
 */
const plan = buildAutomatedSavingsState().savingsGoalTypeDetail;

/**
 * Runs one step and returns the route and state that it navigated to. The base state is a goal
 * created in the app with a target of 300,000 cents, or 3,000 dollars. The spread of `state` is
 * shallow, so an override such as `savingsGoalTypeDetail` replaces the whole plan.
 */
function follow(currentStep: StepRequest['currentStep'], state: Partial<SetupState>) {
  const navigate = jest.fn();
  const currentState: SetupState = {
    creationModeDetail: { creationMode: 'create', goalTemplate: { id: 3, name: 'Vacation' } },
    step: 4,
    totalCentsToSave: 300_000,
    savingsGoalTypeDetail: plan,
    ...state,
  };
  continueFinancialGoalSetUp({ navigate }, { currentStep, currentState });
  // If the step did not navigate, there is no first call to destructure, and the test fails here.
  const [route, params] = navigate.mock.calls[0] as [string, { currentState: SetupState }];
  return { route: route.replace('FinancialGoalsOnboarding_', ''), state: params.currentState };
}

const onboarding = {
  creationModeDetail: { creationMode: 'onboarding', goalTemplate: null },
} as const;
const hasGoals = { savingsGoalTypeDetail: { ...plan, hasGoals: true } };
/**
 * The target has to be null, not just absent, because the code under test compares it strictly
 * with null.
 */
const open = { totalCentsToSave: null };

// The second item of a row only fills in the title. After `SourceAccount`, review depends on the
// missing target, so the third row reaches `ReviewPlan` although its goal was not created in
// onboarding. After `UserNameCollect`, it depends on onboarding instead.
test.each([
  ['SourceAccount', 'the first goal', {}, 'SavingsNameConfirmation'],
  ['SourceAccount', 'a second goal', hasGoals, 'FirstMilestoneUnlocked'],
  ['SourceAccount', 'a second goal without a target', { ...hasGoals, ...open }, 'ReviewPlan'],
  ['UserNameCollect', 'a goal created in the app', {}, 'FirstMilestoneUnlocked'],
  ['UserNameCollect', 'a goal created in onboarding', onboarding, 'ReviewPlan'],
  ['ReviewPlan', 'a goal with a target', onboarding, 'FirstMilestoneUnlocked'],
  ['ReviewPlan', 'a goal without a target', { ...onboarding, ...open }, 'SettingUpFinancialGoal'],
] as const)(
  'after the step %s, the setup of %s continues with the next necessary step',
  (step, _, state, route) => {
    expect(follow(step, state).route).toBe(route);
  },
);

test('a goal without a target keeps the savings method that the user chose', () => {
  // These settings have no `riskTolerance`, which is what makes the code choose the custom kind of
  // open savings.
  const settings = { monthlySavingsCents: 5000, transferCadence: 'weekly' } as const;
  const savingsGoalTypeDetail = {
    ...plan,
    goalType: 'custom_savings',
    config: { type: 'CustomSavings', settings },
  } as const;
  const configAfter = (state: Partial<SetupState>) =>
    follow('SpecificTypeConfigure', state).state.savingsGoalTypeDetail?.config;
  expect(configAfter({ ...open, savingsGoalTypeDetail })).toEqual({
    type: 'CustomOpenSavings',
    settings,
  });
  // Both remaining checks use the default, automated plan. A null target turns it into the open
  // kind, while the base target of 300,000 cents leaves it alone.
  expect(configAfter(open)?.type).toBe('AutomatedOpenSavings');
  expect(configAfter({})?.type).toBe('AutomatedSavings');
});

test('in onboarding, the user can choose between a personalized goal and automatic savings', () => {
  const navigate = jest.fn();
  const begin = (openGoalsInOnboardingExperimentCohort: string) =>
    continueFinancialGoalSetUp(
      { navigate },
      { currentStep: 'Initial', goalName: 'Save', openGoalsInOnboardingExperimentCohort },
    );
  // This cohort only opens the choice screen. The two paths are callbacks in its route parameters,
  // so the test calls them by hand.
  begin(OpenGoalsInOnboardingExperiment.interstitial);
  const [route, ways] = navigate.mock.calls[0] as [string, Record<string, () => void>];
  expect(route).toBe(Route.FinancialGoalsOnboarding_ChooseYourJourney);
  ways['onPersonalizedPath']!();
  ways['onAutomaticSavingsPath']!();
  begin(OpenGoalsInOnboardingExperiment.upsell);
  const creationModeDetail = { creationMode: 'onboarding', goalTemplate: null };
  const open = { creationModeDetail, goalName: 'Save', totalCentsToSave: null };
  // The first call, already checked above, is cut off. The rest are the personalized path, the
  // automatic path, and the `upsell` cohort, which takes the automatic path without a choice.
  // `toMatchObject` ignores further fields such as `step`.
  expect(navigate.mock.calls.slice(1)).toMatchObject([
    [Route.FinancialGoalsOnboarding_ChooseCustomName, { currentState: { creationModeDetail } }],
    [Route.FinancialGoalsOnboarding_SavingsValueProps, { currentState: open }],
    [Route.FinancialGoalsOnboarding_SavingsValueProps, { currentState: open }],
  ]);
});

const { off, newIntro } = OpenGoalsInOnboardingExperiment;
/**
 * Holds only some of the fields of real setup parameters, hence the casts through `unknown`. The
 * goal and its template have different names so that a test can tell which one was used.
 */
const begun = (templateType: string) => ({
  mode: 'completeGoalSetUp',
  currentState: {
    creationModeDetail: {
      creationMode: 'complete',
      goal: { name: 'Rainy Day', template: { name: 'Emergency Fund', templateType } },
    },
    step: 0,
  },
});

// In the first row both names are present, and the goal's own name wins over that of its template.
test.each([
  ['its own name', begun('Standard').currentState.creationModeDetail, 'Rainy Day'],
  [
    'the name of its template',
    { goalTemplate: { name: 'Vacation', templateType: 'Standard' } },
    'Vacation',
  ],
  [
    'empty if it has a custom template',
    { goalTemplate: { name: 'Other', templateType: 'Custom' } },
    undefined,
  ],
])('the default name of a goal is %s', (_, creationModeDetail, name) => {
  expect(getGoalDefaultName({ creationModeDetail, step: 0 } as unknown as SetupState)).toBe(name);
});

// The items after the title are the setup parameters, whether bonuses apply, the cohort slug, the
// end of the expected route and the expected goal name. The emergency fund expects the template's
// name, not "Rainy Day".
test.each([
  ['a new goal', { mode: 'createNewGoal' }, false, off, 'ChooseGoalTemplate', undefined],
  ['an unfinished goal', begun('Standard'), false, off, 'ChooseCustomName', undefined],
  [
    'an unfinished emergency fund',
    begun('Emergency'),
    false,
    off,
    'ChooseHowMuchToSave',
    'Emergency Fund',
  ],
  ['onboarding', { mode: 'extendedOnboarding' }, false, newIntro, 'OpenGoalsNewIntro', undefined],
  ['onboarding with bonuses', { mode: 'extendedOnboarding' }, true, off, 'BonusesIntro', undefined],
  [
    'a goal chosen among other savings options',
    { mode: 'dynamicExtendedOnboarding' },
    false,
    newIntro,
    'SimplifiedIntro',
    undefined,
  ],
  [
    'a goal chosen among other savings options, with bonuses',
    { mode: 'dynamicExtendedOnboarding' },
    true,
    newIntro,
    'OpenGoalsNewIntro',
    undefined,
  ],
])(
  'the savings setup opens the first step that suits %s',
  (_, opened, hasBonuses, slug, route, name) => {
    const first = getInitialRoute(opened as unknown as SetupParams, hasBonuses, slug);
    expect(first.route).toBe(`FinancialGoalsOnboarding_${route}`);
    expect(first.params?.currentState.goalName).toBe(name);
  },
);
