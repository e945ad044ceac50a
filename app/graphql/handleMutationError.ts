import { CombinedError } from '@urql/core';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logger } from '~/utilities/logger/logger';
import { GraphQLErrorCode } from './GraphQLErrorCode';
import { parseGraphQLError, type ParsedGraphQLError } from './parseGraphQLError';

interface Options {
  alertTitle?: string;
  /** Shown if the service sends no message. */
  alertMessage?: string;
}

/**
 * The service's message if the object no longer exists, for example because another device has
 * deleted it.
 */
const GONE = 'Not found';

function getMessage({ code, message, fieldErrors = {} }: ParsedGraphQLError): string {
  if (message === GONE) return 'This no longer exists. It may have been deleted on another device.';
  if (code !== GraphQLErrorCode.VALIDATION_FAILED) return message;
  const lines = Object.entries(fieldErrors)
    // Leaves out errors that repeat the message. Their lines would only add the internal name of a
    // field.
    .filter(([, text]) => text !== message)
    .map(([field, text]) => `  - ${field}: ${text}`);
  if (lines.length === 0 && message) return message;
  return `${message}\n\nPlease check the following fields: \n${lines.join('\n')}`;
}

/** Shows an alert about a change that failed. */
export function handleMutationError(
  error: unknown,
  { alertTitle = 'Error', alertMessage = 'Something went wrong' }: Options = {},
): void {
  const isClientError = error instanceof CombinedError;
  if (!isClientError) logger.error('Error seen by handleMutationError', { error });
  const parsed = isClientError ? parseGraphQLError(error) : null;
  const isExternal = parsed?.code === GraphQLErrorCode.EXTERNAL_SERVICE_ERROR;
  void showAlert({
    title: isExternal ? 'An error occurred' : alertTitle,
    message: (parsed && getMessage(parsed)) || alertMessage,
  });
}
