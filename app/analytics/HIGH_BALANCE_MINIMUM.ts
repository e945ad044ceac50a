/**
 * In cents. A new savings goal whose source account has at least this balance is tracked with an
 * extra event.
 */
export const HIGH_BALANCE_MINIMUM = 20_000;
