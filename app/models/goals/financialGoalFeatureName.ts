/**
 * Keeps the wording of the goals feature in one place, so that texts such as those for closing
 * accounts share it.
 */
export const financialGoalFeatureName = {
  lowerCaseSingular: 'financial goal',
  lowerCasePlural: 'financial goals',
  titleCasePlural: 'Financial Goals',
  titleCaseSingular: 'Financial Goal',
} as const;

export const FINANCIAL_GOALS_LABEL = financialGoalFeatureName.titleCasePlural;
export const SMART_SAVINGS_FEATURE_NAME = 'Smart Savings';
export const BONUSES_ONBOARDING_TITLE = 'Earn bonuses while you save for your goals';
