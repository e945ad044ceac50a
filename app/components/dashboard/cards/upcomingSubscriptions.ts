/*
 * Describes the "Upcoming" card of the card list. Its placeholder is a heading above a clipped row
 * of tiles, without the card frame that `Headed` would add.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { UpcomingCardLoader } from '../loaders';

export const upcomingSubscriptions: SystemDashboardCard = {
  cardType: DashboardCardType.upcomingSubscriptions,
  label: 'Upcoming',
  isEnabled: true,
  renderLoader: UpcomingCardLoader,
  renderItem: onDemand(
    async () => (await import('~/screens/dashboard/money/upcoming/UpcomingCard')).UpcomingCard,
  ),
};
