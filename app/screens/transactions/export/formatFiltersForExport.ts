import { getTransactionListVariables } from '~/components/transactions/filters/getTransactionListVariables';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import type { SubmitExportRequestInput } from '~/graphql/schema.generated';

/**
 * Converts a list's filters for an export. Reuses the variables of the list's query, so that the
 * file contains the same transactions as the list.
 */
export function formatFiltersForExport(filters: TransactionListFilters): SubmitExportRequestInput {
  const list = getTransactionListVariables(filters);
  const { eqAmount } = list;
  return {
    accountNodeIds: list.accountIds,
    transactionCategoryNodeIds: list.transactionCategoryIds,
    transactionTagNodeIds: list.transactionTagIds,
    dateStart: list.gteDate,
    dateEnd: list.ltDate,
    minAmountCents: eqAmount ?? list.gteAmount,
    maxAmountCents: eqAmount == null ? list.ltAmount : eqAmount + 1,
    metaCategory: list.metaCategory,
    order: list.order,
    searchTerm: list.query,
    transactionFilterType: list.transactionFilterType,
  };
}
