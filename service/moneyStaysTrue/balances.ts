import assert from 'node:assert/strict';
import { addDays } from '../support/days.ts';
import { amountsOf, sum } from './sums.ts';
import type { Account, Transaction, World } from './World.ts';

/**
 * Whether only transactions change the balance. Investments also follow the market, and users enter
 * the balances of manual accounts.
 */
const isMovedByTransactions = ({ source, category }: Account) =>
  ['plaid', 'savings_plan'].includes(source) && category !== 'investment';

/** Money out lowers the balance of an account, but raises the debt of a card or loan. */
const signOf = ({ category }: Account) => (['credit', 'loan'].includes(category) ? -1 : 1);

/**
 * Returns each account's balance before its first transaction. If this opening balance changes
 * later, the account's balance no longer matches its transactions.
 */
export function openingBalances(
  accounts: readonly Account[],
  transactions: readonly Transaction[],
) {
  const own = Map.groupBy(
    transactions.filter((row) => row.split_parent_id === null && row.manual === 0),
    (row) => row.account_id,
  );
  return new Map(
    accounts
      .filter((account) => isMovedByTransactions(account) && account.since)
      .map((account) => [
        account.id,
        account.balance + signOf(account) * amountsOf(own.get(account.id) ?? []),
      ]),
  );
}

/**
 * Checks that each balance differs from that of the day before by exactly the day's transactions.
 */
export function checkHistories(
  { db }: Pick<World, 'db'>,
  accounts: readonly Account[],
  transactions: readonly Transaction[],
): void {
  const moved = new Map<string, number>();
  for (const row of transactions) {
    if (row.split_parent_id !== null || row.manual === 1) continue;
    const key = `${row.account_id} ${row.bank_date}`;
    moved.set(key, (moved.get(key) ?? 0) + row.amount);
  }
  const read = db.prepare(
    'SELECT date, balance FROM account_balances WHERE account_id = ? ORDER BY date',
  );
  for (const account of accounts.filter(isMovedByTransactions)) {
    const entries = read.all(account.id) as unknown as { date: string; balance: number }[];
    for (const [index, { date, balance }] of entries.entries()) {
      const before = entries[index - 1];
      if (before?.date !== addDays(date, -1)) continue;
      const expected = before.balance - signOf(account) * (moved.get(`${account.id} ${date}`) ?? 0);
      assert.equal(balance, expected, `${account.name} on ${date}`);
    }
  }
}

interface NetWorth {
  assets: { id: string; valueCents: number; includeInNetWorth: boolean }[];
  debts: { accountNodeId: string; balanceCents: number; includeInNetWorth: boolean }[];
  netWorthHistory: { netWorth: number }[];
}

/**
 * Checks that the net worth is the sum of the listed assets and debts, and that these match the
 * accounts' balances. Money on its way to an account is part of the balance, but has its own row in
 * the list.
 */
export function checkWorth(accounts: readonly Account[], netWorth: NetWorth): void {
  const balances = new Map(accounts.map(({ id, balance }) => [id, balance]));
  const onItsWay = new Map(netWorth.assets.map(({ id, valueCents }) => [id, valueCents]));
  const arrived = new Map(
    accounts.map(({ id, balance }) => [
      `worth_${id}`,
      balance - (onItsWay.get(`worth_coming_${id}`) ?? 0),
    ]),
  );
  const items = [
    ...netWorth.assets.map((asset) => ({
      ...asset,
      cents: asset.valueCents,
      // Assets that are not accounts are worth what the user has entered.
      balance: arrived.get(asset.id) ?? asset.valueCents,
    })),
    ...netWorth.debts.map((debt) => ({
      ...debt,
      cents: -debt.balanceCents,
      balance: -balances.get(debt.accountNodeId)!,
    })),
  ];
  assert.deepEqual(
    items.map(({ cents }) => cents),
    items.map(({ balance }) => balance),
    'the balances in the net worth',
  );
  const counted = items.filter((item) => item.includeInNetWorth);
  assert.equal(
    netWorth.netWorthHistory.at(-1)?.netWorth ?? 0,
    sum(counted.map(({ cents }) => cents)),
    'net worth',
  );
}
