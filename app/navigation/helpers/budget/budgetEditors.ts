/*
 * Opens the budget modals, each on its own route. Only the function for the category list returns
 * the promise of `openModal`; the others discard it, so their callers can't wait for the modal or
 * catch a failure.
 */
import { openModal } from '../openModal';
import { Route } from '../Route';
import type {
  AddCategoryBudgetParams,
  CategoryBudgetItemParams,
  EverythingElseBudgetItemParams,
  MetacategoryBudgetItemParams,
} from './budgetParams';

/** Opens the list of categories that can still get a budget. */
export const navigateToAddCategoryBudgets = (params: AddCategoryBudgetParams): Promise<void> =>
  openModal(Route.AppModal_AddCategoryBudget, params);

/**
 * Adding and editing take the same parameters. `isInitialSetup` comes after the spread, so it
 * overrides the caller's value.
 */
export const navigateToAddCategoryBudgetItem = (params: CategoryBudgetItemParams): void =>
  void openModal(Route.AppModal_AddCategoryBudgetItem, { ...params, isInitialSetup: true });

export const navigateToEditCategoryBudgetItem = (params: CategoryBudgetItemParams): void =>
  void openModal(Route.AppModal_EditCategoryBudgetItem, { ...params, isInitialSetup: false });

export const navigateToEditEverythingElseBudgetItem = (
  params: EverythingElseBudgetItemParams,
): void => void openModal(Route.AppModal_EditEverythingElseBudgetItem, params);

export const navigateToEditMetacategoryBudgetItem = (params: MetacategoryBudgetItemParams): void =>
  void openModal(Route.AppModal_EditMetacategoryBudgetItem, params);
