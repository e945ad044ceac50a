import type { AnalyticsProperties } from '~/analytics/AnalyticsProperties';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import type { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { openModal } from '../openModal';
import { Route } from '../Route';
import type { BudgetModalParams } from './budgetParams';

interface Options extends Omit<BudgetModalParams, 'popAddBudgetOnLoad'> {
  entryPoint: BudgetEntryPoint;
  /** Further properties of the funnel's start. */
  extraData?: AnalyticsProperties;
}

/** The way into the budget: the plan where there is one, else its set-up. */
export function navigateToManageBudget({ extraData, ...params }: Options): void {
  trackFunnelStart({ entryPoint: params.entryPoint, feature: 'Budget', extraData });
  void openModal(Route.AppModal_Budget, params);
}
