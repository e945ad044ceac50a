import { CombinedError } from '@urql/core';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';

const VERBS = { Creating: 'creating', Editing: 'editing', Deleting: 'deleting' };

/**
 * Returns the error message for the name field if the name is already used. Other errors appear as
 * a toast.
 */
export function handleCategoryError(
  error: unknown,
  action: keyof typeof VERBS,
): string | undefined {
  const parsed = error instanceof CombinedError ? parseGraphQLError(error) : null;
  if (parsed?.code === GraphQLErrorCode.TRANSACTION_CATEGORY_DUPLICATE_ERROR) return parsed.message;
  trackEvent(
    `Transaction Category Error ${action}`,
    action === 'Deleting' ? undefined : { is_error: true },
  );
  Toast.show({
    variant: 'warning',
    title: `Error ${action} Category`,
    description: `There was an error ${VERBS[action]} this category`,
  });
  return undefined;
}
