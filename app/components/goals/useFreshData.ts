import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';

/**
 * Returns undefined until the first fresh response. Keeps returning data during a later reload,
 * because a loader would reset a transfer form. The user might then send the same transfer again.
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
