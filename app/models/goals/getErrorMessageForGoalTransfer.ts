/*
 * Checks a transfer against the balance and the limits for its direction, returning the first
 * problem as text or null if there is none. Amounts are in cents.
 */
import { formatCurrency } from '~/utilities/money/formatCurrency';

export type GoalTransferType = 'deposit' | 'withdraw';

interface Transfer {
  amountCents: number;
  /** The balance of the account that the money leaves, in cents. */
  fromBalance: number;
  minimumSourceBalance: number | null;
  type: GoalTransferType;
}

const SMALLEST = 500;
const LARGEST_DEPOSIT = 25_000;
const LARGEST_WITHDRAWAL = 500_000;

export function getErrorMessageForGoalTransfer({
  amountCents,
  fromBalance,
  minimumSourceBalance,
  type,
}: Transfer): string | null {
  // Comes first, so a deposit of 30000 from a balance of 20000 reports the balance and not the
  // deposit limit.
  if (amountCents > fromBalance) return 'This number cannot exceed your available balance.';

  if (type === 'withdraw') {
    // The lower limit lapses at balances of $5 or less, so that a remainder of 300 can still be
    // withdrawn.
    if (amountCents < SMALLEST && fromBalance > SMALLEST) return 'You must withdraw at least $5.';
    return amountCents > LARGEST_WITHDRAWAL
      ? 'For security, withdrawals are limited to $5,000 at once.'
      : null;
  }

  if (amountCents > LARGEST_DEPOSIT) return 'You may not deposit more than $250 at a time.';
  if (amountCents < SMALLEST) return 'You must deposit at least $5.';
  if (minimumSourceBalance !== null && fromBalance <= minimumSourceBalance) {
    return `You can't deposit when your account balance is below ${formatCurrency({ amount: minimumSourceBalance })}.`;
  }
  return null;
}
