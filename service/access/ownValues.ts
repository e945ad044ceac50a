import type { DatabaseSync } from 'node:sqlite';
import { discover, joinByName } from '../discover.ts';
import type { IdKind, Probes } from '../domain.ts';
import type { Place } from './variablesOf.ts';

export const probes = discover<Probes>('probes').map(({ value }) => value);
export const kinds = joinByName(discover<Probes>('probes'), ({ ids }) => ids);
const values = new Map(probes.flatMap((probe) => Object.entries(probe.values ?? {})));
const notIds = probes.flatMap((probe) => probe.notIds ?? []);

export const isId = ({ owner, name, scalar }: Place) =>
  (scalar === 'ID' || /(Id|_id|^id)s?$/.test(name)) &&
  !notIds.some((entry) => entry === name || entry === `${owner}.${name}`);

export function kindsFor({ owner, name }: Place): IdKind[] {
  const all = [...kinds];
  if (owner === 'node') return [...kinds.values()];
  const exact = all.filter(([, { names }]) => names?.includes(`${owner}.${name}`));
  const stem = name.replace(/((Node)?Id|_id)s?$/, '');
  const byName = all.filter(([kind, { names }]) => kind === stem || names?.includes(name));
  return (exact.length > 0 ? exact : byName).map(([, kind]) => kind);
}

export const isOwned = ({ sql }: IdKind) => sql.includes('?');

export function idOf(
  db: DatabaseSync,
  kind: IdKind,
  user: string,
  { scalar }: Place,
): string | number | undefined {
  const row = db.prepare(kind.sql).get(...(isOwned(kind) ? [`user_${user}`] : []));
  const id = row && (Object.values(row)[0] as string | number);
  if (id === undefined) return undefined;
  return scalar === 'Int' ? Number(/\d+$/.exec(String(id))?.[0]) : String(id);
}

/** What these users' own call has in a place, if anything but a made-up value will do. */
export function ownValueOf(
  db: DatabaseSync,
  users: string[],
  place: Place,
  isRequired: boolean,
): unknown {
  if (isRequired && isId(place)) {
    const ids = users.flatMap((user) => kindsFor(place).map((kind) => idOf(db, kind, user, place)));
    return ids.find((id) => id !== undefined);
  }
  if (place.name === 'first') return 3;
  const plain = isRequired ? values.get(place.name) : undefined;
  return values.get(`${place.owner}.${place.name}`) ?? plain;
}
