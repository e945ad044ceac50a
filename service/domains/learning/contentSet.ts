import { requirePerson, type ServiceContext } from '../../context.ts';
import { refuse } from '../../support/change.ts';
import { saveSetting, settings } from '../../support/settings.ts';
import { ITEMS, type Item } from './items.ts';

const OVERRIDE = 'learning_content_set';

/** Returns the items that the user has viewed, in the order of their first views. */
export const viewedContentIds = (context: ServiceContext): string[] =>
  context.db
    .prepare(
      `SELECT content_id FROM learning_events WHERE user_id = ?
       GROUP BY content_id ORDER BY min(rowid)`,
    )
    .all(requirePerson(context))
    .map((row) => row['content_id'] as string);

/**
 * Forgets which items the user has viewed, finished and rated. Otherwise, finished and disliked
 * items could not appear again.
 */
export function forgetViews(context: ServiceContext): void {
  context.db.prepare('DELETE FROM learning_events WHERE user_id = ?').run(requirePerson(context));
}

export function overrideContentSet(context: ServiceContext, pieces: string[]): void {
  const ids = [...new Set(pieces.map((piece) => piece.trim()).filter(Boolean))];
  const unknown = ids.find((id) => !ITEMS.some((item) => item.id === id));
  if (unknown) refuse('newContentSet', `There is no content "${unknown}"`);
  saveSetting(context, OVERRIDE, ids.join(','));
}

export const overriddenItems = (context: ServiceContext): Item[] =>
  (settings(context).get(OVERRIDE) ?? '')
    .split(',')
    .flatMap((id) => ITEMS.filter((item) => item.id === id));
