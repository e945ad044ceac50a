import type { AnyVariables } from '@urql/core';
import { useState } from 'react';
import { useQuery, type UseQueryOptions } from '~/graphql/useQuery';

/**
 * Returns the first complete response. Ignores later ones, so that the form does not change when
 * its submission updates the cache.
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
