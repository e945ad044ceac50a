import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

export const transactions: ScreenLoaders = {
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
};
