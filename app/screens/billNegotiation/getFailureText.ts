import { CombinedError } from '@urql/core';

/** The failure's own words, where it has any that a user can read. */
export function getFailureText(error: unknown, fallback: string): string {
  if (error instanceof CombinedError) return error.graphQLErrors[0]?.message || fallback;
  return (error instanceof Error && error.message) || fallback;
}
