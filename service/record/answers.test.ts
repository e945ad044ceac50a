import { FIRST_DAY, LATER, setDay } from '../stillWorld.ts';
import { callsOf, type Call } from '../access/calls.ts';
import { isId, ownValueOf, prepareSam } from '../access/ownValues.ts';
import { variablesOf, type Place } from '../access/variablesOf.ts';
import { hideAccount } from '../domains/accounts/hiddenHistory.ts';
import { accounts } from '../domains/accounts/rows.ts';
import { deactivate } from '../domains/recurring/changes.ts';
import { subscriptions } from '../domains/recurring/subscriptions.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { choicesFor } from './choicesFor.ts';
import { describe } from './describe.ts';
import { keepRecord } from './keepRecord.ts';
import { openPages } from './openPages.ts';

// What sample users are told, on a month's last evening and after six weeks of life. README.md
// says what to do when it changes.

const USERS = ['sam', 'saver', 'protected', 'credit', 'limits', 'payday', 'banks', 'habit'];

const OTHERS = {
  String: ['am'],
  Int: [2, 5000],
  Cents: [5000],
  Boolean: [true, false],
  Date: ['2027-01-10'],
  DateTime: ['2027-01-10T12:00:00-05:00'],
};

/** Of a list, as many: enough for all that a household has few of. */
const MOST = 50;

const household = openTestHousehold(FIRST_DAY);
const { db, schema, as, contextOf, moveTo, mail } = household;
const { write, compare } = keepRecord('answers');
/** What was asked when an answer came first. */
const firstAsked = new Map<string, string>();
const addresses = new Set<string>();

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
    if (!earlier) firstAsked.set(text, question.trim());
    else if (!changed) return;
    const isRepeated = earlier && text.length > 200;
    write(call.name, `${question}: ${isRepeated ? `as ${earlier}` : describe(answer)}`);
  }
  await tell(`${user} ${call.name}`);
  for (const slot of isVaried ? call.slots.filter(({ name }) => name !== 'first') : []) {
    const given = isId(slot) ? undefined : ownValueOf(db, [user], slot, true);
    for (const value of given === undefined ? choicesFor(household, user, slot, OTHERS) : [given]) {
      await tell(`  ${slot.path.join('.')} ${JSON.stringify(value)}`, { path: slot.path, value });
    }
  }
}

const [changes, calls] = [true, false].map((isChange) =>
  callsOf(schema).filter(({ name }) => name.startsWith('Mutation.') === isChange),
) as [Call[], Call[]];
prepareSam(contextOf('sam'));

/** Has done everything once, but for what undoes the rest. */
const BUSY = 'habit';
for (const { name, query, variables } of changes) {
  if (/\.(delete|destroy|un[dls]|remove|reset|dis[ae]|tryClose|requestDisable)/.test(name))
    continue;
  await as(BUSY).answer(
    query,
    variablesOf(variables, (place, isRequired) => ownValueOf(db, [BUSY], place, isRequired)),
  );
}
for (const day of [FIRST_DAY, LATER]) {
  setDay(day);
  moveTo(day);
  for (const user of USERS) {
    as(user);
    for (const { subject, text } of mail.splice(0))
      write('User.id', `${user} gets "${subject}": ${text}`);
    for (const call of calls) await ask(user, call, user === 'sam' && day === FIRST_DAY);
  }
}
// Among others, one that is switched off or has ended would hide in a sum or a yes.
const [hidden, ended] = [contextOf('pulse'), contextOf('snapshot')];
for (const { id } of accounts(hidden).values()) hideAccount(db, id, false);
for (const row of subscriptions(ended).values()) deactivate(ended, row);
for (const user of ['pulse', 'snapshot']) for (const call of calls) await ask(user, call, false);

setDay(FIRST_DAY);
moveTo(FIRST_DAY);
await openPages(contextOf('sam'), addresses, write);
compare();
