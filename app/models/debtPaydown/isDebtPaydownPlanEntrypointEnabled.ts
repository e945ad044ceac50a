import { castStringToDebtPaydownPlanCohort } from '~/experiments/casts/castStringToDebtPaydownPlanCohort';

const EXPERIMENT = 'credit-card-debt-paydown-plan-new-users-mar-2026';

const CALLS_TO_ACTION = [`${EXPERIMENT}_ctas-and-more-menu`, `${EXPERIMENT}_existing-plan-users`];

/**
 * Whether users with the experiment variant `slug` can open the debt paydown plan from this
 * `location`.
 */
export function isDebtPaydownPlanEntrypointEnabled(
  slug: string | null | undefined,
  location: 'cta' | 'more-menu',
): boolean {
  const cohort = castStringToDebtPaydownPlanCohort(slug ?? '');
  return location === 'cta' ? CALLS_TO_ACTION.includes(cohort) : cohort !== `${EXPERIMENT}_off`;
}
