import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from '../domains/categories/standardCategories.ts';
import { serviceId } from '../domains/services/merchants.ts';
import { addDays } from '../support/days.ts';
import { householdKeys } from './householdKeys.ts';
import type { HouseholdPlan, PlannedCharge } from './householdPlan.ts';

interface Options {
  id: string;
  userId: string;
  plan: HouseholdPlan;
  /** The accounts whose charges are looked for. */
  keys: ReadonlySet<string>;
  /** The first day that they show. */
  from: string;
  /** Charges that the user has ended. */
  ended?: string[] | undefined;
}

/** A card's payment has no amount of its own: its statement asks for one. */
type FoundCharge = Omit<PlannedCharge, 'amount'> & { amount: number | null };

/** The regular charges, and the payment of each card by the checking account. */
function plannedCharges({ charges, accounts, checking }: HouseholdPlan) {
  const cards = new Set(
    accounts.filter(({ category }) => category === 'credit').map(({ key }) => key),
  );
  const payments = accounts
    .filter(({ closingDay }) => closingDay !== undefined)
    .map(({ key, name, institution, closingDay = 1 }): FoundCharge => ({
      key: `card_${key}`,
      name: `${name} Payment`,
      service: institution,
      serviceType: 'credit_card_payment',
      category: 'credit_card_payment',
      account: checking,
      frequency: 12,
      anchor: addDays(`2024-01-${String(closingDay).padStart(2, '0')}`, 21),
      amount: null,
      to: key,
    }));
  return [...charges, ...payments]
    .filter(({ isUndetected }) => !isUndetected)
    .map((charge: FoundCharge) => ({
      ...charge,
      card: charge.to && cards.has(charge.to) ? charge.to : null,
    }));
}

function insertCharges(db: DatabaseSync, options: Options): void {
  const { id: householdId, userId, plan, keys: linked, from, ended = [] } = options;
  const keys = householdKeys(householdId);
  const exists = db.prepare('SELECT 1 FROM accounts WHERE id = ?');
  const idOf = (key: string | null) =>
    key !== null && exists.get(keys.account(key)) ? keys.account(key) : null;
  // The other side of a payment may have been linked all the time.
  const complete = db.prepare(
    `UPDATE subscriptions SET account_id = coalesce(account_id, ?),
       liability_account_id = coalesce(liability_account_id, ?)
     WHERE household_id = ? AND plan_key = ?
       AND coalesce(account_id, liability_account_id, iif(visible, '', NULL)) IS NOT NULL`,
  );
  const insert = db.prepare(
    `INSERT INTO subscriptions (user_id, household_id, plan_key, service_id, custom_name, service_type,
       category_id, account_id, liability_account_id, amount, frequency, anchor_date, fluctuates,
       is_income, active, is_new, start_date, end_date, store_name)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  for (const charge of plannedCharges(plan)) {
    if (!linked.has(charge.account) && !linked.has(charge.card ?? '')) continue;
    const sides = [idOf(charge.account), idOf(charge.card)];
    if (complete.run(...sides, householdId, charge.key).changes > 0) continue;
    const end = charge.end ?? (ended.includes(charge.key) ? from : null);
    insert.run(
      userId,
      householdId,
      charge.key,
      charge.service ? serviceId(charge.service) : null,
      charge.name,
      charge.serviceType,
      categoryId(charge.category),
      ...sides,
      charge.amount,
      // What came only once has no rhythm yet: the user is asked for it.
      charge.isNew ? null : charge.frequency,
      charge.anchor,
      Number(Boolean(charge.seasons) || charge.amount === null),
      Number(charge.isIncome ?? false),
      Number(end === null),
      Number(charge.isNew ?? false),
      charge.start ?? from,
      end,
      charge.storeName ?? null,
    );
  }
}

/** A bill that was lowered stays so when its bank is unlinked and linked again. */
function keepLowered(db: DatabaseSync, { id, userId }: Options): void {
  db.prepare(
    `UPDATE subscriptions SET price_share = share, amount = CAST(round(amount * share) AS INTEGER)
     FROM (SELECT plan_key AS lowered_key, min(price_share) AS share FROM subscriptions
       WHERE user_id = ? AND account_id IS NULL AND price_share < 1 GROUP BY plan_key)
     WHERE household_id = ? AND plan_key = lowered_key AND account_id IS NOT NULL AND price_share = 1`,
  ).run(userId, id);
}

/** A charge that stopped has been inactive since it last came, not since the month it was missed in. */
function endWithLastCharge(db: DatabaseSync, { id, keys }: Options): void {
  const accounts = [...keys].map((key) => householdKeys(id).account(key));
  db.prepare(
    `UPDATE subscriptions SET end_date = coalesce(
       (SELECT max(date) FROM transactions WHERE subscription_id = subscriptions.id), end_date)
     WHERE household_id = ? AND end_date IS NOT NULL
       AND account_id IN (SELECT value FROM json_each(?))`,
  ).run(id, JSON.stringify(accounts));
}

/** Finds the recurring charges of accounts that are new to the app, while `store` fills these. */
export function findCharges(db: DatabaseSync, options: Options, store: () => void): void {
  insertCharges(db, options);
  keepLowered(db, options);
  store();
  endWithLastCharge(db, options);
}
