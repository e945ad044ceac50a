// Before all else: ids and days are the same for both twins.
import { countAnew, FIRST_DAY, setDay } from '../stillWorld.ts';
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { getNamedType, isInputObjectType } from 'graphql';
import { findUser } from '../auth/users.ts';
import { sealPublicToken } from '../domains/linking/linkTokens.ts';
import { addDays, toNumber } from '../support/days.ts';
import { openTestHousehold } from '../testHousehold.ts';

/** So many ids has each step for itself, or an event would shift those of all that follows. */
const ROOM = 1000;

export const PEOPLE = ['ada', 'bea'] as const;
export type Person = (typeof PEOPLE)[number];

/** Ada's household, which she shares with Bea: anew, or as an `image` has it. */
export function openTwin(image?: Uint8Array) {
  setDay(FIRST_DAY);
  const home = openTestHousehold(FIRST_DAY);
  const { db, as, schema } = home;
  for (const name of PEOPLE) home.addUser(name);
  if (image) db.deserialize(image);
  const mutations = schema.getMutationType()!.getFields();
  let [today, minutes] = [FIRST_DAY, 0];
  /** Unless they have deleted their account. */
  const catchUp = (name: Person) => {
    if (findUser(db, `user_${name}`)) home.contextOf(name);
  };

  const twin = {
    ...home,
    today: () => today,
    /** The first value of a row. */
    find: (sql: string, ...values: string[]): string => {
      const row = db.prepare(sql).get(...values);
      assert.ok(row, `${sql} finds nothing`);
      return String(Object.values(row)[0]);
    },
    connection: (bank: string) =>
      twin.find('SELECT id FROM master_accounts WHERE institution_id = ?', `institution_${bank}`),
    /** As `card` or `mortgage`. */
    account: (bank: string, key: string) =>
      twin.find(
        `SELECT id FROM accounts WHERE master_account_id = ? AND id LIKE '%\\_' || ? ESCAPE '\\'`,
        twin.connection(bank),
        key,
      ),
    /** What the bank charges: `netflix`, `verizon`. */
    bill: (bank: string, key: string) =>
      twin.find(
        `SELECT 'subscription_' || id FROM subscriptions
         WHERE plan_key = ? AND account_id LIKE 'account_' || ? || '%'`,
        key,
        twin.connection(bank).split('_')[1]!,
      ),

    /** Begins a step, whose ids are its own: the number tells it from all others. */
    begin: (step: number) => countAnew(step * ROOM),
    /** A refused change is no event, so it fails. */
    send: async (
      name: string,
      input: object = {},
      { by = 'ada' as Person, fields = '__typename' } = {},
    ) => {
      const type = getNamedType(mutations[name]!.args[0]!.type);
      assert.ok(isInputObjectType(type));
      const key = 'clientMutationId' in type.getFields() && { clientMutationId: randomUUID() };
      const document = `mutation ($input: ${type.name}!) { answer: ${name}(input: $input) { ${fields} } }`;
      return (await as(by).ask(document, { input: { ...key, ...input } })).answer;
    },
    /** Banks, negotiators and others take a moment. */
    wait: (count = 3) => {
      minutes += count;
      home.moveTo(`${today}T21:${String(minutes).padStart(2, '0')}:00`);
      PEOPLE.forEach(catchUp);
    },
    /** One by one: what a day brings to each has the same ids for both twins, whatever happened before. */
    passTo: (last: string) => {
      while (today < last) {
        [today, minutes] = [addDays(today, 1), 0];
        setDay(today);
        home.moveTo(today);
        for (const [index, name] of PEOPLE.entries()) {
          twin.begin(PEOPLE.length * toNumber(today) + index);
          catchUp(name);
        }
      }
    },
    pass: (days: number) => twin.passTo(addDays(today, days)),
    link: async (bank: string, by: Person = 'ada', whose: Person = 'ada') => {
      const login = { userId: `user_${whose}`, personId: `user_${by}`, masterAccountId: null };
      const publicToken = sealPublicToken(db, { ...login, institutionId: `institution_${bank}` });
      await twin.send('plaidLinkCreate', { publicToken }, { by });
      twin.wait();
    },
  };
  // It took a while to set all this up.
  if (image) twin.wait(30);
  return twin;
}

export type Twin = ReturnType<typeof openTwin>;
