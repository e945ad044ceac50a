/*
 * Gathers what the details screen needs from one transaction: display values and press handlers.
 * Whether it is income is settled first, because the colors and the recurring handler depend on
 * it. The handlers come from separate hooks, and the results of the ignore and history hooks are
 * merged straight into the returned object.
 */
import { createLightenedContainerColor, CVColor, useTheme } from '~/component-library';
import { getTransactionColors } from '~/components/colors/getTransactionColors';
import { useHandleIgnore } from '~/components/transactions/edits/useHandleIgnore';
import { createFormattedTransactionAmount } from '~/models/transactions/createFormattedTransactionAmount';
import { isTransactionIncome } from '~/models/transactions/isTransactionIncome';
import { useHandleChangeCategory } from './actions/useHandleChangeCategory';
import { useHandleRecurring } from './actions/useHandleRecurring';
import { useHandleTaxDeductible } from './actions/useHandleTaxDeductible';
import type { TransactionDetail_TransactionFragment } from './TransactionDetail.generated';
import { useHandleHistory } from './useHandleHistory';

interface Options {
  transaction: TransactionDetail_TransactionFragment;
  /** Whether the previous screen showed the transaction as income. */
  isIncome?: boolean | undefined;
  /**
   * Passed on to the recurring handler only.
   */
  refetch: () => void;
}

/**
 * Returns the colors, texts and press handlers of the screen that shows a transaction's details.
 */
export function useTransactionDetails({ transaction, isIncome: known, refetch }: Options) {
  const theme = useTheme();
  // Use this result below rather than `known`, which is undefined if the previous screen didn't
  // pass it.
  const isIncome = isTransactionIncome({ isIncome: known, transaction });
  const colors = getTransactionColors({ transaction, isIncome, isV2: true, theme });
  // Resolves the color against the theme once, so that the returned base color and the lightened
  // background start from the same value.
  const baseColor = CVColor.render(colors.baseColor, theme);
  // Several hooks are called inside this object, so none of its entries may become conditional:
  // React needs the same hooks in the same order on each render. The spreads come last, and a name
  // they share with an earlier entry would replace it. The `useHandleIgnore` used here is the one
  // from `edits`, not the one in the `ignore` folder.
  return {
    isIncome,
    formattedAmount: createFormattedTransactionAmount(transaction.amount),
    baseColor,
    backgroundColor: createLightenedContainerColor({
      baseColor,
      backgroundColor: 'qz-utility-transactionDetail-baseColor',
      opacity: 'qz-utility-opacity-transactionDetail-opacity',
      theme,
    }),
    textColor: 'qz-color-text-default',
    handleChangeCategory: useHandleChangeCategory({
      transaction,
      feedbackSource: 'transaction_details',
    }),
    handleRecurring: useHandleRecurring({ transaction, isIncome, refetch }),
    handleTaxDeductible: useHandleTaxDeductible({ transaction }),
    ...useHandleIgnore({ transaction, shortDescription: true }),
    ...useHandleHistory(transaction),
  } as const;
}
