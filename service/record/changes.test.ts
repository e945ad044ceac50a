import assert from 'node:assert/strict';
import { test } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import { restartIds, FIRST_DAY, LATER, startIdRange, setDay } from '../fixedClockAndIds.ts';
import { callsOf, type Call } from '../access/calls.ts';
import { isId, ownValueOf, prepareSam, wordsFor } from '../access/ownValues.ts';
import { variablesOf, type Place } from '../access/variablesOf.ts';
import { sign } from '../auth/secrets.ts';
import { inTransaction } from '../inTransaction.ts';
import { sampleUsers } from '../sampleUsers.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { columnsOf, watchUnchangedWrites, watchRows, type ChangedRow } from './changedRows.ts';
import { choicesFor } from './choicesFor.ts';
import { countAnswers } from './countAnswers.ts';
import { describe } from './describe.ts';
import { describeMail } from './describeMail.ts';
import { describeRows } from './describeRows.ts';
import { keepRecord } from './keepRecord.ts';

// Records what each mutation writes: with only its required inputs, with one input changed at a
// time, and six weeks later. README.md says what to do if a snapshot differs.

const OTHERS = {
  String: ['Alder', ''],
  Int: [7, 0],
  Float: [0.25],
  Cents: [12_345, 0],
  Boolean: [true, false],
  Date: ['2027-01-13'],
  DateTime: ['2027-01-13T12:00:00-05:00'],
};

const household = openTestHousehold(FIRST_DAY);
const { db, schema, as, contextOf, moveTo, mail } = household;
const { write, compare, domainOf } = keepRecord('changes');
contextOf('sam');
/** The sample users who try the mutations that `sam` cannot carry out. */
const OTHER_USERS = [...sampleUsers().keys()].filter((name) => !/^sam$|thousand/.test(name));
for (const user of OTHER_USERS) {
  startIdRange(user);
  contextOf(user);
}
prepareSam(contextOf('sam'), startIdRange);
// Creates the signing key before the snapshots begin. Otherwise, the first snapshots would show it
// as a change.
sign(db, 'any');
const rowsSince = watchRows(db);
const keptSince = watchUnchangedWrites(db);
const counted = countAnswers();
/** All columns that the mutations have changed, as `table.column`. */
const changedColumns = new Set<string>();

function goTo(day: string): void {
  setDay(day);
  moveTo(day);
  // Skips the simulation of the days in between, because the snapshot must only contain what the
  // mutation changes.
  db.prepare('UPDATE lived_days SET last_day = ?').run(day);
  rowsSince();
}

const calls = callsOf(schema);
/** The responses before any mutation, by user and query. */
const firstAnswers = new Map<string, string>();

/**
 * Repeats the queries of the mutation's domain, and describes each response that the mutation has
 * changed.
 */
async function whatDiffers({ name }: Call, user: string): Promise<string[]> {
  const lines = [];
  for (const query of queriesBeside(name)) {
    const { data } = await answerTo(query, user);
    counted.add(data);
    if (JSON.stringify(data) !== firstAnswers.get(`${user} ${query.name}`))
      lines.push(`  then ${query.name}: ${describe(data)}`);
  }
  return lines;
}

const queriesBeside = (mutation: string) =>
  calls.filter(
    ({ name }) => /^(User|RootQueryType)\./.test(name) && domainOf(name) === domainOf(mutation),
  );

const answerTo = (query: Call, user: string) =>
  as(user).answer(
    query.query,
    variablesOf(query.variables, (place, isRequired) => ownValueOf(db, [user], place, isRequired)),
  );

/**
 * Sends a mutation with many different inputs, and describes the effects. `success` is 2 if there
 * was an effect, 1 if there was none, and 0 if the service refused the mutation.
 */
async function tryOut(call: Call, user: string, isWhole: boolean) {
  let count = 0;
  // Uses a new name each time, because a name that is taken would be refused.
  const known = (place: Place, isRequired: boolean) =>
    ownValueOf(db, [user], place, isRequired) ??
    (isRequired && place.scalar === 'String'
      ? `Sample ${String.fromCharCode(65 + (count++ % 26))}`
      : undefined);
  const lastNew = new Map<string, unknown>();
  const lines: string[] = [];
  const changes: ChangedRow[] = [];
  const kept = new Set<string>();
  let refusal: string | undefined;
  /**
   * Inputs that had no effect. They are tried again later, because earlier inputs may have
   * prevented the effect.
   */
  const idle: { what: string; path: string[]; value: unknown }[] = [];

  async function run(what: string, changed?: { path: string[]; value: unknown }) {
    await send(what, variablesOf(call.variables, known, changed), changed);
  }

  async function send(what: string, variables: object, changed?: object) {
    const answering = as(user);
    keptSince();
    const { data, errors } = await answering.answer(call.query, variables);
    for (const name of keptSince()) kept.add(name);
    counted.add(data);
    const rows = rowsSince();
    changes.push(...rows);
    const written = describeRows(rows, lastNew).map((line) => `    ${line}`);
    const message = errors?.[0]?.message;
    if (changed && (message ? message === refusal : rows.length === 0)) return;
    refusal ??= message;
    const answer = message
      ? ` refused, ${message}`
      : changed || !isWhole
        ? ''
        : ` ${describe(data)}`;
    lines.push(`${what}:${answer}`, ...written);
  }

  /**
   * Tries each input in `idle` again, this time with the original data. Earlier inputs may have
   * changed the data and so prevented an effect.
   */
  async function tryIdleAnew(usual: string[]) {
    for (const { what, ...changed } of idle) {
      db.exec('BEGIN');
      restartIds();
      rowsSince();
      lastNew.clear();
      count = 0;
      const told = lines.length;
      await run(`${what} at first`, changed);
      if (isDeepStrictEqual(lines.slice(told + 1), usual)) lines.length = told;
      db.exec('ROLLBACK');
    }
  }

  /** Sends all inputs together, because some only have an effect in combination with others. */
  async function sendAllAtOnce() {
    let optional = 0;
    const variables = variablesOf(
      call.variables,
      (place, isRequired) => {
        if (place.name === 'clientMutationId') return null;
        optional += Number(!isRequired);
        return (
          ownValueOf(db, [user], place, false) ?? wordsFor(db, user, place)[0] ?? known(place, true)
        );
      },
      undefined,
      true,
    );
    if (optional < 2) return;
    db.exec('BEGIN');
    restartIds();
    rowsSince();
    await send('  all at once', variables);
    db.exec('ROLLBACK');
  }

  /** Sends the mutation twice with the same key, as the app does if the first response is lost. */
  async function sendAgain() {
    if (call.slots.every(({ name }) => name !== 'clientMutationId')) return;
    db.exec('BEGIN');
    restartIds();
    const variables = variablesOf(call.variables, (place, isRequired) =>
      place.name === 'clientMutationId' ? 'again' : known(place, isRequired),
    );
    const first = await as(user).answer(call.query, variables);
    keptSince();
    rowsSince();
    const second = await as(user).answer(call.query, variables);
    const written = describeRows(rowsSince(), lastNew).map((line) => `    ${line}`);
    const refused = second.errors?.[0]?.message;
    if (!first.errors && (refused || written.length > 0))
      lines.push(`  again with the same key:${refused ? ` refused, ${refused}` : ''}`, ...written);
    db.exec('ROLLBACK');
  }

  for (const query of isWhole ? queriesBeside(call.name) : []) {
    const key = `${user} ${query.name}`;
    if (!firstAnswers.has(key))
      firstAnswers.set(key, JSON.stringify((await answerTo(query, user)).data));
  }
  db.exec('BEGIN');
  restartIds();
  const name = call.name.replace('Mutation.', '');
  await run(user === 'sam' ? name : `${name} as ${user}`);
  const usual = lines.slice(1);
  for (const slot of call.slots) {
    if (slot.name === 'clientMutationId' || !(isWhole || isId(slot))) continue;
    for (const value of choicesFor(household, user, slot, OTHERS)) {
      const text = JSON.stringify(value).replace(/[\w.-]{60,}/, '…');
      const what = `  ${slot.path.slice(1).join('.')} ${text}`;
      const told = lines.length;
      await run(what, { path: slot.path, value });
      if (lines.length === told) idle.push({ what, path: slot.path, value });
    }
  }
  if (isWhole) {
    for (const column of changes.flatMap(columnsOf)) changedColumns.add(column);
    lines.push(...(changes.length > 0 ? await whatDiffers(call, user) : []));
    goTo(LATER);
    await run('  six weeks later');
    goTo(FIRST_DAY);
  }
  db.exec('ROLLBACK');
  if (isWhole) {
    await tryIdleAnew(usual);
    await sendAllAtOnce();
    await sendAgain();
    const changed = new Set(changes.flatMap(columnsOf));
    const unseen = [...kept].filter((name) => !changed.has(name)).sort();
    if (unseen.length > 0) lines.push(`  sets to what it was: ${unseen.join(', ')}`);
  }
  // The end of this empty transaction sends the waiting emails and runs all other waiting effects.
  inTransaction(db, () => {});
  const sent = mail.splice(0).map((one) => `  ${describeMail(one)}`);
  const success = changes.length + sent.length > 0 ? 2 : Number(refusal === undefined);
  return { lines: [...lines, ...sent], success };
}

for (const call of calls.filter(({ name }) => name.startsWith('Mutation.'))) {
  let best = await tryOut(call, 'sam', true);
  for (const user of OTHER_USERS) {
    if (best.success === 2) break;
    const { success } = await tryOut(call, user, false);
    if (success > best.success) best = await tryOut(call, user, true);
  }
  for (const line of best.lines) write(call.name, line);
}
counted.tell(domainOf, write);
compare();

test('each column that a mutation changes has at least two different values in the sample data', () => {
  const alike = [...changedColumns].filter((name) => {
    const [table, column] = name.split('.');
    return db.prepare(`SELECT DISTINCT ${column} FROM ${table}`).all().length < 2;
  });
  // If a column had the same value in all rows, a mutation could reset it by mistake without
  // changing the snapshot.
  assert.deepEqual(alike, [], 'Let `prepare` in the domain’s probes.ts change one of them');
});
