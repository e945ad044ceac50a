/*
 * Resolves a reference to the goal overview fragment through `getFragment`, so callers get a
 * `FinancialGoal` without naming the fragment document.
 */
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { FinancialGoalOverviewFragmentDoc } from './FinancialGoalOverview.generated';
import type { FinancialGoal } from './goalKinds';

export const readGoal = (
  goal: FragmentType<typeof FinancialGoalOverviewFragmentDoc>,
): FinancialGoal => getFragment(FinancialGoalOverviewFragmentDoc, goal);
