import { CombinedError } from '@urql/core';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logger } from '~/utilities/logger/logger';
import { GraphQLErrorCode } from './GraphQLErrorCode';
import { parseGraphQLError, type ParsedGraphQLError } from './parseGraphQLError';

interface Options {
  alertTitle?: string;
  /** Shown when the service gave no words of its own. */
  alertMessage?: string;
}

/** The service says no more of what another phone, or a partner, has deleted meanwhile. */
const GONE = 'Not found';

function getMessage({ code, message, fieldErrors = {} }: ParsedGraphQLError): string {
  if (message === GONE) return 'This isn’t there any more. It may have been deleted elsewhere.';
  if (code !== GraphQLErrorCode.VALIDATION_FAILED) return message;
  const lines = Object.entries(fieldErrors)
    // A field that only repeats the message would add nothing but its name in the service.
    .filter(([, text]) => text !== message)
    .map(([field, text]) => `  - ${field}: ${text}`);
  if (lines.length === 0 && message) return message;
  return `${message}\n\nPlease check the following fields: \n${lines.join('\n')}`;
}

/** The alert for a change that failed. */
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
