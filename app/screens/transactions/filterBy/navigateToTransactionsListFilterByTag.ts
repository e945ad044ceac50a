/*
 * Opens the tag filter modal, handing it the chosen tag ids and the callback that receives the new
 * choice.
 */
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export interface TagFilterParams {
  transactionTagIds: readonly string[];
  updateTransactionTagIds: (ids: readonly string[]) => void;
}

export const navigateToTransactionsListFilterByTag = (params: TagFilterParams): void =>
  void openModal(Route.AppModal_TransactionsListFilterByTag, params);
