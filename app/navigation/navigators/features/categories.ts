/*
 * Declares the params and the lazy screen loaders for transaction categories: viewing one,
 * changing a transaction's category, and editing the categories in settings. Several routes share
 * a component, either because the same screen opens from two places in the app or because one
 * screen serves several meta categories. Where possible the param types are derived from the
 * screens with `ParamsFrom<typeof ...>`, so they follow a change in the component. Those
 * components are imported as types only. The real import happens inside the loader when it is
 * called, which keeps the screens out of the startup path.
 */
import type { ColorSheetParams } from '~/components/colors/CustomColorSheet';
import type { CategoryParams } from '~/navigation/helpers/categories/transactionCategoryScreen';
import { Route } from '~/navigation/helpers/Route';
import type { TransactionCategoryOptionsSheet } from '~/screens/categories/category/TransactionCategoryOptionsSheet';
import type { MemoizedChangeTransactionCategoryBottomSheet } from '~/screens/categories/categorySheet/MemoizedChangeTransactionCategoryBottomSheet';
import type { ChangeTransactionCategoryScreen } from '~/screens/categories/changeCategory/ChangeTransactionCategoryScreen';
import type { OrganizeParams } from '~/screens/settings/organize/CategoriesAndTransactionRulesNavigator';
import type { CategoryIconsSheetRevamp } from '~/screens/settings/organize/editor/CategoryIconsSheetRevamp';
import type { EditCategoryScreen } from '~/screens/settings/organize/editor/EditCategoryScreen';
import type { NewCategoryScreen } from '~/screens/settings/organize/editor/NewCategoryScreen';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * The `HomeStack_` and `Budget_` variants take the same params and load the same component, so
     * a change to `CategoryParams` affects both.
     */
    [Route.HomeStack_TransactionCategoryV2]: CategoryParams;
    [Route.Budget_TransactionCategoryV2]: CategoryParams;
    /**
     * Only `dates` is picked from `CategoryParams`, and the whole object may be left out. The
     * params don't say which meta category is meant. That differs by route alone, as the meta
     * category routes share one component.
     */
    [Route.Budget_EarningsMetaCategoryV2]: Pick<CategoryParams, 'dates'> | undefined;
    [Route.HomeStack_EarningsMetaCategoryV2]: Pick<CategoryParams, 'dates'> | undefined;
    [Route.HomeStack_TaxDeductibleMetaCategoryV2]: Pick<CategoryParams, 'dates'> | undefined;
    [Route.HomeStack_IgnoredMetaCategoryV2]: Pick<CategoryParams, 'dates'> | undefined;
    /**
     * The two flags are accepted for spending only; passing them to another meta category route is
     * a type error. They can be given only together with the picked `dates` part, because the
     * intersection applies before the union with `undefined`.
     */
    [Route.HomeStack_SpendingMetaCategoryV2]:
      | (Pick<CategoryParams, 'dates'> & { excludeBillsAndUtilities?: boolean; readOnly?: boolean })
      | undefined;
    [Route.HomeStack_ServiceTransactionsList]: { serviceId: string };
    [Route.AppModal_CategoryScreenSort]: undefined;
    [Route.AppModal_TransactionCategoryOptions]: ParamsFrom<typeof TransactionCategoryOptionsSheet>;
    [Route.HomeStack_SettingsCategoriesAndTransactionRules]: OrganizeParams | undefined;
    [Route.AppModal_SettingsCategoriesAndTransactionRules]: OrganizeParams | undefined;
    /**
     * May be opened without params, while the edit routes below require them.
     */
    [Route.HomeStack_SettingsNewCategory]: ParamsFrom<typeof NewCategoryScreen> | undefined;
    [Route.AppModal_SettingsNewCategory]: ParamsFrom<typeof NewCategoryScreen> | undefined;
    [Route.HomeStack_SettingsEditCategory]: ParamsFrom<typeof EditCategoryScreen>;
    [Route.AppModal_SettingsEditCategory]: ParamsFrom<typeof EditCategoryScreen>;
    [Route.AppModal_SettingsCategoryIcons]: ParamsFrom<typeof CategoryIconsSheetRevamp>;
    [Route.AppModal_SettingsCategoryColor]: ColorSheetParams;
    /**
     * These three `SettingsCategoriesAndTransactionRules_` routes have param types here but no
     * entry in the `categories` map, so don't look for their components there.
     */
    [Route.SettingsCategoriesAndTransactionRules_ManageCategories]: undefined;
    [Route.SettingsCategoriesAndTransactionRules_ManageTransactionRules]: undefined;
    [Route.SettingsCategoriesAndTransactionRules_ManageTransactionTags]: undefined;
    [Route.AppModal_ChangeTransactionCategory]: ParamsFrom<typeof ChangeTransactionCategoryScreen>;
    /**
     * Adds a close callback to the params derived from the component. A function can't be written
     * to a URL or to JSON, so this param can only come from code that is running.
     */
    [Route.AppModal_ChangeTransactionCategoryBottomSheet]: ParamsFrom<
      typeof MemoizedChangeTransactionCategoryBottomSheet
    > & { onRequestClose?: () => void };
  }
}

/**
 * The order of the entries carries no meaning, as a loader is found by its route key. `satisfies`
 * rejects an entry that doesn't fit `ScreenLoaders`, while the map keeps its precise type.
 */
export const categories = {
  [Route.AppModal_ChangeTransactionCategory]: async () =>
    (await import('~/screens/categories/changeCategory/ChangeTransactionCategoryScreen'))
      .ChangeTransactionCategoryScreen,
  [Route.AppModal_ChangeTransactionCategoryBottomSheet]: async () =>
    (
      await import('~/screens/categories/categorySheet/MemoizedChangeTransactionCategoryBottomSheet')
    ).MemoizedChangeTransactionCategoryBottomSheet,
  [Route.HomeStack_TransactionCategoryV2]: async () =>
    (await import('~/screens/categories/category/TransactionCategoryScreenV2'))
      .TransactionCategoryScreenV2,
  // Imports the same module as the `HomeStack_` entry above. A module is evaluated once and then
  // reused, so both routes get the identical component and the second import costs almost nothing.
  [Route.Budget_TransactionCategoryV2]: async () =>
    (await import('~/screens/categories/category/TransactionCategoryScreenV2'))
      .TransactionCategoryScreenV2,
  // The five meta category routes all load `MetaCategoryScreenV2`. Keep them as separate entries,
  // because the route is what tells them apart.
  [Route.Budget_EarningsMetaCategoryV2]: async () =>
    (await import('~/screens/categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_EarningsMetaCategoryV2]: async () =>
    (await import('~/screens/categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_TaxDeductibleMetaCategoryV2]: async () =>
    (await import('~/screens/categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_IgnoredMetaCategoryV2]: async () =>
    (await import('~/screens/categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_SpendingMetaCategoryV2]: async () =>
    (await import('~/screens/categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_ServiceTransactionsList]: async () =>
    (await import('~/screens/categories/merchant/ServiceTransactionsListScreen'))
      .ServiceTransactionsListScreen,
  [Route.AppModal_CategoryScreenSort]: async () =>
    (await import('~/screens/categories/CategoryScreenSortSheet')).CategoryScreenSortSheet,
  [Route.AppModal_TransactionCategoryOptions]: async () =>
    (await import('~/screens/categories/category/TransactionCategoryOptionsSheet'))
      .TransactionCategoryOptionsSheet,
  // One module exports two navigators. This route takes the `HomeStack` one and the `AppModal_`
  // route below takes the `Modal` one, so swapping the export names would still find a component,
  // but the wrong one.
  [Route.HomeStack_SettingsCategoriesAndTransactionRules]: async () =>
    (await import('~/screens/settings/organize/CategoriesAndTransactionRulesNavigator'))
      .HomeStackCategoriesAndTransactionRulesNavigator,
  [Route.AppModal_SettingsCategoriesAndTransactionRules]: async () =>
    (await import('~/screens/settings/organize/CategoriesAndTransactionRulesNavigator'))
      .ModalCategoriesAndTransactionRulesNavigator,
  [Route.HomeStack_SettingsNewCategory]: async () =>
    (await import('~/screens/settings/organize/editor/NewCategoryScreen')).NewCategoryScreen,
  [Route.AppModal_SettingsNewCategory]: async () =>
    (await import('~/screens/settings/organize/editor/NewCategoryScreen')).NewCategoryScreen,
  [Route.HomeStack_SettingsEditCategory]: async () =>
    (await import('~/screens/settings/organize/editor/EditCategoryScreen')).EditCategoryScreen,
  [Route.AppModal_SettingsEditCategory]: async () =>
    (await import('~/screens/settings/organize/editor/EditCategoryScreen')).EditCategoryScreen,
  [Route.AppModal_SettingsCategoryIcons]: async () =>
    (await import('~/screens/settings/organize/editor/CategoryIconsSheetRevamp'))
      .CategoryIconsSheetRevamp,
  // Comes from the shared components folder, not from the category screens, and its params type
  // `ColorSheetParams` is exported by the same module.
  [Route.AppModal_SettingsCategoryColor]: async () =>
    (await import('~/components/colors/CustomColorSheet')).CustomColorSheet,
} satisfies ScreenLoaders;
