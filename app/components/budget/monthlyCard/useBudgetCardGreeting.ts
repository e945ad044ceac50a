/*
 * Decides from the stored time of the last dismissal whether to show the budget card greeting, and
 * provides the function that records a dismissal. Both work in whole Unix seconds.
 */
import { DateTime } from 'luxon';
import { setBudgetCardGreetingDismissedAt } from '~/state/stores/budgetCardGreeting/setBudgetCardGreetingDismissedAt';
import { useBudgetCardGreetingStore } from '~/state/stores/budgetCardGreeting/useBudgetCardGreetingStore';

/**
 * In seconds: 30 * 86,400 = 2,592,000.
 */
const THIRTY_DAYS = 2_592_000;

const nowInSeconds = (): number => Math.round(DateTime.now().toSeconds());

const dismissBudgetCardGreeting = (): void => setBudgetCardGreetingDismissedAt(nowInSeconds());

export function useBudgetCardGreeting() {
  const dismissedAt = useBudgetCardGreetingStore((state) => state.dismissedAt);
  return {
    shouldShowBudgetCardGreeting:
      dismissedAt === null || nowInSeconds() - dismissedAt >= THIRTY_DAYS,
    dismissBudgetCardGreeting,
  };
}
