import { requirePerson, todayOf, type ServiceContext } from '../../context.ts';
import { overriddenItems, viewedContentIds } from './contentSet.ts';
import { ITEMS, type Item } from './items.ts';

const SHOWN = 6;
const STALE_AFTER_DAYS = 3;

function readViews(text: string | null | undefined): Record<string, unknown> {
  try {
    return { ...(JSON.parse(text ?? '') as { contentViews: object }).contentViews };
  } catch {
    return {};
  }
}

type View = { entryPoint?: unknown; ts?: unknown } | null;

/**
 * Today's views don't count: a card must not vanish while it is being looked at. Each view that the
 * debug menu has added stands for a day of its own.
 */
function countEarlierDays(views: unknown, today: string): number {
  const all: View[] = Array.isArray(views) ? views : [];
  const days = all.filter((view) => view?.entryPoint !== 'DEBUG').map((view) => view?.ts);
  const earlier = new Set(days.filter((day) => typeof day === 'string' && day < today));
  return earlier.size + all.length - days.length;
}

/**
 * Fresh items first. What the user has finished or disliked doesn't come back. A set that was
 * chosen in the debug menu holds for as long as any of it is unseen and fresh.
 */
export function dashboardItems(
  context: ServiceContext,
  viewportEvents: string | null | undefined,
): Item[] {
  // Of several ratings the last one counts.
  const done = context.db
    .prepare(
      `SELECT content_id FROM learning_events AS event WHERE user_id = ? AND (type = 'completed' OR
         rating < 0 AND NOT EXISTS (SELECT 1 FROM learning_events AS later
           WHERE later.user_id = event.user_id AND later.content_id = event.content_id
             AND later.rating IS NOT NULL AND later.rowid > event.rowid))`,
    )
    .all(requirePerson(context))
    .map((row) => row['content_id']);
  const views = readViews(viewportEvents);
  const today = todayOf(context);
  const staleness = ({ id }: Item) =>
    Math.floor(countEarlierDays(views[id], today) / STALE_AFTER_DAYS);
  const viewed = viewedContentIds(context);
  const chosen = overriddenItems(context).filter(
    (item) => !viewed.includes(item.id) && staleness(item) === 0,
  );
  if (chosen.length > 0) return chosen;
  return ITEMS.filter(({ id }) => !done.includes(id))
    .sort((a, b) => staleness(a) - staleness(b))
    .slice(0, SHOWN);
}
