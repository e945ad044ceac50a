import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';

/**
 * Returns undefined until the first request has ended, even if there is cached data. Keeps
 * returning data during later reloads, because a loader would reset the user's transfer form.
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
