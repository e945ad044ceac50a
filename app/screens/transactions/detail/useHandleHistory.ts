/*
 * Decides what the history button of a transaction says, whether it appears and what it opens. A
 * subscription takes precedence over the related transactions, which matter for the press only if
 * there is no subscription. Text, visibility and handler are worked out separately from the same
 * transaction, so a change to one condition has to be checked against the others.
 */
import { isHiddenSubscription } from '~/models/transactions/isHiddenSubscription';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { TransactionDetail_TransactionFragment } from './TransactionDetail.generated';

type Transaction = Pick<
  TransactionDetail_TransactionFragment,
  'id' | 'shortName' | 'category' | 'subscription' | 'relatedTransactions'
>;

/**
 * A visible subscription with four related transactions gives "See Subscription (4)", and one that
 * is income gives "See Income" without a count.
 */
function getText({ subscription, relatedTransactions: { edges } }: Transaction): string {
  if (subscription && !isHiddenSubscription(subscription)) {
    return subscription.isIncome ? 'See Income' : `See Subscription (${edges.length})`;
  }
  return edges.length > 0 ? `See History (${edges.length})` : '';
}

/**
 * Returns the text and the handler of the button that opens the transaction's subscription. Without
 * a subscription, the button opens the related transactions.
 */
export function useHandleHistory(transaction: Transaction) {
  const { id, shortName, category, subscription, relatedTransactions } = transaction;
  // One related transaction isn't enough: without a subscription, the button needs at least two.
  const hasOthers = relatedTransactions.edges.length > 1;

  const handleHistory = (): void => {
    if (subscription) {
      void openModal(Route.AppModal_Subscription, {
        subscriptionId: subscription.id,
        colors: subscription.colors,
        title: subscription.custom_name,
        isIncome: subscription.isIncome,
      });
    } else if (hasOthers) {
      // The category may be null, in which case the modal gets no colors.
      void openModal(Route.AppModal_TransactionRelatedHistory, {
        transactionId: id,
        colors: category?.colors,
        title: shortName,
      });
    }
  };
  return {
    handleHistory,
    historyButtonText: getText(transaction),
    showHistoryButton: subscription !== null || hasOthers,
  };
}
