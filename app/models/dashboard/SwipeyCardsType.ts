/**
 * Do not change these values, because they are also variables in the dashboard’s query and keys in
 * the device’s storage.
 */
export enum SwipeyCardsType {
  currentSpend = 'current_spend',
  simpleSpendLimit = 'simple_spend_limit',
  streaks = 'streaks',
  netWorth = 'net_worth',
  creditScore = 'credit_score',
  cashManagement = 'cash_management',
}

/** The order of the cards until the user changes it. */
export const CHART_CARD_ORDER = Object.values(SwipeyCardsType);
