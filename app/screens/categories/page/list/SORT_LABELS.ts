/*
 * Gives the display words for each sort option. The `reverse:` prefix means descending, so
 * `reverse:amount` reads Highest.
 */
import type { SortOptionValue } from '~/components/transactions/filters/SortOptionValue';

export const SORT_LABELS: Record<SortOptionValue, { by: string; order: string }> = {
  'reverse:date': { by: 'Date', order: 'Newest' },
  date: { by: 'Date', order: 'Oldest' },
  'reverse:amount': { by: 'Amount', order: 'Highest' },
  amount: { by: 'Amount', order: 'Lowest' },
};
