import type { Operation } from '@urql/core';

export function getSentHeaders({ context }: Operation): Record<string, string> {
  const options =
    typeof context.fetchOptions === 'function' ? context.fetchOptions() : context.fetchOptions;
  return (options?.headers ?? {}) as Record<string, string>;
}
