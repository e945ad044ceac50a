/*
 * Renames a transaction through a sheet. The hook unwraps the transaction, and its returned
 * function opens the sheet with a callback that saves the name. The callback's boolean tells the
 * sheet how saving went. After a success, a toast offers a rule that gives similar transactions
 * the same name.
 */
import { useCallback } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { createMatchRulesFromTransaction } from '~/models/transactionRules/createMatchRulesFromTransaction';
import { TRANSACTION_CUSTOM_NAME_MAX_LENGTH } from '~/models/transactions/TRANSACTION_CUSTOM_NAME_MAX_LENGTH';
import { renameTransaction } from '~/mutations/transactions/renameTransaction';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { type EditedTransaction, readQuickEdits } from './readQuickEdits';
import { useTransactionChangedToast } from './useTransactionChangedToast';

/**
 * The error itself goes only to the log. The toast's text depends on the length of the name: at or
 * above the maximum it explains the limit, below it the text stays general.
 */
function reportFailure(name: string, error: unknown): void {
  logger.warn('A transaction could not be renamed', { error });
  trackEvent('Transaction Error Renaming', { is_error: true });
  Toast.show({
    variant: 'warning',
    title: 'Error Renaming Transaction',
    description:
      name.length >= TRANSACTION_CUSTOM_NAME_MAX_LENGTH
        ? `Transaction names must be less than ${TRANSACTION_CUSTOM_NAME_MAX_LENGTH} characters.`
        : 'There was an error renaming this transaction.',
  });
}

/** Returns a function that opens the sheet for renaming a transaction. */
export function useHandleRename({ transaction: source }: { transaction: EditedTransaction }) {
  const transaction = readQuickEdits(source);
  const { show } = useTransactionChangedToast({ transaction });

  return useCallback((): void => {
    if (!transaction) return;
    /** Returns whether the name was saved. */
    const onRename = async ({ name }: { name: string }): Promise<boolean> => {
      // Only the mutation is inside the `try`, so an error from the tracking or the toast below is
      // not reported as a failed rename.
      try {
        await renameTransaction({ transactionNodeId: transaction.id, customName: name });
      } catch (error) {
        reportFailure(name, error);
        return false;
      }
      trackEvent('Transaction Transaction renamed');
      // The match rules come from the transaction as this callback captured it, not from the
      // mutation's result.
      show({
        newRule: {
          matchRules: createMatchRulesFromTransaction(transaction),
          operation: { customName: name },
        },
        toastProps: { variant: 'success', title: 'Transaction renamed' },
      });
      return true;
    };
    void openModal(Route.AppModal_TransactionRename, {
      transactionNodeId: transaction.id,
      onRename,
    });
  }, [transaction, show]);
}
