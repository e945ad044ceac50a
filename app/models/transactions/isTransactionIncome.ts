interface Options {
  /** What the screen before this one knew. */
  isIncome?: boolean | undefined;
  transaction: {
    amount: number;
    subscription?: { isIncome?: boolean | null | undefined } | null | undefined;
    pairedTransaction?: unknown;
  };
}

/** Money that moves between the user's own accounts comes in as well, but is no income. */
export const isTransactionIncome = ({
  isIncome,
  transaction: { amount, subscription, pairedTransaction },
}: Options): boolean =>
  isIncome === true || subscription?.isIncome === true || (amount < 0 && pairedTransaction == null);
