import type { DatabaseSync } from 'node:sqlite';
import { addDays } from '../support/days.ts';

/**
 * The names of columns that keep their values. They identify a row or its owner, or must match
 * other columns.
 */
const FIXED =
  /^(id|position|sequence|brand|last4|exp|funding|cadence|delivered_to|bank_date|tracked_on)$|_(id|ids|key|digest)$/;
/** Tables that keep their values, because the service generates the users' data from them. */
const UNMIXED = ['bank_customers', 'lived_days', 'sample_users'];
/**
 * One value in three is replaced in small tables, and one in seven in larger ones. If more were
 * replaced, hardly any bank connection would still work.
 */
const intervalFor = (rows: unknown[]) => (rows.length < 40 ? 3 : 7);
/** The largest number of values that a column offers as replacements. */
const CHOICES = 60;
/**
 * A text column with more different values than this keeps them, because they are names or other
 * free text. Dates have no such limit.
 */
const STATES = 12;

type Value = string | number | null;
type Cells = Record<string, Value>;

/** A value to choose, with the hash that decides which rows get it. */
interface Choice {
  value: Value;
  sum: number;
}

interface Column {
  name: string;
  values: Choice[];
  /**
   * Dates around today that can replace the column's dates. With them, several events fall on the
   * same day, such as a bill's payment and its next due date.
   */
  near: Choice[];
}

const scatter = (number: number) => {
  const mixed = Math.imul(number ^ (number >>> 15), 0x2c1b3c6d);
  return (mixed ^ (mixed >>> 13)) >>> 0;
};

function hash(text: string): number {
  let sum = 0x811c9dc5;
  for (let index = 0; index < text.length; index += 1)
    sum = Math.imul(sum ^ text.charCodeAt(index), 0x01000193);
  return scatter(sum);
}

const toChoices = (values: Value[]): Choice[] =>
  values
    .map((value) => ({ value, sum: hash(String(value)) }))
    .sort((a, b) => a.sum - b.sum)
    .slice(0, CHOICES);

/**
 * Chooses a value for the row with the hash `sum`. If a choice is added or removed later, almost
 * all rows still get the same value as before.
 */
function choose(choices: Choice[], sum: number): Value | undefined {
  let [best, lowest]: [Value | undefined, number] = [undefined, Infinity];
  for (const choice of choices) {
    const rank = scatter(choice.sum ^ sum);
    if (rank < lowest) [best, lowest] = [choice.value, rank];
  }
  return best;
}

const isDate = (value: Value) => /^\d{4}-\d\d-\d\d/.test(String(value));

/**
 * Returns the days from yesterday to tomorrow that could appear in the column. For example,
 * tomorrow cannot appear in a column with only past dates.
 */
function daysNear(today: string, values: Value[], name: string): string[] {
  const latest = values.filter(isDate).map(String).sort().at(-1)!;
  const time = latest.includes('T') ? 'T12:00:00.000Z' : '';
  return latest.endsWith('-01')
    ? []
    : [-1, 0, 1]
        .map((days) => addDays(today, days) + time)
        .filter((day) => day <= today || day <= latest || name.endsWith('_until'));
}

function factsOf(db: DatabaseSync, table: string, today: string): Column[] {
  const columns = db
    .prepare(
      `SELECT name, name IN (SELECT columns.name FROM pragma_index_list(?1) AS indexes,
         pragma_index_info(indexes.name) AS columns WHERE indexes."unique") AS isUnique
       FROM pragma_table_info(?1)
       WHERE pk = 0 AND name NOT IN (SELECT "from" FROM pragma_foreign_key_list(?1))`,
    )
    .all(table) as { name: string; isUnique: number }[];
  return columns.flatMap(({ name, isUnique }) => {
    if (FIXED.test(name)) return [];
    const rows = db.prepare(`SELECT DISTINCT ${name} AS value FROM ${table}`).all();
    const found = rows.map(({ value }) => value as Value);
    const isSwitch = found.length === 1 && (found[0] === 0 || found[0] === 1);
    const values = isSwitch ? [0, 1] : found;
    const texts = values.filter((value) => typeof value === 'string');
    const isDated = texts.length > 0 && texts.every(isDate);
    const isName = texts.length > STATES || texts.some((text) => /^[[{]/.test(text));
    if (values.length < 2 || (!isDated && (isName || isUnique))) return [];
    return {
      name,
      values: toChoices(values),
      near: toChoices(isDated ? daysNear(today, values, name) : []),
    };
  });
}

/**
 * Whether one value can replace the other. Numbers must have the same sign, so that a bill does not
 * become a paycheck.
 */
const isAlike = (one: Value, other: Value) =>
  typeof one !== 'number' || typeof other !== 'number' || one * other >= 0;

/**
 * Replaces some values of each row with values from other rows. The tests then cover combinations
 * that do not occur in the sample data. The choice depends on the row's key, not on chance, so the
 * snapshots stay the same.
 */
export function mixRows(db: DatabaseSync, today: string): void {
  const tables = db
    .prepare(
      `SELECT DISTINCT tables.name FROM sqlite_schema AS tables, pragma_table_info(tables.name) AS columns
       WHERE tables.type = 'table' AND columns.name IN ('user_id', 'plan_id', 'account_id', 'asset_id')
         AND tables.name NOT IN (SELECT value FROM json_each(?))`,
    )
    .all(JSON.stringify(UNMIXED)) as { name: string }[];
  for (const { name: table } of tables) {
    const keys = db.prepare('SELECT name FROM pragma_table_info(?) WHERE pk').all(table);
    const names = keys.length > 0 ? keys.map(({ name }) => String(name)) : ['rowid'];
    const isRow = names.map((name) => `${name} = ?`).join(' AND ');
    const columns = factsOf(db, table, today).map((column) => ({
      ...column,
      sum: hash(column.name),
      update: db.prepare(`UPDATE OR IGNORE ${table} SET ${column.name} = ? WHERE ${isRow}`),
    }));
    const rows = db.prepare(`SELECT ${names.join()}, * FROM ${table}`).all() as Cells[];
    for (const row of rows) {
      const key = names.map((name) => row[name]!);
      const sum = hash(`${table} ${key.join(' ')}`);
      for (const { name, sum: own, values, near, update } of columns) {
        const place = scatter(sum ^ own);
        if (place % intervalFor(rows) > 0) continue;
        const old = row[name]!;
        const others = (near.length > 0 && place % 2 > 0 ? near : values).filter(
          ({ value }) => value !== old && isAlike(value, old),
        );
        const value = choose(others, place);
        if (value !== undefined) update.run(value, ...key);
      }
    }
  }
}
