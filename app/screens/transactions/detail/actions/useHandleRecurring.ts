import { handleMutationError } from '~/graphql/handleMutationError';
import { isHiddenSubscription } from '~/models/transactions/isHiddenSubscription';
import { removeTransactionsFromSubscription } from '~/mutations/transactions/removeTransactionsFromSubscription';
import { canNavigateIfScrambled } from '~/navigation/helpers/canNavigateIfScrambled';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { TransactionDetail_TransactionFragment } from '../TransactionDetail.generated';

interface Options {
  transaction: Pick<TransactionDetail_TransactionFragment, 'id' | 'subscription'>;
  isIncome: boolean;
  refetch: () => void;
}

/**
 * Returns a function that removes a transaction from its subscription. If the transaction has none,
 * the user can select one.
 */
export function useHandleRecurring({ transaction, isIncome, refetch }: Options) {
  const { id, subscription } = transaction;

  const detach = async (): Promise<void> => {
    try {
      await removeTransactionsFromSubscription({ transactionNodeIds: [id] });
      // Loads the transaction again, because its related transactions depend on its subscription.
      refetch();
    } catch (error) {
      handleMutationError(error);
    }
  };

  return (): void => {
    if (!canNavigateIfScrambled(Route.AppModal_AssignTransactionToSubscription)) return;
    if (subscription && !isHiddenSubscription(subscription)) void detach();
    else if (isIncome) {
      void openModal(Route.AppModal_AssignTransactionToPayrollSubscription, { transactionId: id });
    } else {
      void openModal(Route.AppModal_AssignTransactionToSubscription, {
        transactionId: id,
        onAssigned: refetch,
      });
    }
  };
}
