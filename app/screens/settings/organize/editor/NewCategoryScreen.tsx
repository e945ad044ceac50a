import { useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { useTitledHeader } from '~/components/header/useTitledHeader';
import type { Try } from '~/graphql/withRequestKey';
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
  const lastTry = useRef<Try>(undefined);
  const create = async (values: CategoryValues): Promise<string | undefined> => {
    try {
      const { data } = await createCustomTransactionCategoryWithCategoryTypes(values, lastTry);
      // The result is empty in demo mode, which sends no request and shows its own alert.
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
