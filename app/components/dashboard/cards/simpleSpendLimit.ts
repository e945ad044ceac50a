/*
 * Describes the carousel's spend limit card. `getOfferedChartCards` offers it in place of the
 * current spend card, so the two are not offered together.
 */
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemSwipeyCard } from '../cardTypes';

export const simpleSpendLimit: SystemSwipeyCard = {
  cardType: SwipeyCardsType.simpleSpendLimit,
  label: 'Spend Limit',
  isEnabled: true,
  getComponent: onDemand(
    async () =>
      (await import('~/components/spending/dashboardCard/SimpleSpendLimitCard'))
        .SimpleSpendLimitCard,
  ),
};
