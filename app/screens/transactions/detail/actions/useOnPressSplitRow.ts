import { getFragment } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useUserUiSettings } from '../../useUserUiSettings';
import {
  TransactionDetail_SplitParentFragmentDoc,
  type TransactionDetail_TransactionFragment,
} from '../TransactionDetail.generated';

interface Options {
  transaction: TransactionDetail_TransactionFragment;
  /**
   * Shows another transaction: one of the parts after a split, or the original once the split is
   * undone.
   */
  setTransactionId: (transactionId: string) => void;
}

/**
 * Returns a function that opens the split editor. A user without a preferred split method first
 * chooses one. If the transaction is already part of a split, the user first chooses whether to
 * change or remove that split.
 */
export function useOnPressSplitRow({ transaction, setTransactionId }: Options) {
  const method = useUserUiSettings()?.split_transactions;
  const params = {
    parentTransaction: getFragment(
      TransactionDetail_SplitParentFragmentDoc,
      transaction.splitParentTransaction ?? transaction,
    ),
    onSplitComplete: setTransactionId,
  };
  const openEditor = (): void => void openModal(Route.AppModal_SplitTransaction, params);

  return (): void => {
    if (transaction.splitParentTransaction) {
      void openModal(Route.AppModal_EditSplitTransaction, params);
    } else if (!method) {
      void openModal(Route.AppModal_SetSplitTransaction, { afterClose: openEditor });
    } else openEditor();
  };
}
