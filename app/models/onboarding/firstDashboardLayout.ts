import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import {
  filterSystemDashboardCardsForJourney,
  journeyEnabledList,
} from '~/models/dashboard/filterSystemDashboardCardsForJourney';

interface Card {
  cardType: DashboardCardType;
  isEnabled: boolean;
}

function getOffersCardPosition<Entry extends Card>(dashboardCards: readonly Entry[]): Entry[] {
  const isOffers = ({ cardType }: Entry) => cardType === DashboardCardType.offers;
  const others = dashboardCards.filter((card) => !isOffers(card));
  const middle = Math.floor((dashboardCards.length - 1) / 2);
  return [...others.slice(0, middle), ...dashboardCards.filter(isOffers), ...others.slice(middle)];
}

/** The cards with which a new user's dashboard begins. */
export function firstDashboardLayout<Entry extends Card>(
  systemDashboardCards: readonly Entry[],
  isLimitedDashboardCohort: boolean,
): Entry[] {
  if (!isLimitedDashboardCohort) return getOffersCardPosition(systemDashboardCards);
  return filterSystemDashboardCardsForJourney({
    systemDashboardCards,
    isLimitedDashboardCohort,
  }).map((card) => ({ ...card, isEnabled: journeyEnabledList.includes(card.cardType) }));
}
