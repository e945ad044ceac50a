/**
 * Pairs each saving strategy's value with the texts shown for it, and looks an entry up by value.
 */
export const SAVING_STRATEGIES = [
  {
    value: 'automatic',
    title: 'Smart Savings',
    label: 'We move small amounts for you every few days.',
  },
  { value: 'custom', title: 'Custom Savings', label: 'You choose how much, and how often.' },
  { value: 'no_auto_deposits', title: 'Manual', label: 'You add money yourself.' },
] as const;

/**
 * Returns undefined for a strategy that is not listed.
 */
export const getSavingStrategy = (strategy: string) =>
  SAVING_STRATEGIES.find(({ value }) => value === strategy);
