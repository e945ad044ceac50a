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

/** What is switched on when the journey begins. */
export const journeyEnabledList = [DashboardCardType.accounts, DashboardCardType.journeyCard];

interface List<Card> {
  systemDashboardCards: readonly Card[];
  isLimitedDashboardCohort: boolean;
}

/** The journey leads to the features itself, so the cards that only invite to them stay away. */
export const filterSystemDashboardCardsForJourney = <Card extends { cardType: DashboardCardType }>({
  systemDashboardCards,
  isLimitedDashboardCohort,
}: List<Card>): readonly Card[] =>
  isLimitedDashboardCohort
    ? systemDashboardCards.filter(({ cardType }) => LIMITED_LIST.has(cardType))
    : systemDashboardCards;
