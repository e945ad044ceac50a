/*
 * Stores one payer's deposits as income. storeIncome first resumes or adds the paycheck, because
 * the deposits and the payer's row both need its id, then files the deposits and remembers the
 * payer for later ones.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { activate } from '../recurring/changes.ts';
import { findSubscription } from '../recurring/subscriptions.ts';
import { applyCategory } from '../transactions/billCategories.ts';
import { setUserCategory, overrideTransactions } from '../transactions/overrides.ts';
import type { Income } from './incomes.ts';

export const INCOME = categoryId('income');

/**
 * Finds the existing paycheck from this payer, and reactivates it if it had ended. Otherwise,
 * marking more deposits as income would add a second paycheck.
 */
function resumePaycheck(context: ServiceContext, { payer, transactions }: Income): number | null {
  // There may be no row, or a row whose paycheck is NULL. The deposits' own subscriptions can
  // still lead to one.
  const named = context.db
    .prepare('SELECT subscription_id FROM income_payers WHERE user_id = ? AND payer = ?')
    .get(requireHousehold(context), payer)?.['subscription_id'] as number | null | undefined;
  const rows = [named, ...transactions.map((row) => row.subscription_id)].map((id) =>
    findSubscription(context, id),
  );
  // The payer's own paycheck comes first in the list and wins. One that is no longer visible is
  // passed over, so a new one is added instead.
  const paycheck = rows.find((row) => row?.is_income && row.visible);
  if (paycheck) activate(context, paycheck);
  return paycheck?._id ?? null;
}

function addPaycheck(
  context: ServiceContext,
  { name, transactions }: Income,
  paycheck: NonNullable<Income['paycheck']>,
): number {
  // Relies on deposits sorted from newest to oldest: the first gives the account and service, the
  // last the start date.
  const latest = transactions[0]!;
  // Income is stored as a negative amount, so a prediction of 250000 cents becomes -250000.
  const { lastInsertRowid } = context.db
    .prepare(
      `INSERT INTO subscriptions (user_id, service_id, custom_name, service_type, category_id,
         account_id, amount, frequency, anchor_date, fluctuates, is_income, start_date)
       VALUES (?, ?, ?, 'income', ?, ?, ?, ?, ?, ?, 1, ?)`,
    )
    .run(
      requireHousehold(context),
      latest.service_id,
      name,
      INCOME,
      latest.account_id,
      -paycheck.predictedNextAmountCents,
      paycheck.frequency,
      paycheck.payday,
      Number(paycheck.payrollType === 'variable'),
      transactions.at(-1)!.date,
    );
  return Number(lastInsertRowid);
}

export function storeIncome(context: ServiceContext, income: Income): void {
  const householdId = requireHousehold(context);
  const paycheck =
    income.paycheck &&
    (resumePaycheck(context, income) ?? addPaycheck(context, income, income.paycheck));
  const ids = income.transactions.map(({ id }) => id);
  if (paycheck) overrideTransactions(context.db, householdId, ids, { subscription_id: paycheck });
  applyCategory(context.db, ids, INCOME);
  // Replaces categories that the user had chosen before, because marking the deposits as income is
  // their latest choice.
  for (const id of ids) setUserCategory(context.db, id, INCOME);
  // A payer already linked to paycheck 7 keeps it when this income has none, and gets 9 if this
  // income brings 9.
  context.db
    .prepare(
      `INSERT INTO income_payers VALUES (?, ?, ?) ON CONFLICT DO UPDATE
       SET subscription_id = coalesce(excluded.subscription_id, subscription_id)`,
    )
    .run(householdId, income.payer, paycheck);
}
