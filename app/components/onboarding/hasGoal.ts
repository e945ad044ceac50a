import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { GoalsAtSignUp_ViewerFragmentDoc } from './GoalsAtSignUp.generated';

/**
 * One that is set up. A second would take the same deposits on the same days. Undefined where it isn't
 * known.
 */
export const hasGoal = (
  viewer: FragmentType<typeof GoalsAtSignUp_ViewerFragmentDoc> | null | undefined,
): boolean | undefined =>
  getFragment(GoalsAtSignUp_ViewerFragmentDoc, viewer)?.financialGoalFeature?.goals.some(
    ({ config }) => config.__typename !== 'IncompleteSetupGoalConfig',
  );
