/** In cents: the most that an editor takes. */
export const MAX_BUDGET_AMOUNT = 999_999_900;

/** In px: the history graph of the editors. */
export const GRAPH_HEIGHT = 90;

/** Where an editor was opened, which decides on which stack its month links open. */
export const AddEditCategoryBudgetSource = {
  ManageBudget: 'manageBudget',
  CategoryScreen: 'categoryScreen',
  BudgetExperienceV2: 'budgetExperienceV2',
} as const;
export type AddEditCategoryBudgetSource =
  (typeof AddEditCategoryBudgetSource)[keyof typeof AddEditCategoryBudgetSource];

export const BudgetMetaCategory = { EARNINGS: 'earnings', BILLS: 'bills' } as const;
export type BudgetMetaCategory = (typeof BudgetMetaCategory)[keyof typeof BudgetMetaCategory];

/** Both a tile's caption and the key by which its chip, badge and explanation know it. */
export const BudgetTileLabel = {
  SPENDING: 'Spending',
  BILLS: 'Bills & Utilities',
  EARNINGS: 'Earnings',
} as const;
export type BudgetTileLabel = (typeof BudgetTileLabel)[keyof typeof BudgetTileLabel];
