import type { CombinedError } from '@urql/core';
import { logger } from '~/utilities/logger/logger';
import { GraphQLErrorCode } from './GraphQLErrorCode';

export interface ParsedGraphQLError {
  /** One of `GraphQLErrorCode` as a rule. */
  code: string;
  message: string;
  /** What is wrong with which input field, for `VALIDATION_FAILED` only. */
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

/** A screen looks at its query's error at each drawing, which must not fill the log. */
const known = new WeakMap<CombinedError, ParsedGraphQLError | null>();

/** Reduces a failed operation to a code and the server's words; null when it has no code. */
export function parseGraphQLError(error: CombinedError): ParsedGraphQLError | null {
  const parsed = known.get(error) ?? (known.has(error) ? null : parse(error));
  known.set(error, parsed);
  return parsed;
}
