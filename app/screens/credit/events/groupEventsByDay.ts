import type { RecentEvent } from '~/models/credit/RecentEvent';
import { sortByDate } from '~/models/credit/sortByDate';

/** Scores from before `reach` wait for the alerts of their time, or the list would seem to have none. */
export function groupEventsByDay(events: readonly RecentEvent[], reach: string | undefined) {
  const days = new Map<string, RecentEvent[]>();
  for (const event of events) {
    const others = days.get(event.date) ?? [];
    if (event.type !== 'ScoreEvent') days.set(event.date, [...others, event]);
    else if (event.date >= (reach ?? '')) days.set(event.date, [event, ...others]);
  }
  return sortByDate([...days], ([date]) => date);
}
