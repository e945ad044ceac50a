/**
 * Builds the short texts that bulk edits put into toasts and error events, and picks the singular
 * only for a count of exactly 1.
 */
const PLURALS = { transaction: 'transactions', tag: 'tags' } as const;

/** Returns, for example, "1 transaction" or "2 transactions". */
export const countOf = (count: number, noun: keyof typeof PLURALS): string =>
  `${count} ${count === 1 ? noun : PLURALS[noun]}`;

export const theseTransactions = (count: number): string =>
  count === 1 ? 'this transaction' : 'these transactions';

export const getErrorReason = (error: unknown): string =>
  error instanceof Error ? error.message : 'unknown';
