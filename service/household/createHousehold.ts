import type { DatabaseSync } from 'node:sqlite';
import { fillHousehold } from './fillHousehold.ts';
import type { HouseholdOptions } from './HouseholdOptions.ts';
import { insertAccounts } from './insertAccounts.ts';
import { planFrom } from './planFrom.ts';

/** Gives a user accounts with a history that reaches from `from` to today. */
export function createHousehold(db: DatabaseSync, options: HouseholdOptions): void {
  insertAccounts(db, planFrom(options.plan), options);
  fillHousehold(db, options);
}
