import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { FIRST_DAY, LATER, startIdRange, setDay } from '../fixedClockAndIds.ts';
import { callsOf, undoes, type Call } from '../access/calls.ts';
import { isId, ownValueOf, prepareSam } from '../access/ownValues.ts';
import { variablesOf, type Place } from '../access/variablesOf.ts';
import { hideAccount } from '../domains/accounts/hiddenHistory.ts';
import { accounts } from '../domains/accounts/rows.ts';
import { deactivate } from '../domains/recurring/changes.ts';
import { subscriptions } from '../domains/recurring/subscriptions.ts';
import { accept, dissolve, invite, sharingOf } from '../domains/sharing/sharing.ts';
import { sampleUsers } from '../sampleUsers.ts';
import { addDays } from '../support/days.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { watchRows } from './changedRows.ts';
import { choicesFor } from './choicesFor.ts';
import { countAnswers } from './countAnswers.ts';
import { describe } from './describe.ts';
import { describeMail } from './describeMail.ts';
import { keepRecord } from './keepRecord.ts';
import { openPages } from './openPages.ts';
import { summarizeRows } from './summarizeRows.ts';

// Compares the service's responses, and what it changes from day to day, with snapshots.
// `README.md` explains what to do if one differs.

const USERS = [
  'sam',
  'saver',
  'protected',
  'credit',
  'limits',
  'payday',
  'banks',
  'habit',
  'partner',
];

const OTHERS = {
  String: ['am'],
  Int: [2, 5000],
  Cents: [5000],
  Boolean: [true, false],
  Date: ['2027-01-10'],
  DateTime: ['2027-01-10T12:00:00-05:00'],
};

/** The number of entries to request from a list. It is enough for most lists of a household. */
const MOST = 50;

const household = openTestHousehold(FIRST_DAY);
const { db, schema, as, contextOf, moveTo, mail } = household;
const { write, compare, domainOf } = keepRecord('answers');
const days = keepRecord('days');
const counted = countAnswers();
/**
 * The first query that returned each response, by the response's text. If a later query returns the
 * same long response, the snapshot only names the first query.
 */
const firstAsked = new Map<string, string>();
/**
 * Maps a query in `firstAsked` to the users who later got the same response. Each name includes the
 * month, as in `saver March`, because the test repeats all queries in March.
 */
const alike = new Map<string, { call: string; others: string[] }>();
const addresses = new Set<string>();

const month = () => DateTime.local().toFormat('LLLL');

async function ask(user: string, call: Call, isVaried: boolean): Promise<void> {
  const { answer: answerOf } = as(user);
  const isLong = isVaried && call.name.startsWith('User.');
  const known = (place: Place, isRequired: boolean) =>
    isLong && place.name === 'first' ? MOST : ownValueOf(db, [user], place, isRequired);
  async function tell(question: string, changed?: { path: string[]; value: unknown }) {
    const variables = variablesOf(call.variables, known, changed);
    const { data, errors } = await answerOf(call.query, variables);
    const answer = errors?.[0]?.message ?? data;
    const text = JSON.stringify(answer);
    for (const [address] of text.matchAll(/http:\/\/localhost:4000\/[^"\\ ]*/g))
      addresses.add(address);
    const earlier = firstAsked.get(text);
    if (!earlier) {
      firstAsked.set(text, question.trim());
      counted.add(answer);
    } else if (!changed) {
      const same = alike.get(earlier) ?? { call: call.name, others: [] };
      same.others.push(`${user} ${month()}`);
      alike.set(earlier, same);
      return text;
    }
    const isRepeated = earlier && text.length > 200;
    write(call.name, `${question}: ${isRepeated ? `as ${earlier}` : describe(answer)}`);
    return text;
  }
  const told = await tell(`${user} ${call.name}`);
  const days = [...new Set(told.match(/(?<=")\d{4}-\d\d-\d\d(?=")/g))].sort();
  for (const slot of isVaried ? call.slots.filter(({ name }) => name !== 'first') : []) {
    const given = isId(slot) ? undefined : ownValueOf(db, [user], slot, true);
    const choices = given === undefined ? choicesFor(household, user, slot, OTHERS) : [given];
    // Tries a date from the response, too, to show whether a filter such as `ltDate` includes that
    // day.
    if (slot.scalar === 'Date' && days.length > 0) choices.push(days[days.length >> 1]);
    for (const value of choices) {
      await tell(`  ${slot.path.join('.')} ${JSON.stringify(value)}`, { path: slot.path, value });
    }
  }
}

const [changes, calls] = [true, false].map((isChange) =>
  callsOf(schema).filter(({ name }) => name.startsWith('Mutation.') === isChange),
) as [Call[], Call[]];
prepareSam(contextOf('sam'), startIdRange);

/**
 * Sends all mutations except those that undo others. If `user` is a partner, `owner` is the person
 * whose data the mutations change.
 */
async function doEverything(user: string, owner = user): Promise<void> {
  for (const { name, query, variables } of changes.filter((call) => !undoes(call))) {
    startIdRange(`${user} ${name}`);
    await as(user).answer(
      query,
      variablesOf(variables, (place, isRequired) => ownValueOf(db, [owner], place, isRequired)),
    );
  }
}

async function askAll(isVaried: boolean): Promise<void> {
  for (const user of USERS) {
    startIdRange(user);
    as(user);
    for (const sent of mail.splice(0)) write('User.id', describeMail(sent));
    for (const call of calls) await ask(user, call, user === 'sam' && isVaried);
  }
}

/**
 * Simulates one day at a time, so that the snapshot shows if something happens a day early or late.
 */
async function simulateUntil(last: string): Promise<void> {
  for (let day = addDays(FIRST_DAY, 1); day <= last; day = addDays(day, 1)) {
    setDay(day);
    moveTo(day);
    for (const user of USERS) {
      startIdRange(`${user} ${day}`);
      contextOf(user);
      const lines = [...summarizeRows(rowsSince()), ...mail.splice(0).map(describeMail)];
      days.write(user, [day, ...lines].join('\n  '));
    }
    if (!day.endsWith('02-01')) continue;
    for (const user of ['sam', 'limits']) await doEverything(user);
    mail.splice(0);
    await doEverything('partner', 'habit');
    days.write(
      'partner',
      ['After doing everything', ...mail.splice(0).map(describeMail)].join('\n  '),
    );
    rowsSince();
  }
}

await doEverything('habit');
startIdRange('sharing');
dissolve(contextOf('habit'));
invite(contextOf('habit'), { name: 'Parker', email: 'partner@example.com' });
accept(contextOf('habit'), sharingOf(db, 'user_habit')!, 'user_partner');
await askAll(true);
const rowsSince = watchRows(db);
await simulateUntil(LATER);
await askAll(false);
// Hides all accounts of one user, ends all bills of another, and ends half the bills of a third.
// Their totals show whether hidden accounts or ended bills are counted by mistake.
startIdRange('others');
const [hidden, ended] = [contextOf('pulse'), contextOf('snapshot')];
const halfEnded = contextOf('protected');
for (const { id } of accounts(hidden).values()) hideAccount(db, id, false);
for (const row of subscriptions(ended).values()) deactivate(ended, row);
for (const row of subscriptions(halfEnded).values()) if (row._id % 2) deactivate(halfEnded, row);
const asked = new Set([...USERS, 'pulse', 'snapshot', 'protected', 'thousand']);
for (const user of ['pulse', 'snapshot', 'protected'])
  for (const call of calls) await ask(user, call, false);
// Records only hashes of the responses to the remaining sample users, to keep the snapshots short.
for (const user of [...sampleUsers().keys()].filter((name) => !asked.has(name))) {
  startIdRange(user);
  as(user);
  for (const { name, query, variables } of calls) {
    const known = (place: Place, isRequired: boolean) => ownValueOf(db, [user], place, isRequired);
    const { data } = await as(user).answer(query, variablesOf(variables, known));
    counted.addAnswer(name, user, data);
  }
}
for (const [first, { call, others }] of alike) write(call, `As ${first}: ${others.join(', ')}`);

setDay(FIRST_DAY);
moveTo(FIRST_DAY);
contextOf('sam');
rowsSince();
const closed = await openPages(contextOf('sam'), addresses, { write, mail, rowsSince });
counted.tell(domainOf, write);
compare();
days.compare();

void test('the recorded snapshots include every web page of the service', () => {
  assert.deepEqual(
    closed,
    [],
    'No response and no page links to these pages. Add an address of each to `addresses` in a probes.ts',
  );
});
