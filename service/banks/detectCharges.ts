import type { DatabaseSync } from 'node:sqlite';
import { categoryId } from '../domains/categories/standardCategories.ts';
import { relistBills, returnPayments, restoreBills } from '../domains/recurring/suspendedBills.ts';
import { findManualBill, takeOver } from '../domains/recurring/takeOver.ts';
import { serviceId } from '../domains/services/merchants.ts';
import { addDays } from '../support/days.ts';
import { insertRow } from '../support/insertRow.ts';
import { bankCustomerKeys } from './bankCustomerKeys.ts';
import type { BankCustomerPlan, PlannedCharge } from './bankCustomerPlan.ts';
import { planFrom, type StoredPlan } from './planFrom.ts';

interface Options {
  id: string;
  userId: string;
  plan: BankCustomerPlan;
  /** The accounts whose charges are detected. */
  keys: ReadonlySet<string>;
  /** The first day for which these accounts have transactions. */
  from: string;
  today: string;
}

/**
 * A charge that a bank detects. A card payment has no fixed amount, because it depends on the
 * card's statement.
 */
type FoundCharge = Omit<PlannedCharge, 'amount'> & { amount: number | null };

/**
 * Returns the charges that banks detect: the plan's recurring charges, and the monthly payment for
 * each card.
 */
function plannedCharges({ charges, accounts, checking }: BankCustomerPlan) {
  const cards = new Set(
    accounts.filter(({ category }) => category === 'credit').map(({ key }) => key),
  );
  const payments = accounts
    .filter(({ key, closingDay }) => closingDay !== undefined && key !== checking)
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

interface Known {
  id: number;
  /** Whether the user, not a bank, has added the bill. */
  manual: number;
  suspended: number;
  /** Whether the bill has the price and due day that the user entered, not those from the bank. */
  is_typed: number;
  goes_on: number;
}

/**
 * Adds a bill for each charge that a bank detects, unless the bank or the user has already added
 * it. Returns the ids of the new and of the existing bills.
 */
function insertCharges(db: DatabaseSync, options: Options) {
  const { id: customerId, userId, plan, keys: linked, from, today } = options;
  const keys = bankCustomerKeys(customerId);
  const find = db.prepare(
    `SELECT id, manual, suspended, manual AND typed IS NULL AS is_typed,
       visible AND active AS goes_on
     FROM subscriptions WHERE bank_customer_id = ? AND plan_key = ?`,
  );
  const bills = { known: [] as number[], byHand: [] as number[], found: [] as number[] };
  for (const charge of plannedCharges(plan)) {
    if (!linked.has(charge.account) && !linked.has(charge.card ?? '')) continue;
    const found = {
      bank_customer_id: customerId,
      plan_key: charge.key,
      account_id: keys.account(charge.account),
      liability_account_id: charge.card && keys.account(charge.card),
      amount: charge.amount,
      frequency: charge.frequency,
      anchor_date: charge.anchor,
      fluctuates: Number(Boolean(charge.seasons) || charge.amount === null),
    };
    const service = charge.service ? serviceId(charge.service) : null;
    const filed = {
      service_id: service,
      service_type: charge.serviceType,
      category_id: categoryId(charge.category),
    };
    const end = charge.end ?? null;
    const known = find.get(customerId, charge.key) as Known | undefined;
    const bill = {
      company: { service, names: [charge.name, charge.statement] },
      type: charge.serviceType,
      price: charge.amount ?? 0,
      frequency: charge.frequency,
      anchor: charge.anchor,
      account: found.account_id,
      foundOn: today,
    };
    // Looks for a manual bill for this charge. The user may have added one even if the charge
    // already has a bill (`known`).
    const mayBeOther = end === null && (!known || (known.manual ? known.suspended : known.goes_on));
    const hadOwnBill = known !== undefined && !known.manual;
    const other = mayBeOther ? findManualBill(db, userId, bill, hadOwnBill) : undefined;
    // If the user added the bill again while its bank was unlinked, the bank's values now replace
    // the user's.
    const byHand = other ?? (known?.is_typed ? known.id : undefined);
    if (byHand !== undefined) {
      takeOver(db, byHand, found, filed, known?.id);
      bills.byHand.push(byHand);
    }
    if (known) bills.known.push(known.id);
    if (known || byHand !== undefined) continue;
    const columns = {
      ...found,
      ...filed,
      user_id: userId,
      custom_name: charge.name,
      // A new charge has only one payment, so the app asks the user how often it is due.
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

/**
 * Ends stopped charges on the day of their last payment, not on the day of the first missing one.
 */
function endWithLastCharge(db: DatabaseSync, bills: number[]): void {
  db.prepare(
    `UPDATE subscriptions SET end_date = coalesce(
       (SELECT max(date) FROM transactions WHERE subscription_id = subscriptions.id), end_date)
     WHERE end_date IS NOT NULL AND id IN (SELECT value FROM json_each(?))`,
  ).run(JSON.stringify(bills));
}

/**
 * Detects the recurring charges of newly linked accounts, and adds bills for them. Then calls
 * `store`, which adds the transactions and assigns them to the bills.
 */
export function detectCharges(db: DatabaseSync, options: Options, store: () => void): void {
  const { known, byHand, found } = insertCharges(db, options);
  const restored = restoreBills(db, known);
  store();
  relistBills(db, byHand);
  returnPayments(db, options.userId, restored);
  endWithLastCharge(db, found);
}

/**
 * Detects the recurring charges at the banks that are still linked. Call this after a bank was
 * unlinked, because some of its bills may now go through another bank.
 */
export function detectAtOtherBanks(db: DatabaseSync, userId: string): void {
  const isShown = db.prepare(
    `SELECT 1 FROM accounts JOIN master_accounts ON master_accounts.id = master_account_id
     WHERE accounts.id = ? AND status <> 'waiting'`,
  );
  const customers = db.prepare('SELECT id, plan, last_day FROM bank_customers WHERE user_id = ?');
  for (const row of customers.all(userId) as { id: string; plan: string; last_day: string }[]) {
    const { id, last_day: today } = row;
    const plan = planFrom(JSON.parse(row.plan) as StoredPlan);
    const ids = bankCustomerKeys(id);
    const keys = plan.accounts.map(({ key }) => key).filter((key) => isShown.get(ids.account(key)));
    const options = { id, userId, plan, from: today, today, keys: new Set(keys) };
    detectCharges(db, options, () => undefined);
  }
}
