/*
 * Builds the goal amounts a user can choose from, all in cents. Savings, monthly expenses and
 * onboarding decide which suggestions are offered and which one is recommended. The sort then
 * moves the recommended one to the front, and the custom amount is appended after it.
 */
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';

export interface AmountOption {
  key: 'starter' | 'savings-buffer-months' | 'custom';
  title: string;
  subtext?: string;
  amount: number;
  recommended?: boolean;
}

interface Situation {
  savingsCents: number;
  monthlyExpensesCents: number;
  isOnboarding: boolean;
  customCents: number;
}

const STARTER_CENTS = 100_000;
const BUFFER_MONTHS = 3;

/** Returns the recommended amount first and the user's own amount last. */
export function getAmountOptions({
  savingsCents,
  monthlyExpensesCents,
  isOnboarding,
  customCents,
}: Situation): AmountOption[] {
  // The comparison is strict: 100_000 is not enough, 100_001 is.
  const hasSufficientSavings = savingsCents > STARTER_CENTS;
  const starter: AmountOption = {
    key: 'starter',
    title: 'Starter Goal',
    subtext: `Add an extra ${formatCurrencyForGoal(STARTER_CENTS)} on top of your existing saving balance.`,
    amount: STARTER_CENTS,
    recommended: isOnboarding || !hasSufficientSavings || monthlyExpensesCents === 0,
  };
  const buffer: AmountOption = {
    key: 'savings-buffer-months',
    title: `${BUFFER_MONTHS} Months of Expenses`,
    subtext: hasSufficientSavings
      ? 'Your current savings account looks healthy! Let’s get it to the next level.'
      : `Based on your current expenses of ${formatCurrencyForGoal(monthlyExpensesCents)} a month.`,
    amount: monthlyExpensesCents * BUFFER_MONTHS,
    recommended: hasSufficientSavings,
  };
  // Without expenses the buffer would be a goal of zero, so it is left out. Expenses of 200_000
  // give a buffer of 600_000.
  const offered = isOnboarding || buffer.amount <= 0 ? [starter] : [starter, buffer];
  return [
    ...offered.sort((a, b) => Number(b.recommended) - Number(a.recommended)),
    { key: 'custom', title: 'Custom', amount: customCents },
  ];
}
