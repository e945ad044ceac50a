import type { CombinedError } from '@urql/core';

/** A lost answer or a failure inside the service is none: asked again, it may say yes. */
export function isRefusal(error: unknown): boolean {
  const { networkError, graphQLErrors = [] } = (error ?? {}) as Partial<CombinedError>;
  const code = graphQLErrors[0]?.extensions?.code;
  return !networkError && typeof code === 'string' && code !== 'INTERNAL_SERVER_ERROR';
}
