import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { getNamedType, isInputObjectType } from 'graphql';
import { accept, invite, obstacleToJoining, sharingOf } from '../domains/sharing/sharing.ts';
import { randomFrom } from '../banks/random.ts';
import { addDays } from '../support/days.ts';
import { openTestHousehold } from '../testHousehold.ts';

export interface Transaction {
  id: string;
  account_id: string | null;
  date: string;
  bank_date: string;
  amount: number;
  bank_name: string;
  clean_name: string;
  custom_name: string | null;
  note: string | null;
  category_id: string;
  category_type: string;
  ignored_from: string | null;
  tax_deductible: number;
  type: string;
  service_id: string | null;
  manual: number;
  pending: number;
  /**
   * 0 if lists and sums include the transaction. Any other number means that it was split, or
   * hidden together with its account.
   */
  hidden: number;
  split_parent_id: string | null;
  paired_id: string | null;
  import_id: string | null;
  imported_by: string | null;
  subscription_id: number | null;
  tags: string;
}

export interface Account {
  id: string;
  name: string;
  number: string | null;
  institution_id: string;
  master_account_id: string;
  category: string;
  custom_type: string;
  source: string;
  enabled: number;
  balance: number;
  status: string;
  /** The first day for which the account has a balance. Null until its bank delivers data. */
  since: string | null;
  delivered_to: string | null;
}

/**
 * The users from whom the test picks one at random. `ada` has just signed up, and appears twice, so
 * that she is picked more often. The others begin with sample data.
 */
const PEOPLE = [
  'ada',
  'ada',
  'sam',
  'limits',
  'saver',
  'payday',
  'protected',
  'returning',
  'banks',
];
/**
 * The days on which the test can start. Most of them are at or just before the end of a month, a
 * leap day or a clock change.
 */
const DAYS = ['2027-01-31', '2027-03-12', '2027-06-15', '2027-10-30', '2027-12-31', '2028-02-28'];

/** Opens the household of a random user. Everything that happens in it depends only on the seed. */
export function openWorld(seed: string) {
  const random = randomFrom(seed);
  const person = random.pick(PEOPLE);
  let today = random.pick(DAYS);
  let minutes = 0;
  const home = openTestHousehold(today);
  const { db, schema } = home;
  if (person === 'ada') home.addUser(person);
  else home.contextOf(person);
  let userId = `user_${person}`;
  let people = [person];
  let acting = person;
  let hasStoppedSharing = false;
  const mutations = schema.getMutationType()!.getFields();

  return {
    db,
    random,
    person,
    /** The id of the household's owner, even while the partner takes an action. */
    get userId() {
      return userId;
    },
    /** Shares the household with the user `partner`. Returns false if that is not possible now. */
    share() {
      const [owner] = people;
      if (people.length > 1 || owner === 'partner') return false;
      home.contextOf('partner');
      if (obstacleToJoining(db, 'user_partner')) return false;
      invite(home.contextOf(owner!), { name: 'Parker', email: 'partner@example.com' });
      accept(home.contextOf(null), sharingOf(db, userId)!, 'user_partner');
      people = [owner!, 'partner'];
      return true;
    },
    isShared: () => people.length > 1,
    hasParted: () => hasStoppedSharing,
    /** Continues with one of the two people, after they have stopped sharing. */
    follow(which: 'owner' | 'partner') {
      hasStoppedSharing = true;
      this.replacedBy.clear();
      people = [people[which === 'owner' ? 0 : 1]!];
      acting = people[0]!;
      userId = `user_${acting}`;
    },
    /** Chooses at random which person in the household takes the next action. */
    takeTurns: () => void (acting = random.pick(people)),
    actingId: () => `user_${acting}`,
    ask: (source: string, variables?: object) => home.as(acting).ask(source, variables),
    today: () => today,
    /** Institutions that were unlinked and can be linked again. */
    unlinked: new Set<string>(),
    /**
     * For each bank connection, the ids of the manual transactions that the bank's own transactions
     * have replaced.
     */
    replacedBy: new Map<string, string[]>(),

    /**
     * Moves the clock forward. If `days` is 0, only one minute passes, in which a newly linked bank
     * delivers its data.
     */
    async pass(days: number) {
      today = addDays(today, days);
      minutes = days > 0 ? 0 : minutes + 1;
      home.moveTo(`${today}T12:${String(minutes).padStart(2, '0')}:00`);
      await home.as(acting).ask('{ viewer { id } }');
    },

    /**
     * Sends a mutation. Sometimes sends it twice, as the app does if the first response is lost.
     */
    async send(name: string, input: object, selection = '__typename') {
      const type = getNamedType(mutations[name]!.args[0]!.type);
      assert.ok(isInputObjectType(type));
      const key = 'clientMutationId' in type.getFields() && { clientMutationId: randomUUID() };
      const document = `mutation ($input: ${type.name}!) { answer: ${name}(input: $input) { ${selection} } }`;
      const ask = () => home.as(acting).ask(document, { input: { ...input, ...key } });
      if (random.next() < 0.3) await ask();
      return (await ask()).answer;
    },

    /**
     * Whether the account funds savings. Nobody can hide or unlink such an account until the
     * savings are paid back.
     */
    isNeeded: ({ id }: Account) =>
      db
        .prepare(
          `SELECT 1 FROM savings_plans WHERE source_account_id = ? AND (closed_at IS NULL OR id IN
             (SELECT plan_id FROM savings_transfers WHERE state = 'pending'))`,
        )
        .get(id) !== undefined,

    /** Returns all transactions of the household, even hidden ones. */
    transactions: () =>
      db
        .prepare(
          `SELECT transactions.*, category_type, (SELECT group_concat(tag_id) FROM
             (SELECT tag_id FROM transaction_tags WHERE transaction_id = transactions.id ORDER BY tag_id)) AS tags
           FROM transactions JOIN categories ON categories.id = category_id
           WHERE transactions.user_id = ? ORDER BY sequence`,
        )
        .all(userId) as unknown as Transaction[],

    accounts: () =>
      db
        .prepare(
          `SELECT accounts.*, institution_id, status,
             (SELECT min(date) FROM account_balances WHERE account_id = accounts.id) AS since
           FROM accounts JOIN master_accounts ON master_accounts.id = master_account_id
           WHERE accounts.user_id = ? ORDER BY accounts.rowid`,
        )
        .all(userId) as unknown as Account[],
  };
}

export type World = ReturnType<typeof openWorld>;
