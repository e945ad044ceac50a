/*
 * Describes the watchlist card of the card list. Its data belongs to a month, so
 * `useDashboardQuery` holds it back after a month change until new data arrives.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';

export const watchLists: SystemDashboardCard = {
  cardType: DashboardCardType.watchLists,
  label: 'Watchlist',
  isEnabled: true,
  renderItem: onDemand(
    async () =>
      (await import('~/screens/dashboard/features/watchlist/DashboardWatchListCard'))
        .DashboardWatchListCard,
  ),
};
