/*
 * Tests the protection of bills and the savings history, mainly through one query, `HUB`, that
 * reads both. Most tests share a household whose date is 2027-03-31, and changes made by one test
 * remain for the next. Their order therefore matters: the history has nine records at first and
 * ten after a negotiation is cancelled. Tests that move the clock, relink banks or change the time
 * zone open a household of their own.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from '../linking/bankLinks.ts';
import { moveBank } from '../linking/moveBank.ts';

const HUB = `{ viewer {
  protection { percentProtected totalSavings carInsurance { eligible enabled } electric { eligible enabled }
    billNegotiations { configured enabled subscription { id custom_name negotiation { isActive } } } }
  carvolinSavings { __typename date savingsAmount successful
    ... on CarvolinBillNegotiationSavings { void }
    ... on CarvolinFeeRefundSavings { feeRefundRequest { transaction { amount } } } } } }`;
const TOGGLE = `mutation ($input: ToggleProtectionInput!) { toggleProtection(input: $input) { viewer { id } } }`;

const { as, addUser, db } = openTestHousehold('2027-03-31');
const hubOf = async (name: string) => (await as(name).ask(HUB)).viewer;
/**
 * Finds a bill by its displayed name, and gives undefined if the user has no such row.
 */
const billOf = async (name: string, bill: string) =>
  (await hubOf(name)).protection.billNegotiations.find(
    (row: { subscription: { custom_name: string } }) => row.subscription.custom_name === bill,
  );
const forBill = (nodeId: string, enabled: boolean) => ({
  input: { protectionType: 'bill_negotiation', enabled, nodeId },
});

test('the savings history lists finished negotiations, refunds and cancellations, and their total', async () => {
  const { protection, carvolinSavings } = await hubOf('protected');
  // `slice(8, -7)` cuts 'Carvolin' and 'Savings' off the type name, so 'CarvolinFeeRefundSavings'
  // becomes 'FeeRefund'. The records run from newest to oldest, and those that saved nothing are
  // listed with 0.
  assert.deepEqual(
    carvolinSavings.map((record: Record<string, string>) =>
      [record['__typename']!.slice(8, -7), record['date'], record['savingsAmount']].join(),
    ),
    [
      'FeeRefund,2027-03-27,1200',
      'BillNegotiation,2027-03-22,29556',
      'FeeRefund,2027-03-18,0',
      'OutageRefund,2027-03-14,1875',
      'BillNegotiation,2027-03-08,0',
      'Cancellation,2027-03-03,15588',
      'Cancellation,2027-02-19,0',
      'OutageRefund,2027-02-11,0',
      'BillNegotiation,2027-01-29,0',
    ],
  );
  // The four amounts above zero add up to 48,219.
  assert.equal(protection.totalSavings, 1200 + 29_556 + 1875 + 15_588);
});

test('in the sample data, an open cancellation or negotiation gets a new status after a week', async () => {
  const home = openTestHousehold('2027-03-31');
  for (const [name, requests, key, later] of [
    ['sam', 'cancellation_tickets', 'game-pass', 'cancelled'],
    ['protected', 'negotiation_tickets', 'geico', 'needs_more_info'],
  ] as const) {
    // Moves the clock and opens the user again before reading. The descending `rowid` makes `get`
    // return the newest request for that plan.
    const statusOn = (day: string) => {
      home.moveTo(day);
      home.as(name);
      return home.db
        .prepare(
          `SELECT status FROM ${requests} JOIN subscriptions ON subscriptions.id = subscription_id
           WHERE subscriptions.user_id = ? AND plan_key = ? ORDER BY ${requests}.rowid DESC`,
        )
        .get(`user_${name}`, key)!['status'];
    };
    const first = statusOn('2027-03-31');
    // April 6 is six days after the start and still shows the first status. April 7 completes the
    // week and shows the later one.
    assert.deepEqual([statusOn('2027-04-06'), statusOn('2027-04-07')], [first, later], name);
  }
});

test('the savings history and refundable fees stay the same after all banks are linked again', async () => {
  const home = openTestHousehold('2027-03-31');
  const priya = home.as('protected');
  // Returns the total followed by the amounts above zero, so records that saved nothing are not
  // compared.
  const savings = async () => {
    const { protection, carvolinSavings } = (await priya.ask(HUB)).viewer;
    const amounts = carvolinSavings.map((row: { savingsAmount: number }) => row.savingsAmount);
    return [protection.totalSavings, ...amounts.filter(Boolean)];
  };
  const banks = home.db
    .prepare(
      "SELECT id, institution_id AS bank FROM master_accounts WHERE user_id = 'user_protected'",
    )
    .all() as { id: string; bank: string }[];
  // Compares the ids of the refundable transactions as text, so linking a bank again must produce
  // the same ids in the same order.
  const offered = async () => {
    const lists = banks.map(({ bank }) =>
      priya.ask(
        `{ viewer { refundableTransactions(institutionId: "${bank}") { edges { node { id } } } } }`,
      ),
    );
    return JSON.stringify(await Promise.all(lists));
  };
  const before = [await savings(), await offered()];
  for (const { id } of banks)
    await priya.ask(`mutation { unlinkMasterAccount(input: { id: "${id}" }) { __typename } }`);
  // At this point all banks are unlinked, which shows that the savings don't depend on a linked
  // bank.
  assert.deepEqual(await savings(), before[0]);
  for (const { bank: institutionId } of banks)
    linkBank(
      home.db,
      { userId: 'user_protected', institutionId, masterAccountId: null },
      home.contextOf('protected').now(),
    );
  home.moveTo('2027-03-31T21:01:00');
  assert.deepEqual([await savings(), await offered()], before);

  // A partner who leaves the household takes their bank and its fee refunds with them.
  home.addUser('ada');
  moveBank(home.db, 'protected', 'user_ada');
  // A single distinct owner proves that no refund request stayed with the former user.
  const owners = home.db.prepare('SELECT DISTINCT user_id FROM fee_refund_requests').all();
  assert.deepEqual(
    owners.map((row) => row['user_id']),
    ['user_ada'],
  );
});

test('the savings history is sorted by date even if the phone is in another time zone', async () => {
  const traveller = openTestHousehold('2027-03-31');
  traveller.as('protected');
  // The user requests the fee refund late on March 21 in California, when it is already March 22 in
  // UTC.
  traveller.db.exec(`UPDATE users SET time_zone = 'America/Los_Angeles';
    UPDATE fee_refund_requests SET asked_at = '2027-03-22T05:00:00.000Z'`);
  const { carvolinSavings } = (await traveller.as('protected').ask(HUB)).viewer;
  const days = carvolinSavings.map(({ date }: { date: string }) => date);
  // Dates in the form year-month-day sort correctly as text, so the reversed sorted list is the
  // expected order, newest first. The refund now falls on March 21, a day before a negotiation
  // dated March 22.
  assert.deepEqual(days, days.toSorted().toReversed());
});

test('the percentage of protected bills changes when the user switches protection on or off', async () => {
  const before = await hubOf('protected');
  // Each bill switched below moves the result by 20 points: 40 at first, then 80 with both the car
  // insurance and Xfinity on.
  assert.equal(before.protection.percentProtected, 40);
  const forCar = (enabled: boolean) => ({ input: { protectionType: 'car_insurance', enabled } });
  await as('protected').ask(TOGGLE, forCar(true));
  const { subscription } = await billOf('protected', 'Xfinity');
  await as('protected').ask(TOGGLE, forBill(subscription.id, true));
  const after = await hubOf('protected');
  assert.equal(after.protection.percentProtected, 80);
  // Switching protection on must not add a record to the savings history.
  assert.deepEqual(after.carvolinSavings, before.carvolinSavings);
  // Each step starts from the state the previous one left, so the order of these cases matters.
  for (const [input, percent] of [
    [forBill(subscription.id, false), 60],
    [forBill(subscription.id, true), 80],
    [forCar(false), 60],
    [forCar(true), 80],
  ] as const) {
    await as('protected').ask(TOGGLE, input);
    assert.equal((await hubOf('protected')).protection.percentProtected, percent);
  }
});

test('switching off the protection of a bill cancels its running negotiation only once', async () => {
  const { subscription } = await billOf('protected', 'GEICO');
  await as('protected').ask(TOGGLE, forBill(subscription.id, false));
  // The second call finds the protection already off and must not add another record.
  await as('protected').ask(TOGGLE, forBill(subscription.id, false));
  // The bill stays in the list after its negotiation is gone, so the user can still see it as
  // unprotected.
  assert.deepEqual(await billOf('protected', 'GEICO'), {
    configured: false,
    enabled: false,
    subscription: { ...subscription, negotiation: null },
  });
  const { carvolinSavings } = await hubOf('protected');
  // Nine records existed before, so ten means that two calls added just one. It is void and dated
  // today, which puts it first.
  assert.equal(carvolinSavings.length, 10);
  assert.deepEqual([carvolinSavings[0].void, carvolinSavings[0].date], [true, '2027-03-31']);
});

test('a user can switch protection on or off only for their own negotiated bills', async () => {
  const ada = addUser('ada');
  const { protection } = await hubOf('ada');
  assert.deepEqual([protection.percentProtected, protection.electric.eligible], [0, false]);
  // This bill was negotiated but belongs to another user, while `fresh` is sam's own bill without
  // a negotiation. Each lacks one of the two conditions.
  const negotiated = (await billOf('protected', 'Verizon Wireless')).subscription.id;
  const fresh = (await billOf('sam', 'Verizon Wireless')).subscription.id;
  // The last case switches protection off, which must be refused for another user's bill just like
  // switching it on.
  for (const [user, variables] of [
    [ada, { input: { protectionType: 'car_insurance', enabled: true } }],
    [as('sam'), { input: { protectionType: 'electric', enabled: true } }],
    [as('sam'), forBill(fresh, true)],
    [as('sam'), forBill(negotiated, false)],
  ] as const) {
    assert.equal(await user.refusal(TOGGLE, variables), 'VALIDATION_FAILED');
  }
});

test('a bill that has ended no longer counts as protected', async () => {
  // Switches the car insurance on here, so the test doesn't rely on what earlier tests left
  // behind.
  await as('protected').ask(TOGGLE, {
    input: { protectionType: 'car_insurance', enabled: true },
  });
  const before = (await hubOf('protected')).protection;
  assert.deepEqual(before.carInsurance, { eligible: true, enabled: true });
  // Ends all subscriptions of this user in the shared database, so a later test could no longer
  // count on these bills.
  db.exec(`UPDATE subscriptions SET active = 0 WHERE user_id = 'user_protected'`);
  // Spreading `before` also demands that `totalSavings` stays the same: money already saved still
  // counts after the bills end.
  assert.deepEqual((await hubOf('protected')).protection, {
    ...before,
    percentProtected: 0,
    carInsurance: { eligible: false, enabled: false },
    electric: { eligible: false, enabled: false },
    billNegotiations: [],
  });
});
