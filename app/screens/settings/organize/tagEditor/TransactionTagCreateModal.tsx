/*
 * Creates a custom tag with the shared tag form. On success it passes the new id to the caller,
 * closes the modal and then shows the toast and records the event. On failure it returns messages
 * to the form and the modal stays open.
 */
import { useRef } from 'react';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { trackTransactionTagCreated } from '~/components/transactions/edits/trackTransactionTag';
import type { Try } from '~/graphql/withRequestKey';
import { addTransactionTag } from '~/mutations/tags/addTransactionTag';
import { handleTransactionTagResponseError } from './handleTransactionTagResponseError';
import { showTagToast } from './showTagToast';
import {
  type TagMessages,
  type TagValues,
  TransactionTagModifyScreen,
} from './TransactionTagModifyScreen';
import { useTagEditorHeader } from './useTagEditorHeader';

interface Props {
  /**
   * Lets the opener use the new tag, and runs before the modal closes.
   */
  onNewTransactionTagCreated?: ((tagId: string) => void) | undefined;
  proposedTagName?: string | undefined;
  onRequestClose: () => void;
  setNavigationOptions: SetNavigationOptions;
}

export function TransactionTagCreateModal({
  onNewTransactionTagCreated,
  proposedTagName,
  onRequestClose,
  setNavigationOptions,
}: Props) {
  useTagEditorHeader(setNavigationOptions, 'Add Custom Tag', onRequestClose);
  // Kept in a ref so that a second attempt passes the same object to the mutation as the first.
  const lastTry = useRef<Try>(undefined);
  const create = async (values: TagValues): Promise<TagMessages | undefined> => {
    const { tagName } = values;
    try {
      const { data } = await addTransactionTag(values, lastTry);
      // Each step of the response may be null, so a missing id at any level ends the attempt
      // without closing the modal.
      const id = data?.createTransactionTag?.transactionTag?.id;
      // In demo mode, the app shows an alert instead of sending the request, so there is no data.
      if (!id) return undefined;
      onNewTransactionTagCreated?.(id);
    } catch (error) {
      return handleTransactionTagResponseError({
        error,
        tagName,
        errorType: 'Tag Create Error',
        errorReason: 'Error while creating custom tag',
        message: 'We were unable to create your custom tag. Please try again in a moment.',
      });
    }
    onRequestClose();
    showTagToast('created', tagName);
    trackTransactionTagCreated({ tagName });
    return undefined;
  };
  // A proposed name arrives as a partial tag that isn't ignored from anything. Without a name, or
  // with an empty one, the form gets no tag.
  return (
    <TransactionTagModifyScreen
      tag={proposedTagName ? { tagName: proposedTagName, ignoreFrom: null } : undefined}
      action="Save Tag"
      onSubmit={create}
    />
  );
}
