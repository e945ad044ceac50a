/*
 * Works out which goal the user picked before signing up and opens the setup in one of three ways.
 * Eligible users and "on" cohorts go through `continueFinancialGoalSetUp` from the initial step;
 * the others begin with a ready-made state, either on the next screen or in a new modal. The intro
 * screens call the returned functions and use the goal name in their titles.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { selectSavingsGoal } from '~/state/slices/goals/goalSelectors';
import { useRedux } from '~/state/store/useRedux';
import { continueFinancialGoalSetUp } from '../continueFinancialGoalSetUp';
import { useFinancialGoalsSetupContext } from '../FinancialGoalsSetupContext';
import { isInOpenGoalsInOnboardingOnCohort } from '../openGoalsExperiment';
import type { GoalTemplate, SetupState } from '../setupState';

/**
 * Returns the goal template that the user chose before signing up, or null if the stored value is
 * invalid.
 */
function readTemplate(stored: unknown): GoalTemplate | null {
  // The stored value can have any shape. The fallback to an empty object lets null and undefined
  // fail the check below instead of throwing.
  const { id, name, templateType } = (stored ?? {}) as Record<string, unknown>;
  // An id stored as the text "12" is rejected, while the number 0 is accepted. A `templateType`
  // that is not text only becomes null, and the template is still used.
  if (typeof id !== 'number' || typeof name !== 'string') return null;
  return { id, name, templateType: typeof templateType === 'string' ? templateType : null };
}

/**
 * Returns functions that start the goal setup, with the goal that the user chose before signing up.
 */
export function useOnboardingStart(navigation: AppNavigation) {
  const { params } = useFinancialGoalsSetupContext();
  const chosen = useRedux(selectSavingsGoal);
  const goalTemplate = readTemplate(chosen?.financialGoalTemplate);
  // A template of type `Custom` always becomes "My Savings", whatever its own name. Another
  // template called "Vacation" gives "Vacation", and without a template the stored goal name is
  // used, then "Pay Off Debt".
  const goalName =
    goalTemplate?.templateType === 'Custom'
      ? 'My Savings'
      : (goalTemplate?.name ?? chosen?.goalName ?? 'Pay Off Debt');
  const isExtendedOnboarding = params.mode === 'extendedOnboarding';

  // Sends no tracking events itself, so a caller that skips `start` also skips those.
  const startWithoutTarget = (cohort?: string) =>
    continueFinancialGoalSetUp(navigation, {
      currentStep: 'Initial',
      goalName,
      financialGoalTemplate: goalTemplate,
      openGoalsInOnboardingExperimentCohort: cohort,
    });

  function start(cohort?: string): void {
    trackEvent('Financial Goals Financial Goal Creation Started', {
      goalName,
      location: 'Onboarding',
    });
    if (isExtendedOnboarding)
      trackFunnelStart({ entryPoint: 'ExtendedOnboarding', feature: 'FinancialGoals' });
    // Without a cohort, the check counts as `off`, and only the eligibility flag can lead here.
    if (params.unifiedGoalSetupEligible || isInOpenGoalsInOnboardingOnCohort(cohort))
      return startWithoutTarget(cohort);

    const currentState: SetupState = {
      creationModeDetail: { creationMode: 'onboarding', goalTemplate },
      goalName,
      step: 1,
    };
    if (!isExtendedOnboarding)
      return navigation.navigate(Route.FinancialGoalsOnboarding_ChooseHowMuchToSave, {
        currentState,
      });
    // In extended onboarding the setup opens in its own modal. The callback goes along so that the
    // end of the setup can return the user to onboarding.
    void openModal(Route.AppModal_FinancialGoalsGoalSetup, {
      mode: 'onboardingCreateNewGoal',
      entryPoint: 'ExtendedOnboarding',
      currentState,
      onContinueOnboarding: params.onContinueOnboarding,
    });
  }

  return { goalName, isExtendedOnboarding, start, startWithoutTarget };
}
