/*
 * Stores and reads monthly budget plans with their category items, and derives the targets that
 * follow from them. Plans are loaded through readPlan, which limits them to the household of the
 * context and attaches the items. planOf fills in missing months by copying, and changeBudget
 * wraps edits so that an untouched copy for the following month stays in step. The arithmetic at
 * the end works on a loaded PlanRow without the database; amounts are whole cents, and a missing
 * income or bill figure counts as 0.
 */
import { randomUUID } from 'node:crypto';
import { phoneDaysOf, requireHousehold, type ServiceContext } from '../../context.ts';
import { inTransaction } from '../../inTransaction.ts';
import { change } from '../../support/change.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import type { Row } from '../../support/rows.ts';

export const MAX_BUDGET_AMOUNT = 999_999_900;

export interface ItemRow extends Row {
  plan_id: string;
  category_id: string;
  amount: number;
  month: string;
}

export interface PlanFigures {
  custom_income: number | null;
  custom_bills: number | null;
  everything_else: number;
  has_savings_target: number;
}

export interface PlanRow extends Row, PlanFigures {
  month: string;
  items: ItemRow[];
}

export const latestOpenMonth = (context: ServiceContext) =>
  startOfMonth(phoneDaysOf(context).latest);
export const earliestOpenMonth = (context: ServiceContext) =>
  startOfMonth(phoneDaysOf(context).earliest);

/**
 * Returns the first plan that matches, so a clause that can match several plans needs an ORDER BY
 * to decide which one wins. The clause becomes part of the SQL text; pass variable data through
 * `values`, which are bound after the household id.
 */
function readPlan(context: ServiceContext, clause: string, ...values: string[]): PlanRow | null {
  const { db } = context;
  const plan = db
    .prepare(`SELECT 'BudgetPlan' AS __typename, * FROM budget_plans WHERE user_id = ? ${clause}`)
    .get(requireHousehold(context), ...values) as PlanRow | undefined;
  if (!plan) return null;
  // The items table has no month, so the plan's month is selected into every item row. The rowid
  // order keeps items in the order they were added, even after their amounts change.
  const items = db
    .prepare(
      `SELECT 'BudgetItem' AS __typename, ? AS month, * FROM budget_items
       WHERE plan_id = ? ORDER BY rowid`,
    )
    .all(plan.month, plan.id) as unknown as ItemRow[];
  return { ...plan, items };
}

export const findPlan = (context: ServiceContext, id: string) =>
  readPlan(context, 'AND id = ?', id);

export const monthsBudgetedBefore = (context: ServiceContext, month: string): string[] =>
  context.db
    .prepare('SELECT month FROM budget_plans WHERE user_id = ? AND month < ?')
    .all(requireHousehold(context), month)
    .map((row) => row['month'] as string);

export const firstPlan = (context: ServiceContext) => readPlan(context, 'ORDER BY month');

export const planOfItem = (context: ServiceContext, itemId: string) =>
  readPlan(context, 'AND id = (SELECT plan_id FROM budget_items WHERE id = ?)', itemId);

/**
 * Goes through the plan, because the item needs the plan's month and the plan lookup checks the
 * household. An item of another household gives null.
 */
export const findItem = (context: ServiceContext, id: string): ItemRow | null =>
  planOfItem(context, id)?.items.find((item) => item.id === id) ?? null;

export function insertPlan(
  context: ServiceContext,
  month: string,
  plan: PlanFigures & { items: Pick<ItemRow, 'category_id' | 'amount'>[] },
): PlanRow {
  const id = `budgetPlan_${randomUUID()}`;
  context.db
    .prepare('INSERT INTO budget_plans VALUES (?, ?, ?, ?, ?, ?, ?)')
    .run(
      id,
      requireHousehold(context),
      month,
      plan.custom_income,
      plan.custom_bills,
      plan.everything_else,
      plan.has_savings_target,
    );
  for (const item of plan.items) writeItem(context, id, item.category_id, item.amount);
  return findPlan(context, id)!;
}

/** Returns the id of the new or updated budget item. */
export function writeItem(
  { db }: ServiceContext,
  planId: string,
  categoryId: string,
  amount: number,
): string {
  // For a category that the plan already contains, the old row keeps its id, and the new random id
  // is dropped.
  return db
    .prepare(
      `INSERT INTO budget_items VALUES (?, ?, ?, ?)
       ON CONFLICT (plan_id, category_id) DO UPDATE SET amount = excluded.amount RETURNING id`,
    )
    .get(`budgetItem_${randomUUID()}`, planId, categoryId, amount)!['id'] as string;
}

export function writePlan({ db }: ServiceContext, plan: PlanRow): void {
  db.prepare(
    `UPDATE budget_plans
     SET custom_income = ?, custom_bills = ?, everything_else = ?, has_savings_target = ?
     WHERE id = ?`,
  ).run(
    plan.custom_income,
    plan.custom_bills,
    plan.everything_else,
    plan.has_savings_target,
    plan.id,
  );
}

/**
 * Returns the plan for the month of `day`. Adds missing plans up to that month, as copies of the
 * latest earlier plan.
 */
export function planOf(context: ServiceContext, day: string): PlanRow | null {
  const month = startOfMonth(day);
  const latest = readPlan(context, 'AND month <= ? ORDER BY month DESC', month);
  if (!latest || latest.month === month) return latest;
  if (month > latestOpenMonth(context)) return null;

  return inTransaction(context.db, () => {
    let plan = latest;
    // With a plan for January and a day in March, this inserts February from January and then
    // March from February.
    while (plan.month < month) plan = insertPlan(context, addMonths(plan.month, 1), plan);
    return plan;
  });
}

/**
 * Leaves out ids and the month and sorts the items, so two plans are equal here if they hold the
 * same figures and category amounts in whatever order.
 */
const contentOf = ({
  items,
  custom_income,
  custom_bills,
  everything_else,
  has_savings_target,
}: PlanRow) =>
  JSON.stringify([
    [custom_income, custom_bills, everything_else, has_savings_target],
    items.map(({ category_id, amount }) => `${category_id} ${amount}`).sort(),
  ]);

function copyInto(context: ServiceContext, copy: PlanRow, plan: PlanRow): void {
  for (const { id, category_id: category } of copy.items) {
    if (plan.items.some((item) => item.category_id === category)) continue;
    context.db.prepare('DELETE FROM budget_items WHERE id = ?').run(id);
  }
  for (const item of plan.items) writeItem(context, copy.id, item.category_id, item.amount);
  // Must come last: a trigger adds the amount of each item deleted above to the copy's
  // everything_else, and this step replaces that sum with the plan's own figure.
  writePlan(context, { ...plan, id: copy.id });
}

/**
 * Changes the budget. Around the end of a month, the plan for the next month may already exist as a
 * copy. While both plans are equal, the copy receives the same change.
 */
export function changeBudget<Result>(context: ServiceContext, work: () => Result): Result {
  return change(context, () => {
    const latest = readPlan(context, 'ORDER BY month DESC');
    const previous = latest && readPlan(context, 'AND month < ? ORDER BY month DESC', latest.month);
    const result = work();
    // Both rows were read before `work` ran, so this compares the plans as they were. The later
    // check finds out whether `work` changed the copy itself; if so, the copy is left alone.
    if (!previous || contentOf(previous) !== contentOf(latest)) return result;
    const [plan, copy] = [findPlan(context, previous.id)!, findPlan(context, latest.id)!];
    if (contentOf(copy) === contentOf(latest)) copyInto(context, copy, plan);
    return result;
  });
}

export const isSetUp = (plan: PlanRow | null): boolean =>
  plan !== null &&
  ((plan.custom_income !== null && plan.custom_bills !== null) || plan.items.length > 0);

const categoryBudgets = ({ items }: PlanRow) => items.reduce((sum, item) => sum + item.amount, 0);

export const spendingTarget = (plan: PlanRow): number =>
  categoryBudgets(plan) + plan.everything_else;

export const amountBudgetedWithRecurring = (plan: PlanRow): number =>
  spendingTarget(plan) + (plan.custom_bills ?? 0);

/**
 * With an income of 500,000, bills of 150,000, category budgets of 120,000 and 100,000 for
 * everything else, the target is 130,000. It is negative if the budget exceeds the income.
 */
export const savingsTarget = (plan: PlanRow): number | null =>
  plan.has_savings_target ? (plan.custom_income ?? 0) - amountBudgetedWithRecurring(plan) : null;

/** Returns `everything_else`: the budget that remains after bills, category budgets and savings. */
export const restAfterSaving = (plan: PlanRow, target: number): number =>
  Math.max(
    0,
    (plan.custom_income ?? 0) - (plan.custom_bills ?? 0) - categoryBudgets(plan) - target,
  );
