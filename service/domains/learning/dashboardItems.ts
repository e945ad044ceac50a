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
 * Counts the days before today on which an item was shown. Each view from the debug menu counts as
 * one day, so that testers need not wait.
 */
function countEarlierDays(views: unknown, today: string): number {
  const all: View[] = Array.isArray(views) ? views : [];
  const days = all.filter((view) => view?.entryPoint !== 'DEBUG').map((view) => view?.ts);
  // Leaves out today, so that no card disappears while the user looks at it.
  const earlier = new Set(days.filter((day) => typeof day === 'string' && day < today));
  return earlier.size + all.length - days.length;
}

/**
 * Returns the items for the dashboard, least shown first. If some were chosen in the debug menu,
 * returns only these until they are opened or shown on three days.
 */
export function dashboardItems(
  context: ServiceContext,
  viewportEvents: string | null | undefined,
): Item[] {
  // The dashboard skips items that the user has completed or, in their last rating, disliked.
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
