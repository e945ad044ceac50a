import type { StoredPlan } from './planFrom.ts';

export interface BankCustomerOptions {
  /** Part of the ids of the customer's data: `sam` in `account_sam_checking`. */
  id: string;
  userId: string;
  /** The person who has the accounts. Defaults to `userId`, the owner of the household. */
  personId?: string | undefined;
  plan: StoredPlan;
  from: string;
  today: string;
  /** Keeps only this many transactions, the newest ones. Defaults to all. */
  count?: number;
}
