import { CombinedError } from '@urql/core';
import { GraphQLErrorCode } from './GraphQLErrorCode';
import { parseGraphQLError, type ParsedGraphQLError } from './parseGraphQLError';

const UNAUTHENTICATED: readonly (string | undefined)[] = [
  GraphQLErrorCode.GRAPHQL_REQUIRES_AUTHENTICATION,
  GraphQLErrorCode.GRAPHQL_REQUIRES_CARVOLIN_ACCOUNT,
];

/**
 * Whether an error means that the user must sign in. Accepts the client's error as well as a parsed
 * one.
 */
export function isUnauthenticatedError(
  error: CombinedError | Partial<ParsedGraphQLError> | null | undefined,
): boolean {
  const parsed = error instanceof CombinedError ? parseGraphQLError(error) : error;
  return UNAUTHENTICATED.includes(parsed?.code ?? '');
}
