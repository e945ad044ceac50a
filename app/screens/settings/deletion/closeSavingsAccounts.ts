/*
 * Closes a set of savings accounts at the same time and sums up the results as a single stage for
 * the user interface. `close` handles one account and has three outcomes: true, false for an
 * uncertain result, or a thrown error. `closeSavingsAccounts` waits for all of them, and one
 * thrown error outweighs the other outcomes.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { deleteFinancialGoal } from '~/components/goals/deleteFinancialGoal';
import { reportClosureInDoubt } from '~/components/goals/reportFailedClosure';
import { isOutcomeUnknown } from '~/graphql/isOutcomeUnknown';
import { closeSavingsPlan } from '~/mutations/savingsAccount/closeSavingsPlan';
import { crashReports } from '~/platform/crashReports/crashReports';
import type { DeleteMyAccountQuery } from './DeleteMyAccount.generated';

type Connection = NonNullable<NonNullable<DeleteMyAccountQuery['viewer']>['savingsPlanAccounts']>;

export type OpenAccount = Connection['edges'][number]['node'];

export type ClosingState = 'initial' | 'processing' | 'complete' | 'error';

/** Closes a savings account. Returns false if the account may still be open. */
async function close({ savingsPlan: plan }: OpenAccount): Promise<boolean> {
  // An account with a goal is closed by deleting the goal; the plan is closed directly only if
  // there is none.
  const goal = plan?.destinationAccount?.financialGoal;
  if (goal) {
    const result = await deleteFinancialGoal({
      goalId: goal.id,
      goalName: goal.name,
      deletionReason: 'other',
      freeformDeletionFeedback: 'process: closing financial goal',
    });
    return result !== undefined;
  }
  if (plan) {
    try {
      await closeSavingsPlan({ savingsPlanNodeId: plan.id });
    } catch (error) {
      // Only an unknown outcome becomes false. A definite failure is thrown on and ends as
      // `error`.
      if (!isOutcomeUnknown(error)) throw error;
      reportClosureInDoubt();
      return false;
    }
  }
  return true;
}

/**
 * Closes all savings accounts. Returns `initial` if the user should try again, and `error` if they
 * must contact support.
 */
export async function closeSavingsAccounts(
  accounts: readonly OpenAccount[],
): Promise<ClosingState> {
  // Waits for every account even if one fails. The outcomes keep the order of `accounts`, so the
  // index below finds the matching plan.
  const outcomes = await Promise.allSettled(accounts.map(close));
  const errors = outcomes.flatMap((outcome, index) =>
    outcome.status === 'rejected'
      ? [{ reason: outcome.reason as unknown, savingsPlanId: accounts[index]?.savingsPlan?.id }]
      : [],
  );
  if (errors.length === 0) {
    trackEvent('Smart Savings Auto Closed Success');
    const areAllClosing = outcomes.every(
      (outcome) => outcome.status === 'fulfilled' && outcome.value,
    );
    // Results of true and false give `initial`, while true and a rejection give `error`. An empty
    // list gives `complete`.
    return areAllClosing ? 'complete' : 'initial';
  }
  trackEvent('Smart Savings Auto Closed Failed');
  crashReports.captureException(new Error('Failed to close financial goal'), {
    extras: { errors },
  });
  return 'error';
}
