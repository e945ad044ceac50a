import type { TransactionMetaCategory } from '~/graphql/schema.generated';
import type { DateFilter } from '~/utilities/timePeriods/dateFilters';
import type { SortOptionValue } from './SortOptionValue';

/**
 * A filter by amount, in cents. A field is null if its input is empty, and missing if the chosen
 * comparison does not use it.
 */
export interface AmountFilter {
  allAmounts?: true;
  eqAmount?: number | null;
  /** Despite the name, only larger amounts match, not this amount itself. */
  gteAmount?: number | null;
  ltAmount?: number | null;
}

/** Calendar days, both inclusive. An open end is null or empty. */
export interface FilterDates {
  from: string | null;
  to: string | null;
}

export type TransactionTypeFilter = 'allTransactionTypes' | 'credit' | 'debit';

export interface TransactionListFilters {
  sort: SortOptionValue;
  categoryIds: readonly string[];
  accountIds: readonly string[];
  /** The name of the range in `dates`, such as `this-month`. */
  datesFilter?: DateFilter | undefined;
  dates: FilterDates;
  amount: AmountFilter;
  transactionType: TransactionTypeFilter;
  metaCategory?: TransactionMetaCategory | undefined;
  query?: string | undefined;
  transactionTagIds: readonly string[];
}

/** The place of a list. `categoryScreen` also stands for the screens of tags and merchants. */
export type FormArea = 'transactionDetails' | 'categoryScreen';

/**
 * Each list has three copies of its filters: those that the user is editing, those in use, and
 * those that apply after the user clears the filters.
 */
export type FilterCopy = 'temporary' | 'applied' | 'reset';
