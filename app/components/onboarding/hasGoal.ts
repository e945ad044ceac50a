import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { GoalsAtSignUp_ViewerFragmentDoc } from './GoalsAtSignUp.generated';

/**
 * Returns whether the user has a goal that is completely set up, or undefined if the goals are
 * unknown.
 */
export const hasGoal = (
  viewer: FragmentType<typeof GoalsAtSignUp_ViewerFragmentDoc> | null | undefined,
): boolean | undefined =>
  getFragment(GoalsAtSignUp_ViewerFragmentDoc, viewer)?.financialGoalFeature?.goals.some(
    ({ config }) => config.__typename !== 'IncompleteSetupGoalConfig',
  );
