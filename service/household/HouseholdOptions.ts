import type { StoredPlan } from './planFrom.ts';

export interface HouseholdOptions {
  /** Names the household in the ids of its data. */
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
