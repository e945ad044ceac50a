/*
 * Defines the budget routes: the overview in the home stack, the modal navigator for managing a
 * budget, and the modals that edit single items. Most parameter shapes live in budgetParams and
 * are reached through the Budget namespace, which is imported as a type and leaves nothing behind
 * at runtime. The map then pairs each route with a function that imports its component, and adding
 * and editing a category item lead to the same one.
 */
import { Route } from '~/navigation/helpers/Route';
import type * as Budget from '~/navigation/helpers/budget/budgetParams';
import type { TileStanding } from '~/screens/budget/info/explainBudgetTile';
import type { IntervalTypeName } from '~/utilities/timePeriods/TimePeriod';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * Here forPeriod is the name of a member of IntervalTypeName, not the member's value, so code
     * that needs the value has to look it up with that name. The date is a plain string whose
     * format the type doesn't check. Either field, or the whole object, can be missing.
     */
    [Route.HomeStack_BudgetExperienceL2]:
      { forDate?: string; forPeriod?: keyof typeof IntervalTypeName } | undefined;
    [Route.AppModal_BudgetExperienceOverflowMenu]: undefined;
    /**
     * The modal receives a complete TileStanding, so the caller must have worked out the state of
     * the tile before opening it.
     */
    [Route.AppModal_BudgetExperienceInfoModal]: TileStanding;
    [Route.AppModal_Budget]: Budget.BudgetModalParams | undefined;
    /**
     * Picks one field from the params of the enclosing modal, so the two can't drift apart.
     * Renaming popAddBudgetOnLoad there breaks the build here instead of quietly dropping the
     * option.
     */
    [Route.Budget_ManageBudget]: Pick<Budget.BudgetModalParams, 'popAddBudgetOnLoad'> | undefined;
    [Route.AppModal_ManageBudgetOptionMenu]: undefined;
    [Route.AppModal_AddCategoryBudget]: Budget.AddCategoryBudgetParams;
    /**
     * Adding and editing accept the same params type, so the compiler won't notice if the two
     * routes are swapped.
     */
    [Route.AppModal_AddCategoryBudgetItem]: Budget.CategoryBudgetItemParams;
    [Route.AppModal_EditCategoryBudgetItem]: Budget.CategoryBudgetItemParams;
    [Route.AppModal_EditEverythingElseBudgetItem]: Budget.EverythingElseBudgetItemParams;
    [Route.AppModal_EditMetacategoryBudgetItem]: Budget.MetacategoryBudgetItemParams;
    [Route.AppModal_EditSavingsTarget]: Budget.SavingsTargetParams;
    [Route.AppModal_SetAverageMonthlyIncome]: Budget.AverageMonthlyIncomeParams;
  }
}

/**
 * Several loaders point to components whose names differ from their routes, for example
 * HomeStack_BudgetExperienceL2 and SavingsInBudgetExperienceContainer. To find the screen behind a
 * route, follow the import rather than the name.
 */
export const budget = {
  [Route.HomeStack_BudgetExperienceL2]: async () =>
    (await import('~/screens/budget/SavingsInBudgetExperienceContainer'))
      .SavingsInBudgetExperienceContainer,
  [Route.AppModal_BudgetExperienceOverflowMenu]: async () =>
    (await import('~/screens/budget/BudgetExperienceOverflowMenu')).BudgetExperienceOverflowMenu,
  [Route.AppModal_BudgetExperienceInfoModal]: async () =>
    (await import('~/screens/budget/info/BudgetExperienceInfoModal')).BudgetExperienceInfoModal,
  [Route.AppModal_Budget]: async () => (await import('../budget/BudgetNavigator')).BudgetNavigator,
  [Route.Budget_ManageBudget]: async () =>
    (await import('~/screens/budget/manage/ManageBudgetRevampWithSavingsTargetScreen'))
      .ManageBudgetRevampWithSavingsTargetScreen,
  [Route.AppModal_ManageBudgetOptionMenu]: async () =>
    (await import('~/screens/budget/manage/optionMenu/ManageBudgetOptionMenuContainer'))
      .ManageBudgetOptionMenuContainer,
  [Route.AppModal_AddCategoryBudget]: async () =>
    (await import('~/screens/budget/manage/addCategory/AddCategoryBudget')).AddCategoryBudget,
  // This and the next route load EditCategoryBudgetItemScreen, so a change to that screen must be
  // checked for adding as well as for editing.
  [Route.AppModal_AddCategoryBudgetItem]: async () =>
    (await import('~/screens/budget/editors/category/EditCategoryBudgetItemScreen'))
      .EditCategoryBudgetItemScreen,
  [Route.AppModal_EditCategoryBudgetItem]: async () =>
    (await import('~/screens/budget/editors/category/EditCategoryBudgetItemScreen'))
      .EditCategoryBudgetItemScreen,
  [Route.AppModal_EditEverythingElseBudgetItem]: async () =>
    (await import('~/screens/budget/editors/EditEverythingElseBudgetItemScreen'))
      .EditEverythingElseBudgetItemScreen,
  [Route.AppModal_EditMetacategoryBudgetItem]: async () =>
    (await import('~/screens/budget/editors/EditMetacategoryBudgetItemScreen'))
      .EditMetacategoryBudgetItemScreen,
  [Route.AppModal_EditSavingsTarget]: async () =>
    (await import('~/screens/budget/editors/savings/EditSavingsTarget')).EditSavingsTarget,
  [Route.AppModal_SetAverageMonthlyIncome]: async () =>
    (await import('~/screens/budget/editors/SetAverageMonthlyIncomeScreen'))
      .SetAverageMonthlyIncomeScreen,
} satisfies ScreenLoaders;
