/*
 * Builds the sentences that explain when a closing goal's money arrives, for a pending transfer
 * and for a payout.
 */
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { SourceAccount } from './WithSourceAccount';

const WAITING =
  "You currently have a pending transfer that will settle in 2-3 business days. Once it's complete, we'll finish closing your account";

/**
 * The full stop is added last because the balance clause, present only above 0 cents, continues
 * the sentence.
 */
export const describeWaitingClosure = ({ currentCentsSaved }: SavingsGoal): string =>
  `${WAITING}${currentCentsSaved > 0 ? ' and transfer your remaining balance back to your checking account' : ''}.`;

export function describePayout(goal: SavingsGoal, { number, institution }: SourceAccount): string {
  // The number can be null or absent; the institution's name alone then identifies the account.
  const account = number
    ? `your account ending in ${institution.name} ···${number}`
    : `your ${institution.name} account`;
  return `Your goal will close as soon as your ${formatCurrency({ amount: goal.currentCentsSaved })} is transferred back to ${account}. This can take up to 3-5 business days.`;
}
