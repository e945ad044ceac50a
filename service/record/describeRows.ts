import type { ChangedRow } from './changedRows.ts';
import { shorten, sumOf } from './shorten.ts';

const SHOWN = 8;

function cell(value: unknown): string {
  const text = typeof value === 'string' ? value : JSON.stringify(value);
  return text.length > 80 ? shorten(text, 60) : text;
}

/**
 * Describes what has changed in a row. Of a new row, shows only the values that differ from the
 * last new row of this table.
 */
function describeCells(
  { table, key, old, defaults, now }: ChangedRow,
  lastNew: Map<string, unknown>,
) {
  if (!now) return 'gone';
  const cells = Object.entries(now).flatMap(([column, value]) => {
    const name = `${table}.${column}`;
    const before = old ? old[column] : lastNew.has(name) ? lastNew.get(name) : defaults[column];
    if (!old) lastNew.set(name, value);
    if (value === before || (!old && key.split(' ').includes(String(value)))) return [];
    return `${column} ${old && before !== null ? `${cell(before)} → ` : ''}${cell(value)}`;
  });
  return `${old ? '' : 'new: '}${cells.join(', ')}`;
}

/** Describes the changed rows. Rows of a table that have changed in the same way share one line. */
export function describeRows(rows: ChangedRow[], lastNew: Map<string, unknown>): string[] {
  const alike = new Map<string, { table: string; what: string; keys: string[] }>();
  for (const row of rows) {
    const { table, key } = row;
    const what = describeCells(row, lastNew);
    const known = alike.get(`${table} ${what}`);
    if (known) known.keys.push(key);
    else alike.set(`${table} ${what}`, { table, what, keys: [key] });
  }
  const lines = [...alike.values()].map(
    ({ table, what, keys: [first, ...others] }) =>
      `${table} ${first}${others.length > 0 ? ` and ${others.length} more` : ''}: ${what}`,
  );
  const rest = lines.length - SHOWN;
  return rest > 1
    ? [
        ...lines.slice(0, SHOWN),
        `and ${rest} more such lines, ${sumOf(lines.slice(SHOWN).join('\n'))}`,
      ]
    : lines;
}
