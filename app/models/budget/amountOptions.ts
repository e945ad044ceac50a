/**
 * Builds the amounts that a user can choose from for income and for bills. Each list has exactly
 * one recommended option and ends with the custom one. `getChosenOption` then finds the user’s
 * selection in such a list. Amounts stay in cents; whole dollars serve only to compare them.
 */
export const PossibleSelections = {
  BUFFER: 'buffer',
  EQUAL: 'equal',
  AVERAGE: 'average',
  LOWEST: 'lowest',
  CUSTOM: 'custom',
} as const;
export type PossibleSelections = (typeof PossibleSelections)[keyof typeof PossibleSelections];

export interface SelectionState {
  /**
   * Null means that the user has not chosen yet, so `getChosenOption` falls back to the
   * recommended option.
   */
  selection: PossibleSelections | null;
  amount: number;
  customAmount: number;
}

export interface AmountOption {
  key: PossibleSelections;
  title: string;
  subtext?: string;
  amount: number;
  /** Selected until the user chooses another option. */
  recommended: boolean;
}

const { BUFFER, EQUAL, AVERAGE, LOWEST, CUSTOM } = PossibleSelections;

/**
 * Lets amounts that differ by a few cents count as equal. For example, 119,960 and 120,040 both
 * give 1,200.
 */
const toRoundedDollarAmount = (cents: number): number => Math.round(cents / 100);

const custom = (amount: number): AmountOption => ({
  key: CUSTOM,
  title: 'Custom',
  amount,
  recommended: false,
});

export function getIncomeOptions(
  income: { lowestMonthlyIncome: number; averageMonthlyIncome: number },
  customAmount: number,
): AmountOption[] {
  const { lowestMonthlyIncome: lowest, averageMonthlyIncome: amount } = income;
  const average = {
    title: 'Average',
    subtext: 'Based on your average monthly earnings from the last three months',
    amount,
  };
  // If the lowest income is not below the average in whole dollars, two options would say the
  // same, so they become one with the key `EQUAL`. An earlier selection of `LOWEST` or `AVERAGE`
  // then matches nothing and falls back to this recommended option.
  if (toRoundedDollarAmount(lowest) >= toRoundedDollarAmount(amount)) {
    return [{ ...average, key: EQUAL, recommended: true }, custom(customAmount)];
  }
  return [
    {
      key: LOWEST,
      title: 'Lowest',
      subtext: 'Based on your lowest monthly earnings from the last three months',
      amount: lowest,
      recommended: true,
    },
    { ...average, key: AVERAGE, recommended: false },
    custom(customAmount),
  ];
}

export function getBillsOptions(
  bills: { summaryTotal: number; summaryMinimumTotal: number; summaryTotalWithBuffer: number },
  customAmount: number,
): AmountOption[] {
  // The minimum total only decides the key of the average option. It is not offered as an amount
  // itself.
  const isEqual =
    toRoundedDollarAmount(bills.summaryMinimumTotal) === toRoundedDollarAmount(bills.summaryTotal);
  return [
    {
      key: BUFFER,
      title: '5% Buffer',
      subtext: 'Monthly average plus 5% to be safe',
      amount: bills.summaryTotalWithBuffer,
      recommended: true,
    },
    {
      key: isEqual ? EQUAL : AVERAGE,
      title: 'Average',
      subtext: 'Based on current costs',
      amount: bills.summaryTotal,
      recommended: false,
    },
    custom(customAmount),
  ];
}

/**
 * Returns the option that the user chose. Returns the recommended option if the user chose none, or
 * if the chosen one is no longer offered.
 */
export const getChosenOption = (options: AmountOption[], selection: PossibleSelections | null) =>
  options.find(({ key }) => key === selection) ?? options.find(({ recommended }) => recommended)!;
