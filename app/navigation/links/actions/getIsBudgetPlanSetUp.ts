/*
 * Fetches the budget plan for today and lets `isBudgetSetUp` judge it.
 */
import { DateTime } from 'luxon';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { IsBudgetSetupDocument } from './IsBudgetSetupQuery.generated';

export async function getIsBudgetPlanSetUp(): Promise<boolean> {
  // Sends the full local date, such as 2024-03-15, whereas the debt paydown query sends only
  // 2024-03.
  const { data } = await executeGraphQLQuery(IsBudgetSetupDocument, {
    currentMonth: DateTime.local().toISODate(),
  });
  return isBudgetSetUp(data?.viewer?.budgetPlan);
}
