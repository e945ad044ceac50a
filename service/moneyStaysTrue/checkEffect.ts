import assert from 'node:assert/strict';
import { addDays } from '../support/days.ts';
import type { Effect } from './Action.ts';
import type { Transaction } from './World.ts';

/** What belongs to the user: nobody else may change it. */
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

/** An act changes what it is meant to, and nothing else. */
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
   * What was entered by hand gives way to the same line from its bank, one for one. The user may have
   * given it another day since.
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
    // A payment that finds its bill is filed with it.
    const isJoined = brings && row.subscription_id === null && later?.subscription_id !== null;
    // The parts of an entry that gave way are parts of the bank's line.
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
