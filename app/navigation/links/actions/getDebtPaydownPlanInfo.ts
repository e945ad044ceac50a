/*
 * Asks the service whether the user has a debt paydown plan for the current month.
 */
import { DateTime } from 'luxon';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { IsDebtPaydownSetupDocument } from './IsDebtPaydownSetup.generated';

export async function getDebtPaydownPlanInfo(): Promise<{ hasPlan: boolean }> {
  const { data } = await executeGraphQLQuery(IsDebtPaydownSetupDocument, {
    currentMonth: DateTime.local().toFormat('yyyy-MM'),
  });
  // Missing data at any level and a null id count as no plan.
  return { hasPlan: Boolean(data?.viewer?.debtPaydownMonthlyDetails?.planId) };
}
