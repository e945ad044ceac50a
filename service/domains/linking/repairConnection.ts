import type { DatabaseSync } from 'node:sqlite';
import { householdKeys } from '../../household/householdKeys.ts';
import { planFrom, type StoredPlan } from '../../household/planFrom.ts';
import type { HouseholdState } from '../../household/Ledger.ts';
import { addDays } from '../../support/days.ts';
import { HIDDEN_HISTORY } from '../accounts/hiddenHistory.ts';
import { categoryId } from '../categories/standardCategories.ts';

interface Silence {
  db: DatabaseSync;
  userId: string;
  householdId: string;
  accountId: string;
  today: string;
}

/** The card's side of payments that were made while nothing arrived from its bank. */
function receivePayments(
  { db, userId, householdId, accountId, today }: Silence,
  state: HouseholdState,
  key: string,
): void {
  const keys = householdKeys(householdId);
  const lastDay = db
    .prepare('SELECT max(date) AS day FROM account_balances WHERE account_id = ?')
    .get(accountId)!['day'] as string;
  const payments = db
    .prepare(
      `SELECT transactions.* FROM transactions JOIN subscriptions ON subscriptions.id = subscription_id
       WHERE liability_account_id = ? AND bank_date > ? AND paired_id IS NULL ORDER BY bank_date`,
    )
    .all(accountId, lastDay);
  const insertBalance = db.prepare(
    'INSERT OR IGNORE INTO account_balances (account_id, date, balance) VALUES (?, ?, ?)',
  );
  for (let day = addDays(lastDay, 1); day <= today; day = addDays(day, 1)) {
    for (const payment of payments.filter((row) => row['bank_date'] === day)) {
      state.count += 1;
      const id = keys.transaction(state.count);
      const amount = payment['amount'] as number;
      db.prepare(
        `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
           bank_name, clean_name, category_id, type, hidden, paired_id)
         VALUES (?, ?, ?, ?, ?, ?, ?, 'AUTOMATIC PAYMENT - THANK YOU', 'Payment, Thank You', ?,
           'payment', (SELECT iif(enabled, 0, ?) FROM accounts WHERE id = ?), ?)`,
      ).run(
        id,
        userId,
        accountId,
        day,
        day,
        day,
        -amount,
        categoryId('credit_card_payment'),
        HIDDEN_HISTORY,
        accountId,
        payment['id']!,
      );
      db.prepare('UPDATE transactions SET paired_id = ? WHERE id = ?').run(id, payment['id']!);
      state.balances[key]! -= amount;
    }
    insertBalance.run(accountId, day, state.balances[key]!);
  }
  db.prepare('UPDATE accounts SET balance = ? WHERE id = ?').run(state.balances[key]!, accountId);
}

/** Makes a broken connection work again, and fetches what it missed. */
export function repairConnection(
  db: DatabaseSync,
  userId: string,
  connectionId: string,
  today: string,
): void {
  db.prepare(
    `UPDATE master_accounts SET status = 'ok', meta_status = 'ok', error_dismissed_at = NULL
     WHERE id = ?`,
  ).run(connectionId);
  const accountIds = new Set(
    db
      .prepare('SELECT id FROM accounts WHERE master_account_id = ?')
      .all(connectionId)
      .map(({ id }) => id),
  );
  const households = db
    .prepare('SELECT id, plan, state FROM households WHERE user_id = ?')
    .all(userId) as unknown as { id: string; plan: string; state: string }[];
  for (const household of households) {
    const keys = householdKeys(household.id);
    const state = JSON.parse(household.state) as HouseholdState;
    for (const { key } of planFrom(JSON.parse(household.plan) as StoredPlan).accounts) {
      const accountId = keys.account(key);
      if (!accountIds.has(accountId)) continue;
      receivePayments({ db, userId, householdId: household.id, accountId, today }, state, key);
    }
    db.prepare('UPDATE households SET state = ? WHERE id = ?').run(
      JSON.stringify(state),
      household.id,
    );
  }
}
