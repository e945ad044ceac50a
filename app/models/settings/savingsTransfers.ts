/**
 * Tells whether a savings account has a transfer pending and whether it will start new ones, which
 * are independent questions. Both the plan and the financial goal of its destination account are
 * considered, and either is enough for a yes. Without a plan, both answers are no.
 */
interface SavingsAccount {
  savingsPlan?: {
    paused: boolean;
    hasPendingDeposit: boolean;
    hasPendingWithdrawal: boolean;
    destinationAccount?: {
      financialGoal?: { hasPendingTransaction?: boolean | null; pausedAt?: string | null } | null;
    } | null;
  } | null;
}

export function hasPendingTransfer({ savingsPlan: plan }: SavingsAccount): boolean {
  if (!plan) return false;
  const goal = plan.destinationAccount?.financialGoal;
  return (
    Boolean(goal?.hasPendingTransaction) || plan.hasPendingDeposit || plan.hasPendingWithdrawal
  );
}

export function hasRunningTransfers({ savingsPlan: plan }: SavingsAccount): boolean {
  if (!plan) return false;
  const goal = plan.destinationAccount?.financialGoal;
  // A missing goal does not count as active, so in that case only `paused` decides.
  return Boolean(goal && !goal.pausedAt) || !plan.paused;
}
