/*
 * Picks the list name for the filter modal's title, preferring the category to the meta category,
 * except for "transactionDetails", which has a fixed name.
 */
import type { FormArea } from '~/components/transactions/filters/TransactionListFilters';

interface Options {
  formArea: FormArea;
  category?: string | null | undefined;
  metaCategory?: string | null | undefined;
}

export const determineListNameForExportSheet = ({
  formArea,
  category,
  metaCategory,
}: Options): string =>
  formArea === 'transactionDetails' ? 'transactions' : category || metaCategory || '';
