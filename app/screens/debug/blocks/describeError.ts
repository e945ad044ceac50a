/**
 * Gives the message of an `Error`, and a fixed text for other thrown values.
 */
export const describeError = (error: unknown): string =>
  error instanceof Error ? error.message : 'Unknown error';
