import { CombinedError } from '@urql/core';

/**
 * Returns the error's message, or `fallback` if there is none. For a failed request, only a message
 * from our service counts, because others are too technical for the user.
 */
export function getFailureText(error: unknown, fallback: string): string {
  if (error instanceof CombinedError) return error.graphQLErrors[0]?.message || fallback;
  return (error instanceof Error && error.message) || fallback;
}
