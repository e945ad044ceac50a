/*
 * Makes the cached `badges` data stale once events in the notification feed are marked as read.
 */
import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import type { MutationUpdaters } from '../updaters/types';

export const notificationInvalidations: MutationUpdaters = {
  markNotificationFeedEventsRead: stale('badges'),
};
