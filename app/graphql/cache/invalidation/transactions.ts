import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';
import { forgetObject } from './forgetObject';
import { forgetType } from './forgetType';
import { runAll } from './runAll';

/** For mutations that change a category, or move transactions to another category. */
const recategorized = stale(
  'transactionCategory',
  'transactionAggregations',
  'budget',
  'spendLimit',
);

const LISTS_AND_SUMS = [
  'transactionRule',
  'transactionList',
  'transactionCategory',
  'transactionAggregations',
  'budget',
  'spendLimit',
] as const;

/** For mutations that exclude transactions from the user's totals, or include them again. */
const relisted = stale(...LISTS_AND_SUMS);

/**
 * For mutations that delete transactions, split them or change their date. Such a mutation can
 * change whether a recurring charge counts as paid.
 */
const movedOrRemoved = stale(...LISTS_AND_SUMS, 'subscription');

/**
 * For mutations that change tags, or the tags of transactions. The budget becomes stale, too,
 * because a tag can exclude its transactions from the budget.
 */
const retagged = stale('transactionTag', 'transactionAggregations', 'budget', 'spendLimit');

const forgetTransactions = forgetType('Transaction');

/**
 * For mutations after which the service applies the user's transaction rules: changes to these
 * rules, and new manual transactions.
 */
const affectedByRules = stale(
  'transactionRule',
  'transactionList',
  'transactionCategory',
  'transactionAggregations',
  'transactionTag',
  'subscription',
  'budget',
  'spendLimit',
);

export const transactionInvalidations: MutationUpdaters = {
  approveTransactions: stale('financialReview'),
  setTransactionCategory: recategorized,
  setTransactionsCategory: recategorized,
  createCustomTransactionCategoryWithCategoryTypes: stale(
    'transactionCategory',
    'transactionAggregations',
  ),
  editCustomTransactionCategoryWithCategoryType: runAll(recategorized, stale('transactionRule')),
  deleteCustomTransactionCategory: runAll(
    recategorized,
    stale('transactionRule'),
    forgetTransactions,
  ),

  addManualTransaction: affectedByRules,
  changeTransactionDate: movedOrRemoved,
  changeTransactionDates: movedOrRemoved,
  deleteManualTransaction: runAll(movedOrRemoved, forgetObject('Transaction')),
  setTransactionIgnored: relisted,
  setTransactionsIgnored: relisted,
  splitTransaction: movedOrRemoved,
  undoRecentBulkTransactionOverrides: movedOrRemoved,
  unsplitTransaction: movedOrRemoved,
  setTransactionTaxDeductible: stale('transactionTag', 'transactionAggregations'),
  renameTransaction: stale('transactionName'),
  renameTransactions: stale('transactionName'),

  createTransactionTag: retagged,
  updateTransactionTag: runAll(retagged, stale('transactionRule')),
  deleteTransactionTag: runAll(retagged, stale('transactionRule'), forgetObject('TransactionTag')),
  setTransactionTagsForTransaction: retagged,
  setTransactionTagsForTransactions: retagged,
  undoRecentTransactionTagBatch: retagged,

  saveTransactionRule: runAll(affectedByRules, forgetTransactions),
  destroyTransactionRule: runAll(affectedByRules, forgetTransactions),
  markFeesRefunded: stale('feeRefund'),

  deleteAllTransactionRules: runAll(affectedByRules, forgetTransactions),
};
