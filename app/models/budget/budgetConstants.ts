/** The largest amount that a budget editor accepts, in cents. */
export const MAX_BUDGET_AMOUNT = 999_999_900;

/** The height of the history graph in the budget editors, in px. */
export const GRAPH_HEIGHT = 90;

/**
 * The screen from which a budget editor was opened. Links in the editor open pages in the same
 * navigation stack as this screen.
 */
export const AddEditCategoryBudgetSource = {
  ManageBudget: 'manageBudget',
  CategoryScreen: 'categoryScreen',
  BudgetExperienceV2: 'budgetExperienceV2',
} as const;
export type AddEditCategoryBudgetSource =
  (typeof AddEditCategoryBudgetSource)[keyof typeof AddEditCategoryBudgetSource];

export const BudgetMetaCategory = { EARNINGS: 'earnings', BILLS: 'bills' } as const;
export type BudgetMetaCategory = (typeof BudgetMetaCategory)[keyof typeof BudgetMetaCategory];

/**
 * The captions of the budget tiles. They also decide which chip, badge and explanation a tile has.
 */
export const BudgetTileLabel = {
  SPENDING: 'Spending',
  BILLS: 'Bills & Utilities',
  EARNINGS: 'Earnings',
} as const;
export type BudgetTileLabel = (typeof BudgetTileLabel)[keyof typeof BudgetTileLabel];
