/*
 * Reads a household's custom tags as a table that can be searched by id. They are sorted by name,
 * ignoring case because the column is NOCASE.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { IgnoredFrom } from '../../schema.generated.ts';
import { table, type Row, type Table } from '../../support/rows.ts';

export interface TagRow extends Row {
  name: string;
  ignore_from: IgnoredFrom | null;
  color: string;
  created_at: string;
}

export function tags(context: ServiceContext): Table<TagRow> {
  const sql = 'SELECT * FROM tags WHERE user_id = ? ORDER BY name';
  return table(context, 'TransactionTag', sql, requireHousehold(context));
}
