import { useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { ActionNeededDocument, type ActionNeededQuery } from './ActionNeeded.generated';

export function useActionNeeded() {
  const [{ data, fetching }, refetchActionNeeded] = useQuery({
    query: ActionNeededDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Ignores the cached result of an earlier visit, but keeps the current result while it is
  // reloaded.
  const [viewer, setViewer] = useState<ActionNeededQuery['viewer']>();
  if (!fetching && data?.viewer && data.viewer !== viewer) setViewer(data.viewer);
  return {
    actionNeededTotal: viewer?.badgeItems.total ?? 0,
    refetchActionNeeded,
    actionNeededViewer: viewer,
    fetchingActionNeeded: fetching,
  };
}
