import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';

/**
 * Returns undefined until the first fresh response, and then always the latest data, even during a
 * reload. Otherwise, a loader would reset a transfer form, and the user might send the same
 * transfer again.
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
