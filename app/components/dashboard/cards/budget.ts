/*
 * Describes the budget card for the dashboard's card list. The import inside `onDemand` keeps the
 * card's code out of this module's static imports.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { DashboardBudgetCardLoader } from '../loaders';

export const budget: SystemDashboardCard = {
  cardType: DashboardCardType.budget,
  label: 'Budget',
  isEnabled: true,
  renderLoader: DashboardBudgetCardLoader,
  renderItem: onDemand(
    async () =>
      (await import('~/screens/dashboard/features/DashboardBudgetCard')).DashboardBudgetCard,
  ),
};
