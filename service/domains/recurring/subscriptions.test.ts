/*
 * Checks how charges are scheduled, matched with payments, edited, hidden, restored and announced
 * by email. The first test calls `dueDays` directly, and the later ones open sample data and send
 * API requests as a user would. They change the day with `moveTo`, but it is the next request that
 * catches up on the days in between. So a test makes a request before it looks at the tables or
 * the mail. Direct SQL creates states that the sample data lacks. Amounts are in cents.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import { addDays } from '../../support/days.ts';
import negotiationControls from '../billNegotiation/controls.ts';
import { openNegotiation } from '../billNegotiation/tickets.ts';
import cancellationControls from '../cancellation/controls.ts';
import { namedSubscription } from './namedSubscription.ts';
import { dueDays, type Schedule } from './schedule.ts';
import { openWithBank } from './testBanks.ts';
import { ITEM, openCharges, TODAY, type Item } from './testCharges.ts';

/**
 * The error code that `refusal` returns when the service rejects a request because of its input.
 */
const REFUSED = 'VALIDATION_FAILED';

/**
 * The shared part of the input for a bill by hand: $45.00 a month. It has no due day, so each test
 * adds one and overrides what it needs.
 */
const bill = { service_name: 'Gutters', amount: 4500, frequency: 12 };

test('the due days of a bill are calculated from its frequency and one known due day', () => {
  // With 24 charges a year, the anchor's day is paired with one 15 days away. The 5th gives the
  // 5th and the 20th, and the 30th gives the 15th and the 30th. February 2027 has only 28 days, so
  // the 30th and 31st become the 28th there, but March must return to the later day. An anchor on
  // the 22nd also gives February 7, which `first` removes.
  const cases: [Schedule, string][] = [
    [{ frequency: 24, anchor: '2027-01-05' }, '02-05 02-20 03-05 03-20'],
    [{ frequency: 24, anchor: '2027-01-01' }, '02-01 02-15 03-01 03-15'],
    [{ frequency: 24, anchor: '2027-01-30' }, '02-15 02-28 03-15 03-30'],
    [{ frequency: 24, anchor: '2027-01-15' }, '02-15 02-28 03-15 03-31'],
    [{ frequency: 24, anchor: '2027-01-31' }, '02-15 02-28 03-15 03-31'],
    [{ frequency: 24, anchor: '2027-02-22', first: '2027-02-22' }, '02-22 03-07 03-22'],
    [{ frequency: 12, anchor: '2027-01-31' }, '02-28 03-31'],
    [{ frequency: 52, anchor: '2027-03-20', first: '2027-03-20' }, '03-20 03-27'],
    // March 20 is a Saturday. The first paycheck stays on that day, but later ones arrive on
    // Friday.
    [{ frequency: 52, anchor: '2027-03-20', first: '2027-03-20', isIncome: true }, '03-20 03-26'],
  ];
  for (const [schedule, days] of cases) {
    // The window covers February and March, so the year is cut off and `2027-02-05` becomes
    // `02-05`.
    const found = dueDays(schedule, '2027-02-01', '2027-03-31').map((day) => day.slice(5));
    assert.equal(found.join(' '), days, JSON.stringify(schedule));
  }
});

test('a subscription’s number is not accepted where the API expects its id', async () => {
  const { charge, viewer, refusal } = openCharges();
  const { id, _id } = await charge('Netflix');
  // Argument `a` takes the stored number and finds the charge. Argument `b` expects the API id: a
  // bare number such as "12" lacks the prefix, so `subscriptionNumber` returns 0, which no
  // subscription has.
  assert.deepEqual(
    await viewer(
      `a: subscription(subscriptionId: ${_id}) { id } b: subscription(id: "${_id}") { id }`,
    ),
    { a: { id }, b: null },
  );
  // A mutation must report the wrong kind of id as an error, where the query above just returns
  // null.
  assert.equal(await refusal('userCancelled', { subscriptionId: String(_id) }), REFUSED);
});

test('a repeated request to add a bill adds it only once, with the due day that the user entered', async () => {
  const { db, viewer, send, refusal, list, charge, items, moveTo } = openCharges();
  // A subquery used as a value gives only its first row, so this changes the oldest Venmo payment.
  // Its account and category now differ from those of the later payments, which shows below that
  // the new bill doesn't copy either from the oldest one.
  db.exec(`UPDATE transactions SET account_id = 'account_sam_savings', category_id = 'category_pets' WHERE id =
    (SELECT id FROM transactions WHERE clean_name = 'Venmo' AND user_id = 'user_sam' ORDER BY date)`);
  const { allServices } = await viewer('allServices(query: "Duolingo") { edges { node { _id } } }');
  // This is February 27, more than one month ahead. A monthly bill anchored there would also fall
  // on January 27, so the test can tell whether the service respects the day that the user entered
  // as the first one.
  const due = addDays(TODAY, 45);
  // The bill gets its name from the chosen service, because `service_name` is null. Netflix
  // payments are requested too, although they already belong to another subscription.
  const input = {
    ...bill,
    service_name: null,
    service_id: allServices.edges[0].node._id,
    next_expected_date: due,
    transactionNames: ['Venmo', 'Netflix'],
    clientMutationId: 'once',
  };
  const { length } = await list();
  // Kept for a comparison after the bill is added, to show that naming Netflix in the input takes
  // nothing away from it.
  const other = await charge('Netflix');
  await send('addManualSubscription', input);
  await send('addManualSubscription', input);
  assert.equal((await list()).length, length + 1);

  const added = await charge('Duolingo');
  // The input names no type, so `subscription` must come from the service that the user chose.
  assert.deepEqual([added.service_type, added.nextCharge.chargeDate], ['subscription', due]);
  // Past Venmo payments are attached at once, not only those that arrive after the bill was added.
  assert.ok(added.transactions.edges.length > 3);
  assert.notEqual(added.transactionCategory.id, 'category_pets');
  assert.deepEqual(await charge('Netflix'), other, 'Netflix keeps its own payments');
  // The range starts tomorrow and includes January 27. Only the entered day may appear in it, so
  // the schedule must not run backward from the anchor.
  const expected = await items('Duolingo', addDays(TODAY, 1), due);
  assert.deepEqual(
    expected.map(({ chargeDate }) => chargeDate),
    [due],
  );

  // The account that made the latest payment is expected to make the next one.
  const { account } = db
    .prepare('SELECT account_id AS account FROM subscriptions WHERE id = ?')
    .get(added._id)!;
  assert.equal(account, 'account_sam_checking');
  // A reactivated bill keeps its due day if that is still ahead.
  await send('userCancelled', { subscriptionId: added.id });
  await send('markSubscriptionActive', { subscriptionId: added.id });
  assert.equal((await charge('Duolingo')).nextCharge.chargeDate, due);

  // The service accepts a bill that was due yesterday, because midnight can pass while the request
  // is on its way.
  const yesterday = addDays(TODAY, -1);
  // Two days ago is just outside the one day of tolerance, so the two dates test both sides of the
  // limit.
  const before = addDays(TODAY, -2);
  await send('addManualSubscription', { ...bill, next_expected_date: yesterday });
  assert.equal((await charge('Gutters')).nextCharge.chargeDate, yesterday);
  // A trial has a `reminder_date` where a bill has a `next_expected_date`.
  const trial = { ...bill, reminder_date: due };
  const { id: trialId } = await charge('Paramount+');
  // Each row breaks one rule: a due day too far back, a zero amount, a blank name, a trial that
  // ended yesterday, an edit of a bill that is no trial, and a paid day that is not the due day.
  // The last rows name an offer or a question that doesn't exist, or answer the rent question with
  // a bill that it didn't offer.
  for (const [name, refused] of [
    ['addManualSubscription', { ...bill, next_expected_date: before }],
    ['addManualSubscription', { ...bill, next_expected_date: due, amount: 0 }],
    ['addManualSubscription', { ...bill, next_expected_date: due, service_name: ' ' }],
    ['addTrial', { ...trial, reminder_date: yesterday }],
    ['editTrial', { ...trial, id: added.id }],
    ['editTrial', { ...trial, id: trialId, reminder_date: yesterday }],
    ['markSubscriptionPaid', { subscriptionId: added.id, chargeDate: addDays(due, 1) }],
    ['dismissOffer', { serviceOfferId: 'offer_none', placement: 'inline' }],
    ['submitInquiryResponse', { inquiryId: 'inquiry_none' }],
    ['submitInquiryResponse', { inquiryId: 'inquiry_sam_rent', subscriptionIds: [added.id] }],
  ] as const) {
    assert.equal(await refusal(name, refused), REFUSED, `${name} ${JSON.stringify(refused)}`);
  }

  // The user can still change the name and price of a trial that has ended.
  moveTo('2027-01-26');
  // January 24 is the trial's own end, two days in the past by now. An unchanged end date must be
  // accepted, although the table above shows that moving a trial's end into the past is refused.
  await send('editTrial', { ...trial, id: trialId, reminder_date: '2027-01-24' });
  assert.equal((await charge(bill.service_name)).amount, bill.amount);
});

test('a payment of a bill is counted for the due day closest to it', async () => {
  const { db, charge, send } = openCharges('2027-01-14');
  const { id, transactions } = await charge('Spotify');
  // Moves the same payment to another day each time and reads the charge again, so the results
  // differ only by the date of that payment. The list of payments was read once, before the first
  // move.
  const next = async (payment: string) => {
    const [{ node }] = transactions.edges;
    db.prepare('UPDATE transactions SET date = ? WHERE id = ?').run(payment, node.id);
    return (await charge('Spotify')).nextCharge.chargeDate;
  };
  // Spotify is due on the 17th. A payment on January 3 is closest to January 17, but one on
  // December 30 is closest to December 17.
  assert.equal(await next('2027-01-03'), '2027-02-17');
  // December 30 is 13 days after December 17 but 18 days before January 17, so January's charge is
  // still open. January 3 is 17 days after the one and 14 days before the other, which is why it
  // counts for January.
  assert.equal(await next('2026-12-30'), '2027-01-17');

  // On January 10 the payment counts for January 17. When the user then enters January 20 as the
  // next due day, that choice wins: the earlier payment must not settle the new day, although it
  // is only ten days away.
  await next('2027-01-10');
  await send('updateSubscription', { id, next_expected_date: '2027-01-20' });
  assert.equal((await charge('Spotify')).nextCharge.chargeDate, '2027-01-20');
  // A payment on January 15 comes after the day of the edit, January 14, so it does settle January
  // 20 and the next charge moves on a month.
  assert.equal(await next('2027-01-15'), '2027-02-20');
});

test('saving the edit form replaces a bill’s price range only if the user has changed the amount', async () => {
  const { charge, send } = openCharges();
  const { id, amount, frequency, nextCharge: shown } = await charge('Valley Gas');
  // Repeats what the form shows, including the single amount that stands for a range of prices.
  // The service has to recognize that this amount is unchanged, or each save would turn the range
  // into a fixed price.
  const form = { id, frequency, amount: shown.chargeAmount, next_expected_date: shown.chargeDate };
  assert.ok(shown.chargeAmountFluctuates);
  assert.equal(amount, shown.chargeAmount);
  await send('updateSubscription', form);
  // The whole charge is compared, so the lowest and highest amounts must have survived as well as
  // the date.
  assert.deepEqual((await charge('Valley Gas')).nextCharge, shown);

  // A different amount is the user's own price. It replaces the range, so the charge no longer
  // fluctuates, and the new due day is saved in the same request.
  await send('updateSubscription', { ...form, amount: 9000, next_expected_date: '2027-04-02' });
  const { chargeAmount, chargeAmountFluctuates, chargeDate } = (await charge('Valley Gas'))
    .nextCharge;
  assert.deepEqual([chargeAmount, chargeAmountFluctuates, chargeDate], [9000, false, '2027-04-02']);
});

test('a charge without a schedule accepts a frequency only together with the next due day', async () => {
  const { charge, send, refusal, db, sam } = openCharges();
  const { id, _id } = await charge('Spotify');
  // Removes the schedule directly in the table and marks the charge as new, so that the end of the
  // test can show that an edit clears the mark.
  db.exec(
    `UPDATE subscriptions SET frequency = NULL, anchor_date = NULL, is_new = 1 WHERE id = ${_id}`,
  );
  // A frequency alone gives no day to count from. The refusal must also leave nothing half saved,
  // so the frequency is still null afterwards.
  assert.equal(await refusal('updateSubscription', { id, frequency: 12 }), 'VALIDATION_FAILED');
  assert.equal((await charge('Spotify')).frequency, null);
  // The list reaches each way in which `dueDays` counts: whole months for 1 to 12, two days in a
  // month for 24, and steps of 14 and 7 days for 26 and 52. The entered day has to come back
  // unchanged from all of them.
  for (const frequency of [1, 2, 3, 4, 6, 12, 24, 26, 52]) {
    await send('updateSubscription', { id, frequency, next_expected_date: '2027-02-01' });
    const { nextCharge, ...edited } = await charge('Spotify');
    assert.deepEqual([edited.frequency, nextCharge.chargeDate], [frequency, '2027-02-01']);
  }
  const { viewer } = await sam.ask(`{ viewer { subscription(id: "${id}") { isNew } } }`);
  assert.equal(viewer.subscription.isNew, false);
});

test('a charge marked as paid stays listed until the bank shows the payment', async () => {
  const { charge, send, viewer, items, moveTo } = openCharges();
  const input = { subscriptionId: (await charge('Spotify')).id, chargeDate: '2027-01-17' };
  await send('markSubscriptionPaid', input);
  // The same request again must not mark February's charge as paid as well. The next charge is
  // therefore still February 17 below.
  await send('markSubscriptionPaid', input);
  const { upcoming } = await viewer(
    `upcoming: upcomingSubscriptionCharges(isPaydayView: false) { visibleItems { ${ITEM} } }`,
  );
  // The list covers all subscriptions, so it is reduced to this one. The paid charge must appear
  // in it exactly once, with its amount.
  const listed = upcoming.visibleItems.filter(
    (item: Item) => item.subscription.id === input.subscriptionId,
  );
  assert.deepEqual(
    listed.map((item: Item) => [item.chargeDate, item.chargeAmount, item.paymentStatus]),
    [['2027-01-17', 1999, 'paid']],
  );
  assert.equal((await charge('Spotify')).nextCharge.chargeDate, '2027-02-17');

  moveTo('2027-01-25');
  // By January 25 the payment from the bank has arrived. It has to take the place of the user's
  // mark, because counting both would list January's charge twice.
  assert.equal((await items('Spotify', '2027-01-01', '2027-01-31')).length, 1);
});

test('a card payment stays marked as paid when its due day moves or its bank is unlinked', async () => {
  const { charge, send, items, db } = openCharges();
  const card = 'Summit Cash Back Payment';
  const { id: subscriptionId, nextCharge } = await charge(card);
  // The first due day is kept as the fixed point. The checks below compare with it even after the
  // card's own due day has changed.
  const due = nextCharge.chargeDate;
  await send('markSubscriptionPaid', { subscriptionId, chargeDate: due });
  // Around the original due day there must be exactly one entry, paid and still on that day. The
  // next charge must be more than 20 days later, so a shifted due day doesn't appear as a second,
  // unpaid charge of the same month.
  const isStillPaid = async () => {
    const month = await items(card, addDays(due, -10), addDays(due, 10));
    assert.deepEqual(
      month.map(({ chargeDate, paymentStatus }) => [chargeDate, paymentStatus]),
      [[due, 'paid']],
    );
    assert.ok((await charge(card)).nextCharge.chargeDate > addDays(due, 20));
  };
  // Moves the card's due day three days earlier and then one day later than the original, to test
  // a shift in both directions.
  for (const days of [-3, 1]) {
    db.prepare("UPDATE accounts SET payment_due_date = ? WHERE id = 'account_sam_cash_back'").run(
      addDays(due, days),
    );
    // Sends the request again, now with the new due day. The service must not mark a second payment
    // as paid.
    await send('markSubscriptionPaid', { subscriptionId, chargeDate: addDays(due, days) });
    await isStillPaid();
  }
  // Sets the stored anchor two days before the day that was marked. The mark must therefore hold
  // even if the bill's own schedule disagrees with it once the bank is gone.
  db.prepare('UPDATE subscriptions SET anchor_date = ? WHERE custom_name = ?').run(
    addDays(due, -2),
    card,
  );
  await send('unlinkMasterAccount', { id: 'connection_sam_summit' });
  await isStillPaid();
});

test('an overdue bill stays the next charge until the user marks it as paid', async () => {
  const { charge, send, moveTo } = openCharges();
  moveTo('2027-01-18');
  const { id: subscriptionId, nextCharge } = await charge('Piano Lessons');
  // The sample bill is due four days after January 13, so it is one day overdue here. The schedule
  // must not skip to February while January is unpaid.
  assert.equal(nextCharge.chargeDate, '2027-01-17');
  await send('markSubscriptionPaid', { subscriptionId, chargeDate: nextCharge.chargeDate });
  // The user can also pay ahead, by marking charges that are not due yet.
  for (const next of ['2027-02-17', '2027-03-17']) {
    assert.equal((await charge('Piano Lessons')).nextCharge.chargeDate, next);
    // Without a `chargeDate`, the mark goes to the next open charge. The first pass pays February
    // 17, which is why the second one expects March 17.
    await send('markSubscriptionPaid', { subscriptionId });
  }
});

/**
 * Two ways for a bank to disappear, each of which ends on May 24 so that one check fits both. The
 * keys complete the names of the tests below.
 */
const GONE = {
  async hidden({ db, mutate, passTo }) {
    // Reads all account ids before the first change, then hides each account, so no visible
    // account is left that could show a payment.
    const ids = db.prepare('SELECT id FROM accounts').all();
    for (const { id } of ids) await mutate('requestDisableAccount', { accountId: id });
    passTo('2027-05-24');
  },
  // Unlinking Harborview moves the bills to Pinecrest. They stay there when Harborview is linked
  // again, so Pinecrest is the bank that paid them last.
  async unlinked({ link, unlink, passTo }) {
    link('pinecrest');
    await unlink('harborview');
    passTo('2027-04-14');
    link('harborview');
    passTo('2027-05-24');
    await unlink('pinecrest');
  },
} satisfies Record<string, (home: ReturnType<typeof openWithBank>) => Promise<void>>;

for (const [state, happens] of Object.entries(GONE))
  test(`a bill does not become overdue just because the bank that paid it is ${state}`, async () => {
    // Harborview is linked before either case runs, so the bills already exist and have a bank
    // that pays them.
    const home = openWithBank();
    home.link('harborview');
    await happens(home);
    const due = (await home.listed()).map(({ nextCharge }) => nextCharge.chargeDate);
    // Without this check, an empty list would pass the next one, because it would have no overdue
    // bills either.
    assert.ok(due.length > 5);
    // No next charge may lie before the current day. A missing payment says nothing here, as the
    // bank can't show it.
    assert.deepEqual(
      due.filter((day) => day < '2027-05-24'),
      [],
    );
  });

test('each due day of a manual bill is matched with at most one payment of a similar amount and date', async () => {
  const { db, charge, send, items, moveTo } = openCharges();
  const due = '2027-01-16';
  // The bill expects $60.00 on January 16, and Venmo is the name by which its payments are
  // recognized.
  const input = { ...bill, amount: 6000, next_expected_date: due, transactionNames: ['Venmo'] };
  await send('addManualSubscription', input);
  // Stores a payment as the bank would deliver it, without a subscription. Any link to the bill
  // must therefore come from the service's own matching.
  const pay = db.prepare(
    `INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name, type,
       category_id)
     VALUES (?, 'user_sam', ?, ?, ?, 'VENMO', 'Venmo', 'purchase', 'category_transfer')`,
  );
  // January 12 is four days before the due day and lies before the bill was added. An amount of
  // 4700 is about 22 percent below 6000, while 6500 is about 8 percent above and close enough. The
  // payment on January 17 fits too, but the one on the due day itself has already settled this
  // charge.
  for (const [id, day, amount] of [
    ['too early', '2027-01-12', 6000],
    // The user entered the bill on this day, and already knew of this payment. So it does not pay
    // the bill's next charge.
    ['known', TODAY, 6000],
    ['too small', due, 4700],
    ['paid', due, 6500],
    ['another', '2027-01-17', 6000],
  ] as const) {
    pay.run(id, day, day, amount);
  }
  moveTo('2027-01-22');
  const { nextCharge } = await charge(bill.service_name);
  // Only January is settled. The extra payment of January 17 must not count as February's, or the
  // next charge would be in March.
  assert.equal(nextCharge.chargeDate, '2027-02-16');
  // The paid entry shows the 6500 that was really paid instead of the 6000 that was expected.
  assert.deepEqual(
    (await items(bill.service_name, '2027-01-14', '2027-02-01')).map((item) => [
      item.chargeDate,
      item.chargeAmount,
      item.paymentStatus,
    ]),
    [[due, 6500, 'paid']],
  );

  // In March, the user changes the bill's category. A payment from February that the bank delivers
  // later gets the new category, too.
  moveTo('2027-03-10');
  await send('setSubscriptionTransactionCategory', {
    subscriptionNodeId: (await charge(bill.service_name)).id,
    transactionCategoryNodeId: 'category_pets',
  });
  // Two days after the due day of February 16, so it fits that charge although it is stored only
  // in March. It arrives with the transfer category, which the bill's new category must replace.
  pay.run('late', '2027-02-18', '2027-02-18', 6000);
  // Returns the subscription's number and the category, in the order of the SELECT. Reading the
  // row each time shows what the latest request has changed.
  const late = () =>
    Object.values(
      db.prepare("SELECT subscription_id, category_id FROM transactions WHERE id = 'late'").get()!,
    );
  moveTo('2027-03-11');
  // Besides giving the number, this request makes the service process the new day. It must come
  // before `late` is called, or the payment would still have no subscription.
  const { _id: number } = await charge(bill.service_name);
  assert.deepEqual(late(), [number, 'category_pets']);
  // After the user removes the payment, it still fits by name, amount and date. The following
  // day's matching must respect the user's decision and leave it without a subscription.
  await send('removeTransactionsFromSubscription', { transactionNodeIds: ['late'] });
  moveTo('2027-03-12');
  await charge(bill.service_name);
  assert.equal(late()[0], null);
});

test('a payment of a manual bill keeps the category that a rule has set', async () => {
  const { db, send, charge, moveTo } = openCharges();
  const input = { ...bill, amount: 6000, next_expected_date: '2027-01-20' };
  await send('addManualSubscription', { ...input, transactionNames: ['Venmo'] });
  const matchRules = { v1: { transactionNameIs: 'Venmo' } };
  // The rule is saved after the bill, so both the rule and the bill could decide the category of
  // the next Venmo payment.
  await send('saveTransactionRule', { matchRules, transactionCategoryId: 'category_pets' });
  moveTo('2027-02-12');
  const { _id: number } = await charge(bill.service_name);
  // Leaves out the payments up to the day on which the bill was added. Only what was matched
  // afterwards remains.
  const paid = db
    .prepare(
      "SELECT category_id FROM transactions WHERE subscription_id = ? AND date > '2027-01-13'",
    )
    .all(number);
  // The list must have exactly one entry, so this also proves that the January payment was matched
  // at all. Its category is the one from the rule.
  assert.deepEqual(
    paid.map((row) => row['category_id']),
    ['category_pets'],
  );
});

test('if two paychecks arrive on the same day, neither is listed among the bills before payday', async () => {
  const { charge, send, viewer } = openCharges();
  const { id } = await charge('Maple County Schools');
  // Moves this paycheck to January 15, the day of the other one. That day is a Friday, so it isn't
  // moved to a business day.
  await send('updateSubscription', { id, next_expected_date: '2027-01-15' });
  const { upcoming } = await viewer(`upcoming: upcomingSubscriptionCharges(isPaydayView: true) {
    paycheck { chargeDate } itemsBeforePaycheck { ${ITEM} } itemsAfterPaycheck { ${ITEM} } }`);
  // Keeps only the days of income, because both lists also contain ordinary bills.
  const paydays = (list: Item[]) =>
    list.filter(({ subscription }) => subscription.isIncome).map(({ chargeDate }) => chargeDate);
  assert.equal(upcoming.paycheck.chargeDate, '2027-01-15');
  // The second paycheck belongs after payday although it has the same date as the first. Among the
  // bills before payday, it would look like something to pay.
  assert.deepEqual(paydays(upcoming.itemsBeforePaycheck), []);
  assert.equal(paydays(upcoming.itemsAfterPaycheck)[0], '2027-01-15');
});

test('a credit card’s amount due depends on the payment type chosen for that card or for all cards', async () => {
  const { charge, send, viewer } = openCharges('2027-01-26');
  const [HARBORVIEW, SUMMIT] = ['Harborview Rewards Card Payment', 'Summit Cash Back Payment'];
  // Lists the cards that take part in the choice of a payment type, by the names of their
  // payments.
  const enrolled = async () =>
    (
      await viewer('liabilityAccountSubscriptions { edges { node { custom_name } } }')
    ).liabilityAccountSubscriptions.edges.map(
      ({ node }: { node: Item['subscription'] }) => node.custom_name,
    );
  const due = async (name: string) => (await charge(name)).nextCharge.chargeAmount;
  // The card's details are read before any setting changes. They serve as the expected amounts for
  // the rest of the test.
  const { id, liabilityAccount: card, minimumDue } = await charge(HARBORVIEW);

  assert.deepEqual(await enrolled(), []);
  // Until the user chooses something, the full balance of the last statement is due.
  assert.equal(await due(HARBORVIEW), card.liabilityDetails.lastStatementBalanceCents);
  assert.deepEqual(minimumDue, {
    amount: card.liabilityDetails.minimumPaymentAmountCents,
    source: 'statement',
  });
  const other = await charge('Crestline Travel Card Payment');
  // This card has no minimum from a statement, so 15 percent of its current balance is used: a
  // balance of 10000 would give 1500. The source tells the app that the amount is only an
  // estimate.
  assert.deepEqual(other.minimumDue, {
    amount: Math.round(other.liabilityAccount.displayedBalance * 0.15),
    source: 'estimated',
  });
  assert.equal(other.liabilityAccount.liabilityDetails.minimumPaymentAmountCents, null);

  await send('enrollInLiabilityEntitlement', {});
  // The Crestline card stays out of the list, even though its payment exists and has an estimated
  // minimum.
  assert.deepEqual(await enrolled(), [HARBORVIEW, SUMMIT]);
  await send('setSubscriptionLiabilityPreference', {
    subscriptionNodeId: id,
    paymentType: 'FULL_BALANCE',
  });
  // The general choice is made after the one for a single card, so the checks can show that the
  // later request doesn't overwrite the more specific choice.
  await send('setCreditCardPaymentPreference', { paymentType: 'MINIMUM_DUE' });
  // Harborview keeps its own setting, the full current balance. Summit has none, so it follows the
  // general one and only its minimum is due.
  assert.equal(await due(HARBORVIEW), card.displayedBalance);
  assert.equal(await due(SUMMIT), (await charge(SUMMIT)).minimumDue.amount);
});

test('the monthly cost of all bills is a twelfth of their yearly cost', async () => {
  const { list, viewer } = openCharges();
  let year = 0;
  for (const { nextCharge, frequency } of await list(
    'active: true serviceTypes: ["bill", "utility"]',
  )) {
    const { chargeAmountFluctuates, minAmount, maxAmount, chargeAmount } = nextCharge;
    // A price range counts with its middle: 4000 to 6000 twelve times a year adds 60000. A yearly
    // charge of 12000 adds just that, which is 1000 a month.
    year += frequency * (chargeAmountFluctuates ? (minAmount + maxAmount) / 2 : chargeAmount);
  }
  // Only the total is rounded. Rounding each bill's monthly share first could add up to a
  // different number.
  assert.equal((await viewer('monthlyBillsCost')).monthlyBillsCost, Math.round(year / 12));
});

test('a request for charges of type "unknown" also returns charges that the user set to "other"', async () => {
  const { charge, db, send } = openCharges();
  const { id } = await charge('Netflix');
  // The second argument of `charge` narrows the search, so the result tells whether Netflix is
  // among the requested types. By default these are `fee` and `unknown`, and Netflix is neither at
  // first.
  const listed = async (types = '["fee", "unknown"]') =>
    Boolean(await charge('Netflix', `serviceTypes: ${types}`));
  assert.equal(await listed(), false);
  await send('changeSubscriptionCategory', { subscriptionId: id, service_type: 'other' });
  assert.equal(await listed(), true);

  // A charge without any type is listed among subscriptions only if the request asks for that.
  db.exec(`UPDATE subscriptions SET service_type = NULL, custom_service_type = NULL
    WHERE plan_key = 'netflix'`);
  // The text ends in the name of a further argument, so that each call below only has to add its
  // value. Both requests are otherwise the same.
  const beside = '["subscription"], includeUnknownForSubscriptionServiceTypes:';
  assert.deepEqual(
    [await listed(`${beside} false`), await listed(`${beside} true`)],
    [false, true],
  );
});

test('a payment’s related payments are those of the same subscription, not all of the provider’s', async () => {
  const { subscriptions } = await openCharges().viewer(
    `subscriptions(query: "iCloud") { edges { node { transactions { edges { node {
      relatedTransactions { edges { node { id } } } } } } } } }`,
  );
  // The sample has two subscriptions from the same provider. With only one, the test couldn't tell
  // a search by subscription from a search by provider.
  assert.equal(subscriptions.edges.length, 2);
  for (const { node } of subscriptions.edges) {
    const { edges } = node.transactions;
    // The related payments include the payment itself, so their number equals that of the
    // subscription's payments. A search by provider would return those of both subscriptions.
    assert.equal(edges[0].node.relatedTransactions.edges.length, edges.length);
  }
});

test('removing a charge from the list subtracts it from all totals until it is restored', async () => {
  const { charge, send, viewer, sam, items } = openCharges();
  // Reads one total that looks ahead and one for the past December, because removing a charge has
  // to change both.
  const sums = () =>
    viewer(`cost: monthlySubscriptionsCost
      months: monthlyBillsSubscriptionsSpending(gteDate: "2026-12-01", ltDate: "2027-01-01") { subscriptions }`);
  const before = await sums();
  const { id: subscriptionId, transactions } = await charge('Disney+');
  // Asks for the first listed payment directly by its id. It can still be found this way while its
  // subscription is hidden.
  const ownerOfLast = async () =>
    (
      await sam.ask(
        `{ node(id: "${transactions.edges[0].node.id}") { ... on Transaction { subscription { id } } } }`,
      )
    ).node.subscription;

  await send('deleteSubscription', { subscriptionId });
  // Disney+ costs $15.99. It disappears from the monthly cost and also from December's spending,
  // so its past payments no longer count either.
  assert.deepEqual(await sums(), {
    cost: before.cost - 1599,
    months: [{ subscriptions: before.months[0].subscriptions - 1599 }],
  });
  // The payment itself remains but belongs to no subscription, and the charge is listed neither
  // for past nor for coming days.
  assert.deepEqual(
    [await ownerOfLast(), await items('Disney+', '2026-12-01', '2027-02-28')],
    [null, []],
  );

  const { id: subscriptionNodeId } = await charge('Netflix');
  // The third payment is moved, because `ownerOfLast` checks the first one, which has to return to
  // Disney+.
  const transactionNodeIds = [transactions.edges[2].node.id];
  await send('attachTransactionsToSubscription', { transactionNodeIds, subscriptionNodeId });
  // Choosing a type for a removed charge puts it back on the list.
  await send('changeSubscriptionCategory', { subscriptionId, service_type: 'subscription' });
  // The totals are equal to those at the start even though one payment now belongs to Netflix,
  // since that is a subscription too.
  assert.deepEqual([await sums(), await ownerOfLast()], [before, { id: subscriptionId }]);
  // A payment that moved to Netflix stays there, and doesn't return when Netflix is removed.
  const payments = async () => (await charge('Disney+')).transactions.edges.length;
  assert.equal(await payments(), transactions.edges.length - 1);
  await send('deleteSubscription', { subscriptionId: subscriptionNodeId });
  // Both are removed now, so the moved payment has no visible owner. Restoring Disney+ must still
  // not claim it, because the user gave it to Netflix.
  await send('deleteSubscription', { subscriptionId });
  await send('changeSubscriptionCategory', { subscriptionId, service_type: 'subscription' });
  assert.equal(await payments(), transactions.edges.length - 1);
});

test('a charge that is restored to the list includes the payments made while it was removed', async () => {
  const { charge, send, viewer, moveTo } = openCharges();
  for (const [name, later] of [
    ['Lakeside Health', '2027-03-15'],
    ['City Water Utility', '2027-06-15'],
  ] as const) {
    // The state is read just before each removal. Both charges share the same data, so the second
    // one starts on March 15, after the first has been restored.
    const { id: subscriptionId, ...before } = await charge(name);
    await send('deleteSubscription', { subscriptionId });
    moveTo(later);
    const { subscriptions } = await viewer(
      'subscriptions(visible: false) { edges { node { id transactions { edges { node { id } } } } } }',
    );
    const hidden = { id: subscriptionId, transactions: { edges: [] } };
    // Comparing the whole entry shows two things at once: the removed charge can still be
    // requested, and it holds no payments, not even new ones.
    assert.ok(
      subscriptions.edges.some(({ node }: { node: unknown }) => isDeepStrictEqual(node, hidden)),
    );
    await send('changeSubscriptionCategory', { subscriptionId, service_type: 'subscription' });
    const after = await charge(name);
    // Restoring sends the type `subscription`, but the charge must come back with the type that it
    // had before.
    assert.equal(after.service_type, before.service_type);
    // More payments than before means that the earlier ones returned and that those from the time
    // in between were added.
    assert.ok(after.transactions.edges.length > before.transactions.edges.length);
  }
});

test('if a canceled service charges again, the user decides only once whether to cancel it again', async () => {
  const { db, charge, send, refusal, contextOf } = openCharges();
  const { id: subscriptionId } = await charge('Hulu');
  // Puts the cancellation of Hulu into the state in which the user has to decide. The completion
  // day and the refund are filled in so that the checks can show that a new cancellation clears
  // them.
  const ask = () => {
    cancellationControls.ticket(contextOf('sam'), {
      name: 'Hulu',
      status: 'billed_after_confirmed',
      canAbort: false,
    });
    db.exec(`UPDATE cancellation_tickets SET completed_at = '2027-01-02', refund_amount = 700
      WHERE status = 'billed_after_confirmed'`);
  };

  ask();
  const recancel = { subscriptionId, choice: 'recancel' };
  await send('submitBilledAfterConfirmedOption', recancel);
  // Repeating the same choice must succeed without changing anything, as the app may send a
  // request twice.
  await send('submitBilledAfterConfirmedOption', recancel);
  const fresh = { status: 'requested', canAbort: true, completedAt: null, refundAmount: null };
  assert.deepEqual((await charge('Hulu')).cancellationTicket, fresh);
  const resubscribe = { subscriptionId, choice: 'resubscribe' };
  // Once the user has chosen to cancel again, the question is settled and the opposite choice is
  // refused.
  assert.equal(await refusal('submitBilledAfterConfirmedOption', resubscribe), REFUSED);

  // Asks again, because each way to answer needs a ticket that is still waiting for a decision.
  ask();
  // If the user reactivates the subscription and cancels again, the cancellation starts from
  // scratch.
  await send('markSubscriptionActive', { subscriptionId });
  const details = { name: 'Sam', email: 'sam@example.com', terms: true };
  await send('requestCancelV3', { nodeId: subscriptionId, details });
  assert.deepEqual((await charge('Hulu')).cancellationTicket, fresh);

  ask();
  await send('submitBilledAfterConfirmedOption', resubscribe);
  // Here, too, the repeated choice is accepted, although the first request has already deleted the
  // ticket.
  await send('submitBilledAfterConfirmedOption', resubscribe);
  const { active, cancellationTicket } = await charge('Hulu');
  assert.deepEqual([active, cancellationTicket], [true, null]);
});

test('ending a bill stops its negotiation, and reactivating a bill deletes its cancellation', async () => {
  const { charge, send, contextOf } = openCharges();
  const context = contextOf('sam');
  // Removing GEICO from the list (`deleteSubscription`) does not end the bill, so its negotiation
  // continues.
  for (const [name, mutation, goesOn] of [
    ['Verizon Wireless', 'userCancelled', false],
    ['GEICO', 'deleteSubscription', true],
    ['GEICO', 'userCancelled', false],
  ] as const) {
    const { _id } = namedSubscription(contextOf('sam'), name);
    // GEICO comes twice. Its negotiation is still open after the removal from the list, so a new
    // one is started only if needed, and the last row ends the negotiation that survived.
    if (!openNegotiation(context, _id)) negotiationControls.start(context, { name });
    await send(mutation, { subscriptionId: `subscription_${_id}` });
    assert.equal(Boolean(openNegotiation(context, _id)), goesOn, `${name} ${mutation}`);
  }

  // The sample already has a completed cancellation for this one. The status is checked first, so
  // that the null at the end can only come from the reactivation.
  const { id: subscriptionId } = await charge('Peloton App');
  assert.equal((await charge('Peloton App')).cancellationTicket.status, 'cancelled');
  await send('markSubscriptionActive', { subscriptionId });
  assert.equal((await charge('Peloton App')).cancellationTicket, null);
});

test('dismissing a bill’s offer twice in the same place of the app stores only one dismissal', async () => {
  const { charge, send, viewer } = openCharges();
  const [xfinity, geico] = [await charge('Xfinity'), await charge('GEICO')];
  // The last row repeats the first. The others differ from it in either the bill or the place, so
  // they must be stored separately.
  for (const [{ _id: subscriptionId }, placement] of [
    [xfinity, 'inline'],
    [geico, 'inline'],
    [xfinity, 'menu'],
    [xfinity, 'inline'],
  ])
    await send('dismissOffer', {
      serviceOfferId: 'offer_meadow-wireless',
      subscriptionId,
      placement,
    });
  const { dismissedOffers } = await viewer(
    'dismissedOffers { edges { node { subscription_id placement } } }',
  );
  assert.deepEqual(
    dismissedOffers.edges.map(({ node }: { node: object }) => Object.values(node)),
    [
      [xfinity._id, 'menu'],
      [geico._id, 'inline'],
      [xfinity._id, 'inline'],
    ],
  );
});

test('charges that the user identifies as rent get the category “Home & Garden”', async () => {
  const { charge, send, viewer } = openCharges();
  const { id } = await charge('Maple Grove After School');
  // Also checks that there is exactly one question, so the function works only until it has been
  // answered.
  const candidates = async () => {
    const { userInquiries } = await viewer(
      'userInquiries { ... on RentInquiry { details { subscriptions { id } } } }',
    );
    assert.equal(userInquiries.length, 1);
    return userInquiries[0].details.subscriptions.map((row: { id: string }) => row.id);
  };
  const { id: second } = await charge('Northline Auto Loan');
  // The sample offers three charges. Two are known by name, so one must be left over, and `none`
  // catches any unexpected fourth.
  const [removed, ...none] = (await candidates()).filter(
    (one: string) => one !== id && one !== second,
  );
  assert.deepEqual(none, []);
  // The question no longer offers a charge that the user has removed from the list.
  await send('deleteSubscription', { subscriptionId: removed });
  const subscriptionIds = await candidates();
  // The remaining charges keep the order in which the question stores them.
  assert.deepEqual(subscriptionIds, [id, second]);
  await send('submitInquiryResponse', { inquiryId: 'inquiry_sam_rent', subscriptionIds });
  for (const name of ['Maple Grove After School', 'Northline Auto Loan'])
    assert.equal((await charge(name)).transactionCategory.id, 'category_home_housing');
  // The question has been answered, so the API no longer returns it, not even by its id.
  for (const args of ['', '(id: "inquiry_sam_rent")'])
    assert.deepEqual((await viewer(`userInquiries${args} { id }`)).userInquiries, []);
});

test('each partner gets one reminder three days before a payment, unless they have switched it off', async () => {
  const { as, db, mail, moveTo, viewer } = openCharges();
  // Makes Parker a partner of Sam, so a reminder should now go to both addresses.
  db.exec(`INSERT INTO organizations
    VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0)`);
  // Lives through one day and then names everyone who has received a matching email so far. The
  // mail is never emptied, so the same result on a later day means that nothing new was sent.
  const sentBy = async (day: string, words: string) => {
    moveTo(day);
    await viewer('id');
    return mail
      .filter(({ subject }) => subject.includes(words))
      .map(({ to }) => to.split('@')[0])
      .join(' ');
  };
  // The trial ends on January 24. The credit card payment is due on February 2 and March 5.
  assert.equal(await sentBy('2027-01-20', 'trial ends'), '');
  assert.equal(await sentBy('2027-01-21', 'Paramount+ trial ends on January 24'), 'sam partner');
  // Five days before the end of January's last week nothing may be added: the trial is over and
  // was already announced.
  assert.equal(await sentBy('2027-01-29', 'trial ends'), 'sam partner');
  const card = 'Harborview Rewards Card payment is due';
  assert.equal(await sentBy('2027-01-29', card), '');
  assert.equal(await sentBy('2027-01-30', card), 'sam partner');
  // One day before the payment is still close enough for a reminder, but both partners already
  // have one.
  assert.equal(await sentBy('2027-02-01', card), 'sam partner');
  // The Crestline card's bank is disconnected and has delivered only an old statement. So the email
  // about this card names no amount.
  await sentBy('2027-02-23', card);
  // Both partners receive the same text, so a set leaves one copy of each different wording.
  const texts = (name: string) =>
    new Set(mail.filter(({ subject }) => subject.includes(name)).map(({ text }) => text));
  assert.match([...texts(card)][0]!, /^Your \$[\d,.]+ credit card payment is due on February 2\.$/);
  assert.deepEqual(
    [...texts('Crestline Travel Card')],
    ['Your credit card payment is due on February 26.'],
  );

  // Each user changes the setting under their own name, because partners don't share it.
  const wantMail = (user: string, enabled: boolean) =>
    as(user).ask(
      `mutation { updateIndividualNotificationPreference(
        input: { notificationId: "credit_card_alerts", medium: "email", enabled: ${enabled} }) { __typename } }`,
    );
  await wantMail('sam', false);
  await wantMail('partner', false);
  // March 2 is three days before the payment of March 5. Both have switched the emails off, so the
  // list still shows only February's.
  assert.equal(await sentBy('2027-03-02', card), 'sam partner');
  await wantMail('partner', true);
  // The partner's reminder follows one day late, as soon as it is wanted again. Sam's stays off,
  // so only one name is added.
  assert.equal(await sentBy('2027-03-03', card), 'sam partner partner');
});

test('a user who returns after weeks is reminded of upcoming charges, but not of past or paid ones', async () => {
  // The payment is due on February 2. On the day before, it is still open although the usual day
  // for the reminder, January 30, was missed. On the due day itself it has been paid.
  for (const [day, isPaid] of [
    ['2027-02-01', false],
    ['2027-02-02', true],
  ] as const) {
    const { db, mail, moveTo, viewer } = openCharges();
    db.exec(`UPDATE accounts SET custom_name = 'Blue Card' WHERE id = 'account_sam_visa'`);
    moveTo(day);
    // One request has to catch up on all the days since January 13, which include the end of the
    // trial on January 24.
    await viewer('id');
    const subjects = mail.map(({ subject }) => subject);
    assert.ok(!subjects.some((subject) => subject.includes('trial ends')));
    // Here `includes` searches a list, so the complete subject must match, including the card's
    // custom name.
    assert.equal(subjects.includes('Your Blue Card payment is due on February 2'), !isPaid, day);
  }
});

test('the reminder of a card payment has the name that the user gave the payment', async () => {
  const { db, mail, moveTo, charge, send } = openCharges();
  // The card and its payment both get a custom name. The test can thus show which of the two the
  // subject uses.
  db.exec(`UPDATE accounts SET custom_name = 'Blue Card' WHERE id = 'account_sam_visa'`);
  const { id } = await charge('Harborview Rewards Card Payment');
  await send('updateSubscription', { id, service_name: 'Our travel payment' });
  moveTo('2027-01-30');
  // Reading the payment by its new name also makes the service process January 30, three days
  // before the due day.
  await charge('Our travel payment');
  const subjects = mail.map(({ subject }) => subject);
  assert.ok(subjects.includes('Your Our travel payment is due on February 2'), subjects.join());
});

test('a reminder is mailed only once, even if saving that day’s data fails and must be repeated', async () => {
  const { db, mail, moveTo, viewer } = openCharges();
  // Makes each attempt to store a completed day fail, as a full disk would. The trigger is
  // temporary and exists only for this database connection.
  db.exec(`CREATE TEMP TRIGGER full BEFORE INSERT ON lived_days
    BEGIN SELECT RAISE(ABORT, 'disk is full'); END`);
  moveTo('2027-01-21');
  // The failure must reach the caller. January 21 is the day of the trial's reminder, so this
  // attempt has an email to deal with.
  await assert.rejects(viewer('id'), /disk is full/);
  db.exec('DROP TRIGGER full');
  // With the trigger gone, the same day is processed again from the start.
  await viewer('id');
  // Counts the emails of both attempts. Exactly one means that the reminder was neither lost with
  // the failed attempt nor sent again by the second.
  assert.equal(mail.filter(({ subject }) => subject.includes('trial ends')).length, 1);
});
