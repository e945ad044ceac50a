/*
 * Brings together the transaction routes: the tab, the detail modal with its sheets, list filters,
 * bulk edits, splitting and export. Most param types are computed from the screen components with
 * `ParamsFrom`, so the props of a screen decide what its callers must pass. The many imports above
 * serve that purpose alone and disappear from the emitted code. At run time only the
 * `transactions` map remains, whose loaders import a screen module when called and return its
 * named export.
 */
import type { SplitParams } from '~/models/transactions/splits/EditedSplit';
import { Route } from '~/navigation/helpers/Route';
import type { BulkEditApplyTagsSheet } from '~/screens/transactions/bulkEdit/BulkEditApplyTagsSheet';
import type { BulkEditChangeCategorySheet } from '~/screens/transactions/bulkEdit/BulkEditChangeCategorySheet';
import type { BulkEditChangeDateSheet } from '~/screens/transactions/bulkEdit/BulkEditChangeDateSheet';
import type { BulkEditIgnoreSheet } from '~/screens/transactions/bulkEdit/BulkEditIgnoreSheet';
import type { BulkEditRenameSheet } from '~/screens/transactions/bulkEdit/BulkEditRenameSheet';
import type { TransactionIgnoreSheet } from '~/screens/transactions/detail/ignore/TransactionIgnoreSheet';
import type { TransactionDetailScreenWrapper } from '~/screens/transactions/detail/TransactionDetailScreenWrapper';
import type { TransactionsExportSheet } from '~/screens/transactions/export/TransactionsExportSheet';
import type { FilterTransactionsByAccount } from '~/screens/transactions/filterBy/account/FilterTransactionsByAccount';
import type { FilterTransactionsByAmount } from '~/screens/transactions/filterBy/amount/FilterTransactionsByAmount';
import type { FilterTransactionsByCategory } from '~/screens/transactions/filterBy/category/FilterTransactionsByCategory';
import type { FilterTransactionsByDate } from '~/screens/transactions/filterBy/date/FilterTransactionsByDate';
import type { FilterTransactionsByTransactionType } from '~/screens/transactions/filterBy/FilterTransactionsByTransactionType';
import type { FilterTransactionsByTag } from '~/screens/transactions/filterBy/tag/FilterTransactionsByTag';
import type { TransactionsListFilterSortNavigator } from '~/screens/transactions/filterSort/TransactionsListFilterSortNavigator';
import type { TransactionRelatedHistoryScreen } from '~/screens/transactions/relatedHistory/TransactionRelatedHistoryScreen';
import type { AppliedTransactionRulesSheet } from '~/screens/transactions/sheets/AppliedTransactionRulesSheet';
import type { ReportDataIssueSheet } from '~/screens/transactions/sheets/ReportDataIssueSheet';
import type { TransactionNoteSheet } from '~/screens/transactions/sheets/TransactionNoteSheet';
import type { TransactionRenameSheet } from '~/screens/transactions/sheets/TransactionRenameSheet';
import type { TransactionTagsSheet } from '~/screens/transactions/sheets/TransactionTagsSheet';
import type { SplitTransactionsSheet } from '~/screens/transactions/split/SplitTransactionsSheet';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * Extends the common `RouteParams` interface. `typeof` is needed in these entries because the
 * imported names are component values, and `ParamsFrom` expects their types. A screen may itself
 * import navigation helpers without causing a run-time cycle through this module, since the
 * references here are types only.
 */
declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_TransactionAdd]: undefined;
    [Route.AppModal_TransactionRelatedHistory]: ParamsFrom<typeof TransactionRelatedHistoryScreen>;
    [Route.AppModal_ReportDataIssueSheet]: ParamsFrom<typeof ReportDataIssueSheet>;
    [Route.AppModal_TransactionsExport]: ParamsFrom<typeof TransactionsExportSheet>;
    /**
     * The split and edit routes share `SplitParams` from the model layer although they load
     * different components, `SplitTransactionScreen` and `EditSplitTransactionSheet`. Changing
     * that type affects both.
     */
    [Route.AppModal_SplitTransaction]: SplitParams;
    [Route.AppModal_EditSplitTransaction]: SplitParams;
    /**
     * Does not use `SplitParams` like its two neighbours; its params come from the props of
     * `SplitTransactionsSheet`. Data prepared for one of the other split routes may therefore not
     * fit here.
     */
    [Route.AppModal_SetSplitTransaction]: ParamsFrom<typeof SplitTransactionsSheet>;
    [Route.AppModal_TransactionDetail]: ParamsFrom<typeof TransactionDetailScreenWrapper>;
    [Route.AppModal_TransactionIgnore]: ParamsFrom<typeof TransactionIgnoreSheet>;
    [Route.AppModal_TransactionRename]: ParamsFrom<typeof TransactionRenameSheet>;
    [Route.AppModal_TransactionNote]: ParamsFrom<typeof TransactionNoteSheet>;
    [Route.AppModal_TransactionAppliedRules]: ParamsFrom<typeof AppliedTransactionRulesSheet>;
    [Route.Home_Transactions]: undefined;
    /**
     * Takes its params from a navigator rather than a plain screen. The navigator's own props
     * decide what the caller supplies when opening filter and sort.
     */
    [Route.TransactionsList_FilterSort]: ParamsFrom<typeof TransactionsListFilterSortNavigator>;
    /**
     * Each filter modal derives its params from its own component, so the filters need not have a
     * common shape. Code that opens them through one generic helper has to respect the differences
     * between them.
     */
    [Route.AppModal_TransactionsListFilterByAccount]: ParamsFrom<
      typeof FilterTransactionsByAccount
    >;
    [Route.AppModal_TransactionsListFilterByAmount]: ParamsFrom<typeof FilterTransactionsByAmount>;
    [Route.AppModal_TransactionsListFilterByCategory]: ParamsFrom<
      typeof FilterTransactionsByCategory
    >;
    [Route.AppModal_TransactionsListFilterByDate]: ParamsFrom<typeof FilterTransactionsByDate>;
    [Route.AppModal_TransactionsListFilterByTag]: ParamsFrom<typeof FilterTransactionsByTag>;
    [Route.AppModal_TransactionsListFilterByTransactionType]: ParamsFrom<
      typeof FilterTransactionsByTransactionType
    >;
    /**
     * Declared without params, so the sheet cannot be told through navigation which transactions
     * or filters are current.
     */
    [Route.AppModal_TransactionsListMoreOptions]: undefined;
    /**
     * The bulk edit routes are typed separately from the single-transaction sheets such as
     * `AppModal_TransactionRename`. A prop added to a single-transaction sheet does not carry over
     * to its bulk counterpart, and the reverse holds too.
     */
    [Route.AppModal_BulkEditTransactionsChangeDate]: ParamsFrom<typeof BulkEditChangeDateSheet>;
    [Route.AppModal_BulkEditTransactionsIgnore]: ParamsFrom<typeof BulkEditIgnoreSheet>;
    [Route.AppModal_BulkEditTransactionsRename]: ParamsFrom<typeof BulkEditRenameSheet>;
    [Route.AppModal_BulkEditTransactionsChangeCategory]: ParamsFrom<
      typeof BulkEditChangeCategorySheet
    >;
    [Route.AppModal_BulkEditTransactionsApplyTags]: ParamsFrom<typeof BulkEditApplyTagsSheet>;
    /**
     * Extends the sheet's own params with an optional `openedFrom`. The tag creation modal
     * requires a field of that name, whereas here callers may omit it, so code that reads it must
     * allow for `undefined`.
     */
    [Route.AppModal_TransactionTagsApplicationSheet]: ParamsFrom<typeof TransactionTagsSheet> & {
      openedFrom?: string;
    };
  }
}

/**
 * The order of entries differs from that of the types above and has no effect, because loaders are
 * looked up by key. `satisfies` validates the map but keeps the precise result of each loader,
 * which an annotation with `ScreenLoaders` would widen. An import that fails surfaces as a
 * rejected promise at the caller, as nothing here catches it.
 */
export const transactions = {
  // Loads the wrapper, and the params are derived from that same wrapper. Props added only to a
  // component inside it do not become route params until the wrapper accepts them.
  [Route.AppModal_TransactionDetail]: async () =>
    (await import('~/screens/transactions/detail/TransactionDetailScreenWrapper'))
      .TransactionDetailScreenWrapper,
  [Route.AppModal_TransactionIgnore]: async () =>
    (await import('~/screens/transactions/detail/ignore/TransactionIgnoreSheet'))
      .TransactionIgnoreSheet,
  [Route.AppModal_TransactionRename]: async () =>
    (await import('~/screens/transactions/sheets/TransactionRenameSheet')).TransactionRenameSheet,
  [Route.AppModal_TransactionNote]: async () =>
    (await import('~/screens/transactions/sheets/TransactionNoteSheet')).TransactionNoteSheet,
  [Route.AppModal_TransactionAppliedRules]: async () =>
    (await import('~/screens/transactions/sheets/AppliedTransactionRulesSheet'))
      .AppliedTransactionRulesSheet,
  [Route.Home_Transactions]: async () =>
    (await import('~/screens/transactions/tab/TransactionsTab')).TransactionsTab,
  // Resolves to a navigator that is kept with the screens, under
  // `screens/transactions/filterSort`, and not beside this folder as the navigators of several
  // other features are.
  [Route.TransactionsList_FilterSort]: async () =>
    (await import('~/screens/transactions/filterSort/TransactionsListFilterSortNavigator'))
      .TransactionsListFilterSortNavigator,
  [Route.AppModal_TransactionsListFilterByAccount]: async () =>
    (await import('~/screens/transactions/filterBy/account/FilterTransactionsByAccount'))
      .FilterTransactionsByAccount,
  [Route.AppModal_TransactionsListFilterByAmount]: async () =>
    (await import('~/screens/transactions/filterBy/amount/FilterTransactionsByAmount'))
      .FilterTransactionsByAmount,
  [Route.AppModal_TransactionsListFilterByCategory]: async () =>
    (await import('~/screens/transactions/filterBy/category/FilterTransactionsByCategory'))
      .FilterTransactionsByCategory,
  [Route.AppModal_TransactionsListFilterByDate]: async () =>
    (await import('~/screens/transactions/filterBy/date/FilterTransactionsByDate'))
      .FilterTransactionsByDate,
  [Route.AppModal_TransactionsListFilterByTag]: async () =>
    (await import('~/screens/transactions/filterBy/tag/FilterTransactionsByTag'))
      .FilterTransactionsByTag,
  // Sits directly in `filterBy`, while the other filters each have a subfolder. Take care with the
  // path when copying one of these entries.
  [Route.AppModal_TransactionsListFilterByTransactionType]: async () =>
    (await import('~/screens/transactions/filterBy/FilterTransactionsByTransactionType'))
      .FilterTransactionsByTransactionType,
  [Route.AppModal_TransactionsListMoreOptions]: async () =>
    (await import('~/screens/transactions/tab/TransactionsListMoreOptionsSheet'))
      .TransactionsListMoreOptionsSheet,
  [Route.AppModal_BulkEditTransactionsChangeDate]: async () =>
    (await import('~/screens/transactions/bulkEdit/BulkEditChangeDateSheet'))
      .BulkEditChangeDateSheet,
  [Route.AppModal_BulkEditTransactionsIgnore]: async () =>
    (await import('~/screens/transactions/bulkEdit/BulkEditIgnoreSheet')).BulkEditIgnoreSheet,
  [Route.AppModal_BulkEditTransactionsRename]: async () =>
    (await import('~/screens/transactions/bulkEdit/BulkEditRenameSheet')).BulkEditRenameSheet,
  [Route.AppModal_BulkEditTransactionsChangeCategory]: async () =>
    (await import('~/screens/transactions/bulkEdit/BulkEditChangeCategorySheet'))
      .BulkEditChangeCategorySheet,
  [Route.AppModal_BulkEditTransactionsApplyTags]: async () =>
    (await import('~/screens/transactions/bulkEdit/BulkEditApplyTagsSheet')).BulkEditApplyTagsSheet,
  // The route speaks of an application sheet, but the component is `TransactionTagsSheet`. It
  // handles the tags route for the detail flow and is separate from `BulkEditApplyTagsSheet`
  // above.
  [Route.AppModal_TransactionTagsApplicationSheet]: async () =>
    (await import('~/screens/transactions/sheets/TransactionTagsSheet')).TransactionTagsSheet,
  [Route.AppModal_TransactionAdd]: async () =>
    (await import('~/screens/transactions/add/TransactionAddScreen')).TransactionAddScreen,
  [Route.AppModal_TransactionRelatedHistory]: async () =>
    (await import('~/screens/transactions/relatedHistory/TransactionRelatedHistoryScreen'))
      .TransactionRelatedHistoryScreen,
  [Route.AppModal_ReportDataIssueSheet]: async () =>
    (await import('~/screens/transactions/sheets/ReportDataIssueSheet')).ReportDataIssueSheet,
  [Route.AppModal_TransactionsExport]: async () =>
    (await import('~/screens/transactions/export/TransactionsExportSheet')).TransactionsExportSheet,
  // Three similar names are easy to mix up here: this route loads `SplitTransactionScreen`, the
  // next one `EditSplitTransactionSheet`, and the last one `SplitTransactionsSheet`, with a
  // plural. The compiler may not notice a swap between the first two, since both routes use the
  // same param type.
  [Route.AppModal_SplitTransaction]: async () =>
    (await import('~/screens/transactions/split/SplitTransactionScreen')).SplitTransactionScreen,
  [Route.AppModal_EditSplitTransaction]: async () =>
    (await import('~/screens/transactions/split/EditSplitTransactionSheet'))
      .EditSplitTransactionSheet,
  // The type entry for this route is derived from the same component that is loaded here. Pointing
  // the loader at another sheet means changing the `ParamsFrom` argument as well, or callers will
  // be checked against the wrong props.
  [Route.AppModal_SetSplitTransaction]: async () =>
    (await import('~/screens/transactions/split/SplitTransactionsSheet')).SplitTransactionsSheet,
} satisfies ScreenLoaders;
