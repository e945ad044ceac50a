import { useEffect, useEffectEvent, useState } from 'react';
import type { PagingState } from '~/components/transactions/lists/PagedConnectionQuery';
import { markNotificationFeedEventsRead } from '~/mutations/notifications/markNotificationFeedEventsRead';
import { logger } from '~/utilities/logger/logger';

/**
 * Marks new events as read in the backend, but returns them as new until the user leaves the
 * screen.
 */
export function useNewEventIds({
  connectionNodes,
  paginating,
  loadNextPage,
  hasPagingFailed,
}: PagingState<{ id: string; is_read: boolean }>) {
  const events = connectionNodes ?? [];
  const [newIds, setNewIds] = useState<readonly string[]>([]);
  const arrived = events.filter(({ id, is_read }) => !is_read && !newIds.includes(id));
  if (arrived.length > 0) setNewIds([...newIds, ...arrived.map(({ id }) => id)]);

  // Loads more events as long as the last loaded one is new. `markRead` marks all events as read,
  // so new events that load later would not appear as new.
  const mayHaveMore = newIds.includes(events.at(-1)?.id ?? '') && (paginating || !!loadNextPage);
  useEffect(() => {
    if (mayHaveMore && !hasPagingFailed) loadNextPage?.();
  }, [mayHaveMore, hasPagingFailed, loadNextPage]);

  const markRead = useEffectEvent(() =>
    markNotificationFeedEventsRead().catch((error: unknown) =>
      logger.warn('The feed could not be marked as read', { error }),
    ),
  );
  useEffect(() => {
    if (newIds.length > 0 && !mayHaveMore) void markRead();
  }, [newIds, mayHaveMore]);

  return newIds;
}
