import { CombinedError } from '@urql/core';
import { Input } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';

const MAX_NAME_LENGTH = 100;

export const nameField = (initialValue = '') =>
  Input.Text.config({ initialValue, required: 'Name is required', maxLength: MAX_NAME_LENGTH });

/**
 * Returns the backend's error messages for the form's fields. If there are none for the fields in
 * `shown`, the error appears in an alert.
 */
export function toFieldErrors(
  error: unknown,
  shown: readonly string[],
): Record<string, string> | undefined {
  const messages = (error instanceof CombinedError && parseGraphQLError(error)?.fieldErrors) || {};
  if (shown.some((name) => name in messages)) return messages;
  handleMutationError(error);
  return undefined;
}
