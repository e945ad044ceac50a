/*
 * Runs a query once per request and keeps its rows in a map by `id`, until `forget` drops them.
 */
import type { SQLInputValue } from 'node:sqlite';
import type { ServiceContext } from '../context.ts';
import { once } from './once.ts';

export interface Row {
  __typename: string;
  id: string;
}

export type Table<Entry extends Row> = Map<string, Entry>;

export function table<Entry extends Row>(
  context: ServiceContext,
  typeName: string,
  sql: string,
  ...values: SQLInputValue[]
): Table<Entry> {
  // The key is `typeName` alone, so one name must keep the same `sql` and `values` throughout a
  // request.
  return once(context, typeName, () => {
    const rows = context.db.prepare(sql).all(...values) as unknown as Entry[];
    return new Map(rows.map((row) => [row.id, { ...row, __typename: typeName }]));
  });
}
