/*
 * Builds the screen reader label and hint for one budget amount, memoized so the returned object
 * keeps its identity until one of the texts changes.
 */
import { useMemo } from 'react';

export function useAccessibleBudgetLabel(name: string, amountText: string, lastMonthText?: string) {
  const suffix = lastMonthText ? `, was ${lastMonthText}` : '';
  return useMemo(
    () => ({
      accessibilityLabel: `${name} budgeted amount is ${amountText} ${suffix}`,
      accessibilityHint: `Press to edit ${name} budget`,
    }),
    [name, amountText, suffix],
  );
}
