import { mergeUserSwipeyCardsWithSystemSwipeyCards } from '~/models/dashboard/mergeUserSwipeyCardsWithSystemSwipeyCards';
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import type { DashboardState } from '~/state/slices/dashboard/dashboardReducer';
import type { SystemSwipeyCard } from './cardTypes';

export interface ChartCardOffer {
  userSwipeyCardsMap: DashboardState['userSwipeyCardsConfig'];
  hasSpendLimit: boolean;
  hasStreaks: boolean;
  hasCreditScore: boolean;
  hasCashManagement: boolean;
}

/** The chart cards that this user is offered, on or off, in the user's order. */
export function getOfferedChartCards(
  system: readonly SystemSwipeyCard[],
  { userSwipeyCardsMap, ...offer }: ChartCardOffer,
) {
  const isOffered: Record<SwipeyCardsType, boolean> = {
    [SwipeyCardsType.currentSpend]: !offer.hasSpendLimit,
    [SwipeyCardsType.simpleSpendLimit]: offer.hasSpendLimit,
    [SwipeyCardsType.streaks]: offer.hasStreaks,
    [SwipeyCardsType.netWorth]: true,
    [SwipeyCardsType.creditScore]: offer.hasCreditScore,
    [SwipeyCardsType.cashManagement]: offer.hasCashManagement,
  };
  return mergeUserSwipeyCardsWithSystemSwipeyCards({
    userSwipeyCardsMap,
    systemSwipeyCards: system.filter(({ cardType }) => isOffered[cardType]),
  });
}
