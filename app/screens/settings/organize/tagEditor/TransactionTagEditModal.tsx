/*
 * Loads one custom tag by its id and lets the user edit or delete it in a modal. A skeleton of the
 * form stands in during the first request, and a failed load offers a retry. Once loaded, the tag
 * fills the form, whose submitted values go through `update`. That function returns messages for
 * the fields, or closes the modal after a successful save; deletion asks for confirmation first
 * and closes the modal the same way.
 */
import { Card, SkeletonContentRow } from '~/component-library';
import { LoadFailed } from '~/components/emptyState/LoadFailed';
import { FormPage } from '~/components/formPage/FormPage';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { trackTransactionTagUpdated } from '~/components/transactions/edits/trackTransactionTag';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { useFormQuery } from '~/graphql/useFormQuery';
import { updateTransactionTag } from '~/mutations/tags/updateTransactionTag';
import { askToDeleteTag } from './askToDeleteTag';
import { handleTransactionTagResponseError } from './handleTransactionTagResponseError';
import { showTagToast } from './showTagToast';
import { TransactionTagEditModalTagDocument } from './TransactionTagEditModalTag.generated';
import {
  type TagMessages,
  type TagValues,
  TransactionTagModifyScreen,
} from './TransactionTagModifyScreen';
import { useTagEditorHeader } from './useTagEditorHeader';

interface Props {
  id: string;
  onRequestClose: () => void;
  setNavigationOptions: SetNavigationOptions;
}

/**
 * The skeleton and the loaded form share these labels, so the buttons keep their text when the tag
 * arrives.
 */
const ACTION = 'Save Updates';
const DELETE = { label: 'Delete Tag', accessibilityLabel: 'Delete Tag' };

const TransactionTagModifyScreenLoader = () => (
  <FormPage action={{ label: ACTION, isDisabled: true }} link={{ ...DELETE, isDisabled: true }}>
    <Card>
      <SkeletonContentRow variant="a" />
    </Card>
  </FormPage>
);

export function TransactionTagEditModal({ id, onRequestClose, setNavigationOptions }: Props) {
  useTagEditorHeader(setNavigationOptions, 'Edit Tag', onRequestClose);
  const [{ data, fetching }, refetch] = useFormQuery({
    query: TransactionTagEditModalTagDocument,
    variables: { id },
    isEssential: false,
  });
  // Keeps showing the form once it has loaded, even if a later request fails.
  const loaded = data?.viewer?.transactionTag;
  const tag = useKeptWhile(!loaded, loaded);
  // The hooks stay above this return, because React needs them in the same order on each render.
  if (!tag)
    return fetching ? (
      <TransactionTagModifyScreenLoader />
    ) : (
      <LoadFailed title="This tag didn’t load" onRetry={() => refetch()} />
    );

  const update = async (values: TagValues): Promise<TagMessages | undefined> => {
    const { tagName } = values;
    try {
      // A result without `data` stops here: the modal stays open and no success is announced.
      if (!(await updateTransactionTag({ ...values, transactionTagId: id })).data) return undefined;
    } catch (error) {
      return handleTransactionTagResponseError({
        error,
        tagName,
        errorType: 'Tag Edit Error',
        errorReason: 'Error while updating custom tag',
        message: 'We were unable to update your custom tag. Please try again in a moment.',
      });
    }
    // Reached only when the mutation returned data, so the toast and the tracking event never
    // report a failed save.
    onRequestClose();
    showTagToast('updated', tagName);
    trackTransactionTagUpdated({ tagName });
    return undefined;
  };
  // The tag holds its color in `colors.base`, but the form reads `color`, so it is copied over
  // here; a tag without colors passes undefined.
  return (
    <TransactionTagModifyScreen
      tag={{ ...tag, color: tag.colors?.base }}
      action={ACTION}
      secondaryAction={{ ...DELETE, onPress: () => askToDeleteTag(tag, onRequestClose) }}
      onSubmit={update}
    />
  );
}
