/** With "income" the user has set no limit, and what they usually earn stands in for one. */
export type SpendLimitType = 'budget' | 'spendLimit' | 'income';

export const getSpendLimitType = (sent: string | null | undefined): SpendLimitType =>
  sent === 'budget' || sent === 'spendLimit' ? sent : 'income';

/** The word on the limit line. */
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

/** Nothing was earned of late, so there is nothing to hold the spending against. */
export const isIncomeUnknown = (limit: {
  spendLimit: number;
  spendLimitType: SpendLimitType;
}): boolean => limit.spendLimitType === 'income' && limit.spendLimit === 0;

export const getSpendLimitTypeDescription = (limit: { spendLimitType: SpendLimitType }): string =>
  DESCRIPTIONS[limit.spendLimitType];
