/*
 * Fills a household with its whole history in one go. The plan is simulated from its first day to
 * today, then subscriptions, transactions, balances and statements are stored, and last the
 * household row with the state from which later days continue. The subscriptions go in before the
 * simulated days, and the end dates are corrected after them, because they are read from the
 * stored transactions.
 */
import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from '../domains/categories/standardCategories.ts';
import { serviceId } from '../domains/services/merchants.ts';
import { addDays } from '../support/days.ts';
import { householdKeys } from './householdKeys.ts';
import type { HouseholdOptions } from './HouseholdOptions.ts';
import type { HouseholdPlan, PlannedAccount } from './householdPlan.ts';
import { planFrom } from './planFrom.ts';
import { firstState, simulateDays } from './simulateDays.ts';
import { storeSimulation } from './storeSimulation.ts';
import { storeStatements } from './storeStatements.ts';

/**
 * Writes one row for each detected charge of the plan, and one for the payment of each account
 * with a closing day.
 */
function insertSubscriptions(
  db: DatabaseSync,
  plan: HouseholdPlan,
  { id: householdId, userId, from }: HouseholdOptions,
): void {
  const keys = householdKeys(householdId);
  const insert = db.prepare(
    `INSERT INTO subscriptions (user_id, household_id, plan_key, service_id, custom_name, service_type,
       category_id, account_id, liability_account_id, amount, frequency, anchor_date, fluctuates,
       is_income, active, is_new, start_date, end_date, store_name)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  for (const charge of plan.charges) {
    // Gets no row, though its transactions are simulated like those of other charges.
    if (charge.isUndetected) continue;
    insert.run(
      userId,
      householdId,
      charge.key,
      charge.service ? serviceId(charge.service) : null,
      charge.name,
      charge.serviceType,
      categoryId(charge.category),
      keys.account(charge.account),
      null,
      charge.amount,
      // What came only once has no rhythm yet: the user is asked for it.
      charge.isNew ? null : charge.frequency,
      charge.anchor,
      Number(Boolean(charge.seasons)),
      Number(charge.isIncome ?? false),
      Number(!charge.end),
      Number(charge.isNew ?? false),
      charge.start ?? from,
      charge.end ?? null,
      charge.storeName ?? null,
    );
  }
  const isCard = (account: PlannedAccount) => account.closingDay !== undefined;
  for (const { key, name, institution, closingDay = 1 } of plan.accounts.filter(isCard)) {
    // The first due date of the card: closing day 5 gives 2024-01-05, and 21 days later
    // 2024-01-26. The simulation pays its cards after the same 21 days.
    const dueDay = addDays(`2024-01-${String(closingDay).padStart(2, '0')}`, 21);
    // The amount stays null and fluctuates is 1, since each statement asks for a different sum.
    // The plan key `card_…` is the one that the simulated payments carry as their charge.
    insert.run(
      userId,
      householdId,
      `card_${key}`,
      serviceId(institution),
      `${name} Payment`,
      'credit_card_payment',
      categoryId('credit_card_payment'),
      keys.account(plan.checking),
      keys.account(key),
      null,
      12,
      dueDay,
      1,
      0,
      1,
      0,
      from,
      null,
      null,
    );
  }
}

/** A bill that was lowered stays so when its bank is unlinked and linked again. */
function keepLowered(db: DatabaseSync, { id, userId }: HouseholdOptions): void {
  // The lowered share is read from the user's rows that have no account any more. Where several
  // share a plan key the smallest counts: 0.9 and 0.8 turn an amount of 5000 into 4000.
  db.prepare(
    `UPDATE subscriptions SET price_share = share, amount = CAST(round(amount * share) AS INTEGER)
     FROM (SELECT plan_key AS lowered_key, min(price_share) AS share FROM subscriptions
       WHERE user_id = ? AND account_id IS NULL AND price_share < 1 GROUP BY plan_key)
     WHERE household_id = ? AND plan_key = lowered_key`,
  ).run(userId, id);
}

/** A charge that stopped has been inactive since it last came, not since the month it was missed in. */
function endWithLastCharge(db: DatabaseSync, householdId: string): void {
  // Without any linked transaction, coalesce leaves the planned end date in place.
  db.prepare(
    `UPDATE subscriptions SET end_date = coalesce(
       (SELECT max(date) FROM transactions WHERE subscription_id = subscriptions.id), end_date)
     WHERE household_id = ? AND end_date IS NOT NULL`,
  ).run(householdId);
}

/** Lives through the days from `from` to today, and writes down what they brought the accounts. */
export function fillHousehold(db: DatabaseSync, options: HouseholdOptions): void {
  const { id, userId, from, today, count } = options;
  const plan = planFrom(options.plan);
  // Stays undefined for a plan without a broken account, and then adds nothing to the options
  // below.
  const lastDays = plan.broken && { [plan.broken.account]: plan.broken.lastDay };
  const state = firstState(plan, plan.name, from);
  const days = simulateDays(plan, state, { from, to: today, ...(lastDays && { lastDays }) });

  if (count !== undefined) {
    // Thrown before this function has written anything.
    if (days.transactions.length < count) throw new Error('The history is too short');
    // Transactions are in the order of their days, so the last ones are the newest.
    days.transactions = days.transactions.slice(-count);
    // The first day may have lost a part of its transactions: its balance is that of its evening.
    const firstDay = days.transactions[0]!.day;
    days.balances = days.balances.filter(({ day }) => day >= firstDay);
  }

  insertSubscriptions(db, plan, options);
  keepLowered(db, options);
  storeSimulation(db, options, days, today);
  endWithLastCharge(db, id);
  storeStatements(db, id, state);
  // The state is that of the whole run: its count and balances include the transactions cut off
  // above, so later numbers follow on without a clash.
  db.prepare(
    'INSERT INTO households (id, user_id, plan, last_day, state) VALUES (?, ?, ?, ?, ?)',
  ).run(id, userId, JSON.stringify(options.plan), today, JSON.stringify(state));
}
