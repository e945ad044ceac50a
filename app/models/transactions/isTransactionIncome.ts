interface Options {
  /**
   * Whether the previous screen has shown the transaction as income. If so, it always counts as
   * income.
   */
  isIncome?: boolean | undefined;
  transaction: {
    amount: number;
    subscription?: { isIncome?: boolean | null | undefined } | null | undefined;
    pairedTransaction?: unknown;
  };
}

/**
 * Money in is income, unless it comes from another account of the user. Such a transfer has a
 * `pairedTransaction`.
 */
export const isTransactionIncome = ({
  isIncome,
  transaction: { amount, subscription, pairedTransaction },
}: Options): boolean =>
  isIncome === true || subscription?.isIncome === true || (amount < 0 && pairedTransaction == null);
