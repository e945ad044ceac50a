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
 * Stops that have these in common can share one start of the app. Nobody isn't the usual user, and
 * finds pages that ask only once which variant they are in.
 */
export const startOf = ({ user = '', variants, device, moves }: Visit): string =>
  JSON.stringify([user, user === null && variants, device, moves]);

/** Stops that have these in common also find the app as it is. */
export const settingsOf = (stop: Visit): string => startOf(stop) + JSON.stringify(stop.variants);

/**
 * In the order that needs the fewest starts of the app: those that can share one come together, and
 * those that change the data after all others.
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
