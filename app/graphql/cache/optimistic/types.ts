import type { Cache, ResolveInfo } from '@urql/exchange-graphcache';

/** An object that the cache merges into its own object of the same type and id. */
export interface OptimisticObject {
  __typename: string;
  [field: string]: unknown;
}

/**
 * Returns the expected result of a mutation, which is shown until the service responds, or null to
 * show nothing. Objects need their `__typename` and `id`. Omitted fields keep their cached values.
 */
export type OptimisticResult<Input> = (
  args: { input: Input },
  cache: Cache,
  info: ResolveInfo,
) => OptimisticObject | null;
