/*
 * Reads all services, sorted by name without regard to ASCII case. `SELECT *` leaves out SQLite's
 * `rowid`, so the query names it as `_id`.
 */
import type { ServiceContext } from '../../context.ts';
import { table, type Row, type Table } from '../../support/rows.ts';

export interface ServiceRow extends Row {
  _id: number;
  slug: string;
  name: string;
  type: string;
  brand_color: string;
  /**
   * 0 or 1, because SQLite has no boolean type.
   */
  is_cancellable: number;
  is_negotiable: number;
}

export function services(context: ServiceContext): Table<ServiceRow> {
  return table(
    context,
    'Service',
    'SELECT rowid AS _id, * FROM services ORDER BY name COLLATE NOCASE',
  );
}
