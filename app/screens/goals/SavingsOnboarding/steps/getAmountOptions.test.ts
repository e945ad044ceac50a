/*
 * Checks which goal amounts are offered, and in what order, around the savings threshold.
 */
import { getAmountOptions } from './getAmountOptions';

// Savings of exactly 100_000 cents still count as too low, so the starter goal leads. One cent
// more puts three months of expenses first.
test.each([
  [100_000, 200_000, false, ['Starter Goal', '3 Months of Expenses', 'Custom']],
  [100_001, 200_000, false, ['3 Months of Expenses', 'Starter Goal', 'Custom']],
  [100_001, 0, false, ['Starter Goal', 'Custom']],
  [100_001, 200_000, true, ['Starter Goal', 'Custom']],
])(
  'the recommended goal amount comes first (cents saved: %i, spent monthly: %i, onboarding: %s)',
  (savingsCents, monthlyExpensesCents, isOnboarding, titles) => {
    const options = getAmountOptions({
      savingsCents,
      monthlyExpensesCents,
      isOnboarding,
      customCents: 12_300,
    });
    expect(options.map(({ title }) => title)).toEqual(titles);
    expect(options[0]?.recommended).toBe(true);
  },
);
