import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from '../domains/categories/standardCategories.ts';
import { returnPayments, wake } from '../domains/recurring/sleepingBills.ts';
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

/** A charge that was found before is the same bill. Answers the numbers of all. */
function insertCharges(db: DatabaseSync, options: Options): { known: number[]; found: number[] } {
  const { id: householdId, userId, plan, keys: linked, from } = options;
  const keys = householdKeys(householdId);
  const find = db.prepare('SELECT id FROM subscriptions WHERE household_id = ? AND plan_key = ?');
  const insert = db.prepare(
    `INSERT INTO subscriptions (user_id, household_id, plan_key, service_id, custom_name, service_type,
       category_id, account_id, liability_account_id, amount, frequency, anchor_date, fluctuates,
       is_income, active, is_new, start_date, end_date, store_name)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  const bills = { known: [] as number[], found: [] as number[] };
  for (const charge of plannedCharges(plan)) {
    if (!linked.has(charge.account) && !linked.has(charge.card ?? '')) continue;
    const known = find.get(householdId, charge.key)?.['id'] as number | undefined;
    if (known !== undefined) {
      bills.known.push(known);
      continue;
    }
    const end = charge.end ?? null;
    const { lastInsertRowid } = insert.run(
      userId,
      householdId,
      charge.key,
      charge.service ? serviceId(charge.service) : null,
      charge.name,
      charge.serviceType,
      categoryId(charge.category),
      keys.account(charge.account),
      charge.card && keys.account(charge.card),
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
    bills.found.push(Number(lastInsertRowid));
  }
  return bills;
}

/** A charge that stopped has been inactive since it last came, not since the month it was missed in. */
function endWithLastCharge(db: DatabaseSync, bills: number[]): void {
  db.prepare(
    `UPDATE subscriptions SET end_date = coalesce(
       (SELECT max(date) FROM transactions WHERE subscription_id = subscriptions.id), end_date)
     WHERE end_date IS NOT NULL AND id IN (SELECT value FROM json_each(?))`,
  ).run(JSON.stringify(bills));
}

/** Finds the recurring charges of accounts that are new to the app, while `store` fills these. */
export function findCharges(db: DatabaseSync, options: Options, store: () => void): void {
  const { known, found } = insertCharges(db, options);
  const awakened = wake(db, known);
  store();
  returnPayments(db, options.userId, awakened);
  endWithLastCharge(db, found);
}
