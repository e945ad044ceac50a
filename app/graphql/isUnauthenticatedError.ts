import { CombinedError } from '@urql/core';
import { GraphQLErrorCode } from './GraphQLErrorCode';
import { parseGraphQLError, type ParsedGraphQLError } from './parseGraphQLError';

const UNAUTHENTICATED: readonly (string | undefined)[] = [
  GraphQLErrorCode.GRAPHQL_REQUIRES_AUTHENTICATION,
  GraphQLErrorCode.GRAPHQL_REQUIRES_CARVOLIN_ACCOUNT,
];

/** Takes a client error or one that is parsed already. */
export function isUnauthenticatedError(
  error: CombinedError | Partial<ParsedGraphQLError> | null | undefined,
): boolean {
  const parsed = error instanceof CombinedError ? parseGraphQLError(error) : error;
  return UNAUTHENTICATED.includes(parsed?.code ?? '');
}
