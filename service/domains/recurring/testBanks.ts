import { householdOf } from '../../auth/householdOf.ts';
import { openOldBank } from '../../banks/testOldBank.ts';
import { addDays } from '../../support/days.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from '../linking/bankLinks.ts';
import { accept, invite, sharingOf } from '../sharing/sharing.ts';

export const DAY = '2027-03-15';

const DETAILS = { name: 'Ada', email: 'ada@example.com', terms: true };
const LOGIN = { subscriptionCredentials: { login: 'ada', password: 'any' } };
const BILL_DATA = {
  accountHolder: 'Ada',
  email: 'ada@example.com',
  phone: '6085550134',
  accountNumber: '0012345',
  accountPin: '7731',
  policyNumber: 'G1',
  deductible: 'No',
  address: { street: '2 Elm Place', city: 'Brooklyn', state: 'NY', zip: '11201' },
};

export interface Listed {
  id: string;
  custom_name: string;
  nextCharge: { chargeDate: string; chargeAmount: number };
  transactions: { edges: unknown[] };
}

/** Creates the user Ada. Returns functions that add bills and link banks for her. */
export function openWithBank() {
  const home = openTestHousehold(DAY);
  const { as, db } = home;
  const ada = home.addUser('ada');
  const people = ['ada'];
  const addPerson = (name: string) => {
    if (people.includes(name)) return;
    home.addUser(name);
    people.push(name);
  };
  let [today, minute] = [DAY, 0];
  const mutate = (field: string, input: object, by = 'ada') =>
    as(by).ask(
      `mutation ($input: ${field[0]!.toUpperCase()}${field.slice(1)}Input!) { ${field}(input: $input) { __typename } }`,
      { input },
    );
  const listed = async (args = '', userId = 'user_ada'): Promise<Listed[]> =>
    (
      await as(userId.slice('user_'.length))
        .ask(`{ viewer { subscriptions(${args || 'active: true'}) { edges { node {
        id custom_name manual service_type nextCharge { chargeDate chargeAmount }
        transactions { edges { node { amount } } } } } } } }`)
    ).viewer.subscriptions.edges.map(({ node }: { node: unknown }) => node);
  const called = async (name: string) => (await listed()).filter((row) => row.custom_name === name);
  /**
   * Returns the id of the listed bill with this name. Callers can also pass an id, which is
   * returned unchanged.
   */
  const idOf = async (name: string) => (await called(name))[0]?.id ?? name;
  /** Moves the clock on by three minutes, which banks and negotiators need to finish their work. */
  const wait = () => {
    minute += 3;
    home.moveTo(`${today}T21:${String(minute).padStart(2, '0')}:00`);
    for (const name of people) home.contextOf(name);
  };
  const passTo = (day: string) => {
    [today, minute] = [day, 0];
    wait();
  };
  const link = (institution = 'harborview', person = 'ada') => {
    addPerson(person);
    const userId = householdOf(db, `user_${person}`);
    const login = { userId, personId: `user_${person}`, masterAccountId: null };
    linkBank(
      db,
      { ...login, institutionId: `institution_${institution}` },
      home.contextOf('ada').now(),
    );
    wait();
  };
  return {
    as,
    ada,
    db,
    mutate,
    listed,
    called,
    /** Returns the number of a service. Pass it to the function `add` as `service_id`. */
    numberOf: (slug: string) =>
      db.prepare('SELECT rowid AS number FROM services WHERE slug = ?').get(slug)!['number'],
    add: (service_name: string, amount: number, more: object = {}) =>
      mutate('addManualSubscription', {
        service_name,
        amount,
        frequency: 12,
        next_expected_date: '2027-04-02',
        ...more,
      }),
    remove: async (name: string) =>
      mutate('deleteSubscription', { subscriptionId: await idOf(name) }),
    /** Adds the linked bank's card as a payment method. */
    addCard: () =>
      db.exec(`INSERT INTO payment_methods (id, user_id, person_id, last4)
        VALUES ('card', 'user_ada', 'user_ada', '2000')`),
    lower: async (name: string, paymentMethodId = 'tok_googlepay_1', by = 'ada') => {
      const nodeId = await idOf(name);
      const request = { nodeId, cutPercent: 40, paymentMethodId, billData: BILL_DATA };
      await mutate('submitBillNegotiation', request, by);
      wait();
    },
    cancel: async (name: string) => {
      const request = { nodeId: await idOf(name), serviceName: name, details: DETAILS, ...LOGIN };
      await mutate('requestCancelV3', request);
      wait();
      wait();
    },
    link,
    /**
     * Links banks that the user has had for a long time. Each of these banks has all of the user's
     * income and bills.
     */
    linkOld(...institutions: string[]) {
      for (const institution of institutions) {
        openOldBank(db, 'user_ada', institution, today);
        link(institution);
      }
    },
    /** Unlinks one of a person's banks, or all of them if none is named. */
    async unlink(institution = '', person = 'ada') {
      const banks = db
        .prepare(
          `SELECT id FROM master_accounts WHERE institution_id GLOB ? AND EXISTS (
             SELECT 1 FROM bank_customers
             WHERE person_id = ? AND master_accounts.id GLOB 'connection_' || bank_customers.id || '_*')
           ORDER BY id`,
        )
        .all(`institution_${institution || '*'}`, `user_${person}`);
      for (const { id } of banks) await mutate('unlinkMasterAccount', { id }, person);
    },
    async share() {
      addPerson('bea');
      await mutate('inviteToOrganization', { name: 'Bea', email: 'bea@example.com' });
      accept(home.contextOf(null), sharingOf(db, 'user_ada')!, 'user_bea');
    },
    join() {
      addPerson('bea');
      invite(home.contextOf('bea'), { name: 'Ada', email: 'ada@example.com' });
      accept(home.contextOf(null), sharingOf(db, 'user_bea')!, 'user_ada');
    },
    mail: home.mail,
    passTo,
    /**
     * Moves the clock on by 60 days, and returns the amounts that this company charged in that
     * time. Includes charges for bills that Ada has removed from her list.
     */
    async charged(name: string) {
      const since = today;
      passTo(addDays(since, 60));
      return db
        .prepare('SELECT amount FROM transactions WHERE clean_name = ? AND date > ? ORDER BY date')
        .all(name, since)
        .map(({ amount }) => amount);
    },
  };
}
