import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';
import { forgetObject } from './forgetObject';
import { runAll } from './runAll';

/** Money moves between categories; the lists stay as long as they are. */
const recategorized = stale(
  'transactionCategory',
  'transactionAggregations',
  'budget',
  'spendLimit',
);

/** Transactions come, go, move in time, or stop counting. */
const relisted = stale(
  'transactionList',
  'transactionCategory',
  'transactionAggregations',
  'budget',
  'spendLimit',
);

/** A tag can take its transactions out of the budget. */
const retagged = stale('transactionTag', 'transactionAggregations', 'budget', 'spendLimit');

/** A rule also goes over the transactions that are there already. */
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
  setTransactionCategory: recategorized,
  setTransactionsCategory: recategorized,
  createCustomTransactionCategoryWithCategoryTypes: stale('transactionCategory'),
  editCustomTransactionCategoryWithCategoryType: recategorized,
  deleteCustomTransactionCategory: recategorized,

  addManualTransaction: relisted,
  changeTransactionDate: relisted,
  changeTransactionDates: relisted,
  deleteManualTransaction: runAll(relisted, forgetObject('Transaction', 'transactionNodeId')),
  setTransactionIgnored: relisted,
  setTransactionsIgnored: relisted,
  splitTransaction: relisted,
  undoRecentBulkTransactionOverrides: relisted,
  unsplitTransaction: relisted,
  setTransactionTaxDeductible: stale('transactionTag', 'transactionAggregations'),
  renameTransaction: stale('transactionName'),
  renameTransactions: stale('transactionName'),

  createTransactionTag: retagged,
  updateTransactionTag: retagged,
  deleteTransactionTag: runAll(retagged, forgetObject('TransactionTag', 'transactionTagId')),
  setTransactionTagsForTransaction: retagged,
  setTransactionTagsForTransactions: retagged,
  undoRecentTransactionTagBatch: retagged,

  saveTransactionRule: reruled,
  destroyTransactionRule: runAll(stale('transactionRule'), forgetObject('TransactionRule', 'id')),
  deleteAllTransactionRules: runAll(stale('transactionRule'), (_result, _args, cache) =>
    cache.invalidate('TransactionRule'),
  ),
};
