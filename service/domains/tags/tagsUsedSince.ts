import { requireHousehold, type ServiceContext } from '../../context.ts';

/** Returns the ids of the tags that were added to a transaction on or after a day. */
export function tagsUsedSince(context: ServiceContext, day: string): Set<string> {
  const rows = context.db
    .prepare(
      `SELECT tag_id FROM transaction_tags JOIN tags ON tags.id = tag_id
       WHERE tags.user_id = ? GROUP BY tag_id HAVING max(applied_at) >= ?`,
    )
    .all(requireHousehold(context), day);
  return new Set(rows.map((row) => row['tag_id'] as string));
}
