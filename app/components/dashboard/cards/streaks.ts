/*
 * Describes the carousel card labelled "Weekly replay". `getOfferedChartCards` lets it through
 * only if `hasStreaks` is true.
 */
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemSwipeyCard } from '../cardTypes';

export const streaks: SystemSwipeyCard = {
  cardType: SwipeyCardsType.streaks,
  label: 'Weekly replay',
  isEnabled: true,
  getComponent: onDemand(
    async () => (await import('~/components/streaks/StreaksCard')).StreaksCard,
  ),
};
