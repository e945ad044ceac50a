/*
 * Edits or deletes an existing custom category. The outer component checks the category, loads its
 * current values and waits for them; the inner one connects the form to the two mutations. Both
 * mutations end in `finish` when they return data and in `handleCategoryError` when they throw.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { useTitledHeader } from '~/components/header/useTitledHeader';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useFormQuery } from '~/graphql/useFormQuery';
import { editCustomTransactionCategoryWithCategoryType } from '~/mutations/categories/editCustomTransactionCategoryWithCategoryType';
import { deleteCustomTransactionCategory } from '~/mutations/transactions/deleteCustomTransactionCategory';
import { CategoryFormRevamp, type CategoryValues, type EditedCategory } from './CategoryFormRevamp';
import { EditCategoryScreenDocument } from './EditCategoryScreen.generated';
import { handleCategoryError } from './handleCategoryError';

interface Props {
  popModal: () => void;
  transactionCategory: EditedCategory;
  setNavigationOptions: SetNavigationOptions;
}

/**
 * Throws during render for any type but 'custom', so such a category doesn't reach the query or
 * the form.
 */
function castToCustomTransactionCategoryOrThrow(category: EditedCategory): EditedCategory {
  if (category.type !== 'custom') throw new Error('Uneditable transaction category');
  return category;
}

function EditCategoryScreenWithCategoryTypes({
  popModal,
  category,
}: {
  popModal: () => void;
  category: EditedCategory;
}) {
  // Shared ending of both actions: closes the screen first, then records the event and shows the
  // toast.
  const finish = (event: string, description: string): void => {
    popModal();
    trackEvent(event);
    Toast.show({ variant: 'success', description });
  };

  // The returned string becomes the error of the name input. The screen stays open after an error,
  // so the user keeps what was entered.
  const edit = async (values: CategoryValues): Promise<string | undefined> => {
    try {
      const { data } = await editCustomTransactionCategoryWithCategoryType({
        transactionCategoryNodeId: category.id,
        ...values,
      });
      // A response without data leaves the form open and shows no success message.
      if (data)
        finish('Transaction Category Edited', `Successfully edited the category ${values.label}`);
      return undefined;
    } catch (error) {
      return handleCategoryError(error, 'Editing');
    }
  };
  // Unlike `edit`, it drops the message that `handleCategoryError` may return, because the
  // deletion starts from an alert and not from the form's submit.
  const remove = async (): Promise<void> => {
    try {
      const { data } = await deleteCustomTransactionCategory({
        transactionCategoryNodeId: category.id,
      });
      if (data)
        finish(
          'Transaction Category Deleted',
          `Successfully deleted the category, ${category.label}`,
        );
    } catch (error) {
      handleCategoryError(error, 'Deleting');
    }
  };
  return (
    <CategoryFormRevamp onSubmitForm={edit} transactionCategory={category} onDelete={remove} />
  );
}

export function EditCategoryScreen({ popModal, transactionCategory, setNavigationOptions }: Props) {
  useTitledHeader(setNavigationOptions, 'Edit Category');
  const known = castToCustomTransactionCategoryOrThrow(transactionCategory);
  const [{ data }] = useFormQuery({
    query: EditCategoryScreenDocument,
    variables: { id: known.id },
  });
  // The form reads its initial values once, when it mounts. Rendering it before the data arrives
  // would fix it to the values of the previous screen.
  if (!data) return <PageLoader />;
  // If the category has been deleted, shows the values from the previous screen. An error appears
  // only when the user saves.
  const category = narrowNodeType(data.category, 'TransactionCategory') ?? known;
  return <EditCategoryScreenWithCategoryTypes popModal={popModal} category={category} />;
}
