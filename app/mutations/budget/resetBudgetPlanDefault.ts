/*
 * Resets chosen parts of a budget plan, dated with the current day at the time of the call.
 */
import { DateTime } from 'luxon';
import { createMutation } from '~/graphql/createMutation';
import { ResetBudgetPlanDefaultDocument } from './ResetBudgetPlanDefault.generated';

interface Reset {
  budgetPlanId: string;
  clientMutationId?: string;
  resetCustomIncome?: boolean;
  resetCustomBills?: boolean;
  resetCustomSavings?: boolean;
}

export const resetBudgetPlanDefault = createMutation(() => ({
  query: ResetBudgetPlanDefaultDocument,
  // A flag that is false or missing is left out, not sent as false. With resetCustomIncome true
  // and resetCustomBills false, the input has custom_income: true and no custom_bills.
  wrap:
    (run) =>
    ({ resetCustomIncome, resetCustomBills, resetCustomSavings, ...plan }: Reset) =>
      run({
        input: {
          ...plan,
          date: DateTime.now().toISODate(),
          ...(resetCustomIncome && { custom_income: true }),
          ...(resetCustomBills && { custom_bills: true }),
          ...(resetCustomSavings && { custom_savings: true }),
        },
      }),
}));
