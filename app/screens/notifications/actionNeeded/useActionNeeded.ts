import { useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { ActionNeededDocument, type ActionNeededQuery } from './ActionNeeded.generated';

export function useActionNeeded() {
  const [{ data, fetching }, refetchActionNeeded] = useQuery({
    query: ActionNeededDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // The rows of an earlier visit don't count, and this one's stay while they are asked for again.
  const [viewer, setViewer] = useState<ActionNeededQuery['viewer']>();
  if (!fetching && data?.viewer && data.viewer !== viewer) setViewer(data.viewer);
  return {
    actionNeededTotal: viewer?.badgeItems.total ?? 0,
    refetchActionNeeded,
    actionNeededViewer: viewer,
    fetchingActionNeeded: fetching,
  };
}
