/** `income` means that the user has not set a limit, so their usual income replaces it. */
export type SpendLimitType = 'budget' | 'spendLimit' | 'income';

export const getSpendLimitType = (sent: string | null | undefined): SpendLimitType =>
  sent === 'budget' || sent === 'spendLimit' ? sent : 'income';

/** The label of the limit’s line in the chart. */
export const SPEND_LIMIT_TYPE_LABELS: Record<SpendLimitType, string> = {
  budget: 'Budget',
  spendLimit: 'Limit',
  income: 'Income',
};

const DESCRIPTIONS: Record<SpendLimitType, string> = {
  budget: 'budget',
  spendLimit: 'limit',
  income: 'average income',
};

export const getSpendLimitAmountOrIncome = (limit: {
  amountInCents: number;
  spendLimitType: SpendLimitType;
}) => ({
  targetValue: limit.amountInCents,
  targetDataLabelText: SPEND_LIMIT_TYPE_LABELS[limit.spendLimitType],
});

/**
 * Whether the user has neither a limit nor recent income, so there is nothing to compare the
 * spending with.
 */
export const isIncomeUnknown = (limit: {
  spendLimit: number;
  spendLimitType: SpendLimitType;
}): boolean => limit.spendLimitType === 'income' && limit.spendLimit === 0;

export const getSpendLimitTypeDescription = (limit: { spendLimitType: SpendLimitType }): string =>
  DESCRIPTIONS[limit.spendLimitType];
