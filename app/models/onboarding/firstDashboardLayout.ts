/*
 * Arranges the system cards for a first dashboard. Outside the limited cohort, the cards keep
 * their order except that offers moves to the middle. Inside it, the cards that pass the shared
 * filter are copied, with isEnabled set from journeyEnabledList.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import {
  filterSystemDashboardCardsForJourney,
  journeyEnabledList,
} from '~/models/dashboard/filterSystemDashboardCardsForJourney';

interface Card {
  cardType: DashboardCardType;
  isEnabled: boolean;
}

function getDashboardCardPositions<Entry extends Card>(move: {
  dashboardCards: readonly Entry[];
  cardType: DashboardCardType;
  positionFromTop: number;
}): Entry[] {
  // The moved cards are taken out first, so positionFromTop counts among the remaining cards. If
  // no card has the type, the order stays as it was.
  const cards = move.dashboardCards.filter(({ cardType }) => cardType !== move.cardType);
  const moved = move.dashboardCards.filter(({ cardType }) => cardType === move.cardType);
  cards.splice(move.positionFromTop, 0, ...moved);
  return cards;
}

/**
 * With one offers card among five, floor((5 - 1) / 2) is 2, which puts it third.
 */
const getOffersCardPosition = <Entry extends Card>(dashboardCards: readonly Entry[]) =>
  getDashboardCardPositions({
    dashboardCards,
    cardType: DashboardCardType.offers,
    positionFromTop: Math.floor((dashboardCards.length - 1) / 2),
  });

export function firstDashboardLayout<Entry extends Card>(
  systemDashboardCards: readonly Entry[],
  isLimitedDashboardCohort: boolean,
): Entry[] {
  if (!isLimitedDashboardCohort) return getOffersCardPosition(systemDashboardCards);
  return filterSystemDashboardCardsForJourney({
    systemDashboardCards,
    isLimitedDashboardCohort,
  }).map((card) => {
    const isEnabled = journeyEnabledList.includes(card.cardType);
    // `hasRendered: false` tells `shouldEnableUserCard` to enable the card when the dashboard is no
    // longer limited.
    return isEnabled ? { ...card, isEnabled } : { ...card, isEnabled, hasRendered: false };
  });
}
