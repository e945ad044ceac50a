/*
 * Gives the feed's row type a second name, without converting anything.
 */
import type { FeedEventRow } from './feed.ts';

export type NotificationFeedEvent = FeedEventRow;
