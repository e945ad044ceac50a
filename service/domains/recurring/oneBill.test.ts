import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openCharges } from './testCharges.ts';

const DAY = '2027-03-15';
const HOLDER = { name: 'Sam', email: 'sam@example.com', terms: true };
const billData = {
  accountHolder: 'Sam',
  phone: '6085550134',
  accountNumber: '0012345',
  accountPin: '7731',
  address: { street: '2 Elm Place', city: 'Brooklyn', state: 'NY', zip: '11201' },
};

function open() {
  const household = openCharges(DAY);
  const { db, send, viewer, moveTo, charge } = household;
  return {
    ...household,
    remove: async (name: string) =>
      send('deleteSubscription', { subscriptionId: (await charge(name)).id }),
    add: (service_name: string, more: object = {}) =>
      send(
        'addManualSubscription',
        { service_name, amount: 9900, frequency: 12, next_expected_date: '2027-04-02', ...more },
        'subscription { id }',
      ),
    lower: (nodeId: string) =>
      send('submitBillNegotiation', {
        nodeId,
        cutPercent: 40,
        paymentMethodId: 'payment_sam_card',
        billData,
      }),
    /** What the bank has charged since, whatever it is filed under. */
    chargedUntil: async (day: string, name: string) => {
      moveTo(day);
      await viewer('id');
      return db
        .prepare(
          `SELECT amount FROM transactions WHERE user_id = 'user_sam' AND clean_name = ? AND date > ?`,
        )
        .all(name, DAY)
        .map(({ amount }) => amount);
    },
  };
}

test('a bill that was taken off the list comes back when it is added again', async () => {
  const { charge, add, remove, db, list, viewer } = open();
  const [{ id: payment }] = db
    .prepare("SELECT id FROM transactions WHERE clean_name = 'Verizon Wireless' LIMIT 1")
    .all() as [{ id: string }];
  const { allServices } = await viewer('allServices(query: "Verizon") { edges { node { _id } } }');
  const before = await charge('Verizon Wireless');
  const { length } = await list();
  for (const [name, more] of [
    ['verizon', {}],
    ['Phone', { service_id: allServices.edges[0].node._id }],
    ['Our phones', { transactionNodeIds: [payment] }],
    ['Our phones', { transactionNames: ['Verizon Wireless'] }],
    ['Verizon Wireless', {}],
  ] as const) {
    await remove((await list()).find((row: { id: string }) => row.id === before.id).custom_name);
    assert.equal((await add(name, more)).subscription.id, before.id, name);
    assert.equal((await list()).length, length);
    // Its day and price are its bank's.
    const { nextCharge, transactions } = await charge(name);
    assert.deepEqual([nextCharge, transactions], [before.nextCharge, before.transactions]);
  }
});

test('lowering and cancelling reach what goes on at the bank, off the list too', async () => {
  const { charge, add, remove, lower, send, chargedUntil, sam } = open();
  const { id } = await charge('Verizon Wireless');
  await remove('Verizon Wireless');
  await add('Verizon');
  await lower(id);
  // Nothing of it is on the list any more when it is cancelled.
  for (const name of ['Netflix', 'Disney+']) await remove(name);
  const { subscription } = await add('Netflix');
  const login = { subscriptionCredentials: { login: 'sam', password: 'any' } };
  const details = HOLDER;
  await send('requestCancelV3', { nodeId: subscription.id, details, ...login });
  await send('requestCancelV3', { nodeId: 'service_disney-plus', details });
  const { viewer } = await sam.ask(
    '{ viewer { subscriptions(query: "Disney") { edges { node { id } } } } }',
  );
  assert.equal(viewer.subscriptions.edges.length, 1, 'it is listed while it is cancelled');

  assert.deepEqual(await chargedUntil('2027-06-12', 'Verizon Wireless'), [13_957, 13_957]);
  for (const name of ['Netflix', 'Disney+'])
    assert.deepEqual(await chargedUntil('2027-06-12', name), [], name);
});
