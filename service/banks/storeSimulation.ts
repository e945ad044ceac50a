import type { DatabaseSync } from 'node:sqlite';
import { HIDDEN_HISTORY } from '../domains/accounts/hiddenHistory.ts';
import { categoryId } from '../domains/categories/standardCategories.ts';
import { IS_LISTED } from '../domains/recurring/isListed.ts';
import { withRulesApplied } from '../domains/transactionRules/applyRules.ts';
import { serviceId } from '../domains/services/merchants.ts';
import { bankCustomerKeys } from './bankCustomerKeys.ts';
import type { SimulatedBalance } from './Ledger.ts';
import type { simulateDays } from './simulateDays.ts';

interface Charge {
  id: number;
  category_id: string | null;
  is_listed: number;
}

/**
 * Adds a bank's simulated data to the user's accounts, and applies the user's rules to the
 * transactions.
 */
export function storeSimulation(
  db: DatabaseSync,
  { id, userId }: { id: string; userId: string },
  { transactions, balances }: ReturnType<typeof simulateDays>,
  today: string,
): void {
  const keys = bankCustomerKeys(id);
  // The last day that the user sees in each account. If an account is hidden, later transactions
  // are stored, but appear only once the account is shown again.
  const shownTo = new Map(
    db
      .prepare('SELECT id, enabled, shown_to FROM accounts WHERE user_id = ?')
      .all(userId)
      .map((row) => [row['id'] as string, row['enabled'] ? today : String(row['shown_to'] ?? '')]),
  );
  const subscriptions = new Map(
    db
      .prepare(
        // Includes bills that another of the person's banks has detected, because they may now go
        // through this bank. Excludes that bank's card payments, because cards at different banks
        // can have the same key.
        `SELECT plan_key, subscriptions.id, category_id, ${IS_LISTED} AS is_listed
         FROM subscriptions JOIN bank_customers ON bank_customers.id = bank_customer_id
         WHERE bank_customer_id = ?1 OR (plan_key NOT LIKE 'card_%' AND (bank_customers.user_id, person_id) =
           (SELECT user_id, person_id FROM bank_customers WHERE id = ?1))
         ORDER BY bank_customer_id = ?1`,
      )
      .all(id)
      .map((row) => [row['plan_key'] as string, row as unknown as Charge]),
  );

  const insertTransaction = db.prepare(
    `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
       bank_name, clean_name, category_id, former_category_id, service_id, subscription_id, type,
       pending, manual, hidden, paired_id)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  const detach = db.prepare(
    'INSERT OR IGNORE INTO detached_transactions (subscription_id, transaction_id) VALUES (?, ?)',
  );
  const end = db.prepare('UPDATE subscriptions SET active = 0, end_date = ? WHERE id = ?');
  withRulesApplied(db, userId, () => {
    for (const transaction of transactions) {
      const account = keys.account(transaction.account);
      const lastShown = shownTo.get(account);
      // Skips accounts that the user has unlinked.
      if (lastShown === undefined) continue;
      const { day, postedDay, service, charge, pairedWith } = transaction;
      const subscription = charge ? subscriptions.get(charge) : undefined;
      insertTransaction.run(
        keys.transaction(transaction.number),
        userId,
        account,
        day,
        day,
        postedDay,
        transaction.amount,
        transaction.bankName,
        transaction.cleanName,
        // A payment gets the category of its bill. `former_category_id` keeps the category from the
        // bank.
        subscription?.category_id ?? categoryId(transaction.category),
        subscription?.category_id ? categoryId(transaction.category) : null,
        service ? serviceId(service) : null,
        subscription?.is_listed ? subscription.id : null,
        transaction.type,
        Number(postedDay > today),
        Number(transaction.manual),
        transaction.day <= lastShown ? 0 : HIDDEN_HISTORY,
        pairedWith ? keys.transaction(pairedWith) : null,
      );
      // Remembers which payments belong to a removed or suspended bill. They are assigned to the
      // bill again if it is restored.
      if (subscription && !subscription.is_listed) {
        detach.run(subscription.id, keys.transaction(transaction.number));
      }
      if (subscription && transaction.isLast) end.run(day, subscription.id);
    }
  });

  const insertBalance = db.prepare(
    `INSERT INTO account_balances (account_id, date, balance) VALUES (?, ?, ?)
     ON CONFLICT (account_id, date) DO UPDATE SET balance = excluded.balance`,
  );
  const latest = new Map<string, SimulatedBalance>();
  for (const entry of balances) {
    const accountId = keys.account(entry.account);
    if (!shownTo.has(accountId)) continue;
    insertBalance.run(accountId, entry.day, entry.balance);
    latest.set(accountId, entry);
  }
  const updateAccount = db.prepare(
    'UPDATE accounts SET balance = ?, statement_balance = ?, payment_due_date = ? WHERE id = ?',
  );
  for (const [accountId, { balance, statement }] of latest) {
    updateAccount.run(balance, statement?.amount ?? null, statement?.due ?? null, accountId);
  }
}
