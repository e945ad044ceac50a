import type { Cache, ResolveInfo } from '@urql/exchange-graphcache';

/** An object that the cache merges into its own object of the same type and id. */
export interface OptimisticObject {
  __typename: string;
  [field: string]: unknown;
}

/**
 * Returns the expected result of a mutation. Until the service responds, screens show this result,
 * or the old data if the function returns null.
 */
export type OptimisticResult<Input> = (
  args: { input: Input },
  cache: Cache,
  info: ResolveInfo,
) => OptimisticObject | null;
