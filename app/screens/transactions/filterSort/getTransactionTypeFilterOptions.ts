/*
 * Pairs each transaction type with a label, a description and a press handler that reports the
 * type to the caller.
 */
import type { TransactionTypeFilter } from '~/components/transactions/filters/TransactionListFilters';

export const TRANSACTION_TYPE_FILTER_LABELS: Record<TransactionTypeFilter, string> = {
  allTransactionTypes: 'All',
  credit: 'Credit (Money In)',
  debit: 'Debit (Money Out)',
};

const DESCRIPTIONS: Record<TransactionTypeFilter, string> = {
  allTransactionTypes: '',
  credit: 'Only "money in:" e.g., income, refunds, or transfers into accounts.',
  debit: 'Only "money out:" e.g., expenses, credit card charges, or transfers out of accounts.',
};

/**
 * Sets the display order. The two records above must cover each type to compile, but a type left
 * out here compiles and gets no option.
 */
const KEYS = ['allTransactionTypes', 'credit', 'debit'] as const;

export const getTransactionTypeFilterOptions = (
  setTransactionType: (type: TransactionTypeFilter) => void,
) =>
  KEYS.map((key) => ({
    key,
    label: TRANSACTION_TYPE_FILTER_LABELS[key],
    description: DESCRIPTIONS[key],
    onPress: () => setTransactionType(key),
  }));
