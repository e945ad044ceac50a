/*
 * Lists the actions behind the options button of the transactions tab: bulk edit, export and add.
 * Each row runs its action and then asks the parent to close the sheet. Bulk edit depends on
 * shared state: if the store holds a reason for an empty list, an alert explains it and the mode
 * is not entered.
 */
import { Box, ContentRow, type IconName } from '~/component-library';
import { useBulkEdit } from '~/components/transactions/bulkEdit/useBulkEdit';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';

interface Option {
  label: string;
  icon: IconName;
  accessibilityHint: string;
  onPress: () => void;
}

/**
 * `void` discards the result of `openModal`, so the handler returns nothing and does not wait for
 * the modal.
 */
const openExport = (): void =>
  void openModal(Route.AppModal_TransactionsExport, {
    formArea: 'transactionDetails',
    showIgnoredFilter: false,
    showTaxDeductibleFilter: true,
  });

const openAddTransaction = (): void => void openModal(Route.AppModal_TransactionAdd);

/**
 * Only `'search'` selects the first text. Any other reason gets the advice about filters, so a new
 * kind of reason needs its own branch here.
 */
const explainEmptyList = (reason: string): void =>
  void showAlert({
    title: 'No transactions to select',
    message:
      reason === 'search'
        ? 'You don’t have any transactions matching your search. Change or clear your search to use bulk edit mode.'
        : 'You don’t have any transactions for the filters you applied. Change or clear filters to use bulk edit mode.',
    buttons: [{ text: 'Go back', closeOnPress: true }],
  });

export function TransactionsListMoreOptionsSheet({
  onRequestClose,
}: {
  onRequestClose: () => void;
}) {
  const { emptyTransactionsReason, enterBulkEditMode } = useBulkEdit();
  const options: Option[] = [
    {
      label: 'Bulk Edit',
      icon: 'bulkEdit_experiment',
      accessibilityHint: 'Press to enter bulk edit mode',
      // A `null` reason does not prove that there are rows. It also stands for a list that is
      // still loading, or one that is empty without a search or filters. Bulk edit starts in these
      // cases.
      onPress: () => {
        if (emptyTransactionsReason) explainEmptyList(emptyTransactionsReason);
        else void enterBulkEditMode();
      },
    },
    {
      label: 'Export transactions',
      icon: 'exportCsv',
      accessibilityHint: 'Press to Export transactions as a CSV file',
      onPress: openExport,
    },
    {
      label: 'Add transaction',
      icon: 'addCircle',
      accessibilityHint: 'Press to open form to add a new transaction',
      onPress: openAddTransaction,
    },
  ];
  return (
    <>
      {options.map(({ label, onPress, ...option }) => (
        <Box key={label} bt={1} borderColor="qz-color-border-default">
          <ContentRow
            {...option}
            label={label}
            accessibilityLabel={label}
            onPress={() => {
              // Runs the action before the request to close. The sheet closes after each action,
              // even if bulk edit only led to the alert.
              onPress();
              onRequestClose();
            }}
          />
        </Box>
      ))}
    </>
  );
}
