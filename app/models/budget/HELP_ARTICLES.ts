/**
 * Holds the locations of the budget help articles and the analytics event for each of them.
 */
export const HELP_ARTICLES = {
  FAQ_HowIsMyBudgetPlanCalculated: 'faqs-budgets-in-velmor-money#budget-plan',
  FAQ_WhatIsIncludedInMySpendingBudget: 'faqs-budgets-in-velmor-money#spending-budget',
  FAQ_HowDoCategoryBudgetsWork: 'faqs-budgets-in-velmor-money#category-budgets',
  FAQ_HowIsProjectedSavingsCalculated: 'faqs-budgets-in-velmor-money',
} as const;

/**
 * Keyed by the article’s location, not by its `FAQ_` name. It is built from the list above, so a
 * new article gets the event without a second edit.
 */
export const HELP_ARTICLES_EVENTING: Record<string, { eventName: string }> = Object.fromEntries(
  Object.values(HELP_ARTICLES).map((id) => [
    id,
    { eventName: 'Budget Screen User Viewed Budget Screen Help Article' },
  ]),
);
