import type { DatabaseSync } from 'node:sqlite';
import type { ServiceContext } from '../context.ts';
import { discover, joinByName } from '../discover.ts';
import type { IdKind, Probes } from '../domain.ts';
import type { Place } from './variablesOf.ts';

const domains = discover<Probes>('probes');
const probes = domains.map(({ value }) => value);
export const kinds = joinByName(discover<Probes>('probes'), ({ ids }) => ids);
const values = new Map(probes.flatMap((probe) => Object.entries(probe.values ?? {})));
const words = joinByName(discover<Probes>('probes'), (probe) => probe.words);
type MadeValue = (db: DatabaseSync, userId: string) => unknown;
const notIds = probes.flatMap((probe) => probe.notIds ?? []);

/**
 * Gives the user `sam` data of every kind, but only a few purchases, which makes the tests faster.
 * Calls `begin` before each domain adds its data.
 */
export function prepareSam(context: ServiceContext, begin?: (domain: string) => void): void {
  for (const { domain, value } of domains) {
    begin?.(domain);
    value.prepare?.(context);
  }
  context.db.exec(
    "DELETE FROM transactions WHERE subscription_id IS NULL AND import_id IS NULL AND split_parent_id IS NULL AND sequence % 8 > 0 AND type <> 'fee'",
  );
}

const isNamedBy = ({ names }: IdKind, { owner, name }: Place) =>
  names?.some((entry) => entry === name || entry === `${owner}.${name}`) ?? false;

export const isId = ({ owner, name, scalar }: Place) =>
  (scalar === 'ID' ||
    /(Id|_id|^id)s?$/.test(name) ||
    [...kinds.values()].some((kind) => isNamedBy(kind, { owner, name, scalar }))) &&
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

export function wordsFor(db: DatabaseSync, user: string, { owner, name }: Place): string[] {
  const own = words.get(`${owner}.${name}`) ?? [];
  return typeof own === 'function' ? own(db, `user_${user}`) : own;
}

/**
 * Returns the id in the first column of a row. If `place` takes an `Int`, returns only the number
 * at the end of the id: `account_12` becomes 12.
 */
export function idIn(row: object, { scalar }: Place): string | number {
  const id = String(Object.values(row)[0]);
  return scalar === 'Int' ? Number(/\d+$/.exec(id)?.[0]) : id;
}

export function idOf(
  db: DatabaseSync,
  kind: IdKind,
  user: string,
  place: Place,
): string | number | undefined {
  const row = db.prepare(kind.sql).get(...(isOwned(kind) ? [`user_${user}`] : []));
  return row && idIn(row, place);
}

/**
 * Returns a value for an argument: one that `probes.ts` names, or the id of a row that one of the
 * `users` owns. Returns undefined if any made-up value will do.
 */
export function ownValueOf(
  db: DatabaseSync,
  users: string[],
  place: Place,
  isRequired: boolean,
): unknown {
  const made = (value: unknown) =>
    typeof value === 'function' ? (value as MadeValue)(db, `user_${users[0]}`) : value;
  const own = made(values.get(`${place.owner}.${place.name}`));
  if (own !== undefined) return own;
  if (isRequired && isId(place)) {
    const ids = users.flatMap((user) => kindsFor(place).map((kind) => idOf(db, kind, user, place)));
    return ids.find((id) => id !== undefined);
  }
  if (place.name === 'first') return 3;
  return isRequired ? made(values.get(place.name)) : undefined;
}
