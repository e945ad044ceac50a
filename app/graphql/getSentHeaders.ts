import type { Operation } from '@urql/core';

/** Returns the headers with which an operation was or will be sent. */
export function getSentHeaders({ context }: Operation): Record<string, string> {
  const options =
    typeof context.fetchOptions === 'function' ? context.fetchOptions() : context.fetchOptions;
  return (options?.headers ?? {}) as Record<string, string>;
}
