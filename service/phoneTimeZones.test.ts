/*
 * Checks that the service goes by the user's day and not by its own. Each case runs in two new
 * households, once with a phone in a distant time zone and once with a phone in the service's zone
 * whose clock shows the same time, and both must see the same. Two more tests cover what this
 * comparison cannot: a user who changes zones between requests, and two people of one household in
 * different zones. The order of calls matters throughout, because `moveTo` sets the time for
 * whatever follows it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { sealPublicToken } from './domains/linking/linkTokens.ts';
import { openTestHousehold } from './testHousehold.ts';

type Ask = ReturnType<ReturnType<typeof openTestHousehold>['as']>['ask'];

const VISA = 'account_sam_visa';

/**
 * Sends requests as a phone does at a certain moment. `now` and `today` come from the phone's
 * clock.
 */
/* oxlint-disable typescript/no-explicit-any -- each case knows the type of its response */
interface Phone {
  /**
   * Resolves to the mutation's own payload, without the outer object. `answer` lists the fields to
   * select from it.
   */
  send(mutation: string, input: object, answer?: string): Promise<any>;
  viewer(fields: string): Promise<any>;
  /**
   * A full timestamp with the phone's offset, such as `2027-01-31T22:00:00.000-08:00`. `today` is
   * only its calendar day, `2027-01-31`.
   */
  now: string;
  today: string;
}

/**
 * The zone of `moment` decides both values, so the caller must set it first. One instant can give
 * February 1 in New York and January 31 in Los Angeles.
 */
function phoneOf(ask: Ask, moment: DateTime): Phone {
  const today = moment.toISODate()!;
  return {
    now: moment.toISO()!,
    today,
    viewer: async (fields) => (await ask(`{ viewer { ${fields} } }`)).viewer,
    async send(mutation, input, answer = '__typename') {
      // Relies on the schema's naming of input types: `createAsset` takes a `CreateAssetInput`.
      const type = `${mutation[0]!.toUpperCase()}${mutation.slice(1)}Input`;
      const source = `mutation ($input: ${type}!) { ${mutation}(input: $input) { ${answer} } }`;
      return (await ask(source, { input }))[mutation];
    },
  };
}

/**
 * `act` runs once, at the first moment. `see` returns the fields to read at each moment, and gets
 * the phone's day at that moment, so the month it asks for can change between reads.
 */
interface Case {
  act?(phone: Phone): Promise<unknown>;
  see(today: string): string;
}

/**
 * Changes the first item of the plan for the phone's month. The plan has to be read first, because
 * the mutation needs the item's id.
 */
async function setGroceries({ viewer, send, today }: Phone, amount: number) {
  const { budgetPlan } = await viewer(`budgetPlan(month: "${today}") { budgetItems { id } }`);
  await send('editBudgetItem', { budgetItemId: budgetPlan.budgetItems[0].id, amount });
}

const CASES: Record<string, Case> = {
  'a boat of $45 that is corrected to $45,000': {
    async act({ send, now }) {
      const boat = { name: 'Boat', type: 'boat', currentValueCents: 4500 };
      const { asset } = await send('createAsset', boat, 'asset { id }');
      // Sends the full timestamp as the date, whereas the debt below sends only the day, so both
      // forms are covered.
      const value = { assetNodeId: asset.id, valueCents: 4_500_000, date: now };
      await send('createAssetValue', value);
    },
    see: () => 'netWorth { assets { valueCents } }',
  },
  'a manual debt that is corrected': {
    async act({ send, today }) {
      const debt = { name: 'Loan', type: 'personal', currentBalanceCents: 4500 };
      const { debt: made } = await send('createManualDebt', debt, 'debt { accountNodeId }');
      // `made` holds just `accountNodeId`, the one field selected above, so spreading it adds
      // nothing else to the input.
      const balance = { ...made, valueCents: 4_500_000, date: today };
      await send('createManualAccountBalance', balance);
    },
    see: () => 'netWorth { debts { name balanceCents } }',
  },
  'groceries that get a smaller budget': {
    act: (phone) => setGroceries(phone, 77_700),
    see: (today) => `budgetPlan(month: "${today}") { budgetItems { amount } }`,
  },
  'a pay-down plan': {
    async act({ viewer, send, now, today }) {
      const month = `debtPaydownMonthlyDetails(month: "${today.slice(0, 7)}") { planId }`;
      const { planId } = (await viewer(month)).debtPaydownMonthlyDetails;
      await send('deleteDebtPaydownPlan', { planId });
      const accounts = [{ accountNodeId: VISA, monthlyAmount: 10_000, priorityOrder: 0 }];
      await send('createDebtPaydownPlan', { effectiveFrom: now, accounts });
    },
    see: (today) => `debtPaydownMonthlyDetails(month: "${today.slice(0, 7)}") {
      accounts { account { id } monthlyCommitmentCents spendThisMonthCents } }`,
  },
  'a weekly review': {
    act: ({ send }) => send('addStreakEntry', { actionType: 'weekly_replay' }),
    see: () => 'streak { currentStreakCount hasCompletedStreakThisWeek completedWeekStartDates }',
  },
  'a credit score for somebody who turns 18': {
    // The birthday is the phone's today. In Kolkata that is 2027-02-01, which gives 2009-02-01. In
    // New York it is still January 31, when the same person would be 17.
    act: ({ send, today }) =>
      send('enrollVelmorExperianUser', {
        firstName: 'Sam',
        lastName: 'Rivera',
        address1: '12 Quince St',
        city: 'Madison',
        state: 'WI',
        zip: '53703',
        ssnFourDigits: '6789',
        dob: `${Number(today.slice(0, 4)) - 18}${today.slice(4)}`,
      }),
    see: () => 'experianSubscription { __typename }',
  },
  'balances, transactions and upcoming charges': {
    see: () => `accounts { edges { node { currentBalance } } }
      upcomingSubscriptionCharges(isPaydayView: false) { visibleItems { chargeDate chargeAmount } }
      transactions(first: 5) { edges { node { date amount } } }`,
  },
};

/**
 * Moments at which a phone and the service, which runs in New York, are in different days, weeks
 * and months.
 */
const PHONES = [
  { zone: 'America/Los_Angeles', here: '2027-02-01T01:00', there: '2027-01-31T22:00' },
  { zone: 'Asia/Kolkata', here: '2027-01-31T21:00', there: '2027-02-01T07:30' },
];

for (const { zone, here, there } of PHONES) {
  test(`a phone in ${zone} sees the same as if the service were in its time zone`, async (t) => {
    for (const [name, { act, see }] of Object.entries(CASES)) {
      // Both runs show the phone the same clock time. For Los Angeles, the far run starts at 01:00
      // on February 1 in New York, which is 22:00 on January 31 on the phone. The near run starts
      // at 22:00 on January 31 in New York itself.
      const answers = async (isFar: boolean) => {
        const start = DateTime.fromISO(isFar ? here : there);
        const { db, as, moveTo } = openTestHousehold('2027-01-20');
        if (isFar) db.prepare('UPDATE users SET time_zone = ?').run(zone);
        // Creates the user's data at noon in New York, when it is the same day on all phones.
        moveTo('2027-01-20T12:00');
        const { ask } = as('sam');
        const seen = [];
        // The later reads show whether the change still counts once the day has turned. The Los
        // Angeles phone reads at 22:00 on January 31, then at 10:00 on February 1 and on February
        // 2.
        for (const hours of [0, 12, 36]) {
          const moment = start.plus({ hours });
          moveTo(moment.toISO()!);
          // `setZone` keeps the instant and changes only the clock time and day that the phone
          // derives from it.
          const phone = phoneOf(ask, isFar ? moment.setZone(zone) : moment);
          if (hours === 0) await act?.(phone);
          seen.push(await phone.viewer(see(phone.today)));
        }
        return seen;
      };
      await t.test(name, async () => assert.deepEqual(await answers(true), await answers(false)));
    }
  });
}

test('changes are kept even if the user has just flown to a time zone where it is still yesterday', async () => {
  const { db, as, moveTo } = openTestHousehold('2027-01-20');
  const travel = (zone: string) =>
    void db.prepare("UPDATE users SET time_zone = ? WHERE id = 'user_sam'").run(zone);
  // Leaves the moment in the service's zone, so the phone's `today` is New York's day. That is
  // also California's day below, but not Kolkata's.
  const at = (moment: string) => {
    moveTo(moment);
    return phoneOf(as('sam').ask, DateTime.fromISO(moment));
  };
  // Called only for its effect, to set up the user's data before the first journey.
  as('sam');
  travel('Asia/Kolkata');
  // In Kolkata it is already 06:30 on February 1, so the boat is created, and the budget read, in
  // February. The month is written out below because this phone's `today` is January 31.
  const inKolkata = at('2027-01-31T20:00');
  const boat = { name: 'Boat', type: 'boat', currentValueCents: 4500 };
  const { asset } = await inKolkata.send('createAsset', boat, 'asset { id }');
  const groceries = (month: string) => `budgetPlan(month: "${month}") { budgetItems { amount } }`;
  await inKolkata.viewer(groceries('2027-02-01'));

  travel('America/Los_Angeles');
  const inCalifornia = at('2027-01-31T21:00');
  // An hour later it is 18:00 on January 31 in California. The new budget and the boat's new value
  // are thus dated a day before what they change, and must still replace it.
  await setGroceries(inCalifornia, 77_700);
  const value = { assetNodeId: asset.id, valueCents: 4_500_000, date: '2027-01-31' };
  await inCalifornia.send('createAssetValue', value);
  const seen = await at('2027-02-02T12:00').viewer(
    `${groceries('2027-02-02')} netWorth { assets { valueCents } }`,
  );
  assert.equal(seen.budgetPlan.budgetItems[0].amount, 77_700);
  // Looks for the value anywhere in the list, because the boat need not be the only asset.
  const values = seen.netWorth.assets.map((one: { valueCents?: number }) => one.valueCents);
  assert.ok(values.includes(4_500_000));
});

test('if a partner in a later time zone links a bank, the owner sees no balances from the future', async () => {
  const { db, as, moveTo } = openTestHousehold('2027-01-20');
  as('sam');
  db.exec(`INSERT INTO organizations
      VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0);
    UPDATE users SET time_zone = 'Asia/Kolkata' WHERE id = 'user_partner'`);
  // Makes the token directly, in place of a visit to the bank's pages. The account belongs to the
  // owner, but the partner is the one who links it.
  const publicToken = sealPublicToken(db, {
    userId: 'user_sam',
    personId: 'user_partner',
    institutionId: 'institution_pinecrest',
    masterAccountId: null,
  });
  await as('partner').ask(
    'mutation ($input: PlaidLinkCreateInput!) { plaidLinkCreate(input: $input) { viewer { id } } }',
    { input: { publicToken } },
  );
  // In Kolkata it is now 07:31 on January 21. A balance dated by the partner's day would be one
  // day ahead of the owner's.
  moveTo('2027-01-20T21:01');
  as('partner');
  // Covers the balances of all accounts, so a single row with a later date fails the test. Dates
  // in this form sort as text in order of time.
  const newest = db.prepare('SELECT max(date) AS day FROM account_balances').get();
  assert.equal(newest!['day'], '2027-01-20');
});
