/*
 * Decides which screen of the goal setup opens next. A step hands over its name, the state before
 * it and the user's answers; `transition` applies the answers, and the matching function in
 * `STEPS` navigates. The state travels in the route parameters, so nothing is stored here between
 * steps. The initial request goes through `begin` instead, which chooses the first screen by
 * experiment cohort. A target of null marks a goal without a target, which affects both the route
 * and the kind of savings plan.
 */
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { KYC_VAPOR_STEP_COUNT } from '../KYC_VAPOR_STEP_COUNT';
import {
  matchOpenGoalsInOnboardingExperimentSlug,
  OpenGoalsInOnboardingExperiment,
} from './openGoalsExperiment';
import {
  checkIfEmergencyGoal,
  getGoalDefaultName,
  isOnboarding,
  skipStepsWithNoUpdate,
  transition,
  type GoalTemplate,
  type SavingsGoalTypeDetail,
  type SetupState,
  type StateUpdates,
} from './setupState';

/**
 * Asks for `navigate` alone, so a test can pass a plain object with a mock function.
 */
type Navigation = Pick<AppNavigation, 'navigate'>;

interface InitialRequest {
  currentStep: 'Initial';
  goalName: string;
  financialGoalTemplate?: GoalTemplate | null;
  openGoalsInOnboardingExperimentCohort?: string | undefined;
}

export interface StepRequest {
  /**
   * Derived from the keys of `STEPS`, so a function added there also makes its name a valid step.
   */
  currentStep: keyof typeof STEPS;
  /** The user's answers before this step. The answers to the step itself are in `stateUpdates`. */
  currentState: SetupState;
  stateUpdates?: StateUpdates | null;
}

/**
 * Undefined does not count as open. It means that the target has not been set, as at the start of
 * the personalized path.
 */
const isOpen = (state: SetupState) => state.totalCentsToSave === null;

/**
 * Tells the two kinds apart by the `riskTolerance` setting, not by `goalType`, and carries the
 * settings over unchanged. A plan that is already open maps to the same kind again, so repeating
 * the step does no harm.
 */
function toOpenKind(detail: SavingsGoalTypeDetail): SavingsGoalTypeDetail {
  const { settings } = detail.config;
  return 'riskTolerance' in settings
    ? {
        ...detail,
        goalType: 'automated_open_savings',
        config: { type: 'AutomatedOpenSavings', settings },
      }
    : {
        ...detail,
        goalType: 'custom_open_savings',
        config: { type: 'CustomOpenSavings', settings },
      };
}

/**
 * Opens the screen after the last question. It shows the plan for review or saves the goal at once.
 */
function finish(
  navigation: Navigation,
  currentState: SetupState,
  shouldReview = isOnboarding(currentState),
): void {
  // `shouldReview` defaults to whether the goal is being created in onboarding. `SourceAccount`
  // passes its own condition instead.
  navigation.navigate(
    shouldReview
      ? Route.FinancialGoalsOnboarding_ReviewPlan
      : Route.FinancialGoalsOnboarding_FirstMilestoneUnlocked,
    { currentState },
  );
}

/**
 * Accounts for the identity screens on paths that end without them. `SocialSecurityNumberVapor`
 * finishes without this call, because it is itself the last of those screens.
 */
const skipIdentitySteps = (state: SetupState) =>
  skipStepsWithNoUpdate(state, KYC_VAPOR_STEP_COUNT).currentState;

/**
 * Each function opens the screen that follows a step. The second parameter is the state with the
 * step's answers, and the third is the state without them.
 */
const STEPS = {
  TotalCentsToSave: (navigation, currentState) =>
    navigation.navigate(Route.FinancialGoalsOnboarding_SavingsValueProps, { currentState }),
  // Passes on the state from before the step, so updates sent with this step are not carried
  // forward. `ReviewPlan` does the same.
  ValueProp: (navigation, _, currentState) =>
    navigation.navigate(Route.FinancialGoalsOnboarding_SavingsMethodSelection, { currentState }),
  // Every value other than `custom`, including a missing one, leads to the automatic calculator.
  SavingsGoalType: (navigation, currentState) =>
    navigation.navigate(
      currentState.savingsGoalType === 'custom'
        ? Route.FinancialGoalsOnboarding_CustomSavingsPlanGoalCalculator
        : Route.FinancialGoalsOnboarding_AutomaticSavingsPlanGoalCalculator,
      { currentState },
    ),
  SpecificTypeConfigure(navigation, state) {
    const detail = state.savingsGoalTypeDetail;
    // The plan changes kind only if it exists and the goal has no target. Otherwise the state goes
    // on as it is.
    const currentState =
      detail && isOpen(state) ? { ...state, savingsGoalTypeDetail: toOpenKind(detail) } : state;
    navigation.navigate(Route.FinancialGoalsOnboarding_SavingsPlanTOS, { currentState });
  },
  SourceAccount(navigation, currentState) {
    // A missing plan counts as having no goals, so the user is asked for a name. A user with goals
    // skips the name and identity screens, and the name is set to null. That user then reviews the
    // plan only if the goal has no target: null leads to `ReviewPlan`, 300,000 cents to
    // `FirstMilestoneUnlocked`.
    if (!currentState.savingsGoalTypeDetail?.hasGoals)
      navigation.navigate(Route.FinancialGoalsOnboarding_SavingsNameConfirmation, { currentState });
    else
      finish(
        navigation,
        skipIdentitySteps(transition(currentState, { name: null }).currentState),
        isOpen(currentState),
      );
  },
  UserNameCollect: (navigation, state) => finish(navigation, skipIdentitySteps(state)),
  LegalAddressVapor: (navigation, currentState) =>
    navigation.navigate(Route.FinancialGoalsOnboarding_DateOfBirthVapor, { currentState }),
  DateOfBirthVapor: (navigation, currentState) =>
    navigation.navigate(Route.FinancialGoalsOnboarding_SocialSecurityNumberVapor, { currentState }),
  SocialSecurityNumberVapor: (navigation, state) => finish(navigation, state),
  ReviewPlan: (navigation, _, currentState) =>
    navigation.navigate(
      isOpen(currentState)
        ? Route.FinancialGoalsOnboarding_SettingUpFinancialGoal
        : Route.FinancialGoalsOnboarding_FirstMilestoneUnlocked,
      { currentState },
    ),
} satisfies Record<string, (navigation: Navigation, next: SetupState, before: SetupState) => void>;

function begin(
  navigation: Navigation,
  { goalName, financialGoalTemplate, openGoalsInOnboardingExperimentCohort: slug }: InitialRequest,
): void {
  const cohort = matchOpenGoalsInOnboardingExperimentSlug(slug);
  const creationModeDetail = {
    creationMode: 'onboarding',
    goalTemplate: financialGoalTemplate ?? null,
    openGoalsInOnboardingExperimentCohort: cohort,
  } as const;
  // Sets the target to null straight away, so the goal is open from its first screen on. The count
  // starts at step 2 because the name and target are already decided, whereas the personalized
  // path starts at 0 with the name screen.
  const onAutomaticSavingsPath = () =>
    navigation.navigate(Route.FinancialGoalsOnboarding_SavingsValueProps, {
      currentState: { creationModeDetail, totalCentsToSave: null, goalName, step: 2 },
    });

  // Only the `interstitial` cohort gets a choice. Any other result of the match goes directly to
  // automatic savings.
  if (cohort !== OpenGoalsInOnboardingExperiment.interstitial) return onAutomaticSavingsPath();
  navigation.navigate(Route.FinancialGoalsOnboarding_ChooseYourJourney, {
    onAutomaticSavingsPath,
    // Leaves out the suggested `goalName`, because the next screen asks the user for a name.
    onPersonalizedPath: () =>
      navigation.navigate(Route.FinancialGoalsOnboarding_ChooseCustomName, {
        currentState: { creationModeDetail, step: 0 },
      }),
  });
}

/**
 * Opens the screen that follows a step of the goal setup. The user's answers and experiment cohort
 * decide which screen this is.
 */
export function continueFinancialGoalSetUp(
  navigation: Navigation,
  request: InitialRequest | StepRequest,
): void {
  // This check also narrows the type of the request, which the lookup in `STEPS` below needs.
  if (request.currentStep === 'Initial') return begin(navigation, request);
  const { currentStep, currentState, stateUpdates } = request;
  STEPS[currentStep](navigation, transition(currentState, stateUpdates).currentState, currentState);
}

/**
 * Opens the screen for the goal's name. An emergency fund skips it, because its template provides
 * the name.
 */
export function dispatchAfterInitialStep(currentState: SetupState, navigation: Navigation): void {
  if (!checkIfEmergencyGoal(currentState))
    return navigation.navigate(Route.FinancialGoalsOnboarding_ChooseCustomName, { currentState });
  // The result of `transition` already has the shape of the route parameters, so it is passed
  // whole.
  navigation.navigate(
    Route.FinancialGoalsOnboarding_ChooseHowMuchToSave,
    transition(currentState, { goalName: getGoalDefaultName(currentState) ?? '' }),
  );
}
