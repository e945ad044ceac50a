/*
 * Collects the ids of unread events as they turn up and marks the feed as read whenever the
 * collection grows. Ids are added but never removed, so an event stays in the result after its
 * is_read flag turns true.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { markNotificationFeedEventsRead } from '~/mutations/notifications/markNotificationFeedEventsRead';
import { logger } from '~/utilities/logger/logger';

/** Marks what is shown as read, while it stays new to the user until they leave. */
export function useNewEventIds(
  events: readonly { id: string; is_read: boolean }[],
  onRead: () => void,
) {
  const [newIds, setNewIds] = useState<readonly string[]>([]);
  const arrived = events.filter(({ id, is_read }) => !is_read && !newIds.includes(id));
  // Setting state during render makes React render again at once. By then the ids are in newIds,
  // arrived is empty and the loop ends.
  if (arrived.length > 0) setNewIds([...newIds, ...arrived.map(({ id }) => id)]);

  // The effect event sees the latest onRead without being a dependency, so a new callback alone
  // doesn't mark the feed again. A failure is logged and not retried until another new id arrives.
  const markRead = useEffectEvent(() =>
    markNotificationFeedEventsRead().then(onRead, (error: unknown) =>
      logger.warn('The feed could not be marked as read', { error }),
    ),
  );
  useEffect(() => {
    if (newIds.length > 0) void markRead();
  }, [newIds]);

  return newIds;
}
