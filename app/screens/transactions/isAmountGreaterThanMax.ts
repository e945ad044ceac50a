/** In cents: the largest amount that a filter may hold. */
export const AMOUNT_MAXIMUM = 1_000_000_000;

export const isAmountGreaterThanMax = (amount: number | null | undefined): boolean =>
  amount != null && amount > AMOUNT_MAXIMUM;
