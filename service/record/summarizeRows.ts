import { writtenIn, type ChangedRow } from './changedRows.ts';
import { sumOf } from './shorten.ts';

/**
 * Tables that the snapshot leaves out. They belong to the simulated banks, whose transactions
 * appear in other tables once they are delivered.
 */
const UNSEEN = new Set(['bank_days', 'bank_customers', 'lived_days']);
/**
 * Columns that change every day. If nothing else in a row has changed, the snapshot leaves the row
 * out.
 */
const CLOCKS = new Set(['delivered_to', 'last_fetch', 'updated_at']);

const stepOf = (row: ChangedRow) =>
  writtenIn(row)
    .filter(([column]) => !CLOCKS.has(column))
    .map(([column, after]) => {
      const before = row.old![column];
      const isState = [before, after].every((value) => String(value).length < 24);
      const isAmount = typeof before === 'number' && Math.abs(before) > 1;
      return isState && !isAmount ? `${column} ${String(before)} → ${String(after)}` : column;
    })
    .join(', ');

/**
 * Returns one line for each kind of change in a table, with the sum of each numeric column. If
 * `isExact`, adds a hash of all written values.
 */
export function summarizeRows(rows: ChangedRow[], isExact = false): string[] {
  const alike = new Map<string, { count: number; sums: Map<string, number>; texts: string[] }>();
  for (const row of rows.filter(({ table }) => !UNSEEN.has(table))) {
    const { table, key, old, defaults, now } = row;
    const written = writtenIn(row);
    const what = now ? (old ? stepOf(row) : 'new') : 'gone';
    if (!what) continue;
    const name = `${table} ${what}`;
    const group = alike.get(name) ?? { count: 0, sums: new Map<string, number>(), texts: [] };
    alike.set(name, { ...group, count: group.count + 1 });
    if (isExact) group.texts.push(JSON.stringify([key, written]));
    for (const [column, value] of written) {
      if (typeof value !== 'number' || /id$|^sequence$/.test(column)) continue;
      if (value === 0 && !(old ?? defaults)[column]) continue;
      group.sums.set(column, (group.sums.get(column) ?? 0) + value);
    }
  }
  return [...alike].map(([name, { count, sums, texts }]) => {
    const shown = [...sums].filter(([column]) => !name.includes(`${column} `));
    const list = shown.map(([column, sum]) => `${column} ${Math.round(sum * 100) / 100}`);
    const exact =
      isExact && !name.endsWith('gone') ? ` (${sumOf(texts.sort().join()).slice(0, 4)})` : '';
    return `${name}${count > 1 ? ` × ${count}` : ''}${list.length > 0 ? `: ${list.join(', ')}` : ''}${exact}`;
  });
}
