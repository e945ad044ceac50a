import type { CombinedError } from '@urql/core';
import { logger } from '~/utilities/logger/logger';
import { GraphQLErrorCode } from './GraphQLErrorCode';

export interface ParsedGraphQLError {
  /** A `GraphQLErrorCode`, or another code that the service sent. */
  code: string;
  message: string;
  /** Messages by input field, only for `VALIDATION_FAILED`. */
  fieldErrors?: Record<string, string>;
}

function parse(error: CombinedError): ParsedGraphQLError | null {
  const response = error.response as { status?: number } | undefined;
  if (response?.status === 401) {
    return { code: GraphQLErrorCode.GRAPHQL_REQUIRES_AUTHENTICATION, message: 'unauthorized' };
  }
  const first = error.graphQLErrors[0];
  if (!first) return null;
  const { code, fieldValidationErrors } = first.extensions ?? {};
  if (typeof code !== 'string') {
    logger.warn('parseGraphQLError: No extensions.code found in GraphQL error', { error });
    return null;
  }
  const parsed = { code, message: first.message };
  return code === GraphQLErrorCode.VALIDATION_FAILED && fieldValidationErrors
    ? { ...parsed, fieldErrors: fieldValidationErrors as Record<string, string> }
    : parsed;
}

/**
 * Errors that were already parsed. A screen parses its query's error on every render, which must
 * not log the error again.
 */
const known = new WeakMap<CombinedError, ParsedGraphQLError | null>();

/**
 * Returns the service's code and messages for an error. Returns null if there is no code, for
 * example after a network failure.
 */
export function parseGraphQLError(error: CombinedError): ParsedGraphQLError | null {
  const parsed = known.get(error) ?? (known.has(error) ? null : parse(error));
  known.set(error, parsed);
  return parsed;
}
