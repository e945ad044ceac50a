import type { CombinedError } from '@urql/core';

/**
 * Whether the service refused the request. A lost response or an internal failure is not a refusal,
 * because another try may succeed.
 */
export function isRefusal(error: unknown): boolean {
  const { networkError, graphQLErrors = [] } = (error ?? {}) as Partial<CombinedError>;
  const code = graphQLErrors[0]?.extensions?.code;
  return !networkError && typeof code === 'string' && code !== 'INTERNAL_SERVER_ERROR';
}
