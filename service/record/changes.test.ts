import assert from 'node:assert/strict';
import { test } from 'node:test';
import { countAnew, FIRST_DAY, LATER, setDay } from '../stillWorld.ts';
import { callsOf, type Call } from '../access/calls.ts';
import { isId, kinds, kindsFor, ownValueOf, prepareSam } from '../access/ownValues.ts';
import { variablesOf, type Place } from '../access/variablesOf.ts';
import { inTransaction } from '../inTransaction.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { columnsOf, watchRows } from './changedRows.ts';
import { choicesFor } from './choicesFor.ts';
import { describeRows } from './describeRows.ts';
import { keepRecord } from './keepRecord.ts';

// What each mutation writes: first with nothing but what it requires, then again with each of its
// inputs in turn, and once more after six weeks. README.md says what to do when it changes.

const OTHERS = {
  String: ['Alder'],
  Int: [7],
  Float: [0.25],
  Cents: [12_345, 0],
  Boolean: [true, false],
  Date: ['2027-01-13'],
  DateTime: ['2027-01-13T12:00:00-05:00'],
};

const household = openTestHousehold(FIRST_DAY);
const { db, schema, as, contextOf, moveTo, mail } = household;
const { write, compare } = keepRecord('changes');
for (const user of new Set([
  'sam',
  'protected',
  'migrate',
  ...[...kinds.values()].flatMap(({ of }) => of ?? []),
])) {
  contextOf(user);
}
prepareSam(contextOf('sam'));
const rowsSince = watchRows(db);
/** `table.column` */
const changedColumns = new Set<string>();

function goTo(day: string): void {
  setDay(day);
  moveTo(day);
  // What the days bring by themselves is no mutation's doing.
  db.prepare('UPDATE lived_days SET last_day = ?').run(day);
  rowsSince();
}

async function tryOut(call: Call): Promise<void> {
  const owners = call.slots.filter(isId).flatMap(kindsFor);
  const user = owners.find(({ of }) => of)?.of ?? 'sam';
  let count = 0;
  // A name that is taken would be refused.
  const known = (place: Place, isRequired: boolean) =>
    ownValueOf(db, [user], place, isRequired) ??
    (isRequired && place.scalar === 'String'
      ? `Sample ${String.fromCharCode(65 + (count++ % 26))}`
      : undefined);
  const lastNew = new Map<string, unknown>();
  let refusal: string | undefined;

  async function run(what: string, changed?: { path: string[]; value: unknown }) {
    const { errors } = await as(user).answer(
      call.query,
      variablesOf(call.variables, known, changed),
    );
    const rows = rowsSince();
    const lines = describeRows(rows, lastNew);
    const message = errors?.[0]?.message;
    if (changed && message && message === refusal) return rows;
    refusal ??= message;
    const result = message ? ` refused, ${message}` : lines.length === 0 ? ' nothing' : '';
    write(call.name, `${what}:${result}`);
    for (const line of lines) write(call.name, `    ${line}`);
    return rows;
  }

  db.exec('BEGIN');
  countAnew();
  const changes = await run(call.name.replace('Mutation.', ''));
  for (const slot of call.slots.filter(({ name }) => name !== 'clientMutationId')) {
    for (const value of choicesFor(household, user, slot, OTHERS)) {
      const what = `  ${slot.path.slice(1).join('.')} ${JSON.stringify(value)}`;
      changes.push(...(await run(what, { path: slot.path, value })));
    }
  }
  for (const column of changes.flatMap(columnsOf)) changedColumns.add(column);
  goTo(LATER);
  await run('  six weeks later');
  goTo(FIRST_DAY);
  db.exec('ROLLBACK');
  // What waited for the end of the transaction goes out now.
  inTransaction(db, () => {});
  for (const { to, subject } of mail.splice(0)) write(call.name, `  ${to} gets "${subject}"`);
}

for (const call of callsOf(schema).filter(({ name }) => name.startsWith('Mutation.'))) {
  await tryOut(call);
}
compare();

test('no column that a mutation changes has the same value in all samples', () => {
  const alike = [...changedColumns].filter((name) => {
    const [table, column] = name.split('.');
    return db.prepare(`SELECT DISTINCT ${column} FROM ${table}`).all().length < 2;
  });
  // A change that resets it by mistake would go unnoticed.
  assert.deepEqual(alike, [], 'Let `prepare` in the domain’s probes.ts change one of them');
});
