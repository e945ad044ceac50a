/*
 * Flips the tax mark of one transaction on the server and tells the user how it went. A press
 * enters `toggle` through `run`, and `toggle` sends the opposite of the value in the current
 * transaction. After that it ends with a warning toast, an offer to create a rule, or a plain
 * success toast; without `data` it ends silently.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { useTransactionChangedToast } from '~/components/transactions/edits/useTransactionChangedToast';
import { createMatchRulesFromTransaction } from '~/models/transactionRules/createMatchRulesFromTransaction';
import { setTaxDeductible } from '~/mutations/transactions/setTaxDeductible';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import type { TransactionDetail_TransactionFragment } from '../TransactionDetail.generated';

interface Options {
  transaction: Pick<
    TransactionDetail_TransactionFragment,
    'id' | 'taxDeductible' | ' $fragmentRefs'
  >;
}

function reportFailure(wasDeductible: boolean, error: unknown): void {
  logger.warn('A transaction could not be marked as tax deductible', { error });
  trackEvent('Transaction Error Marking Tax Deductible', { is_error: true });
  Toast.show({
    variant: 'warning',
    title: 'Error Updating Transaction',
    description: `There was an error setting this transaction as ${wasDeductible ? 'not ' : ''}tax deductible`,
  });
}

/** Returns a function that marks a transaction as tax deductible, or removes the mark. */
export function useHandleTaxDeductible({ transaction }: Options) {
  const [, run] = useBusy();
  const { show } = useTransactionChangedToast({ transaction });

  const toggle = async (): Promise<void> => {
    const taxDeductible = !transaction.taxDeductible;
    try {
      // Success is tracked and announced only after this resolves, so a rejected request never
      // shows a success toast.
      const { data } = await setTaxDeductible({ transactionNodeId: transaction.id, taxDeductible });
      // Demo mode returns no `data`, because it shows an alert instead of sending the request.
      if (!data) return;
    } catch (error) {
      // `taxDeductible` holds the wanted value, so its negation is the value before the press. For
      // a marked transaction the wanted value is false, `wasDeductible` is true, and the toast
      // says "as not tax deductible".
      reportFailure(!taxDeductible, error);
      return;
    }
    // Only marking leads to the offer of a rule, whose operation is fixed to `taxDeductible:
    // true`.
    if (taxDeductible) {
      trackEvent('Transaction marked as Tax Deductible');
      show({
        newRule: {
          matchRules: createMatchRulesFromTransaction(transaction),
          operation: { taxDeductible: true },
        },
        toastProps: { variant: 'success', title: 'Marked as Tax Deductible' },
      });
      return;
    }
    trackEvent('Transaction marked as not Tax Deductible');
    Toast.show({
      variant: 'success',
      title: 'Removed from Tax Deductible',
      description:
        'This transaction will no longer appear in your tax deductible section on the Spending tab',
    });
  };

  return (): Promise<void> => run(toggle);
}
