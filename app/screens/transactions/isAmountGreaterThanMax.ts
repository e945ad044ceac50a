/** The largest amount that the user can enter, in cents. */
export const AMOUNT_MAXIMUM = 1_000_000_000;

export const isAmountGreaterThanMax = (amount: number | null | undefined): boolean =>
  amount != null && amount > AMOUNT_MAXIMUM;
