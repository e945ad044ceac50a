interface Options {
  /**
   * If true, the transaction counts as income, because the previous screen has already shown it as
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
 * Excludes transfers between the user’s own accounts (`pairedTransaction`), because these also
 * bring money in.
 */
export const isTransactionIncome = ({
  isIncome,
  transaction: { amount, subscription, pairedTransaction },
}: Options): boolean =>
  isIncome === true || subscription?.isIncome === true || (amount < 0 && pairedTransaction == null);
