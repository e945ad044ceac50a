/**
 * Lists the names of places in the app that lead to the budget. The type of the same name is
 * derived from the values, so a new entry extends it too.
 */
export const BudgetEntryPoint = {
  onboarding: 'DynamicExtendedOnboarding',
  categoryScreen: 'CategoryScreen',
  spendLimitInAppActivation: 'SpendLimitInAppActivation',
  spendLimitEditor: 'SpendLimitEditor',
  settings: 'SettingsMenu',
  budgetScreen: 'BudgetScreen',
  dashboardActivationCard: 'Dashboard_ActivationCard',
  spendingSummary: 'SpendingSummary',
  spendingQuiz: 'SpendingQuiz',
  moreTab: 'MoreTab',
} as const;

export type BudgetEntryPoint = (typeof BudgetEntryPoint)[keyof typeof BudgetEntryPoint];
