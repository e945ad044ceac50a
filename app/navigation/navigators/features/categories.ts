import type { ColorSheetParams } from '~/components/colors/CustomColorSheet';
import type { CategoryParams } from '~/navigation/helpers/categories/transactionCategoryScreen';
import { Route } from '~/navigation/helpers/Route';
import type { TransactionCategoryOptionsSheet } from '~/screens/Categories/category/TransactionCategoryOptionsSheet';
import type { MemoizedChangeTransactionCategoryBottomSheet } from '~/screens/Categories/categorySheet/MemoizedChangeTransactionCategoryBottomSheet';
import type { ChangeTransactionCategoryScreen } from '~/screens/Categories/changeCategory/ChangeTransactionCategoryScreen';
import type { OrganizeParams } from '~/screens/Settings/organize/CategoriesAndTransactionRulesNavigator';
import type { CategoryIconsSheetRevamp } from '~/screens/Settings/organize/editor/CategoryIconsSheetRevamp';
import type { EditCategoryScreen } from '~/screens/Settings/organize/editor/EditCategoryScreen';
import type { NewCategoryScreen } from '~/screens/Settings/organize/editor/NewCategoryScreen';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.HomeStack_TransactionCategoryV2]: CategoryParams;
    [Route.Budget_TransactionCategoryV2]: CategoryParams;
    [Route.Budget_EarningsMetaCategoryV2]: Pick<CategoryParams, 'dates'> | undefined;
    [Route.HomeStack_EarningsMetaCategoryV2]: Pick<CategoryParams, 'dates'> | undefined;
    [Route.HomeStack_TaxDeductibleMetaCategoryV2]: Pick<CategoryParams, 'dates'> | undefined;
    [Route.HomeStack_IgnoredMetaCategoryV2]: Pick<CategoryParams, 'dates'> | undefined;
    [Route.HomeStack_SpendingMetaCategoryV2]:
      | (Pick<CategoryParams, 'dates'> & { excludeBillsAndUtilities?: boolean; readOnly?: boolean })
      | undefined;
    [Route.HomeStack_ServiceTransactionsList]: { serviceId: string };
    [Route.AppModal_CategoryScreenSort]: undefined;
    [Route.AppModal_TransactionCategoryOptions]: ParamsFrom<typeof TransactionCategoryOptionsSheet>;
    [Route.HomeStack_SettingsCategoriesAndTransactionRules]: OrganizeParams | undefined;
    [Route.AppModal_SettingsCategoriesAndTransactionRules]: OrganizeParams | undefined;
    [Route.HomeStack_SettingsNewCategory]: ParamsFrom<typeof NewCategoryScreen> | undefined;
    [Route.AppModal_SettingsNewCategory]: ParamsFrom<typeof NewCategoryScreen> | undefined;
    [Route.HomeStack_SettingsEditCategory]: ParamsFrom<typeof EditCategoryScreen>;
    [Route.AppModal_SettingsEditCategory]: ParamsFrom<typeof EditCategoryScreen>;
    [Route.AppModal_SettingsCategoryIcons]: ParamsFrom<typeof CategoryIconsSheetRevamp>;
    [Route.AppModal_SettingsCategoryColor]: ColorSheetParams;
    [Route.SettingsCategoriesAndTransactionRules_ManageCategories]: undefined;
    [Route.SettingsCategoriesAndTransactionRules_ManageTransactionRules]: undefined;
    [Route.SettingsCategoriesAndTransactionRules_ManageTransactionTags]: undefined;
    [Route.AppModal_ChangeTransactionCategory]: ParamsFrom<typeof ChangeTransactionCategoryScreen>;
    [Route.AppModal_ChangeTransactionCategoryBottomSheet]: ParamsFrom<
      typeof MemoizedChangeTransactionCategoryBottomSheet
    > & { onRequestClose?: () => void };
  }
}

export const categories = {
  [Route.AppModal_ChangeTransactionCategory]: async () =>
    (await import('~/screens/Categories/changeCategory/ChangeTransactionCategoryScreen'))
      .ChangeTransactionCategoryScreen,
  [Route.AppModal_ChangeTransactionCategoryBottomSheet]: async () =>
    (
      await import('~/screens/Categories/categorySheet/MemoizedChangeTransactionCategoryBottomSheet')
    ).MemoizedChangeTransactionCategoryBottomSheet,
  [Route.HomeStack_TransactionCategoryV2]: async () =>
    (await import('~/screens/Categories/category/TransactionCategoryScreenV2'))
      .TransactionCategoryScreenV2,
  [Route.Budget_TransactionCategoryV2]: async () =>
    (await import('~/screens/Categories/category/TransactionCategoryScreenV2'))
      .TransactionCategoryScreenV2,
  [Route.Budget_EarningsMetaCategoryV2]: async () =>
    (await import('~/screens/Categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_EarningsMetaCategoryV2]: async () =>
    (await import('~/screens/Categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_TaxDeductibleMetaCategoryV2]: async () =>
    (await import('~/screens/Categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_IgnoredMetaCategoryV2]: async () =>
    (await import('~/screens/Categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_SpendingMetaCategoryV2]: async () =>
    (await import('~/screens/Categories/metaCategory/MetaCategoryScreenV2')).MetaCategoryScreenV2,
  [Route.HomeStack_ServiceTransactionsList]: async () =>
    (await import('~/screens/Categories/merchant/ServiceTransactionsListScreen'))
      .ServiceTransactionsListScreen,
  [Route.AppModal_CategoryScreenSort]: async () =>
    (await import('~/screens/Categories/CategoryScreenSortSheet')).CategoryScreenSortSheet,
  [Route.AppModal_TransactionCategoryOptions]: async () =>
    (await import('~/screens/Categories/category/TransactionCategoryOptionsSheet'))
      .TransactionCategoryOptionsSheet,
  [Route.HomeStack_SettingsCategoriesAndTransactionRules]: async () =>
    (await import('~/screens/Settings/organize/CategoriesAndTransactionRulesNavigator'))
      .HomeStackCategoriesAndTransactionRulesNavigator,
  [Route.AppModal_SettingsCategoriesAndTransactionRules]: async () =>
    (await import('~/screens/Settings/organize/CategoriesAndTransactionRulesNavigator'))
      .ModalCategoriesAndTransactionRulesNavigator,
  [Route.HomeStack_SettingsNewCategory]: async () =>
    (await import('~/screens/Settings/organize/editor/NewCategoryScreen')).NewCategoryScreen,
  [Route.AppModal_SettingsNewCategory]: async () =>
    (await import('~/screens/Settings/organize/editor/NewCategoryScreen')).NewCategoryScreen,
  [Route.HomeStack_SettingsEditCategory]: async () =>
    (await import('~/screens/Settings/organize/editor/EditCategoryScreen')).EditCategoryScreen,
  [Route.AppModal_SettingsEditCategory]: async () =>
    (await import('~/screens/Settings/organize/editor/EditCategoryScreen')).EditCategoryScreen,
  [Route.AppModal_SettingsCategoryIcons]: async () =>
    (await import('~/screens/Settings/organize/editor/CategoryIconsSheetRevamp'))
      .CategoryIconsSheetRevamp,
  [Route.AppModal_SettingsCategoryColor]: async () =>
    (await import('~/components/colors/CustomColorSheet')).CustomColorSheet,
} satisfies ScreenLoaders;
