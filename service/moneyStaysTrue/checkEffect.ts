import assert from 'node:assert/strict';
import { addDays } from '../support/days.ts';
import type { Effect } from './Action.ts';
import type { Transaction } from './World.ts';

/** The fields that only the user's own actions may change. */
const OWN = [
  'account_id',
  'date',
  'amount',
  'custom_name',
  'note',
  'category_id',
  'ignored_from',
  'tax_deductible',
  'tags',
  'hidden',
] as const satisfies (keyof Transaction)[];

/** Checks that an action has changed nothing but the transactions that its `Effect` allows. */
export function checkEffect(
  before: readonly Transaction[],
  after: readonly Transaction[],
  { changes = () => false, brings = false }: Effect,
): void {
  const now = new Map(after.map((row) => [row.id, row]));
  const known = new Set(before.map(({ id }) => id));
  const come = after.filter((row) => !known.has(row.id) && row.manual === 0);
  const gone = new Set<string | null>();
  /**
   * Whether a new bank transaction has replaced the manual transaction `entry`. Compares both dates
   * of `entry`, because the user may have changed one of them.
   */
  const gaveWay = (entry: Transaction) => {
    if (entry.manual === 0 || now.has(entry.id)) return false;
    const isNear = (row: Transaction) =>
      [entry.date, entry.bank_date].some(
        (day) => row.bank_date >= addDays(day, -3) && row.bank_date <= addDays(day, 3),
      );
    const own = come.findIndex(
      (row) =>
        (row.account_id === entry.account_id ||
          (entry.account_id === null && row.clean_name === entry.clean_name)) &&
        row.amount === entry.amount &&
        isNear(row),
    );
    if (own < 0) return false;
    come.splice(own, 1);
    gone.add(entry.id);
    return true;
  };
  for (const row of before) {
    const later = now.get(row.id);
    // A payment that is assigned to its bill gets the bill's category, so the category may change.
    const isJoined = brings && row.subscription_id === null && later?.subscription_id !== null;
    // When a bank transaction replaces a split manual one, the parts move to the bank's account. So
    // `account_id` may change.
    const isMoved = gone.has(row.split_parent_id);
    const names = OWN.filter(
      (name) => !(isJoined && name === 'category_id') && !(isMoved && name === 'account_id'),
    );
    const own = (one: Transaction | undefined) => one && names.map((name) => [name, one[name]]);
    if (!changes(row) && !gaveWay(row))
      assert.deepEqual(own(later), own(row), `${row.bank_name} changed`);
    now.delete(row.id);
  }
  if (!brings) assert.deepEqual([...now.values()], [], 'new transactions');
}
