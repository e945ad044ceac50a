import { formatScaledAmount } from './formatScaledAmount';

/** Formats cents for charts of balances, such as "$1.2K". */
export const formatChartAmount = (amount: number): string =>
  formatScaledAmount(amount).toUpperCase();
