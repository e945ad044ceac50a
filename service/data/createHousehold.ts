/*
 * Turns a stored plan into a user's database rows: connections, accounts, subscriptions,
 * transactions, balances and statements. The plan is expanded and simulated in memory first, so a
 * history that is too short throws before the first insert. The inserts then run from the rows
 * that others refer to down to those that refer to them, and householdKeys builds matching ids
 * from the household id on both sides. One state object passes through the simulation and is saved
 * at the end, next to the last simulated day.
 */
import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from './categories.ts';
import { addDays } from './days.ts';
import { householdKeys } from './householdKeys.ts';
import type { HouseholdPlan, PlannedAccount } from './householdPlan.ts';
import { institutionId } from './institutions.ts';
import { serviceId } from './merchants.ts';
import { planFrom, type StoredPlan } from './planFrom.ts';
import { firstState, simulateDays } from './simulateDays.ts';
import { storeSimulation } from './storeSimulation.ts';
import { storeStatements } from './storeStatements.ts';

interface HouseholdOptions {
  /** Names the household in the ids of its data. */
  id: string;
  userId: string;
  plan: StoredPlan;
  /**
   * First day of the history. It also dates the connections and accounts, and it is the start date
   * of charges that have none of their own.
   */
  from: string;
  today: string;
  /** Keeps this many transactions, the newest. */
  count?: number;
}

function insertAccounts(
  db: DatabaseSync,
  { accounts, broken }: HouseholdPlan,
  { id: householdId, userId, from, today }: HouseholdOptions,
): void {
  const keys = householdKeys(householdId);
  const insertConnection = db.prepare(
    `INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
       last_fetch, attributes, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  // Accounts at the same institution share one connection, so the Set yields a single row per
  // institution, however many accounts the plan has there.
  for (const institution of new Set(accounts.map((account) => account.institution))) {
    const isManual = institution === 'manual';
    // One broken account marks the whole connection as broken. Without a broken account in the
    // plan, the comparison is with undefined and no key matches.
    const isBroken = accounts.some(
      (account) => account.institution === institution && account.key === broken?.account,
    );
    // The last fetch of a working connection is yesterday. A broken one stops at the plan's own
    // last day, the same day that createHousehold hands to the simulation for that account.
    const lastDay = isBroken ? broken!.lastDay : addDays(today, -1);
    insertConnection.run(
      keys.masterAccount(institution),
      userId,
      institutionId(institution),
      isBroken ? 'disconnected' : 'ok',
      isBroken ? 'requires_attention' : 'ok',
      isManual ? 'manual' : 'plaid',
      isManual ? null : `${lastDay}T21:40:00.000Z`,
      JSON.stringify(isManual ? ['active'] : ['active', 'linkable']),
      `${from}T15:00:00.000Z`,
    );
  }

  const insertAccount = db.prepare(
    `INSERT INTO accounts (id, user_id, master_account_id, name, number, category, custom_type,
       source, balance, credit_limit, apr, original_amount, origination_date, position, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  const insertHolding = db.prepare(
    `INSERT INTO holdings (account_id, ticker, name, quantity, share, type)
     VALUES (?, ?, ?, ?, ?, ?)`,
  );
  // The order of accounts in the plan becomes their position. The balance starts as the plan's
  // opening amount, and optional values turn into null because SQLite parameters can't be
  // undefined.
  accounts.forEach((account, position) => {
    const id = keys.account(account.key);
    insertAccount.run(
      id,
      userId,
      keys.masterAccount(account.institution),
      account.name,
      account.number,
      account.category,
      account.customType,
      account.institution === 'manual' ? 'manual' : 'plaid',
      account.opening,
      account.creditLimit ?? null,
      account.apr ?? null,
      account.originalAmount ?? null,
      account.originationDate ?? null,
      position,
      `${from}T15:00:00.000Z`,
    );
    for (const [ticker, name, quantity, share, type] of account.holdings ?? []) {
      insertHolding.run(id, ticker, name, quantity, share, type);
    }
  });
}

function insertSubscriptions(
  db: DatabaseSync,
  plan: HouseholdPlan,
  { id: householdId, userId, from }: HouseholdOptions,
): void {
  // The plan key written here is how later code finds a subscription again, as insertFamilyTouches
  // does for its cancellation tickets. Card payments get the prefix card_ to keep their keys apart
  // from those of ordinary charges.
  const keys = householdKeys(householdId);
  const insert = db.prepare(
    `INSERT INTO subscriptions (user_id, household_id, plan_key, service_id, custom_name, service_type,
       category_id, account_id, liability_account_id, amount, frequency, anchor_date, fluctuates,
       is_income, active, is_new, start_date, end_date, store_name)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  // Flags go through Number because node:sqlite doesn't bind booleans. A charge is active as long
  // as it has no end date.
  for (const charge of plan.charges) {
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
  // Only accounts with a closing day get a payment row. The default of 1 in the loop below
  // therefore never applies to a row and merely satisfies the type.
  const isCard = (account: PlannedAccount) => account.closingDay !== undefined;
  for (const { key, name, institution, closingDay = 1 } of plan.accounts.filter(isCard)) {
    // The payment falls 21 days after the closing day, counted from a fixed January. Closing day 5
    // is padded to 2024-01-05 and gives 2024-01-26, while closing day 25 gives 2024-02-15.
    const dueDay = addDays(`2024-01-${String(closingDay).padStart(2, '0')}`, 21);
    // The payment leaves the checking account and names the card as the liability account. Its
    // amount is null and it is marked as fluctuating, since it has no fixed sum.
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

/** Gives a user accounts with a history that reaches from `from` to today. */
export function createHousehold(db: DatabaseSync, options: HouseholdOptions): void {
  const { id, userId, from, today, count } = options;
  const plan = planFrom(options.plan);
  // Undefined if nothing is broken, and then the option is left out of the simulation call below.
  const lastDays = plan.broken && { [plan.broken.account]: plan.broken.lastDay };
  const state = firstState(plan, plan.name, from);
  const days = simulateDays(plan, state, { from, to: today, ...(lastDays && { lastDays }) });

  if (count !== undefined) {
    if (days.transactions.length < count) throw new Error('The history is too short');
    // Cuts from the end, so this relies on the simulation listing transactions from oldest to
    // newest.
    days.transactions = days.transactions.slice(-count);
    // The first day may have lost a part of its transactions: its balance is that of its evening.
    const firstDay = days.transactions[0]!.day;
    // Balances from before the first kept transaction would describe days without any history, so
    // they go too.
    days.balances = days.balances.filter(({ day }) => day >= firstDay);
  }

  // Subscriptions and the simulated history refer to the accounts, so the accounts come first. The
  // household row stores the compact plan from the options, not the expanded one, and planFrom can
  // expand it again.
  insertAccounts(db, plan, options);
  insertSubscriptions(db, plan, options);
  storeSimulation(db, options, days, today);
  storeStatements(db, id, state);
  db.prepare(
    'INSERT INTO households (id, user_id, plan, last_day, state) VALUES (?, ?, ?, ?, ?)',
  ).run(id, userId, JSON.stringify(options.plan), today, JSON.stringify(state));
}
