import type { TransactionMetaCategory } from '~/graphql/schema.generated';
import type { DateFilter } from '~/utilities/timePeriods/dateFilters';
import type { SortOptionValue } from './SortOptionValue';

/**
 * In cents. Which bounds there are tells the kind: all amounts, one amount, more than, less than,
 * or between two. A bound is null while its field is empty.
 */
export interface AmountFilter {
  allAmounts?: true;
  eqAmount?: number | null;
  /** More than this, not this itself. */
  gteAmount?: number | null;
  ltAmount?: number | null;
}

/** Calendar days, both included. An open end is null or empty. */
export interface FilterDates {
  from: string | null;
  to: string | null;
}

export type TransactionTypeFilter = 'allTransactionTypes' | 'credit' | 'debit';

/** What a list of transactions is narrowed to, and its order. */
export interface TransactionListFilters {
  sort: SortOptionValue;
  categoryIds: readonly string[];
  accountIds: readonly string[];
  /** The name of the range in `dates`. */
  datesFilter?: DateFilter | undefined;
  dates: FilterDates;
  amount: AmountFilter;
  transactionType: TransactionTypeFilter;
  metaCategory?: TransactionMetaCategory | undefined;
  query?: string | undefined;
  transactionTagIds: readonly string[];
}

/** The transactions tab, or the screens of a category, tag or merchant. */
export type FormArea = 'transactionDetails' | 'categoryScreen';

/** What is being edited, what lists show, and what clearing goes back to. */
export type FilterCopy = 'temporary' | 'applied' | 'reset';
