import { CombinedError } from '@urql/core';

/** Returns the error’s own message if it has one for users. Otherwise, returns `fallback`. */
export function getFailureText(error: unknown, fallback: string): string {
  if (error instanceof CombinedError) return error.graphQLErrors[0]?.message || fallback;
  return (error instanceof Error && error.message) || fallback;
}
