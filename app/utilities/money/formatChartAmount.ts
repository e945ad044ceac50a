import { formatScaledAmount } from './formatScaledAmount';

/** Cents as charts of balances write them: "$1.2K". */
export const formatChartAmount = (amount: number): string =>
  formatScaledAmount(amount).toUpperCase();
