import type { StoredPlan } from './planFrom.ts';

export interface HouseholdOptions {
  /** Names the household in the ids of its data. */
  id: string;
  userId: string;
  plan: StoredPlan;
  from: string;
  today: string;
  /** Keeps this many transactions, the newest. */
  count?: number;
}
