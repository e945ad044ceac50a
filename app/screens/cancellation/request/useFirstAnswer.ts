import type { AnyVariables } from '@urql/core';
import { useState } from 'react';
import { useQuery, type UseQueryOptions } from '~/graphql/useQuery';

/** For a form, which has to stay as it is whatever its own submission does to the cache. */
export function useFirstAnswer<Data, Variables extends AnyVariables>(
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
