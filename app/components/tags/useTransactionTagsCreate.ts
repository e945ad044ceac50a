import { useCallback } from 'react';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

interface Options {
  openedFrom: string;
  /** Receives the id of the new tag once it is saved. */
  onNewTransactionTagCreated?: ((tagId: string) => void) | undefined;
}

/** Returns a function that opens the editor for a new tag, optionally with a suggested name. */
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
