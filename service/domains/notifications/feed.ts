import { requireHousehold, type ServiceContext } from '../../context.ts';
import { refuse } from '../../support/change.ts';
import { pageSize, toConnection, type PageArguments } from '../../support/connection.ts';
import { saveSetting, settings } from '../../support/settings.ts';
import type { FoundEvent } from './findEvents.ts';

export interface FeedEventRow {
  __typename: 'NotificationFeedEvent';
  id: string;
  sequence: number;
  timestamp: string;
  data: string;
  account_id: string | null;
  master_account_id: string | null;
  subscription_id: number | null;
  transaction_id: string | null;
}

/**
 * Name of the setting for the last event that a person has read. Each person has their own,
 * although the household shares the events.
 */
const READ_THROUGH = 'feed_read_through';

export const readThrough = (context: ServiceContext) =>
  Number(settings(context).get(READ_THROUGH) ?? 0);

/** Stores an event and returns whether it is new. */
export function storeEvent(context: ServiceContext, event: FoundEvent, timestamp: string): boolean {
  const { changes } = context.db
    .prepare('INSERT OR IGNORE INTO feed_events VALUES (NULL, ?, ?, ?, ?, ?, ?, ?, ?)')
    .run(
      requireHousehold(context),
      event.key,
      timestamp,
      JSON.stringify(event.data),
      event.accountId ?? null,
      event.masterAccountId ?? null,
      event.subscriptionId ?? null,
      event.transactionId ?? null,
    );
  return changes > 0;
}

export function markFeedRead(context: ServiceContext): void {
  const newest = context.db
    .prepare('SELECT coalesce(max(sequence), 0) AS sequence FROM feed_events WHERE user_id = ?')
    .get(requireHousehold(context))!['sequence'] as number;
  saveSetting(context, READ_THROUGH, String(newest));
}

export const countUnread = (context: ServiceContext) =>
  context.db
    .prepare('SELECT count(*) AS count FROM feed_events WHERE user_id = ? AND sequence > ?')
    .get(requireHousehold(context), readThrough(context))!['count'] as number;

/**
 * Returns the events, newest first. The cursor refers to an event, not to a position, so new events
 * do not shift later pages.
 */
export function feedPage(context: ServiceContext, { first, after }: PageArguments) {
  const householdId = requireHousehold(context);
  const before = after ? Number(after) : Number.MAX_SAFE_INTEGER;
  if (!Number.isSafeInteger(before)) refuse('after', 'Cursor is invalid');
  const size = pageSize(first);
  const rows = context.db
    .prepare(
      `SELECT 'NotificationFeedEvent' AS __typename, 'feedEvent_' || sequence AS id, *
       FROM feed_events WHERE user_id = ? AND sequence < ? ORDER BY sequence DESC LIMIT ?`,
    )
    .all(householdId, before, size + 1) as unknown as FeedEventRow[];
  return toConnection(rows, size, ({ sequence }) => String(sequence), Boolean(after));
}
