/*
 * Tests what a bill shows after the user enters something about it: a payment mark, a due day, an
 * amount or a trial. Each test opens its household on a fixed day, prepares rows with direct SQL
 * where needed, sends mutations, and reads the bill again through `charge`. Time passes only
 * through `moveTo`, so the order of mutations and clock moves decides what each assertion sees.
 * Expected days and amounts are therefore tied to the opening date of their test.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openCharges } from './testCharges.ts';

test('a due day marked as paid counts as unpaid again once the user enters it as the next due day', async () => {
  const { db, charge, send, moveTo } = openCharges('2027-03-14');
  const next = async (name: string) => (await charge(name)).nextCharge?.chargeDate;
  const cases: [name: string, due: string, other: string, after: string][] = [
    // A monthly bill whose payment the bank delivers on the due day.
    ['Spotify', '2027-03-17', '2027-04-01', '2027-05-01'],
    // A bill that is due once a year.
    ['Planet Fitness', '2027-03-17', '2027-04-01', '2028-04-01'],
    // A bill that is due on the last day of each month, such as March 31 and April 30.
    ['Piano Lessons', '2027-03-31', '2027-04-05', '2027-05-05'],
  ];
  // The yearly anchor of 2026-03-17 puts the next due day on 2027-03-17, and the anchor of
  // 2027-01-31 gives March 31. Both match the `due` column above.
  db.exec(`UPDATE transactions SET subscription_id = NULL
      WHERE subscription_id = (SELECT id FROM subscriptions WHERE plan_key = 'planet-fitness');
    UPDATE subscriptions SET frequency = 1, anchor_date = '2026-03-17'
      WHERE plan_key = 'planet-fitness';
    UPDATE subscriptions SET anchor_date = '2027-01-31', start_date = '2027-03-01'
      WHERE custom_name = 'Piano Lessons'`);
  // Keeps the ids for the second loop, which marks the bills again after the clock has moved.
  const numbers = new Map<string, string>();
  for (const [name, due, other] of cases) {
    const { id, nextCharge } = await charge(name);
    numbers.set(name, id);
    assert.equal(nextCharge.chargeDate, due);
    await send('markSubscriptionPaid', { subscriptionId: id, chargeDate: due });
    assert.notEqual(await next(name), due);
    // `unmarkPaid` runs before the shown day is calculated. So the entered day equals the shown
    // day again, and the schedule itself stays unwritten.
    await send('updateSubscription', { id, next_expected_date: due });
    assert.equal(await next(name), due, `${name} was marked by mistake`);

    // Here another day is entered, so the mark on `due` remains. Spotify goes from March 17 to
    // April 1, which becomes its new anchor.
    await send('markSubscriptionPaid', { subscriptionId: id, chargeDate: due });
    await send('updateSubscription', { id, next_expected_date: other });
    assert.equal(await next(name), other, name);
  }
  // March 22 lies after the due day of the first two bills, but before every `other` day.
  moveTo('2027-03-22');
  for (const [name, , other, after] of cases) {
    assert.equal(await next(name), other, `${name}, once the bank has shown the payment`);
    await send('markSubscriptionPaid', { subscriptionId: numbers.get(name)!, chargeDate: other });
    assert.equal(await next(name), after, name);
  }
});

// Entering the day that was marked removes the mark first, so February 28 is the shown day again
// and counts as unchanged. The anchor stays January 31. Had the day been saved, the last assertion
// would get March 28.
test('a bill due on the 31st keeps that day after the user enters February 28 as the next due day', async () => {
  const { db, charge, send, moveTo } = openCharges('2027-02-20');
  db.exec(`UPDATE subscriptions SET anchor_date = '2027-01-31', start_date = '2027-02-10'
    WHERE custom_name = 'Piano Lessons'`);
  const { id } = await charge('Piano Lessons');
  await send('markSubscriptionPaid', { subscriptionId: id, chargeDate: '2027-02-28' });
  await send('updateSubscription', { id, next_expected_date: '2027-02-28' });
  assert.equal((await charge('Piano Lessons')).nextCharge.chargeDate, '2027-02-28');
  moveTo('2027-03-10');
  assert.equal((await charge('Piano Lessons')).nextCharge.chargeDate, '2027-03-31');
});

test('a reminder is sent for a card payment that the user marked as paid, unless a payment has arrived', async () => {
  for (const isPaid of [false, true]) {
    const { db, charge, send, moveTo, mail, viewer } = openCharges('2027-01-26');
    const name = 'Harborview Rewards Card Payment';
    const { id: subscriptionId, nextCharge, transactions } = await charge(name);
    await send('markSubscriptionPaid', { subscriptionId, chargeDate: nextCharge.chargeDate });
    // Moves an existing payment to January 26 instead of inserting one, so it already belongs to
    // this bill.
    if (isPaid)
      db.prepare("UPDATE transactions SET date = '2027-01-26', amount = 1000 WHERE id = ?").run(
        transactions.edges[0].node.id,
      );
    moveTo('2027-01-30');
    await viewer('id');
    const announced = mail.some(({ subject }) => subject.includes('Rewards Card payment is due'));
    // The feed is searched as text, so name, amount and due date must follow each other in exactly
    // this order.
    const bell = await viewer('notificationFeedEvents { edges { node { data } } }');
    const isTold = JSON.stringify(bell).includes(
      `"name":"${name}","amount":${nextCharge.chargeAmount},"dueDate":"${nextCharge.chargeDate}"`,
    );
    assert.deepEqual([announced, isTold], [!isPaid, !isPaid]);
  }
});

test('an amount that the user enters for a bill is expected until the next payment arrives', async () => {
  const { charge, send, moveTo, viewer, db } = openCharges('2027-01-20');
  const shown = async (name: string) => {
    const { chargeAmount, chargeAmountFluctuates } = (await charge(name)).nextCharge;
    return [chargeAmount, chargeAmountFluctuates];
  };
  await send('addManualSubscription', {
    service_name: 'Rent',
    amount: 90_000,
    frequency: 12,
    next_expected_date: '2027-02-01',
  });
  const usual = new Map<string, unknown[]>();
  for (const name of ['Verizon Wireless', 'Valley Gas', 'Rent']) {
    const { id } = await charge(name);
    usual.set(name, await shown(name));
    await send('updateSubscription', { id, amount: 35_000 });
    // An entered amount counts as exact, so even Valley Gas, whose amount varies, no longer
    // fluctuates.
    assert.deepEqual(await shown(name), [35_000, false], name);
  }
  const { _id } = await charge('Rent');
  moveTo('2027-02-15');
  db.prepare(
    `INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name, type,
       category_id, subscription_id) VALUES ('rent', 'user_sam', '2027-02-01', '2027-02-01', 92000,
       'RENT', 'Rent', 'purchase', 'category_home_housing', ?)`,
  ).run(_id);
  await viewer('id');
  assert.deepEqual(await shown('Verizon Wireless'), usual.get('Verizon Wireless'));
  // Only the flag is compared, because a new payment can shift the average of a varying bill.
  assert.equal((await shown('Valley Gas'))[1], true);
  // Rent follows the payment of 92,000 that arrived, neither the entered 35,000 nor the original
  // 90,000.
  assert.deepEqual(await shown('Rent'), [92_000, false]);
});

test('after a free trial, the bill counts as canceled if no payment follows within one billing period', async () => {
  const { db, charge, send, moveTo } = openCharges('2027-01-20');
  const trial = { amount: 1299, frequency: 12, reminder_date: '2027-01-25' };
  const names = ['Left', 'Kept', 'Charged'];
  for (const service_name of names) await send('addTrial', { ...trial, service_name });
  // The first payment is another purchase, because the trial has not ended yet.
  for (const day of ['2027-01-21', '2027-01-25'])
    db.prepare(
      `INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name, type,
         category_id)
       VALUES (?1, 'user_sam', ?1, ?1, 1299, 'CHARGED', 'Charged', 'purchase', 'category_other')`,
    ).run(day);
  const { id: subscriptionId } = await charge('Kept');
  moveTo('2027-01-26');
  await send('markSubscriptionPaid', { subscriptionId, chargeDate: '2027-01-25' });
  // Moves the clock itself, so the days must be passed in ascending order.
  const active = async (day: string) => {
    moveTo(day);
    return Promise.all(names.map(async (name) => (await charge(name)).active));
  };
  assert.deepEqual(await active('2027-02-23'), [true, true, true]);
  // One month after January 25, only "Left" has neither a payment nor a mark.
  assert.deepEqual(await active('2027-02-25'), [false, true, true]);
});
