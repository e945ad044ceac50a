/*
 * Defines the parameters that the budget modals are opened with; it holds only types. The category
 * and metacategory editors build on the same plan and source, while the editor for everything else
 * takes a budget model and past spending instead.
 */
import type {
  AddEditCategoryBudgetSource,
  BudgetMetaCategory,
} from '~/models/budget/budgetConstants';
import type { MonthAmount } from '~/models/budget/budgetHistory';
import type { BudgetModel } from '~/models/budget/budgetPlanModel';
import type {
  BudgetCategory,
  EditableBudgetItem,
  EditableBudgetPlan,
} from '~/models/budget/EditableBudgetPlan';
import type { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';

export interface BudgetModalParams {
  /**
   * If true, the budget plan opens. Otherwise the modal asks the service whether a plan exists, and
   * starts the setup if not.
   */
  isBudgetSetUp?: boolean | null | undefined;
  entryPoint?: BudgetEntryPoint | undefined;
  skipEntry?: boolean | undefined;
  /**
   * A function can't be serialized, so these parameters don't survive being saved and restored as
   * navigation state.
   */
  onCompleteBudgetOnboarding?: (() => void) | undefined;
  popAddBudgetOnLoad?: boolean | undefined;
  conversionScreen?: string | undefined;
}

export interface AddCategoryBudgetParams {
  budgetPlan: EditableBudgetPlan;
  source: AddEditCategoryBudgetSource;
}

/**
 * The type requires neither `budgetItem` nor `transactionCategory` and also permits both, so the
 * compiler doesn't check that a caller passes the one that fits.
 */
export interface CategoryBudgetItemParams extends AddCategoryBudgetParams {
  /** The existing budget to edit. */
  budgetItem?: EditableBudgetItem | undefined;
  /** The category to create a budget for. */
  transactionCategory?: BudgetCategory | undefined;
  /**
   * The functions in `budgetEditors` that take these parameters overwrite this value.
   */
  isInitialSetup?: boolean | undefined;
  isSavingsInBudgetsBudget?: boolean | undefined;
}

export interface EverythingElseBudgetItemParams {
  budgetModel: BudgetModel;
  budgetsLastThreeMonthsAmountSpent: readonly number[];
  isSavingsInBudgetsBudget?: boolean | undefined;
}

/**
 * Just four fields, so that a caller doesn't need a complete `BudgetCategory`.
 */
export type LinkedCategory = Pick<BudgetCategory, 'id' | 'label' | 'iconKey' | 'colors'>;

export interface MetacategoryBudgetItemParams extends AddCategoryBudgetParams {
  metaCategory: BudgetMetaCategory;
  transactionHistory: readonly MonthAmount[];
  /**
   * Must be passed even when there is no such category, as null.
   */
  billsUtilitiesTransactionCategory: LinkedCategory | null;
  isSavingsInBudgetsBudget?: boolean | undefined;
}

export interface SavingsTargetParams {
  budgetPlan: EditableBudgetPlan;
  transactionHistory: readonly MonthAmount[];
}

export interface AverageMonthlyIncomeParams {
  /**
   * Each entry needs only an amount, so records with more fields fit as well.
   */
  earningsHistory: readonly { amount: number }[];
  customOrMedianIncome: number;
}
