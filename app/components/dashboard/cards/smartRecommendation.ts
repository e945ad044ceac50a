/*
 * Describes the smart recommendation card of the card list. `getDashboardQueryVariables` sends
 * `smartRecommendation: true` whatever cards are enabled, so turning this card off doesn't change
 * that variable.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';

export const smartRecommendation: SystemDashboardCard = {
  cardType: DashboardCardType.smartRecommendation,
  label: 'Smart Recommendation',
  isEnabled: true,
  renderItem: onDemand(
    async () =>
      (await import('~/screens/dashboard/features/recommendation/SmartRecommendationCard'))
        .SmartRecommendationCard,
  ),
};
