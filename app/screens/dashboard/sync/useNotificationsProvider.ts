/*
 * Passes a queried total on to two places, the badge store and the platform's push module, and
 * hands the query's refetch function to the caller.
 */
import { useEffect } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { push } from '~/platform/push/push';
import { setTotal } from '~/state/stores/notificationsBadgeCount/useNotificationsBadgeCountStore';
import { logger } from '~/utilities/logger/logger';
import { UseNotificationsProviderDocument } from './Sync.generated';

/** Updates the number of notifications, on the bell and on the app's icon. */
export function useNotificationsProvider() {
  const [{ data, fetching }, refetchNotifications] = useQuery({
    query: UseNotificationsProviderDocument,
  });
  // `undefined` means that the total is not known yet, which leaves the old badge in place during
  // a fetch. An answer without a viewer counts as 0.
  const total = data && !fetching ? (data.viewer?.badgeItems.total ?? 0) : undefined;

  useEffect(() => {
    if (total === undefined) return;
    setTotal(total);
    push
      .setBadgeCount(total)
      .catch((error: unknown) => logger.warn('The app’s badge could not be set', { error }));
  }, [total]);

  return { refetchNotifications };
}
