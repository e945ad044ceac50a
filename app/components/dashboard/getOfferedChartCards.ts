/*
 * Decides which carousel cards a user can have, then leaves the order and the user's settings to
 * the merge helper. Eligibility arrives as plain flags, so the decision itself needs no hooks.
 */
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

/**
 * Returns the chart cards that are available to the user, in the user's order. Includes cards that
 * the user has turned off.
 */
export function getOfferedChartCards(
  system: readonly SystemSwipeyCard[],
  { userSwipeyCardsMap, ...offer }: ChartCardOffer,
) {
  // The `Record` type makes the compiler demand an entry for each card type. Current spend and
  // spend limit exclude each other: if `hasSpendLimit` is true, only the limit card passes the
  // filter. Net worth passes for everyone.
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
