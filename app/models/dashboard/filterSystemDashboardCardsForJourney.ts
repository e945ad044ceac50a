import { DashboardCardType } from './DashboardCardType';

const LIMITED_LIST = new Set([
  DashboardCardType.accounts,
  DashboardCardType.offers,
  DashboardCardType.watchLists,
  DashboardCardType.upcomingSubscriptions,
  DashboardCardType.recentTransactions,
  DashboardCardType.creditScore,
  DashboardCardType.budget,
  DashboardCardType.challenges,
  DashboardCardType.journeyCard,
]);

/**
 * The cards that are enabled when a new user’s journey begins. The journey is a list of features to
 * try.
 */
export const journeyEnabledList = [DashboardCardType.accounts, DashboardCardType.journeyCard];

interface List<Card> {
  systemDashboardCards: readonly Card[];
  isLimitedDashboardCohort: boolean;
}

/**
 * For users with a journey, removes the cards that only promote a feature. The journey is a list of
 * features to try, so it replaces these cards.
 */
export const filterSystemDashboardCardsForJourney = <Card extends { cardType: DashboardCardType }>({
  systemDashboardCards,
  isLimitedDashboardCohort,
}: List<Card>): readonly Card[] =>
  isLimitedDashboardCohort
    ? systemDashboardCards.filter(({ cardType }) => LIMITED_LIST.has(cardType))
    : systemDashboardCards;
