/*
 * Turns the viewer's fragment into the flags, totals and experiment group that the entry points
 * need. Absent fields become 0 or false, so callers can use the figures without checks. The result
 * is recomputed only when the fragment's reference changes.
 */
import { useMemo } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getDebtPaydownPlanCohort } from '~/models/debtPaydown/getDebtPaydownPlanCohort';
import { DebtPaydownPlanEntrypoint_ViewerFragmentDoc as ViewerDocument } from './DebtPaydownPlanEntrypoint.generated';

/** Returns the data for all cards and links that lead to the debt paydown plan. */
export function useDebtPaydownPlanEntrypoint(
  fragment: FragmentType<typeof ViewerDocument> | null | undefined,
) {
  return useMemo(() => {
    const viewer = getFragment(ViewerDocument, fragment);
    const month = viewer?.debtPaydownMonthlyDetails;
    const due = month?.totalObligationCents ?? 0;
    const paid = month?.totalPaidCappedCents ?? 0;
    // `percentageComplete` is a fraction: 18,000 paid of 30,000 gives 0.6 and leaves 12,000. If
    // nothing is due it is 0, which avoids dividing by zero. In the debt total, a negative balance
    // counts as 0, so credit on one account does not reduce the debt on another.
    return {
      hasPlan: Boolean(month?.planId),
      percentageComplete: due > 0 ? paid / due : 0,
      leftToPayCents: due - paid,
      leftToPayCards: month?.accounts?.filter((card) => card.leftToPayCents > 0).length ?? 0,
      totalDebtCents: (viewer?.creditAccounts.edges ?? []).reduce(
        (sum, { node }) => sum + Math.max(0, node.displayedBalance ?? 0),
        0,
      ),
      debtPaydownCohort: getDebtPaydownPlanCohort(viewer),
      hasDebtSignal: viewer?.debtPaydownDebtSignal?.hasSignal ?? false,
      hasCreatedAtLeastOnePlan: viewer?.debtPaydownDebtSignal?.hasCreatedAtLeastOnePlan ?? false,
      viewer,
    };
  }, [fragment]);
}
