import type { Stop, Visit } from './Stop.ts';
import { visitsOf } from './visitsOf.ts';

export interface Entry {
  title: string;
  route: string;
  stop: Visit;
}

export const entriesOf = (stops: Record<string, Stop>): Entry[] =>
  Object.entries(stops).flatMap(([route, stop]) =>
    visitsOf(stop).map((visit) => ({
      title: visit.name ? `${route} (${visit.name})` : route,
      route,
      stop: visit,
    })),
  );

/**
 * Returns a key for a visit of the tour. The app can keep running between visits with the same key.
 * Before the sign-in, the key includes the experiment variants, because some pages read them only
 * once.
 */
export const startOf = ({ user = '', variants, device, moves }: Visit): string =>
  JSON.stringify([user, user === null && variants, device, moves]);

/**
 * Returns a key for a visit of the tour. If the next visit has the same key, the app can keep the
 * data that it has loaded.
 */
export const settingsOf = (stop: Visit): string => startOf(stop) + JSON.stringify(stop.variants);

/**
 * Sorts the visits of the tour so that the app restarts as rarely as possible. Visits that need no
 * restart between them follow each other. Visits that change the user's data come last.
 */
export function inOrder<Given extends Entry>(entries: Given[]): Given[] {
  const starts = [...new Set(entries.map(({ stop }) => startOf(stop)))];
  const settings = starts.flatMap((start) => {
    const sharing = entries.filter(({ stop }) => startOf(stop) === start);
    return [...new Set(sharing.map(({ stop }) => settingsOf(stop)))];
  });
  const rank = ({ stop }: Entry) =>
    settings.indexOf(settingsOf(stop)) +
    (stop.changesData ? settings.length : stop.leavesTraces ? 0.5 : 0);
  return entries.toSorted((one, other) => rank(one) - rank(other));
}
