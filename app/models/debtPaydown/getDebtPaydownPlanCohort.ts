/*
 * Reads the viewer's experiment slug and casts it to a cohort, falling back to the off variant
 * while the viewer or its fragment data is null or undefined.
 */
import { castStringToDebtPaydownPlanCohort } from '~/experiments/casts/castStringToDebtPaydownPlanCohort';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { DebtPaydownPlanExperiment_ViewerFragmentDoc as ViewerDocument } from './DebtPaydownPlanExperiment.generated';

export const getDebtPaydownPlanCohort = (
  viewer: FragmentType<typeof ViewerDocument> | null | undefined,
) =>
  castStringToDebtPaydownPlanCohort(
    getFragment(ViewerDocument, viewer)?.creditCardDebtPaydownPlan.slug ??
      'credit-card-debt-paydown-plan-new-users-mar-2026_off',
  );
