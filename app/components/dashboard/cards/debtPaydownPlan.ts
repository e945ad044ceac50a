/*
 * Describes the debt paydown card for the dashboard's card list. The dynamic import picks the
 * named export, because `renderItem` must resolve to the component and not to the module.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { DebtPaydownPlanCardLoader } from '../loaders';

export const debtPaydownPlan: SystemDashboardCard = {
  cardType: DashboardCardType.debtPaydownPlan,
  label: 'Pay Down Plan',
  isEnabled: true,
  renderLoader: DebtPaydownPlanCardLoader,
  renderItem: onDemand(
    async () =>
      (await import('~/components/debtPaydown/dashboardCard/DebtPaydownPlanCard'))
        .DebtPaydownPlanCard,
  ),
};
