/*
 * Stores paydown plans and their goals. A set of goals applies from its month until a newer set
 * replaces it, so reads pick the latest set that starts no later than the month asked for.
 * Inserting a plan writes its row first, because the goals that setGoals then adds refer to it.
 */
import { randomUUID } from 'node:crypto';
import { requireHousehold, type ServiceContext } from '../../context.ts';
import { startOfMonth } from '../../support/days.ts';
import { accounts } from '../accounts/rows.ts';
import { type Row, table } from '../../support/rows.ts';

export interface PlanRow extends Row {
  first_day: string;
  created_at: string;
  deleted: number;
}

export interface Goal {
  accountId: string;
  cents: number;
  order: number;
}

/** Includes deleted plans. */
export const allPlans = (context: ServiceContext) =>
  table<PlanRow>(
    context,
    'DebtPaydownPlan',
    'SELECT * FROM debt_paydown_plans WHERE user_id = ?',
    requireHousehold(context),
  );

/**
 * The table allows one plan per user that is not deleted, so the first match is the only one.
 */
export const currentPlan = (context: ServiceContext): PlanRow | undefined =>
  [...allPlans(context).values()].find(({ deleted }) => !deleted);

/**
 * With sets from January and March, February reads January's and April reads March's. Goals with
 * equal order come in insertion order.
 */
const allGoalsIn = ({ db }: ServiceContext, planId: string, month: string): Goal[] =>
  db
    .prepare(
      `SELECT account_id AS accountId, cents, payoff_order AS "order" FROM debt_paydown_goals
       WHERE plan_id = :planId AND from_month =
         (SELECT max(from_month) FROM debt_paydown_goals
          WHERE plan_id = :planId AND from_month <= :month)
       ORDER BY payoff_order, rowid`,
    )
    .all({ planId, month }) as unknown as Goal[];

/** Returns the goals that apply in a month, the highest priority first. */
export const goalsIn = (context: ServiceContext, planId: string, month: string): Goal[] =>
  allGoalsIn(context, planId, month).filter(({ accountId }) => accounts(context).has(accountId));

/**
 * Replaces the goals from `month` on. Hidden and unlinked cards keep theirs, because the user could
 * not select them.
 */
export function setGoals(context: ServiceContext, planId: string, month: string, goals: Goal[]) {
  const { db } = context;
  // These rows must be read before the delete below removes them.
  const absent = allGoalsIn(context, planId, month).filter(
    ({ accountId }) => !accounts(context).get(accountId)?.enabled,
  );
  // Later sets go too, or they would override the new goals. Earlier months keep theirs.
  db.prepare('DELETE FROM debt_paydown_goals WHERE plan_id = ? AND from_month >= ?').run(
    planId,
    month,
  );
  const insert = db.prepare('INSERT INTO debt_paydown_goals VALUES (?, ?, ?, ?, ?)');
  for (const { accountId, cents, order } of [...goals, ...absent]) {
    insert.run(planId, month, accountId, cents, order);
  }
}

export function insertPlan(
  context: ServiceContext,
  { firstDay, createdAt, goals }: { firstDay: string; createdAt: string; goals: Goal[] },
): void {
  const id = `debtPaydownPlan_${randomUUID()}`;
  context.db
    .prepare(
      'INSERT INTO debt_paydown_plans (id, user_id, first_day, created_at) VALUES (?, ?, ?, ?)',
    )
    .run(id, requireHousehold(context), firstDay, createdAt);
  // A first day of 2026-01-31 files the goals under 2026-01-01. Otherwise a lookup for January
  // would miss them.
  setGoals(context, id, startOfMonth(firstDay), goals);
}
