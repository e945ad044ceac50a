/*
 * Builds the functions that send the budget setup's analytics events, from the workflow's recorded
 * events, the chosen income, the income statistics and the spend history. The hook reads all of
 * these while rendering, so each returned function reports the values of the render that created
 * it. The spend figures are prepared once and double as the guard that holds an event back.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useBudgetWorkflowEventTracking } from '../state/useBudgetWorkflowEventTracking';
import { useBudgetSelectionState, useBudgetWorkflowIncomeState } from '../state/workflowState';
import { useSpendHistoryForBudgetActivation } from './spendHistory';

/**
 * Both `lowest` and `equal` are reported as 'Lowest', so analytics cannot tell these two
 * selections apart.
 */
const SELECTION_NAMES = {
  average: 'Mean',
  lowest: 'Lowest',
  equal: 'Lowest',
  custom: 'Custom',
  buffer: 'Buffer',
};

/**
 * The amounts are in cents. Without a `budgetPlanId`, the created event is not sent.
 */
export interface CreatedBudget {
  budgetPlanId: string | undefined;
  monthlyIncome: number;
  monthlyBills: number;
  monthlySavingsTarget: number | null;
  isRefresh: boolean;
  entryPoint: string | undefined;
}

/**
 * Reports the budget setup to analytics. Sends nothing until the spend history has loaded, because
 * each event includes it.
 */
export function useBudgetActivationEventTracking() {
  const { events } = useBudgetWorkflowEventTracking();
  const { selection, amount, customAmount } = useBudgetSelectionState();
  const income = useBudgetWorkflowIncomeState();
  const history = useSpendHistoryForBudgetActivation();
  // A null here means that nothing was recorded, and it is reported as false.
  const hadIncomeTransactions = events.haveIncomeTransactions ?? false;

  // Stays null while the history is null, which is what the three events test before sending.
  const spending = history && {
    median_spend: formatCurrency({ amount: history.medianSpend }),
    last_month_spend: history.lastMonthSpend,
    two_months_ago_spend: history.twoMonthsAgoSpend,
    three_months_ago_spend: history.threeMonthsAgoSpend,
  };
  // Gives a ratio with two decimals: 500,000 cents against a median of 300,000 is 166.67, rounded
  // to 167, so 1.67. A missing history or a median of 0 gives null instead of a division by zero.
  const toMedianSpend = (cents: number): number | null =>
    history?.medianSpend ? Math.round((cents * 100) / history.medianSpend) / 100 : null;

  return {
    hasSpendHistory: history !== null,
    budgetFunnelStartedEvent: (): void => {
      if (spending)
        trackEvent('Budget Funnel Started', { ...spending, events: { hadIncomeTransactions } });
    },
    budgetCreatedEvent: (budget: CreatedBudget): void => {
      if (!spending || !budget.budgetPlanId) return;
      trackEvent('Budget Plan Created', {
        budget_plan_id: budget.budgetPlanId,
        monthly_income_formatted: formatCurrency({ amount: budget.monthlyIncome }),
        monthly_bills_formatted: formatCurrency({ amount: budget.monthlyBills }),
        monthly_savings_target: budget.monthlySavingsTarget,
        is_refresh: budget.isRefresh,
        ...spending,
        entry_point: budget.entryPoint,
        events,
      });
    },
    budgetActivationMetadataEvent: (): void => {
      if (!spending) return;
      // Without a selection, the name is 'Unknown'. The income must exceed 100,000 cents, so
      // exactly $1,000 is not over 1k.
      trackEvent('Budget Activation Metadata', {
        source: 'Budget Activation',
        hasActiveIncomeSubscription: hadIncomeTransactions,
        incomeSelection: selection ? SELECTION_NAMES[selection] : 'Unknown',
        incomeOver1k: amount > 100_000,
        incomeToSpendRatios: {
          medianIncomeToMedianSpendRatio: toMedianSpend(income.medianMonthlyIncome),
          meanIncomeToMedianSpendRatio: toMedianSpend(income.averageMonthlyIncome),
          lowestIncomeToMedianSpendRatio: toMedianSpend(income.lowestMonthlyIncome),
          customIncomeToMedianSpendRatio: toMedianSpend(customAmount),
        },
      });
    },
  };
}
