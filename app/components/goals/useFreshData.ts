import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';

/**
 * Returns undefined until the first fresh response, and then always the latest data. If a form
 * showed a loader after a transfer, it would come back empty and invite a second transfer.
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
