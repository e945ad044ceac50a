import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from '../domains/categories/standardCategories.ts';
import { returnPayments, wake } from '../domains/recurring/sleepingBills.ts';
import { findByHand, takeOver } from '../domains/recurring/takeOver.ts';
import { serviceId } from '../domains/services/merchants.ts';
import { addDays } from '../support/days.ts';
import { insertRow } from '../support/insertRow.ts';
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

/**
 * A charge that was found before is the same bill, and so is one that the user has put on the list.
 * Answers the numbers of all.
 */
function insertCharges(db: DatabaseSync, options: Options): { known: number[]; found: number[] } {
  const { id: householdId, userId, plan, keys: linked, from } = options;
  const keys = householdKeys(householdId);
  const find = db.prepare('SELECT id FROM subscriptions WHERE household_id = ? AND plan_key = ?');
  // Added again while its bank was unlinked, it has the day and the price that the user gave.
  const isByHand = db.prepare(
    'SELECT 1 FROM subscriptions WHERE id = ? AND manual AND amount IS NULL',
  );
  const bills = { known: [] as number[], found: [] as number[] };
  for (const charge of plannedCharges(plan)) {
    if (!linked.has(charge.account) && !linked.has(charge.card ?? '')) continue;
    const found = {
      household_id: householdId,
      plan_key: charge.key,
      account_id: keys.account(charge.account),
      liability_account_id: charge.card && keys.account(charge.card),
      amount: charge.amount,
      frequency: charge.frequency,
      anchor_date: charge.anchor,
      fluctuates: Number(Boolean(charge.seasons) || charge.amount === null),
    };
    const filed = {
      service_type: charge.serviceType,
      category_id: categoryId(charge.category),
    };
    const service = charge.service ? serviceId(charge.service) : null;
    const known = find.get(householdId, charge.key)?.['id'] as number | undefined;
    if (known !== undefined) {
      if (isByHand.get(known)) takeOver(db, known, found, filed);
      bills.known.push(known);
      continue;
    }
    const end = charge.end ?? null;
    const byHand =
      end === null &&
      findByHand(db, userId, {
        company: { service, names: [charge.name, charge.statement] },
        type: charge.serviceType,
        price: charge.amount ?? 0,
        account: found.account_id,
      });
    if (byHand) {
      takeOver(db, byHand, found, filed);
      continue;
    }
    const columns = {
      ...found,
      ...filed,
      user_id: userId,
      service_id: service,
      custom_name: charge.name,
      // What came only once has no rhythm yet: the user is asked for it.
      frequency: charge.isNew ? null : charge.frequency,
      is_income: Number(charge.isIncome ?? false),
      active: Number(end === null),
      is_new: Number(charge.isNew ?? false),
      start_date: charge.start ?? from,
      end_date: end,
      store_name: charge.storeName ?? null,
    };
    bills.found.push(insertRow(db, 'subscriptions', columns));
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
