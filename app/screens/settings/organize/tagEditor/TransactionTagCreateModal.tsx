import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { trackTransactionTagCreated } from '~/components/transactions/edits/trackTransactionTag';
import { useFormerInput } from '~/graphql/useFormerInput';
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
  const takeFormer = useFormerInput();
  const create = async (values: TagValues): Promise<TagMessages | undefined> => {
    const { tagName } = values;
    try {
      const { data } = await addTransactionTag(values, takeFormer(values));
      const id = data?.createTransactionTag?.transactionTag?.id;
      // Demo mode sends nothing, and says so itself.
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
  return (
    <TransactionTagModifyScreen
      tag={proposedTagName ? { tagName: proposedTagName, ignoreFrom: null } : undefined}
      action="Save Tag"
      onSubmit={create}
    />
  );
}
