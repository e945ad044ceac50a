/*
 * Offers two actions for a category: exporting its transactions, and opening the filter and sort
 * modal. Both rows build their press handler with `leaveFor` and pass the same base parameters, to
 * which each adds its own.
 */
import { Box, ContentRow } from '~/component-library';
import type { TransactionCategoryType } from '~/graphql/schema.generated';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useBusy } from '~/utilities/react/useBusy';

interface Props {
  transactionCategory: { label: string; categoryType: TransactionCategoryType };
  onRequestClose: () => void;
}

export function TransactionCategoryOptionsSheet({
  transactionCategory: { label, categoryType },
  onRequestClose,
}: Props) {
  // A filter for ignored transactions is left out in the ignored category itself.
  const shared = {
    formArea: 'categoryScreen',
    showIgnoredFilter: categoryType !== 'ignored',
    showTaxDeductibleFilter: true,
  } as const;
  const [, run] = useBusy();
  // Closes the sheet only after the promise from `open` has resolved, so `onRequestClose` is not
  // called if opening fails.
  const leaveFor = (open: () => Promise<void>) => () => void run(() => open().then(onRequestClose));
  return (
    <Box pb={2}>
      <ContentRow
        icon="exportCsv"
        label="Export transactions"
        border
        onPress={leaveFor(() =>
          openModal(Route.AppModal_TransactionsExport, {
            ...shared,
            transactionCategoryName: label,
          }),
        )}
      />
      <ContentRow
        icon="filter"
        label="Filter & sort"
        onPress={leaveFor(() =>
          openModal(Route.TransactionsList_FilterSort, {
            ...shared,
            mode: 'filter',
            screenName: label,
          }),
        )}
      />
    </Box>
  );
}
