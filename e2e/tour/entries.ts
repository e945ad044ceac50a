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

/** Stops that have these in common can share one start of the app. Nobody isn't the usual user. */
export const settingsOf = ({ user = '', variants, device, moves }: Visit): string =>
  JSON.stringify([user, variants, device, moves]);

/**
 * In the order that needs the fewest starts of the app: those that can share one come together, and
 * those that change the data after all others.
 */
export function inOrder<Given extends Entry>(entries: Given[]): Given[] {
  const settings = [...new Set(entries.map(({ stop }) => settingsOf(stop)))];
  const rank = ({ stop }: Entry) =>
    settings.indexOf(settingsOf(stop)) +
    (stop.changesData ? settings.length : stop.leavesTraces ? 0.5 : 0);
  return entries.toSorted((one, other) => rank(one) - rank(other));
}
