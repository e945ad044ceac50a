/** In cents. Goals fed from an account with at least this much are worth an event of their own. */
export const HIGH_BALANCE_MINIMUM = 20_000;
