/*
 * Describes the recent transactions card of the card list. Its statically imported placeholder
 * draws five rows, the same number as the page size that `getDashboardVariables` puts into the
 * query.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { RecentTransactionsCardLoader } from '../loaders';

export const recentTransactions: SystemDashboardCard = {
  cardType: DashboardCardType.recentTransactions,
  label: 'Recent Transactions',
  isEnabled: true,
  renderLoader: RecentTransactionsCardLoader,
  renderItem: onDemand(
    async () =>
      (await import('~/screens/dashboard/money/recent/RecentTransactionsCard'))
        .RecentTransactionsCard,
  ),
};
