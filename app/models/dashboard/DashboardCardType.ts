/** The values are the flags of the dashboard's query and the keys of what the device keeps. */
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

/** As a user finds them who has not chosen. */
export const VERTICAL_CARD_ORDER = Object.values(DashboardCardType);

export const isDashboardCardType = (cardType: string): cardType is DashboardCardType =>
  Object.hasOwn(DashboardCardType, cardType);
