/*
 * The result is the full slug, so comparisons need the long experiment name before
 * `_more-menu-only`, not the variant alone.
 */
import { createCohortCast } from './createCohortCast';

export const castStringToDebtPaydownPlanCohort = createCohortCast(
  'credit-card-debt-paydown-plan-new-users-mar-2026',
  ['ctas-and-more-menu', 'more-menu-only', 'existing-plan-users'],
);

export type DebtPaydownPlanCohort = ReturnType<typeof castStringToDebtPaydownPlanCohort>;
