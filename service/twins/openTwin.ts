// Must be the first import, so that all copies of the household get the same ids and dates.
import { restartIds, FIRST_DAY, setDay } from '../fixedClockAndIds.ts';
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { getNamedType, isInputObjectType } from 'graphql';
import { findUser } from '../auth/users.ts';
import { sealPublicToken } from '../domains/linking/linkTokens.ts';
import { addDays, toNumber } from '../support/days.ts';
import { openTestHousehold } from '../testHousehold.ts';

/**
 * The number of ids that are reserved for each step. Even if an event creates additional objects,
 * the ids in later steps stay the same.
 */
const ROOM = 1000;

export const PEOPLE = ['ada', 'bea'] as const;
export type Person = (typeof PEOPLE)[number];

/**
 * Opens a copy of the household in `image`. Without `image`, opens an empty database with the users
 * Ada and Bea.
 */
export function openTwin(image?: Uint8Array) {
  setDay(FIRST_DAY);
  const home = openTestHousehold(FIRST_DAY);
  const { db, as, schema } = home;
  for (const name of PEOPLE) home.addUser(name);
  if (image) db.deserialize(image);
  const mutations = schema.getMutationType()!.getFields();
  let [today, minutes] = [FIRST_DAY, 0];
  /** Simulates the days since a person's last request, unless they have deleted their account. */
  const catchUp = (name: Person) => {
    if (findUser(db, `user_${name}`)) home.contextOf(name);
  };

  const twin = {
    ...home,
    today: () => today,
    /** Returns the first value of the first row. */
    find: (sql: string, ...values: string[]): string => {
      const row = db.prepare(sql).get(...values);
      assert.ok(row, `${sql} finds nothing`);
      return String(Object.values(row)[0]);
    },
    connection: (bank: string) =>
      twin.find('SELECT id FROM master_accounts WHERE institution_id = ?', `institution_${bank}`),
    /** Finds an account of a bank by its key, such as `card` or `mortgage`. */
    account: (bank: string, key: string) =>
      twin.find(
        `SELECT id FROM accounts WHERE master_account_id = ? AND id LIKE '%\\_' || ? ESCAPE '\\'`,
        twin.connection(bank),
        key,
      ),
    /** Finds a bill of a bank by its key, such as `netflix` or `verizon`. */
    bill: (bank: string, key: string) =>
      twin.find(
        `SELECT 'subscription_' || id FROM subscriptions
         WHERE plan_key = ? AND account_id LIKE 'account_' || ? || '%'`,
        key,
        twin.connection(bank).split('_')[1]!,
      ),

    /**
     * Starts a new range of ids. Each step needs a number of its own, because two steps with the
     * same number would create the same ids.
     */
    begin: (step: number) => restartIds(step * ROOM),
    /** Sends a mutation, and fails if the service refuses it. */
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
    /** Lets some minutes pass, because banks, negotiators and others do not respond at once. */
    wait: (count = 3) => {
      minutes += count;
      home.moveTo(`${today}T21:${String(minutes).padStart(2, '0')}:00`);
      PEOPLE.forEach(catchUp);
    },
    /**
     * Simulates the days until `last`. Each person's day has its own range of ids, so that an event
     * does not change the ids of later days.
     */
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
  // Moves the clock past the steps that created `image`. Otherwise, new events would happen before
  // these steps.
  if (image) twin.wait(30);
  return twin;
}

export type Twin = ReturnType<typeof openTwin>;
