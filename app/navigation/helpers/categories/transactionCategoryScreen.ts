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
  /** If true, the screen shows only the transactions that count as spending. */
  isSpending?: boolean | undefined;
}

const open = (params: CategoryParams): Promise<void> =>
  navigateHomeStack(Route.HomeStack_TransactionCategoryV2, params);

export const navigateToTransactionCategoryV2FromSpendingPieChart = open;
export const navigateToTransactionCategoryV2FromDeepLink = open;
export const navigateToTransactionCategoryV2FromNavigationHook = open;
export const navigateToTransactionCategoryV2FromWatchlist = open;
