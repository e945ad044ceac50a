import { useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { ActionNeededDocument, type ActionNeededQuery } from './ActionNeeded.generated';

export function useActionNeeded() {
  const [{ data, fetching }, refetchActionNeeded] = useQuery({
    query: ActionNeededDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Ignores cached rows from an earlier visit, but keeps the current rows while they are reloaded.
  const [viewer, setViewer] = useState<ActionNeededQuery['viewer']>();
  if (!fetching && data?.viewer && data.viewer !== viewer) setViewer(data.viewer);
  return {
    actionNeededTotal: viewer?.badgeItems.total ?? 0,
    refetchActionNeeded,
    actionNeededViewer: viewer,
    fetchingActionNeeded: fetching,
  };
}
