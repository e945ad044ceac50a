/*
 * Remembers on the device when the budget card greeting was dismissed, with null until that
 * happens. The schema checks the value when it is read back.
 */
import { nullable, number } from 'zod/mini';

import { createStore } from '../createStore';

interface BudgetCardGreetingState {
  /** In whole seconds since the epoch. */
  dismissedAt: number | null;
}

/**
 * Exported because `migrateLegacyStoreEntries` checks the old Redux data against the same shape.
 */
export const BUDGET_CARD_GREETING_SCHEMA_SHAPE = { dismissedAt: nullable(number()) };

export const useBudgetCardGreetingStore = createStore<BudgetCardGreetingState>(
  {
    id: 'budgetCardGreeting',
    persistToDeviceStorage: true,
    schema: BUDGET_CARD_GREETING_SCHEMA_SHAPE,
  },
  () => ({ dismissedAt: null }),
);
