/*
 * Creates a category with the shared form. The form passes its values to `create`, which either
 * returns a message for the name input or closes the screen and reports success.
 */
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
  // A ref keeps the same object across renders, so repeated saves from this screen all hand it to
  // the mutation.
  const lastTry = useRef<Try>(undefined);
  const create = async (values: CategoryValues): Promise<string | undefined> => {
    try {
      const { data } = await createCustomTransactionCategoryWithCategoryTypes(values, lastTry);
      // In demo mode, the app shows an alert instead of sending the request, so there is no data.
      if (!data) return undefined;
    } catch (error) {
      return handleCategoryError(error, 'Creating');
    }
    // Reached only after the mutation has returned data. These steps stand outside the `try`, so
    // an exception in one of them isn't reported as a failed creation.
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
