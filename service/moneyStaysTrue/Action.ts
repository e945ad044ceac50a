import type { Transaction, World } from './World.ts';

export interface Effect {
  /** Of the transactions that were there, only these may change or go. */
  changes?: (transaction: Transaction) => boolean;
  /** Others may come. */
  brings?: boolean;
  /** From now on it is about another household. */
  isElsewhere?: boolean;
}

/** What a user does, or what happens to them. Nothing where it isn't possible now. */
export type Action = (world: World) => Promise<Effect | null>;

export const visible = (world: World) => world.transactions().filter(({ hidden }) => hidden === 0);

/** Up to so many of what the user sees, the newest more often. */
export function pickTransactions(
  { random }: World,
  all: readonly Transaction[],
  most: number,
): Transaction[] {
  const recent = all.toSorted((a, b) => (a.date < b.date ? 1 : -1)).slice(0, 60);
  const count = Math.min(recent.length, random.between(1, most));
  return [...new Set(Array.from({ length: count }, () => random.pick(recent)))];
}

export const those = (transactions: readonly Transaction[]): Effect => {
  const ids = new Set(transactions.map(({ id }) => id));
  return { changes: ({ id }) => ids.has(id) };
};
