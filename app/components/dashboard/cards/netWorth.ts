/*
 * Describes the carousel's net worth card. Carousel entries hand over their component through
 * `getComponent`, while entries of the card list use `renderItem`.
 */
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemSwipeyCard } from '../cardTypes';

export const netWorth: SystemSwipeyCard = {
  cardType: SwipeyCardsType.netWorth,
  label: 'Net Worth',
  isEnabled: true,
  getComponent: onDemand(
    async () => (await import('~/components/netWorth/dashboardCard/NetWorthCard')).NetWorthCard,
  ),
};
