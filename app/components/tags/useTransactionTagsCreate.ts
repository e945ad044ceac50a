import { useCallback } from 'react';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

interface Options {
  openedFrom: string;
  /** Gets the new tag's id once it is saved. */
  onNewTransactionTagCreated?: ((tagId: string) => void) | undefined;
}

/** Opens the editor for a new tag, with a name if there is one to propose. */
export function useTransactionTagsCreate({ openedFrom, onNewTransactionTagCreated }: Options) {
  const createCustomTag = useCallback(
    (proposedTagName?: string): void =>
      void openModal(Route.AppModal_TransactionTagCreateModal, {
        openedFrom,
        onNewTransactionTagCreated,
        proposedTagName,
      }),
    [openedFrom, onNewTransactionTagCreated],
  );
  return { createCustomTag };
}
