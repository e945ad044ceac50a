import { randomUUID } from 'node:crypto';
import type { SQLInputValue } from 'node:sqlite';
import {
  momentOf,
  requireHousehold,
  requirePerson,
  todayOf,
  type ServiceContext,
} from '../../context.ts';
import type { SavingsRiskTolerance, TransferCadence } from '../../schema.generated.ts';
import { digest, sign } from '../../auth/secrets.ts';
import { addDays, addMonths, toBusinessDay, toDay, toNumber } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import { requireCents } from '../../validation.ts';
import { institutionId } from '../accounts/institutions.ts';
import { payEarnings } from './earnings.ts';
import { balanceOf, pendingOf } from './figures.ts';
import { book } from './ledger.ts';
import { carryBalanceTo } from './moveBalance.ts';
import { plans, transfersOf, type PlanRow } from './rows.ts';

export type Method = Pick<PlanRow, 'strategy' | 'risk' | 'monthly_cents' | 'cadence'>;

export const NO_METHOD: Method = {
  strategy: 'no_auto_deposits',
  risk: null,
  monthly_cents: null,
  cadence: null,
};

export const automaticMethod = (risk: SavingsRiskTolerance): Method => ({
  ...NO_METHOD,
  strategy: 'automatic',
  risk,
});

export const customMethod = (
  monthlyCents: number,
  cadence: TransferCadence | null | undefined,
): Method => ({
  ...NO_METHOD,
  strategy: 'custom',
  monthly_cents: requireCents('monthlySavingsCents', monthlyCents, { min: 1, max: 2_000_000_000 }),
  cadence: cadence ?? 'weekly',
});

const requireMinimumBalance = (cents: number): number =>
  requireCents('minSourceBalanceCents', cents, { min: 10_000 });

const nextBusinessDay = (context: ServiceContext) =>
  toDay(toBusinessDay(toNumber(addDays(todayOf(context), 1)), 1));

const digitsOf = (hash: string, count: number) =>
  String(Buffer.from(hash, 'base64url').readUInt32BE() % 10 ** count).padStart(count, '0');

const lastDigitsOf = (planId: string) => digitsOf(digest(planId), 4);

/**
 * Calculates an account number from the plan's id and the service's secret key. So the database
 * needs to store only the last four digits.
 */
export const accountNumberOf = ({ db }: ServiceContext, planId: string): string =>
  digitsOf(sign(db, `savings account:${planId}`), 8) + lastDigitsOf(planId);

export interface NewPlan {
  /** The end of the plan's id and of its account's id. Random by default. */
  key?: string | undefined;
  type: PlanRow['type'];
  category: string;
  name: string;
  sourceAccountId: string;
  method: Method;
  minSourceBalance: number;
  targetCents: number | null;
  entryPoint?: string | null | undefined;
}

/**
 * Returns the id of the connection for the household's savings accounts, and adds it if it is
 * missing. It exists only because every account needs a connection, and is never listed.
 */
function savingsConnection(context: ServiceContext): string {
  const userId = requireHousehold(context);
  const id = `connection_savings_${userId}`;
  context.db
    .prepare(
      `INSERT OR IGNORE INTO master_accounts (id, user_id, institution_id, status, meta_status, source, attributes, created_at)
       VALUES (?, ?, ?, 'ok', 'ok', 'savings_plan', '[]', ?)`,
    )
    .run(id, userId, institutionId('larchmere'), momentOf(context));
  return id;
}

/** Opens an empty account at the savings bank, and the plan that fills it. */
export function openPlan(
  context: ServiceContext,
  { key = randomUUID(), method, ...plan }: NewPlan,
): PlanRow {
  const { db } = context;
  const userId = requireHousehold(context);
  const [id, accountId] = [`savings_${key}`, `account_savings_${key}`];
  const [now, today] = [momentOf(context), todayOf(context)];

  db.prepare(
    `INSERT INTO accounts (id, user_id, master_account_id, name, number, category, custom_type, source, balance, position, created_at)
     VALUES (?, ?, ?, ?, ?, 'savings_plan', 'saving', 'savings_plan', 0, 1000, ?)`,
  ).run(accountId, userId, savingsConnection(context), plan.name, lastDigitsOf(id), now);
  carryBalanceTo(db, accountId, today);
  db.prepare(
    `INSERT INTO savings_plans (id, user_id, person_id, type, category, account_id, source_account_id, strategy, risk, monthly_cents,
       cadence, first_transfer_on, min_source_balance, target_cents, earnings_from, entry_point, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  ).run(
    id,
    userId,
    requirePerson(context),
    plan.type,
    plan.category,
    accountId,
    plan.sourceAccountId,
    method.strategy,
    method.risk,
    method.monthly_cents,
    method.cadence,
    nextBusinessDay(context),
    requireMinimumBalance(plan.minSourceBalance),
    plan.targetCents,
    today,
    plan.entryPoint?.slice(0, 100) ?? null,
    now,
  );
  forget(context);
  return plans(context).get(id)!;
}

/**
 * Updates columns of a plan. Their names become part of the SQL, so they must never come from a
 * request.
 */
export function updatePlan(
  context: ServiceContext,
  plan: PlanRow,
  changes: Partial<Omit<PlanRow, 'id' | '__typename'>>,
): void {
  const columns = Object.keys(changes).map((column) => `${column} = ?`);
  context.db
    .prepare(`UPDATE savings_plans SET ${columns.join(', ')} WHERE id = ?`)
    .run(...(Object.values(changes) as SQLInputValue[]), plan.id);
  forget(context);
}

const INTERVALS: Record<TransferCadence, (day: string) => string> = {
  weekly: (day) => addDays(day, 7),
  everyTwoWeeks: (day) => addDays(day, 14),
  monthly: (day) => addMonths(day, 1),
};

/**
 * Returns the first day of a new deposit schedule, at least one interval after the last deposit. So
 * a user who tries several schedules does not make extra deposits.
 */
function firstDayOf(context: ServiceContext, plan: PlanRow, { cadence }: Method): string {
  const last = transfersOf(context, plan).findLast(({ kind }) => kind === 'automatic')?.made_on;
  const soonest = nextBusinessDay(context);
  const due = last && cadence ? INTERVALS[cadence](last) : soonest;
  return due > soonest ? toDay(toBusinessDay(toNumber(due), 1)) : soonest;
}

/**
 * Changes the deposit days only if the schedule changes. So saving an unchanged form does not cause
 * an earlier deposit.
 */
export function setMethod(
  context: ServiceContext,
  plan: PlanRow,
  method: Method,
  minSourceBalance: number | null | undefined,
): void {
  updatePlan(context, plan, {
    ...method,
    first_transfer_on:
      method.cadence === plan.cadence ? plan.first_transfer_on : firstDayOf(context, plan, method),
    min_source_balance: requireMinimumBalance(minSourceBalance ?? plan.min_source_balance),
  });
}

export const setPaused = (context: ServiceContext, plan: PlanRow, pause: boolean): void =>
  updatePlan(context, plan, { paused_at: pause ? (plan.paused_at ?? momentOf(context)) : null });

/**
 * Closes the plan and pays out its whole balance, even above the daily limit for withdrawals. While
 * a transfer is on its way, only marks the plan for closure.
 */
export function closePlan(context: ServiceContext, plan: PlanRow): void {
  if (plan.closed_at) return;
  if (pendingOf(transfersOf(context, plan)).length > 0) {
    updatePlan(context, plan, {
      marked_for_closure_at: plan.marked_for_closure_at ?? momentOf(context),
    });
    return;
  }
  // High-yield savings earn interest until they are closed. Savings goals get no bonus for the
  // month in which they are closed.
  if (plan.type === 'high_yield') payEarnings(context, plan);
  const cents = balanceOf(transfersOf(context, plan));
  if (cents > 0) book(context, plan, { direction: 'out', cents, kind: 'closure' });
  updatePlan(context, plan, { closed_at: momentOf(context), marked_for_closure_at: null });
}

/**
 * Moves a person's savings plan into this household. Deletes the plan's transactions, which are
 * added again once the source account is linked.
 */
export function takePlanOver(
  context: ServiceContext,
  { id, account_id: accountId }: PlanRow,
): void {
  const { db } = context;
  const userId = requireHousehold(context);
  db.prepare('DELETE FROM transactions WHERE account_id = ?').run(accountId);
  db.prepare('UPDATE accounts SET user_id = ?, master_account_id = ? WHERE id = ?').run(
    userId,
    savingsConnection(context),
    accountId,
  );
  db.prepare('UPDATE savings_plans SET user_id = ? WHERE id = ?').run(userId, id);
  db.prepare('UPDATE financial_goals SET user_id = ? WHERE plan_id = ?').run(userId, id);
  forget(context);
}
