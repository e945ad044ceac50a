/** The values are the flags of the dashboard's query and the keys of what the device keeps. */
export enum SwipeyCardsType {
  currentSpend = 'current_spend',
  simpleSpendLimit = 'simple_spend_limit',
  streaks = 'streaks',
  netWorth = 'net_worth',
  creditScore = 'credit_score',
  cashManagement = 'cash_management',
}

/** As a user finds them who has not chosen. */
export const CHART_CARD_ORDER = Object.values(SwipeyCardsType);
