/*
 * Reads the tags of transactions in batches. Callers register ids with `willNeedTags`, and the
 * first `tagsOfTransaction` call that misses reads every registered id not yet known. Both work on
 * a set and a map shared through the context.
 */
import type { ServiceContext } from '../../context.ts';
import { once } from '../../support/once.ts';
import { tags, type TagRow } from './rows.ts';

const needed = (context: ServiceContext) =>
  once(context, 'transactions whose tags are needed', () => new Set<string>());
const found = (context: ServiceContext) =>
  once(context, 'tags by transaction', () => new Map<string, TagRow[]>());

/** Registers transactions whose tags may be needed, so that a single query reads them all. */
export function willNeedTags(context: ServiceContext, ids: string[]): void {
  for (const id of ids) needed(context).add(id);
}

export function tagsOfTransaction(context: ServiceContext, id: string): TagRow[] {
  const known = found(context);
  if (!known.has(id)) {
    const ids = [...needed(context).add(id)].filter((entry) => !known.has(entry));
    // An empty list marks a transaction as read, so one without tags is not queried again.
    for (const entry of ids) known.set(entry, []);
    const rows = context.db
      .prepare(
        `SELECT transaction_id, tag_id FROM transaction_tags
         WHERE transaction_id IN (SELECT value FROM json_each(?)) ORDER BY applied_at, tag_id`,
      )
      .all(JSON.stringify(ids));
    for (const row of rows) {
      // Links to tags outside the household's table are skipped.
      const tag = tags(context).get(row['tag_id'] as string);
      if (tag) known.get(row['transaction_id'] as string)!.push(tag);
    }
  }
  return known.get(id)!;
}
