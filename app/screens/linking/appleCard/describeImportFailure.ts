import { CombinedError } from '@urql/core';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import type { ImportError } from './ImportError';
import { UPLOAD_ERROR } from './UPLOAD_ERROR';

interface ImportFailure {
  /** The analytics event. The product's name is added before this text. */
  event: string;
  /**
   * The log message. The product's name is added after this text. Without a message, the failure is
   * not logged, because it is expected.
   */
  log?: string;
  error: ImportError;
}

const UNKNOWN: ImportFailure = {
  event: 'Import Transactions Backend Error',
  log: 'Error while importing transactions for',
  error: { ...UPLOAD_ERROR, stage: 'import-mutation' },
};

const KNOWN: Partial<Record<string, ImportFailure>> = {
  [GraphQLErrorCode.APPLE_CARD_TRANSACTIONS_ALREADY_EXIST]: {
    event: 'Import Transactions Already Exist',
    error: {
      ...UNKNOWN.error,
      title: "We've seen this statement before...",
      retryOverwriting: true,
      retryAnother: true,
    },
  },
  [GraphQLErrorCode.APPLE_CARD_INVALID_CSV]: {
    event: 'Import Transactions Invalid CSV Error',
    log: 'Invalid CSV while importing transactions for',
    error: {
      ...UNKNOWN.error,
      message:
        'It looks like something is wrong with the statement you uploaded. Please try again later or upload a different statement.',
      retryAnother: true,
    },
  },
  [GraphQLErrorCode.APPLE_CARD_CSV_EMPTY]: {
    event: 'Import Transactions Empty CSV Error',
    log: 'CSV had no rows while importing transactions for',
    error: {
      ...UNKNOWN.error,
      message:
        'It looks like the statement you are trying to upload is empty. Please upload a different statement.',
      retryAnother: true,
    },
  },
};

/** Returns what the user is told about a failed import and what they can do next. */
export function describeImportFailure(cause: unknown): ImportFailure {
  const parsed = cause instanceof CombinedError ? parseGraphQLError(cause) : null;
  const failure = KNOWN[parsed?.code ?? ''] ?? UNKNOWN;
  // Shows the service's own message, because only the service knows which transactions were
  // imported before.
  return parsed && failure.error.retryOverwriting
    ? { ...failure, error: { ...failure.error, message: parsed.message } }
    : failure;
}
