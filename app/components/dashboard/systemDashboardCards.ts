/*
 * Collects the entries of the card list and arranges them by `VERTICAL_CARD_ORDER`.
 * `getOfferedDashboardCards` then filters the list for the user's journey and merges in the user's
 * settings.
 */
import { VERTICAL_CARD_ORDER } from '~/models/dashboard/DashboardCardType';
import { accounts } from './cards/accounts';
import { activation } from './cards/activation';
import { budget } from './cards/budget';
import { challenges } from './cards/challenges';
import { creditScore } from './cards/creditScore';
import { debtPaydownPlan } from './cards/debtPaydownPlan';
import { financialEducationCenter } from './cards/financialEducationCenter';
import { financialImprovementSurvey } from './cards/financialImprovementSurvey';
import { hysaVaporTest } from './cards/hysaVaporTest';
import { journeyCard } from './cards/journeyCard';
import { offers } from './cards/offers';
import { recentTransactions } from './cards/recentTransactions';
import { smartRecommendation } from './cards/smartRecommendation';
import { upcomingSubscriptions } from './cards/upcomingSubscriptions';
import { watchLists } from './cards/watchLists';
import type { SystemDashboardCard } from './cardTypes';

/**
 * The order here has no effect, because `systemDashboardCards` walks `VERTICAL_CARD_ORDER` and
 * picks the matching entries. A new card needs both an entry here and its type in that order. If
 * either is missing, the card is left out without an error.
 */
const CARDS: SystemDashboardCard[] = [
  accounts,
  activation,
  budget,
  challenges,
  creditScore,
  debtPaydownPlan,
  financialEducationCenter,
  financialImprovementSurvey,
  hysaVaporTest,
  journeyCard,
  offers,
  recentTransactions,
  smartRecommendation,
  upcomingSubscriptions,
  watchLists,
];

/** The cards of the dashboard's card list, in their default order. */
export const systemDashboardCards = VERTICAL_CARD_ORDER.flatMap((type) =>
  CARDS.filter(({ cardType }) => cardType === type),
);
