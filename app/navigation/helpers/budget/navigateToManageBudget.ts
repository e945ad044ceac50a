import type { AnalyticsProperties } from '~/analytics/AnalyticsProperties';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import type { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { openModal } from '../openModal';
import { Route } from '../Route';
import type { BudgetModalParams } from './budgetParams';

interface Options extends Omit<BudgetModalParams, 'popAddBudgetOnLoad'> {
  entryPoint: BudgetEntryPoint;
  /** Additional properties of the analytics event `Funnel Start`. */
  extraData?: AnalyticsProperties;
}

/** Opens the budget plan, or the setup if there is no plan yet. */
export function navigateToManageBudget({ extraData, ...params }: Options): void {
  trackFunnelStart({ entryPoint: params.entryPoint, feature: 'Budget', extraData });
  void openModal(Route.AppModal_Budget, params);
}
