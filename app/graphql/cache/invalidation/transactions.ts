import type { UpdateResolver } from '@urql/exchange-graphcache';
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
  'transactionRule',
  'transactionList',
  'transactionCategory',
  'transactionAggregations',
  'budget',
  'spendLimit',
);

/** A tag can take its transactions out of the budget. */
const retagged = stale('transactionTag', 'transactionAggregations', 'budget', 'spendLimit');

/** The answer doesn't say which transactions were changed, so none can be trusted. */
const forgetTransactions: UpdateResolver = (_result, _args, cache, { optimistic }) => {
  if (!optimistic) cache.invalidate('Transaction');
};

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
  updateTransactionTag: runAll(retagged, stale('transactionRule')),
  deleteTransactionTag: runAll(
    retagged,
    stale('transactionRule'),
    forgetObject('TransactionTag', 'transactionTagId'),
  ),
  setTransactionTagsForTransaction: retagged,
  setTransactionTagsForTransactions: retagged,
  undoRecentTransactionTagBatch: retagged,

  saveTransactionRule: runAll(reruled, forgetTransactions),
  destroyTransactionRule: runAll(
    reruled,
    forgetTransactions,
    forgetObject('TransactionRule', 'id'),
  ),
  markFeesRefunded: stale('feeRefund'),

  deleteAllTransactionRules: runAll(reruled, forgetTransactions, (_result, _args, cache) =>
    cache.invalidate('TransactionRule'),
  ),
};
