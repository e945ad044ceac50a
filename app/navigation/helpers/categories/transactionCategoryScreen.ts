import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';

export interface CategoryParams {
  transactionCategoryId: string;
  title: string;
  iconKey?: string | undefined;
  colors?: { base: string } | undefined;
  /**
   * The period that the screen shows first. Defaults to the period that the user has selected for
   * all reports.
   */
  dates?: { from: string | null; to: string | null } | undefined;
  /**
   * Whether the user pressed an amount of spending. If so, the screen shows only the transactions
   * that count toward it.
   */
  isSpending?: boolean | undefined;
}

const open = (params: CategoryParams): Promise<void> =>
  navigateHomeStack(Route.HomeStack_TransactionCategoryV2, params);

export const navigateToTransactionCategoryV2FromSpendingPieChart = open;
export const navigateToTransactionCategoryV2FromDeepLink = open;
export const navigateToTransactionCategoryV2FromNavigationHook = open;
export const navigateToTransactionCategoryV2FromWatchlist = open;
