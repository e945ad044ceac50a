import { CombinedError } from '@urql/core';
import { trackTransactionTagError } from '~/components/transactions/edits/trackTransactionTag';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import { showAlert } from '~/navigation/helpers/showAlert';
import type { TagMessages } from './TransactionTagModifyScreen';

interface Failure {
  error: unknown;
  tagName: string;
  errorType: string;
  errorReason: string;
  /** The alert's text. If the user has too many tags, the service's own text appears instead. */
  message: string;
}

/**
 * Returns the error messages for the tag editor's fields. If the error concerns no field, shows an
 * alert instead.
 */
export function handleTransactionTagResponseError({
  error,
  message,
  ...event
}: Failure): TagMessages | undefined {
  const parsed = error instanceof CombinedError ? parseGraphQLError(error) : null;
  const fields = Object.entries(parsed?.fieldErrors ?? {}).filter(
    ([field]) => field === 'tagName' || field === 'ignoreFrom',
  );
  for (const [field, text] of fields)
    trackTransactionTagError({ ...event, errorReason: `Field error: ${field} - ${text}` });
  if (fields.length > 0) return Object.fromEntries(fields);

  const limit =
    parsed?.code === GraphQLErrorCode.EXCEED_MAXIMUM_COUNT_TRANSACTION_TAGS ? parsed : null;
  trackTransactionTagError({ ...event, ...(limit && { errorCode: limit.code }) });
  void showAlert({ title: event.errorReason, message: limit?.message ?? message });
  return undefined;
}
