/*
 * Defines the rows of savings plans and their transfers, and reads them for the current household.
 * `plans` is the basis for the narrower lookups, which filter its rows in memory instead of
 * querying again. Transfers are kept per context through `once`, so code that writes plans must
 * call `forget` before it reads them again, as the functions in `plans.ts` do.
 */
import type { DatabaseSync } from 'node:sqlite';
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { SavingsRiskTolerance, TransferCadence } from '../../schema.generated.ts';
import { once } from '../../support/once.ts';
import { table, type Row } from '../../support/rows.ts';

export interface PlanRow extends Row {
  user_id: string;
  person_id: string;
  type: 'financial_goal' | 'high_yield';
  category: string;
  account_id: string;
  /** Null only if the bank was unlinked after the plan was closed. */
  source_account_id: string | null;
  strategy: 'automatic' | 'custom' | 'no_auto_deposits';
  risk: SavingsRiskTolerance | null;
  /**
   * Set only for the custom strategy, in cents. The other methods leave it null.
   */
  monthly_cents: number | null;
  cadence: TransferCadence | null;
  first_transfer_on: string;
  min_source_balance: number;
  target_cents: number | null;
  /** The first day for which neither interest nor a bonus has been paid. */
  earnings_from: string;
  paused_at: string | null;
  /**
   * Set while a closure waits for pending transfers, and cleared when the plan closes.
   */
  marked_for_closure_at: string | null;
  closed_at: string | null;
}

export type TransferKind = 'manual' | 'automatic' | 'closure' | 'return' | 'interest' | 'bonus';

export interface TransferRow {
  id: number;
  plan_id: string;
  direction: 'in' | 'out';
  cents: number;
  kind: TransferKind;
  state: 'pending' | 'settled' | 'returned';
  /**
   * A flag stored as an integer, because SQLite has no boolean type.
   */
  is_overdrawn: number;
  made_on: string;
  made_at: string;
  /**
   * The first day on which the money counts as arrived. Until the day before, `incomingCents`
   * treats it as on its way.
   */
  due_on: string;
  transaction_id: string;
  source_transaction_id: string | null;
}

/** Returns all plans, closed ones included. */
export const plans = (context: ServiceContext) =>
  table<PlanRow>(
    context,
    'SavingsPlan',
    'SELECT * FROM savings_plans WHERE user_id = ? ORDER BY rowid',
    requireHousehold(context),
  );

export const openPlans = (context: ServiceContext): PlanRow[] =>
  [...plans(context).values()].filter((plan) => !plan.closed_at);

/**
 * Searches closed plans too, which `isClosedAccount` depends on.
 */
export const planOfAccount = (context: ServiceContext, accountId: string) =>
  [...plans(context).values()].find((plan) => plan.account_id === accountId);

/**
 * There is at most one, because a unique index allows a user a single high-yield plan that is not
 * closed.
 */
export const highYieldPlan = (context: ServiceContext) =>
  openPlans(context).find(({ type }) => type === 'high_yield');

/**
 * Reads straight from the database, without the copy that `transfersOf` keeps for a context.
 */
export const readTransfers = (db: DatabaseSync, planId: string) =>
  db
    .prepare('SELECT * FROM savings_transfers WHERE plan_id = ? ORDER BY id')
    .all(planId) as unknown as TransferRow[];

/** Returns a plan's transfers, oldest first. */
export const transfersOf = (context: ServiceContext, plan: PlanRow): TransferRow[] =>
  once(context, `transfers of ${plan.id}`, () => readTransfers(context.db, plan.id));
