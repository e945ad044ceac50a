/*
 * Describes the challenges card for the dashboard's card list, with a placeholder that is
 * available at once and a card that is imported dynamically.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { ChallengesCardLoader } from '../loaders';

export const challenges: SystemDashboardCard = {
  cardType: DashboardCardType.challenges,
  label: 'Challenges',
  isEnabled: true,
  renderLoader: ChallengesCardLoader,
  renderItem: onDemand(
    async () =>
      (await import('~/components/challenges/dashboardCard/ChallengesCard')).ChallengesCard,
  ),
};
