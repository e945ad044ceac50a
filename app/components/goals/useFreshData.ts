import { useState } from 'react';
import type { QueryState } from '~/graphql/query/QueryState';

/**
 * Nothing until the first fresh answer, and from then on always the latest. A loader over a form
 * that asks again after a transfer would bring the form back empty, and invite a second transfer.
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
