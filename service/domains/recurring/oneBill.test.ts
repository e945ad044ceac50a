/*
 * Checks that each company ends up as one bill, however the user and the linked bank describe it.
 * The tests send requests as a client would, move a simulated clock, and compare the charge ids,
 * due days and payments that come back. The tests for Sam share the helpers from `open`, which
 * wrap `openCharges`; those for Ada use `openWithBank`, whose bank can be linked and unlinked
 * during a test. Steps within a test build on each other, so ids and rows read early on serve as
 * the expected values after later changes.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DAY, openWithBank } from './testBanks.ts';
import { openCharges } from './testCharges.ts';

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
    // Looks the charge up by its present name, so after a rename the caller must pass the new
    // name.
    remove: async (name: string) =>
      send('deleteSubscription', { subscriptionId: (await charge(name)).id }),
    // `more` is spread last, so a caller can replace a default as well as add a field such as
    // `service_id`.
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
    /**
     * Moves the clock to `day`, and returns the amounts of all payments to the company since `DAY`.
     * Includes payments for bills that the user has removed.
     */
    chargedUntil: async (day: string, name: string) => {
      moveTo(day);
      // The query below reads the table directly, so a request goes through the service first,
      // once the clock has moved. Its answer is not used.
      await viewer('id');
      // The comparison is strict, so a payment dated `DAY` itself does not count. The query sets
      // no order, which matters to a caller only when it expects different amounts.
      return db
        .prepare(
          `SELECT amount FROM transactions WHERE user_id = 'user_sam' AND clean_name = ? AND date > ?`,
        )
        .all(name, DAY)
        .map(({ amount }) => amount);
    },
  };
}

test('adding a removed bill again restores the original, even under another name', async () => {
  const { charge, add, remove, db, list, viewer } = open();
  const [{ id: payment }] = db
    .prepare("SELECT id FROM transactions WHERE clean_name = 'Verizon Wireless' LIMIT 1")
    .all() as [{ id: string }];
  const { allServices } = await viewer('allServices(query: "Verizon") { edges { node { _id } } }');
  const before = await charge('Verizon Wireless');
  const { length } = await list();
  // Each pass identifies the same bill in another way: by a lowercase part of its name, by its
  // service, by one payment's id, by the name on its payments, and by its exact name. "Phone" and
  // "Our phones" do not contain the company's name, so in those passes only the extra field can
  // lead to the original.
  for (const [name, more] of [
    ['verizon', {}],
    ['Phone', { service_id: allServices.edges[0].node._id }],
    ['Our phones', { transactionNodeIds: [payment] }],
    ['Our phones', { transactionNames: ['Verizon Wireless'] }],
    ['Verizon Wireless', {}],
  ] as const) {
    // The previous pass may have renamed the bill, so its current name is found through its id,
    // which stays the same.
    await remove((await list()).find((row: { id: string }) => row.id === before.id).custom_name);
    assert.equal((await add(name, more)).subscription.id, before.id, name);
    // `length` was taken before the first removal, so a second entry beside the restored one would
    // raise the count.
    assert.equal((await list()).length, length);
    // The restored bill keeps the bank's price and due day, although the user entered others.
    const { nextCharge, transactions } = await charge(name);
    assert.deepEqual([nextCharge, transactions], [before.nextCharge, before.transactions]);
  }
});

test('a bill can still be negotiated or canceled after the user has removed it from the list', async () => {
  const { charge, add, remove, lower, send, chargedUntil, sam } = open();
  const { id } = await charge('Verizon Wireless');
  await remove('Verizon Wireless');
  await add('Verizon');
  // The id was read before the bill was removed and added again, and it must still lead to the
  // same bill.
  await lower(id);
  // The user can cancel a subscription that they removed and added again (Netflix), and one that
  // they only removed (Disney+).
  for (const name of ['Netflix', 'Disney+']) await remove(name);
  const { subscription } = await add('Netflix');
  const login = { subscriptionCredentials: { login: 'sam', password: 'any' } };
  const details = HOLDER;
  await send('requestCancelV3', { nodeId: subscription.id, details, ...login });
  // Names the service instead of a charge, because this bill was not added again and there is no
  // returned charge id to use.
  await send('requestCancelV3', { nodeId: 'service_disney-plus', details });
  const { viewer } = await sam.ask(
    '{ viewer { subscriptions(query: "Disney") { edges { node { id } } } } }',
  );
  assert.equal(
    viewer.subscriptions.edges.length,
    1,
    'Disney+ is listed while it is being canceled',
  );

  // Two equal payments show that removing the bill from the list did not stop them. The canceled
  // services must have none in the same period.
  assert.deepEqual(await chargedUntil('2027-06-12', 'Verizon Wireless'), [13_957, 13_957]);
  for (const name of ['Netflix', 'Disney+'])
    assert.deepEqual(await chargedUntil('2027-06-12', name), [], name);
});

test('canceling a free trial also ends the existing bill for the same service', async () => {
  const { charge, remove, send, refusal, list, chargedUntil, viewer } = open();
  const before = await charge('Netflix');
  await remove('Netflix');
  const trial = { service_name: 'netflix', amount: 900, frequency: 12 };
  await send('addTrial', { ...trial, reminder_date: '2027-04-28' });
  // Compares in lowercase, so a duplicate would be caught under either spelling, "Netflix" or
  // "netflix".
  const trials = (await list()).filter((row: { custom_name: string }) =>
    row.custom_name.toLowerCase().includes('netflix'),
  );
  // Only the name comes from the trial. The amount of 900 entered for it must not replace what the
  // bill already showed.
  assert.deepEqual(trials, [{ ...before, custom_name: 'netflix' }]);
  // The next payment is due before the trial ends, so the end of the trial is not the due day.
  const edited = { ...trial, id: before.id, amount: before.amount, reminder_date: '2027-04-29' };
  await send('editTrial', edited);
  assert.equal(await refusal('editTrial', { ...edited, amount: 0 }), 'VALIDATION_FAILED');
  const { subscription } = await viewer(
    `subscription(id: "${before.id}") { has_active_trial trial_end_date nextCharge { chargeDate } }`,
  );
  // The trial's end moves to 29 April while the charge date stays what it was before the trial was
  // added.
  assert.deepEqual(subscription, {
    has_active_trial: true,
    trial_end_date: '2027-04-29',
    nextCharge: { chargeDate: before.nextCharge.chargeDate },
  });

  const login = { subscriptionCredentials: { login: 'sam', password: 'any' } };
  await send('requestCancelV3', { nodeId: before.id, details: HOLDER, ...login });
  // The user has a bill for Disney+, and adds a separate trial. Canceling the trial must end the
  // bill, too.
  const disney = { ...trial, service_name: 'disney+', reminder_date: '2027-04-28' };
  const { subscription: tracked } = await send('addTrial', disney, 'subscription { id }');
  await remove('Disney+');
  // The request carries the id of the trial, while the bill has already been removed from the
  // list. The empty payment list below shows that the cancellation reaches that bill as well.
  await send('requestCancelV3', { nodeId: tracked.id, details: HOLDER, serviceName: 'Disney+' });
  for (const name of ['Netflix', 'Disney+'])
    assert.deepEqual(await chargedUntil('2027-06-12', name), [], name);
});

test('a search finds a company only once, as a service or as one of the user’s bills', async () => {
  const { charge, send, remove, sam } = open();
  const found = async () => {
    const { viewer } = await sam.ask(`{ viewer {
      service: allServices(query: "Verizon", omitActiveSubscriptions: true) { edges { node { name } } }
      listed: subscriptions(query: "verizon", active: true) { edges { node { id } } }
      ended: subscriptions(query: "verizon", active: false) { edges { node { id } } }
      removed: subscriptions(query: "verizon", visible: false) { edges { node { id } } } } }`);
    // Lists without a match are dropped, and the rest become a label with a count. A company found
    // in two lists would give two strings, and one found twice in a list would give "listed 2", so
    // both differ from the expected single "listed 1".
    return Object.entries<{ edges: unknown[] }>(viewer)
      .filter(([, { edges }]) => edges.length > 0)
      .map(([name, { edges }]) => `${name} ${edges.length}`);
  };
  const { id } = await charge('Verizon Wireless');
  // The new name no longer contains "verizon". The search still finds the bill because it also
  // compares the name of the charge's service.
  await send('updateSubscription', { id, service_name: 'Our phones' });
  assert.deepEqual(await found(), ['listed 1']);
  await send('userCancelled', { subscriptionId: id });
  assert.deepEqual(await found(), ['ended 1']);
  await send('markSubscriptionActive', { subscriptionId: id });
  await remove('Our phones');
  assert.deepEqual(await found(), ['removed 1']);
  // With the bank unlinked, even the list of removed bills has no match, so the company is offered
  // as a service again.
  await send('unlinkMasterAccount', { id: 'connection_sam_summit' });
  assert.deepEqual(await found(), ['service 1']);
});

test('when a bank is linked, its charges are merged into the manual bills for the same companies', async () => {
  const { ada, add, link, unlink, listed, mutate } = openWithBank();
  const { viewer } = await ada.ask(
    '{ viewer { allServices(query: "Spotify") { edges { node { _id } } } } }',
  );
  await add('Verizon', 100);
  await add('verizon', 5000);
  await add('Our music', 900_000, { service_id: viewer.allServices.edges[0].node._id });
  // Read before the bank is linked. The expected rows below take their ids from here by position,
  // so the order of the list must not change either.
  const byHand = await listed();
  const show = async () =>
    (await listed()).map(({ id, custom_name: name, nextCharge: next, transactions }) => ({
      id,
      name,
      ...next,
      isPaid: transactions.edges.length > 0,
    }));

  link();
  const linked = await show();
  const found = (name: string) => linked.filter((row) => row.name === name);
  // The bank's charge is 7420. It is 2420 away from the bill of 5000 but 7320 away from the bill
  // of 100, so "verizon" takes over the bank's price, day and payments, and "Verizon" stays unpaid
  // as entered.
  assert.deepEqual(
    linked.slice(0, 3),
    [
      ['Verizon', '2027-04-02', 100, false],
      // Two manual bills match the bank's charge. The charge must be merged into the bill whose
      // price is closer.
      ['verizon', '2027-03-19', 7420, true],
      ['Our music', '2027-04-12', 1199, true],
    ].map(([name, chargeDate, chargeAmount, isPaid], index) => ({
      id: byHand[index]!.id,
      name,
      chargeDate,
      chargeAmount,
      isPaid,
    })),
  );
  // Rows under the bank's own names would mean that its charges were added beside the manual bills
  // instead of merged.
  assert.deepEqual([found('Verizon Wireless'), found('Spotify')], [[], []]);

  // The due day that the user enters for a bill remains after the bank is unlinked and linked
  // again.
  await mutate('updateSubscription', { id: byHand[2]!.id, next_expected_date: '2027-04-15' });
  // Changes the expected rows in place, so the final comparison requires everything except this
  // one day to be as it was after the first link.
  linked[2]!.chargeDate = '2027-04-15';
  await unlink();
  assert.deepEqual(
    (await listed()).map(({ id }) => id),
    byHand.map(({ id }) => id),
  );
  link();
  assert.deepEqual(await show(), linked);
});

test('a manual bill keeps its next due day and amount when the bank that pays it is unlinked', async () => {
  const { add, link, unlink, listed, cancel, passTo, called } = openWithBank();
  await add('Spotify', 1199);
  await add('Netflix', 1799);
  const [spotify] = await called('Spotify');
  await cancel('service_spotify');
  // The canceled bill keeps its id and only moves to the inactive list.
  assert.deepEqual(
    (await listed('active: false')).map((row) => row.id),
    [spotify!.id],
  );

  link();
  passTo('2027-04-09');
  const paid = await called('Netflix');
  // The clock stands at 9 April and the next charge is in May. Unlinking must keep this state,
  // although the payments came from the bank.
  assert.equal(paid[0]!.nextCharge.chargeDate, '2027-05-08');
  await unlink();
  assert.deepEqual((await called('Netflix'))[0]!.nextCharge, paid[0]!.nextCharge);
});

test('manually adding a bill of an unlinked bank creates no duplicate once the bank is linked again', async () => {
  const { add, link, unlink, listed, called, ada } = openWithBank();
  link();
  const [verizon] = await called('Verizon Wireless');
  const { length } = await listed();
  await unlink();
  const { viewer } = await ada.ask(
    '{ viewer { subscriptions(visible: false) { edges { node { id } } } } }',
  );
  // Unlinking takes the bank's bills out of both the visible and the hidden list, so the bill
  // added next cannot be matched to anything the user still sees.
  assert.deepEqual([await listed(), viewer.subscriptions.edges], [[], []]);

  await add('Verizon', 9000);
  const [byHand, ...others] = await listed();
  // The id of the bank's earlier bill returns, but with the day and amount that the user entered,
  // because no bank supplies them now.
  assert.deepEqual(
    [byHand!.id, byHand!.nextCharge, others],
    [verizon!.id, { chargeDate: '2027-04-02', chargeAmount: 9000 }, []],
  );
  link();
  assert.equal((await listed()).length, length);
  // The bill keeps the user's name "Verizon", while the bank's day and amount replace the 9000
  // entered by hand.
  assert.deepEqual((await called('Verizon'))[0]!.nextCharge, verizon!.nextCharge);
});

test('the account that pays a manual bill is detected from payments with the same name', async () => {
  const { db, add, send, charge, viewer, moveTo } = open();
  // `?1` fills the id and both dates, so each call needs a day of its own. `?4` fills both names.
  const pay = db.prepare(
    `INSERT INTO transactions (id, user_id, account_id, date, bank_date, amount, bank_name, clean_name,
       type, category_id) VALUES (?1, 'user_sam', ?2, ?1, ?1, ?3, ?4, ?4, 'purchase', 'category_other')`,
  );
  // The payments have the default amount of `add`, 9900, but their names are in capitals, so the
  // match must ignore case.
  pay.run('2027-03-02', 'account_sam_cash_back', 99_00, 'BIRCHWOOD LLC');
  pay.run('2027-03-03', 'account_sam_checking', 99_00, 'OAK LANE LLC');
  await add('Birchwood LLC');
  await add('Oak Lane LLC');
  const trial = { service_name: 'Birchwood LLC', amount: 9900, frequency: 12 };
  await send('addTrial', { ...trial, reminder_date: '2027-04-05' });
  const beforePayday = async () =>
    JSON.stringify(
      await viewer(`upcomingSubscriptionCharges(isPaydayView: true) {
        visibleItems { subscription { custom_name } } }`),
    );
  const leaveChecking = async () => {
    // Searches the serialized answer for the names, which avoids depending on the order or nesting
    // of the items.
    const listed = await beforePayday();
    return ['Birchwood', 'Oak Lane'].filter((name) => listed.includes(name));
  };
  const next = async (name: string) => (await charge(name)).nextCharge;
  // Birchwood was paid from the cash back card, so it is left out of what leaves the checking
  // account before payday. Oak Lane was paid from checking and stays.
  assert.deepEqual(await leaveChecking(), ['Oak Lane']);

  // The amount is 10100 instead of 9900, yet the payment must still count and move the due day
  // from 2 April to 2 May. Oak Lane gets no payment and stays at 2 April, although that day has
  // passed.
  pay.run('2027-04-02', 'account_sam_cash_back', 101_00, 'BIRCHWOOD LLC');
  moveTo('2027-04-03');
  assert.equal((await next('Birchwood LLC')).chargeDate, '2027-05-02');
  assert.equal((await next('Oak Lane LLC')).chargeDate, '2027-04-02');

  const [card] = db
    .prepare("SELECT master_account_id AS id FROM accounts WHERE id = 'account_sam_cash_back'")
    .all();
  await send('unlinkMasterAccount', { id: card!['id'] });
  assert.equal((await next('Birchwood LLC')).chargeDate, '2027-05-02');
  // The paying account must still be known after its connection is gone, or Birchwood would
  // reappear here.
  assert.deepEqual(await leaveChecking(), ['Oak Lane']);
});
