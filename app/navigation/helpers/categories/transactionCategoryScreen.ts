import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';

export interface CategoryParams {
  transactionCategoryId: string;
  title: string;
  iconKey?: string | undefined;
  colors?: { base: string } | undefined;
  /** The days that the screen opens on, in place of the shared period. */
  dates?: { from: string | null; to: string | null } | undefined;
  /** Pressed was an amount spent: only what that counts is to be seen. */
  isSpending?: boolean | undefined;
}

const open = (params: CategoryParams): Promise<void> =>
  navigateHomeStack(Route.HomeStack_TransactionCategoryV2, params);

// One name for each place that leads there.
export const navigateToTransactionCategoryV2FromSpendingPieChart = open;
export const navigateToTransactionCategoryV2FromDeepLink = open;
export const navigateToTransactionCategoryV2FromNavigationHook = open;
export const navigateToTransactionCategoryV2FromWatchlist = open;
