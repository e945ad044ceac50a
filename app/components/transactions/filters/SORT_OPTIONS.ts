/*
 * Pairs each sort order with its label for the user, newest first, then oldest, then the two
 * orders by amount.
 */
import { SortOptionValue } from './SortOptionValue';

export const SORT_OPTIONS: readonly { label: string; value: SortOptionValue }[] = [
  { label: 'Date (New to Old)', value: SortOptionValue.MOST_RECENT },
  { label: 'Date (Old to New)', value: SortOptionValue.LEAST_RECENT },
  { label: 'Amount (High to Low)', value: SortOptionValue.HIGH_TO_LOW },
  { label: 'Amount (Low to High)', value: SortOptionValue.LOW_TO_HIGH },
];
