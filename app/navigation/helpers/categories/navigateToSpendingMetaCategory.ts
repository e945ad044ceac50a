/*
 * Opens the spending screen of the home stack and passes the parameters on unchanged.
 */
import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';

export const navigateToSpendingMetaCategory = (params: {
  excludeBillsAndUtilities?: boolean;
}): Promise<void> => navigateHomeStack(Route.HomeStack_SpendingMetaCategoryV2, params);
