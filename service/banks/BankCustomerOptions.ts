import type { StoredPlan } from './planFrom.ts';

export interface BankCustomerOptions {
  /** Names the customer in the ids of their data. */
  id: string;
  userId: string;
  /** Whose accounts these are, where that may be the partner. */
  personId?: string | undefined;
  plan: StoredPlan;
  from: string;
  today: string;
  /** Keeps this many transactions, the newest. */
  count?: number;
}
