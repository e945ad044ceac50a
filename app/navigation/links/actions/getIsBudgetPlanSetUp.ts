import { DateTime } from 'luxon';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { IsBudgetSetupDocument } from './IsBudgetSetupQuery.generated';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';

export async function getIsBudgetPlanSetUp(): Promise<boolean> {
  const { data } = await executeGraphQLQuery(IsBudgetSetupDocument, {
    currentMonth: DateTime.local().toISODate(),
  });
  return isBudgetSetUp(data?.viewer?.budgetPlan);
}
