const PLURALS = { transaction: 'transactions', tag: 'tags' } as const;

/** "1 transaction", "2 transactions". */
export const countOf = (count: number, noun: keyof typeof PLURALS): string =>
  `${count} ${count === 1 ? noun : PLURALS[noun]}`;

/** "this transaction", "these transactions". */
export const theseTransactions = (count: number): string =>
  count === 1 ? 'this transaction' : 'these transactions';

export const getErrorReason = (error: unknown): string =>
  error instanceof Error ? error.message : 'unknown';
