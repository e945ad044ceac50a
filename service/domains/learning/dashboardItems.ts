import { requirePerson, type ServiceContext } from '../../context.ts';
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

/** Today's views don't count: a card must not vanish while it is being looked at. */
function countEarlierDays(views: unknown, today: string): number {
  const days = Array.isArray(views) ? views.map((view: { ts?: unknown } | null) => view?.ts) : [];
  return new Set(days.filter((day) => typeof day === 'string' && day < today)).size;
}

/** Fresh items first. What the user has finished or disliked doesn't come back. */
export function dashboardItems(
  context: ServiceContext,
  viewportEvents: string | null | undefined,
): Item[] {
  const done = context.db
    .prepare(
      `SELECT content_id FROM learning_events WHERE user_id = ? AND (type = 'completed' OR rating < 0)`,
    )
    .all(requirePerson(context))
    .map((row) => row['content_id']);
  const views = readViews(viewportEvents);
  const today = context.now().toISODate()!;
  const staleness = ({ id }: Item) =>
    Math.floor(countEarlierDays(views[id], today) / STALE_AFTER_DAYS);
  return ITEMS.filter(({ id }) => !done.includes(id))
    .sort((a, b) => staleness(a) - staleness(b))
    .slice(0, SHOWN);
}
