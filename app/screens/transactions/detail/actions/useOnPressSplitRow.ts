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
  /** Shows another transaction: a part after splitting, the whole after undoing it. */
  setTransactionId: (transactionId: string) => void;
}

/** Opens what splits a transaction; the first time, the user chooses how. */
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
