import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';
import { forgetObject } from './forgetObject';
import { forgetType } from './forgetType';
import { runAll } from './runAll';

/** Money moves between categories; the lists stay as long as they are. */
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

/** Transactions come, or stop counting. */
const relisted = stale(...LISTS_AND_SUMS);

/** They move in time or go, and with them what had settled a recurring charge. */
const resettled = stale(...LISTS_AND_SUMS, 'subscription');

/** A tag can take its transactions out of the budget. */
const retagged = stale('transactionTag', 'transactionAggregations', 'budget', 'spendLimit');

const forgetTransactions = forgetType('Transaction');

/** A rule goes over what is entered, and also over the transactions that are there already. */
const reruled = stale(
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

  addManualTransaction: reruled,
  changeTransactionDate: resettled,
  changeTransactionDates: resettled,
  deleteManualTransaction: runAll(resettled, forgetObject('Transaction')),
  setTransactionIgnored: relisted,
  setTransactionsIgnored: relisted,
  splitTransaction: resettled,
  undoRecentBulkTransactionOverrides: resettled,
  unsplitTransaction: resettled,
  setTransactionTaxDeductible: stale('transactionTag', 'transactionAggregations'),
  renameTransaction: stale('transactionName'),
  renameTransactions: stale('transactionName'),

  createTransactionTag: retagged,
  updateTransactionTag: runAll(retagged, stale('transactionRule')),
  deleteTransactionTag: runAll(retagged, stale('transactionRule'), forgetObject('TransactionTag')),
  setTransactionTagsForTransaction: retagged,
  setTransactionTagsForTransactions: retagged,
  undoRecentTransactionTagBatch: retagged,

  saveTransactionRule: runAll(reruled, forgetTransactions),
  destroyTransactionRule: runAll(reruled, forgetTransactions),
  markFeesRefunded: stale('feeRefund'),

  deleteAllTransactionRules: runAll(reruled, forgetTransactions),
};
