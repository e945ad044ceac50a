import { useMemo } from 'react';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { wrapCachedItem, type CachedItem } from '~/utilities/cachedItem/wrapCachedItem';

import { CachedViewerFragmentDoc, type CachedViewerFragment } from './CachedViewer.generated';
import { UseCachedViewerDocument } from './UseCachedViewer.generated';

/**
 * Returns the user's name, email address and phone number from the cache until the full data has
 * loaded.
 */
export function useCachedViewer<Full = CachedViewerFragment>(
  full?: Full | null,
): CachedItem<Full, CachedViewerFragment> {
  const [{ data }] = useQuery({ query: UseCachedViewerDocument, requestPolicy: 'cache-first' });
  const partial = getFragment(CachedViewerFragmentDoc, data?.viewer);
  return useMemo(() => wrapCachedItem({ full, partial }), [full, partial]);
}
