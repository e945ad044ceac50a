import { getTransactionListVariables } from '~/components/transactions/filters/getTransactionListVariables';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import type { SubmitExportRequestInput } from '~/graphql/schema.generated';

/** Made from the list's own variables, so that the file holds the list's rows. */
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
