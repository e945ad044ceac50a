import type { Transaction, World } from './World.ts';

export interface Effect {
  /** Selects the existing transactions that the action may change or delete. Defaults to none. */
  changes?: (transaction: Transaction) => boolean;
  /** Whether the action may add transactions. */
  brings?: boolean;
  /**
   * Whether the test continues with the household of the former partner, after two people have
   * stopped sharing.
   */
  isOtherHousehold?: boolean;
}

/** Something that a user does, or that happens to them. Returns null if it is not possible now. */
export type Action = (world: World) => Promise<Effect | null>;

export const visible = (world: World) => world.transactions().filter(({ hidden }) => hidden === 0);

/** Picks up to `most` random transactions from the newest 60. */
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
