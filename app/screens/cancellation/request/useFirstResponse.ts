import type { AnyVariables } from '@urql/core';
import { useState } from 'react';
import { useQuery, type UseQueryOptions } from '~/graphql/useQuery';

/**
 * Returns the first complete response and ignores later ones. Otherwise, the form would change when
 * the user submits it, because the request updates the cache.
 */
export function useFirstResponse<Data, Variables extends AnyVariables>(
  options: UseQueryOptions<Data, Variables>,
): Data | undefined {
  const [first, setFirst] = useState<Data>();
  const [{ data, stale, fetching }] = useQuery<Data, Variables>({
    ...options,
    pause: first !== undefined,
    isEssential: true,
  });
  if (!first && data && !stale && !fetching) setFirst(data);
  return first;
}
