import { isEnumType, type GraphQLSchema } from 'graphql';
import type { DatabaseSync } from 'node:sqlite';
import type { Slot } from '../access/calls.ts';
import { idIn, isId, isOwned, kindsFor, wordsFor } from '../access/ownValues.ts';
import type { IdKind } from '../domain.ts';

/**
 * If a column has at most this many different values, the tests try a row with each of them. For
 * other columns, such as names, one row with a value and one with null are enough.
 */
const STATES = 6;

/**
 * Returns SQL that selects the statuses of related rows as additional columns. For example, each
 * subscription gets the status of its cancellation.
 */
function statusesOn(db: DatabaseSync, table: string): string {
  const keys = db
    .prepare(
      `SELECT tables.name AS child, "from" AS source, coalesce("to", 'id') AS target
       FROM sqlite_schema AS tables, pragma_foreign_key_list(tables.name) AS keys
       WHERE keys."table" = ? AND EXISTS
         (SELECT 1 FROM pragma_table_info(tables.name) WHERE name = 'status')`,
    )
    .all(table) as { child: string; source: string; target: string }[];
  return keys
    .map(
      ({ child, source, target }) =>
        `, (SELECT status FROM ${child} WHERE ${child}.${source} = ${table}.${target}) AS ${child}_status`,
    )
    .join('');
}

/**
 * The tests also send lists of up to this many ids in reverse order, because some mutations store
 * the order. Users never sort longer lists.
 */
const MOST_IN_ORDER = 20;

/**
 * Returns ids of the user's rows. `byState` contains at least one id for each state, such as ended,
 * hidden or paused. `all` contains every id, or none if the list is long.
 */
function idsByState(db: DatabaseSync, kind: IdKind, user: string, slot: Slot) {
  const table = / FROM (\w+)/.exec(kind.sql)?.[1];
  const sql = table
    ? kind.sql.replace(' FROM', ` AS row_named, ${table}.*${statusesOn(db, table)} FROM`)
    : kind.sql;
  const rows = db.prepare(sql).all(...(isOwned(kind) ? [`user_${user}`] : []));
  const columns = Object.keys(rows[0] ?? {}).map((name) => ({
    name,
    hasStates: new Set(rows.map((row) => row[name])).size <= STATES,
  }));
  const seen = new Set<string>();
  const news = rows.filter((row) => {
    const before = seen.size;
    for (const { name, hasStates } of columns) {
      seen.add(`${name} ${hasStates ? String(row[name]) : row[name] === null}`);
    }
    return seen.size > before;
  });
  const toIds = (some: typeof rows) => [...new Set(some.map((row) => idIn(row, slot)))];
  return { byState: toIds(news), all: rows.length <= MOST_IN_ORDER ? toIds(rows) : [] };
}

/**
 * Returns the values to try in one argument or input field:
 * - for an id, the ids of rows in different states, such as an active and a paused bill
 * - for an enum, all its values
 * - for any other type, the values in `others`, and the field's `words` from the `probes.ts` files
 */
export function choicesFor(
  { db, schema }: { db: DatabaseSync; schema: GraphQLSchema },
  user: string,
  slot: Slot,
  others: Record<string, unknown[]>,
): unknown[] {
  if (isId(slot)) {
    const ids = kindsFor(slot).map((kind) => idsByState(db, kind, user, slot));
    const byState = ids.flatMap((kind) => kind.byState);
    const backwards = ids.flatMap(({ all }) => all).reverse();
    // Skips the first id, because the tests already use it as the default value.
    if (!slot.isList) return byState.slice(1);
    return backwards.length > 1 ? [byState, backwards] : [byState];
  }
  const type = schema.getType(slot.scalar);
  if (isEnumType(type)) return type.getValues().map(({ name }) => name);
  return [...(others[slot.scalar] ?? []), ...wordsFor(db, user, slot)];
}
