import type { SplitParams } from '~/models/transactions/splits/EditedSplit';
import { Route } from '~/navigation/helpers/Route';
import type { TransactionTagsApplicationSheet } from '~/screens/Transactions/applyTags/TransactionTagsApplicationSheet';
import type { BulkEditApplyTagsSheet } from '~/screens/Transactions/bulkEdit/BulkEditApplyTagsSheet';
import type { BulkEditChangeCategorySheet } from '~/screens/Transactions/bulkEdit/BulkEditChangeCategorySheet';
import type { BulkEditChangeDateSheet } from '~/screens/Transactions/bulkEdit/BulkEditChangeDateSheet';
import type { BulkEditIgnoreSheet } from '~/screens/Transactions/bulkEdit/BulkEditIgnoreSheet';
import type { BulkEditRenameSheet } from '~/screens/Transactions/bulkEdit/BulkEditRenameSheet';
import type { TransactionIgnoreSheet } from '~/screens/Transactions/detail/ignore/TransactionIgnoreSheet';
import type { TransactionDetailScreenWrapper } from '~/screens/Transactions/detail/TransactionDetailScreenWrapper';
import type { TransactionsExportSheet } from '~/screens/Transactions/export/TransactionsExportSheet';
import type { FilterTransactionsByAccount } from '~/screens/Transactions/filterBy/account/FilterTransactionsByAccount';
import type { FilterTransactionsByAmount } from '~/screens/Transactions/filterBy/amount/FilterTransactionsByAmount';
import type { FilterTransactionsByCategory } from '~/screens/Transactions/filterBy/category/FilterTransactionsByCategory';
import type { FilterTransactionsByDate } from '~/screens/Transactions/filterBy/date/FilterTransactionsByDate';
import type { FilterTransactionsByTransactionType } from '~/screens/Transactions/filterBy/FilterTransactionsByTransactionType';
import type { FilterTransactionsByTag } from '~/screens/Transactions/filterBy/tag/FilterTransactionsByTag';
import type { TransactionsListFilterSortNavigator } from '~/screens/Transactions/filterSort/TransactionsListFilterSortNavigator';
import type { TransactionRelatedHistoryScreen } from '~/screens/Transactions/relatedHistory/TransactionRelatedHistoryScreen';
import type { AppliedTransactionRulesSheet } from '~/screens/Transactions/sheets/AppliedTransactionRulesSheet';
import type { ReportDataIssueSheet } from '~/screens/Transactions/sheets/ReportDataIssueSheet';
import type { TransactionNoteSheet } from '~/screens/Transactions/sheets/TransactionNoteSheet';
import type { TransactionRenameSheet } from '~/screens/Transactions/sheets/TransactionRenameSheet';
import type { SplitTransactionsSheet } from '~/screens/Transactions/split/SplitTransactionsSheet';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_TransactionAdd]: undefined;
    [Route.AppModal_TransactionRelatedHistory]: ParamsFrom<typeof TransactionRelatedHistoryScreen>;
    [Route.AppModal_ReportDataIssueSheet]: ParamsFrom<typeof ReportDataIssueSheet>;
    [Route.AppModal_TransactionsExport]: ParamsFrom<typeof TransactionsExportSheet>;
    [Route.AppModal_SplitTransaction]: SplitParams;
    [Route.AppModal_EditSplitTransaction]: SplitParams;
    [Route.AppModal_SetSplitTransaction]: ParamsFrom<typeof SplitTransactionsSheet>;
    [Route.AppModal_TransactionDetail]: ParamsFrom<typeof TransactionDetailScreenWrapper>;
    [Route.AppModal_TransactionIgnore]: ParamsFrom<typeof TransactionIgnoreSheet>;
    [Route.AppModal_TransactionRename]: ParamsFrom<typeof TransactionRenameSheet>;
    [Route.AppModal_TransactionNote]: ParamsFrom<typeof TransactionNoteSheet>;
    [Route.AppModal_TransactionAppliedRules]: ParamsFrom<typeof AppliedTransactionRulesSheet>;
    [Route.Home_Transactions]: undefined;
    [Route.TransactionsList_FilterSort]: ParamsFrom<typeof TransactionsListFilterSortNavigator>;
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
    [Route.AppModal_TransactionsListMoreOptions]: undefined;
    [Route.AppModal_BulkEditTransactionsChangeDate]: ParamsFrom<typeof BulkEditChangeDateSheet>;
    [Route.AppModal_BulkEditTransactionsIgnore]: ParamsFrom<typeof BulkEditIgnoreSheet>;
    [Route.AppModal_BulkEditTransactionsRename]: ParamsFrom<typeof BulkEditRenameSheet>;
    [Route.AppModal_BulkEditTransactionsChangeCategory]: ParamsFrom<
      typeof BulkEditChangeCategorySheet
    >;
    [Route.AppModal_BulkEditTransactionsApplyTags]: ParamsFrom<typeof BulkEditApplyTagsSheet>;
    [Route.AppModal_TransactionTagsApplicationSheet]: Pick<
      ParamsFrom<typeof TransactionTagsApplicationSheet>,
      'onSubmit'
    > &
      Partial<Pick<ParamsFrom<typeof TransactionTagsApplicationSheet>, 'transactionTags'>> & {
        openedFrom?: string;
      };
  }
}

export const transactions = {
  [Route.AppModal_TransactionDetail]: async () =>
    (await import('~/screens/Transactions/detail/TransactionDetailScreenWrapper'))
      .TransactionDetailScreenWrapper,
  [Route.AppModal_TransactionIgnore]: async () =>
    (await import('~/screens/Transactions/detail/ignore/TransactionIgnoreSheet'))
      .TransactionIgnoreSheet,
  [Route.AppModal_TransactionRename]: async () =>
    (await import('~/screens/Transactions/sheets/TransactionRenameSheet')).TransactionRenameSheet,
  [Route.AppModal_TransactionNote]: async () =>
    (await import('~/screens/Transactions/sheets/TransactionNoteSheet')).TransactionNoteSheet,
  [Route.AppModal_TransactionAppliedRules]: async () =>
    (await import('~/screens/Transactions/sheets/AppliedTransactionRulesSheet'))
      .AppliedTransactionRulesSheet,
  [Route.Home_Transactions]: async () =>
    (await import('~/screens/Transactions/tab/TransactionsTab')).TransactionsTab,
  [Route.TransactionsList_FilterSort]: async () =>
    (await import('~/screens/Transactions/filterSort/TransactionsListFilterSortNavigator'))
      .TransactionsListFilterSortNavigator,
  [Route.AppModal_TransactionsListFilterByAccount]: async () =>
    (await import('~/screens/Transactions/filterBy/account/FilterTransactionsByAccount'))
      .FilterTransactionsByAccount,
  [Route.AppModal_TransactionsListFilterByAmount]: async () =>
    (await import('~/screens/Transactions/filterBy/amount/FilterTransactionsByAmount'))
      .FilterTransactionsByAmount,
  [Route.AppModal_TransactionsListFilterByCategory]: async () =>
    (await import('~/screens/Transactions/filterBy/category/FilterTransactionsByCategory'))
      .FilterTransactionsByCategory,
  [Route.AppModal_TransactionsListFilterByDate]: async () =>
    (await import('~/screens/Transactions/filterBy/date/FilterTransactionsByDate'))
      .FilterTransactionsByDate,
  [Route.AppModal_TransactionsListFilterByTag]: async () =>
    (await import('~/screens/Transactions/filterBy/tag/FilterTransactionsByTag'))
      .FilterTransactionsByTag,
  [Route.AppModal_TransactionsListFilterByTransactionType]: async () =>
    (await import('~/screens/Transactions/filterBy/FilterTransactionsByTransactionType'))
      .FilterTransactionsByTransactionType,
  [Route.AppModal_TransactionsListMoreOptions]: async () =>
    (await import('~/screens/Transactions/tab/TransactionsListMoreOptionsSheet'))
      .TransactionsListMoreOptionsSheet,
  [Route.AppModal_BulkEditTransactionsChangeDate]: async () =>
    (await import('~/screens/Transactions/bulkEdit/BulkEditChangeDateSheet'))
      .BulkEditChangeDateSheet,
  [Route.AppModal_BulkEditTransactionsIgnore]: async () =>
    (await import('~/screens/Transactions/bulkEdit/BulkEditIgnoreSheet')).BulkEditIgnoreSheet,
  [Route.AppModal_BulkEditTransactionsRename]: async () =>
    (await import('~/screens/Transactions/bulkEdit/BulkEditRenameSheet')).BulkEditRenameSheet,
  [Route.AppModal_BulkEditTransactionsChangeCategory]: async () =>
    (await import('~/screens/Transactions/bulkEdit/BulkEditChangeCategorySheet'))
      .BulkEditChangeCategorySheet,
  [Route.AppModal_BulkEditTransactionsApplyTags]: async () =>
    (await import('~/screens/Transactions/bulkEdit/BulkEditApplyTagsSheet')).BulkEditApplyTagsSheet,
  [Route.AppModal_TransactionTagsApplicationSheet]: async () =>
    (await import('~/screens/Transactions/applyTags/TransactionTagsApplicationSheet'))
      .TransactionTagsApplicationSheet,
  [Route.AppModal_TransactionAdd]: async () =>
    (await import('~/screens/Transactions/add/TransactionAddScreen')).TransactionAddScreen,
  [Route.AppModal_TransactionRelatedHistory]: async () =>
    (await import('~/screens/Transactions/relatedHistory/TransactionRelatedHistoryScreen'))
      .TransactionRelatedHistoryScreen,
  [Route.AppModal_ReportDataIssueSheet]: async () =>
    (await import('~/screens/Transactions/sheets/ReportDataIssueSheet')).ReportDataIssueSheet,
  [Route.AppModal_TransactionsExport]: async () =>
    (await import('~/screens/Transactions/export/TransactionsExportSheet')).TransactionsExportSheet,
  [Route.AppModal_SplitTransaction]: async () =>
    (await import('~/screens/Transactions/split/SplitTransactionScreen')).SplitTransactionScreen,
  [Route.AppModal_EditSplitTransaction]: async () =>
    (await import('~/screens/Transactions/split/EditSplitTransactionSheet'))
      .EditSplitTransactionSheet,
  [Route.AppModal_SetSplitTransaction]: async () =>
    (await import('~/screens/Transactions/split/SplitTransactionsSheet')).SplitTransactionsSheet,
} satisfies ScreenLoaders;
