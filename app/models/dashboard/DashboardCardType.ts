/**
 * Do not change these values, because they are also variables in the dashboard’s query and keys in
 * the device’s storage.
 */
export enum DashboardCardType {
  accounts = 'accounts',
  journeyCard = 'journeyCard',
  upcomingSubscriptions = 'upcomingSubscriptions',
  recentTransactions = 'recentTransactions',
  activation = 'activation',
  budget = 'budget',
  watchLists = 'watchLists',
  creditScore = 'creditScore',
  debtPaydownPlan = 'debtPaydownPlan',
  smartRecommendation = 'smartRecommendation',
  challenges = 'challenges',
  financialImprovementSurvey = 'financialImprovementSurvey',
  financialEducationCenter = 'financialEducationCenter',
  hysaVaporTest = 'hysaVaporTest',
  offers = 'offers',
}

/** The order of the cards until the user changes it. */
export const VERTICAL_CARD_ORDER = Object.values(DashboardCardType);

export const isDashboardCardType = (cardType: string): cardType is DashboardCardType =>
  Object.hasOwn(DashboardCardType, cardType);
