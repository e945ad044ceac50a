/*
 * Records when the greeting was dismissed, or clears that with null, and can be called outside
 * React components.
 */
import { useBudgetCardGreetingStore } from './useBudgetCardGreetingStore';

export const setBudgetCardGreetingDismissedAt = (dismissedAt: number | null): void =>
  useBudgetCardGreetingStore.setState({ dismissedAt });
