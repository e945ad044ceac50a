/** The bit of a transaction's `hidden` that keeps it back until its account is shown again. */
export const HIDDEN_HISTORY = 2;
