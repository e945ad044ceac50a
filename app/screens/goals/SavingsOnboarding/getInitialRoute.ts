/*
 * Chooses the first screen of the goal setup from the mode in which it was opened. Some modes map
 * directly to a route, an unfinished goal resumes with its saved state, and the two onboarding
 * modes pick an introduction by cohort and bonuses. The route is only returned, so navigating to
 * it is up to the caller.
 */
import { Route } from '~/navigation/helpers/Route';
import type { SetupParams } from './FinancialGoalsSetupContext';
import { OpenGoalsInOnboardingExperiment as Cohort } from './openGoalsExperiment';
import {
  checkIfEmergencyGoal,
  getGoalDefaultName,
  transition,
  type StepParams,
} from './setupState';

/**
 * The new introduction takes precedence. Bonuses count only in the `off` cohort, and every other
 * combination gets the simplified introduction.
 */
function getIntro(slug: string, shouldSeeBonusIntro: boolean, mayShowNewIntro: boolean): Route {
  if (slug === Cohort.newIntro && mayShowNewIntro)
    return Route.FinancialGoalsOnboarding_OpenGoalsNewIntro;
  return slug === Cohort.off && shouldSeeBonusIntro
    ? Route.FinancialGoalsOnboarding_BonusesIntro
    : Route.FinancialGoalsOnboarding_SimplifiedIntro;
}

export function getInitialRoute(
  params: SetupParams,
  shouldSeeBonusIntro: boolean,
  openGoalsSlug: string,
): { route: Route; params?: StepParams } {
  // There is no default case, so under strict null checks a new mode without a route is a compile
  // error.
  switch (params.mode) {
    case 'createNewGoal':
      return { route: Route.FinancialGoalsOnboarding_ChooseGoalTemplate };
    case 'learnMore':
      return { route: Route.FinancialGoalsOnboarding_LearnMore };
    case 'featureActivation':
      return { route: Route.FinancialGoalsOnboarding_FeatureActivation };
    case 'onboardingCreateNewGoal':
      return {
        route: Route.FinancialGoalsOnboarding_ChooseHowMuchToSave,
        params: { currentState: params.currentState },
      };
    case 'completeGoalSetUp': {
      const { currentState } = params;
      if (!checkIfEmergencyGoal(currentState))
        return { route: Route.FinancialGoalsOnboarding_ChooseCustomName, params: { currentState } };
      const detail = currentState.creationModeDetail;
      // Prefers the template's name to the goal's own, the reverse of `getGoalDefaultName`. A goal
      // called "Rainy Day" with the template "Emergency Fund" resumes as "Emergency Fund".
      const goalName =
        ('goal' in detail && detail.goal.template?.name) || getGoalDefaultName(currentState) || '';
      return {
        route: Route.FinancialGoalsOnboarding_ChooseHowMuchToSave,
        params: transition(currentState, { goalName }),
      };
    }
    case 'extendedOnboarding':
      return { route: getIntro(openGoalsSlug, shouldSeeBonusIntro, true) };
    case 'dynamicExtendedOnboarding':
      // The flag is passed twice because this mode shows the new introduction only to users who
      // should see bonuses.
      return { route: getIntro(openGoalsSlug, shouldSeeBonusIntro, shouldSeeBonusIntro) };
  }
}
