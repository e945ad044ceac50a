import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';

/**
 * Returns undefined until the first request has ended, because cached amounts may be out of date.
 * During later reloads, returns the previous data, so that the user's transfer form stays open.
 */
export function useFreshData<Data>({
  data,
  fetching,
  stale,
}: Pick<QueryState<Data>, 'data' | 'fetching' | 'stale'>): Data | undefined {
  const [fresh, setFresh] = useState<Data>();
  if (data && !fetching && !stale && data !== fresh) setFresh(data);
  return fresh;
}
