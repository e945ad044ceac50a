/*
 * Translates the name of a meta category into a screen of the home stack and opens it, with the
 * given dates if there are any. The name is a plain string, so it may be one that the map lacks.
 * In that case nothing opens and no error is raised.
 */
import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';
import type { CategoryParams } from './transactionCategoryScreen';

type MetaCategoryRoute =
  | Route.HomeStack_EarningsMetaCategoryV2
  | Route.HomeStack_IgnoredMetaCategoryV2
  | Route.HomeStack_SpendingMetaCategoryV2
  | Route.HomeStack_TaxDeductibleMetaCategoryV2;

/**
 * Several names may share a screen: 'earned' and 'possibleEarnings' both open the earnings screen.
 */
const SCREENS = new Map<string, MetaCategoryRoute>([
  ['earned', Route.HomeStack_EarningsMetaCategoryV2],
  ['possibleEarnings', Route.HomeStack_EarningsMetaCategoryV2],
  ['ignored', Route.HomeStack_IgnoredMetaCategoryV2],
  ['spent', Route.HomeStack_SpendingMetaCategoryV2],
  ['spentExcludeBillsAndUtilities', Route.HomeStack_SpendingMetaCategoryV2],
  ['taxDeductible', Route.HomeStack_TaxDeductibleMetaCategoryV2],
]);

export async function routeToMetaCategoryScreen(
  metaCategory: string,
  params: Pick<CategoryParams, 'dates'> = {},
): Promise<void> {
  const route = SCREENS.get(metaCategory);
  if (route) await navigateHomeStack(route, params);
}
