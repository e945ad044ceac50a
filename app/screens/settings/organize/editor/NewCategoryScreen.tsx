import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { useTitledHeader } from '~/components/header/useTitledHeader';
import { useFormerInput } from '~/graphql/useFormerInput';
import { createCustomTransactionCategoryWithCategoryTypes } from '~/mutations/categories/createCustomTransactionCategoryWithCategoryTypes';
import { CategoryFormRevamp, type CategoryValues } from './CategoryFormRevamp';
import { handleCategoryError } from './handleCategoryError';

interface Props {
  popModal: () => void;
  proposedLabel?: string | undefined;
  setNavigationOptions: SetNavigationOptions;
}

export function NewCategoryScreen({ popModal, proposedLabel, setNavigationOptions }: Props) {
  useTitledHeader(setNavigationOptions, 'New Category');
  const takeFormer = useFormerInput();
  const create = async (values: CategoryValues): Promise<string | undefined> => {
    try {
      const { data } = await createCustomTransactionCategoryWithCategoryTypes(
        values,
        takeFormer(values),
      );
      // Demo mode sends nothing, and says so itself.
      if (!data) return undefined;
    } catch (error) {
      return handleCategoryError(error, 'Creating');
    }
    popModal();
    trackEvent('Transaction Category Created');
    Toast.show({
      variant: 'success',
      description: `Successfully created the category, ${values.label}`,
    });
    return undefined;
  };
  return <CategoryFormRevamp onSubmitForm={create} proposedLabel={proposedLabel} />;
}
