import { restartIds, FIRST_DAY, startIdRange, setDay } from '../fixedClockAndIds.ts';
import { callsOf, undoes, type Call } from '../access/calls.ts';
import { ownValueOf, prepareSam, wordsFor } from '../access/ownValues.ts';
import { variablesOf, type Place } from '../access/variablesOf.ts';
import { sign } from '../auth/secrets.ts';
import { inTransaction } from '../inTransaction.ts';
import { sampleUsers } from '../sampleUsers.ts';
import { addDays } from '../support/days.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { watchRows, type ChangedRow } from './changedRows.ts';
import { choicesFor } from './choicesFor.ts';
import { countAnswers } from './countAnswers.ts';
import { describeMail } from './describeMail.ts';
import { keepRecord } from './keepRecord.ts';
import { mixRows } from './mixRows.ts';
import { summarizeRows } from './summarizeRows.ts';

// Tests all queries and mutations with unusual combinations of data, which `mixRows` creates. The
// snapshots contain only short summaries of the results.

const DAYS = 35;
const BUSY = ['sam', 'habit', 'protected', 'payday', 'limits'];

const household = openTestHousehold(FIRST_DAY);
const { db, schema, as, contextOf, moveTo, mail } = household;
const { write, compare, domainOf } = keepRecord('mixed');
const counted = countAnswers();
const users = [...sampleUsers().keys()].filter((name) => !name.includes('thousand'));
for (const user of users) {
  startIdRange(user);
  contextOf(user);
}
/**
 * The sample users who try the mutations. `sam` alone is not enough, because some mutations need
 * data that `sam` does not have.
 */
const doers = users.slice(0, 12);
prepareSam(contextOf('sam'), startIdRange);
// Creates the key for signatures now. Otherwise, the snapshot of each mutation that signs something
// would show a new key.
sign(db, 'any');
const calls = callsOf(schema);
const changes = calls.filter(({ name }) => name.startsWith('Mutation.'));
const questions = calls.filter((call) => !changes.includes(call));

const variablesFor = (user: string, { variables }: Call) =>
  variablesOf(variables, (place, isRequired) => ownValueOf(db, [user], place, isRequired));

function news(): string[] {
  const sent = Map.groupBy(mail.splice(0).map(describeMail), (text) => text);
  return [...sent].map(([text, { length }]) => `${text}${length > 1 ? ` × ${length}` : ''}`);
}

const OTHERS = {
  String: ['Alder'],
  Int: [7, 0],
  Cents: [12_345, 0],
  Boolean: [true, false],
  Date: ['2027-01-13'],
};

const placesOf = (user: string, call: Call) =>
  call.slots
    .filter(({ name }) => !['clientMutationId', 'first', 'after'].includes(name))
    .map((slot) => {
      const own = ownValueOf(db, [user], slot, true);
      const choices = [...new Set([own, ...choicesFor(household, user, slot, OTHERS)])];
      return { slot, choices: choices.filter((choice) => choice !== undefined) };
    });

/**
 * Returns variables that change two arguments at once, because one may change the effect of the
 * other. For example, a filter decides by which amount a list is sorted.
 */
function pairsOf(user: string, call: Call): object[] {
  const places = placesOf(user, call);
  const worded = places.filter(({ slot }) => wordsFor(db, user, slot).length > 0);
  return worded.flatMap((one) =>
    places
      .filter((other) => other !== one)
      .flatMap((other) =>
        one.choices.map((word, turn) => {
          const chosen = new Map([
            [one.slot.name, word],
            [other.slot.name, other.choices[turn % other.choices.length]],
          ]);
          return variablesOf(
            call.variables,
            (place, isRequired) =>
              chosen.get(place.name) ?? ownValueOf(db, [user], place, isRequired),
          );
        }),
      ),
  );
}

/**
 * Returns variables for as many calls as it takes to try each value of each input. Each call
 * combines different values.
 */
function triesOf(user: string, call: Call): object[] {
  const places = placesOf(user, call);
  const count = Math.max(1, ...places.map(({ choices }) => choices.length));
  return Array.from({ length: count }, (_, turn) => {
    const chosen = new Map(
      places.map(({ slot: { owner, name }, choices }, index) => [
        `${owner}.${name}`,
        // Shifts the values of each input, so that the calls combine them in different ways.
        choices[(turn + index + Math.floor(turn / choices.length)) % choices.length],
      ]),
    );
    const choose = ({ owner, name }: Place) =>
      name === 'clientMutationId' ? null : chosen.get(`${owner}.${name}`);
    const least = (place: Place, isRequired: boolean) => (isRequired ? choose(place) : undefined);
    return [
      variablesOf(call.variables, least),
      variablesOf(call.variables, choose, undefined, true),
    ];
  }).flat();
}

async function tell(user: string, call: Call, variables: object): Promise<boolean> {
  const { data, errors } = await as(user).answer(call.query, variables);
  counted.addAnswer(call.name, user, errors?.[0]?.message ?? data);
  return !errors;
}

async function change(call: Call): Promise<string[]> {
  const rows: ChangedRow[] = [];
  for (const user of doers) {
    const tries = triesOf(user, call);
    let isRepeated = false;
    for (const variables of user === 'sam' ? tries : tries.slice(0, 1)) {
      db.exec('BEGIN');
      restartIds();
      const isDone = await tell(user, call, variables);
      if (isDone && !isRepeated) {
        // Repeats the mutation, because it may have another effect the second or third time.
        await tell(user, call, variables);
        await tell(user, call, variables);
        isRepeated = true;
      }
      rows.push(...rowsSince());
      db.exec('ROLLBACK');
      rowsSince();
    }
  }
  // The end of this empty transaction sends the waiting emails and runs all other waiting effects.
  inTransaction(db, () => {});
  return [...summarizeRows(rows, true), ...news()];
}

// Lets some users use every feature with different inputs, so that the tests cover more varied
// data.
for (const [index, user] of BUSY.entries()) {
  for (const call of changes.filter((one) => !undoes(one))) {
    const tries = triesOf(user, call);
    startIdRange(`${user} ${call.name}`);
    await as(user).answer(call.query, tries[index % tries.length]!);
  }
}
inTransaction(db, () => mixRows(db, FIRST_DAY));
// Some of the new values make emails or other tasks due. Completes these tasks now, so that they do
// not appear in the snapshot of the first call.
for (const user of users) {
  startIdRange(user);
  contextOf(user);
}
mail.splice(0);
const rowsSince = watchRows(db);

for (const user of users)
  for (const call of questions) await tell(user, call, variablesFor(user, call));
for (const call of questions)
  for (const variables of pairsOf('sam', call)) await tell('sam', call, variables);
for (const call of changes) {
  const lines = await change(call);
  if (lines.length > 0)
    write(call.name, [call.name.replace('Mutation.', ''), ...lines].join('\n  '));
}
const last = addDays(FIRST_DAY, DAYS);
setDay(last);
moveTo(last);
for (const user of users) {
  startIdRange(user);
  contextOf(user);
  write(
    'days',
    [`${user} until ${last}`, ...summarizeRows(rowsSince(), true), ...news()].join('\n  '),
  );
}
counted.tell(domainOf, write);
compare();
