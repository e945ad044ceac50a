/*
 * Tests which charges are expected, on which day and at what amount, depending on the payments
 * that exist. Most tests insert payments by SQL and then query the same API that clients use, so
 * matching, calendar and totals are checked together. Tests with their own small household start
 * from `openWithRent` or `openTestHousehold`, while the others use the sample bills behind
 * `openCharges` and find them by name. The opening date matters throughout, because a charge that
 * is open today can be too old a few days later.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { CHARGE, ITEM, openCharges, type Item } from './testCharges.ts';

/**
 * Opens a household with one bill of 900 cents, due on the 10th of each month. Each test adds its
 * own payments.
 */
function openWithRent(today: string) {
  const household = openTestHousehold(today);
  const ada = household.addUser('ada');
  const { db } = household;
  // A negative amount marks the charge as income, so `addCharge('Pay', -5000, …)` creates a
  // paycheck. Returns the new row's id, which `pay` accepts as its third argument.
  const addCharge = (name: string, amount: number, anchor: string) =>
    db
      .prepare(
        `INSERT INTO subscriptions (user_id, custom_name, service_type, category_id, amount,
           frequency, anchor_date, is_income, manual)
         VALUES ('user_ada', ?, 'bill', 'category_home_housing', ?, 12, ?, ?, 1)`,
      )
      .run(name, amount, anchor, Number(amount < 0)).lastInsertRowid;
  const rent = addCharge('Rent', 900, '2026-01-10');
  // Assigns the payment to the bill directly, so no matching is involved; pass null to leave it
  // unassigned. The id is the day followed by the amount, so one household cannot hold two
  // payments with the same day and amount.
  const pay = (day: string, amount = 900, charge: typeof rent | null = rent) =>
    db
      .prepare(
        `INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name, type,
           category_id, subscription_id)
         VALUES (:day || :amount, 'user_ada', :day, :day, :amount, 'RENT', 'Rent', 'purchase',
           'category_home_housing', :charge)`,
      )
      .run({ day, amount, charge });
  const viewer = async (fields: string) => (await ada.ask(`{ viewer { ${fields} } }`)).viewer;
  // Drops the year and joins the days, so March 10 becomes "03-10" and an empty list becomes "". A
  // wrong year would go unnoticed here.
  const daysOf = (items: Item[]) => items.map(({ chargeDate }) => chargeDate.slice(5)).join(' ');
  return { ...household, ada, rent, addCharge, pay, viewer, daysOf };
}

const PAYDAY_VIEW = `upcoming: upcomingSubscriptionCharges(isPaydayView: true) {
  paycheck { chargeDate } isPaycheckWithinSevenDays itemsBeforePaycheck { chargeDate } }`;

test('a bill is expected until it is paid or more than a week overdue', async () => {
  // The limit lies between March 17 and 18: seven days after March 10 the bill is still owed,
  // eight days after it is not. A payment of -50 is a refund and leaves the bill open, whereas a
  // payment on March 1, nine days early, settles it.
  const cases: [today: string, payments: [string, number?][], owed: string][] = [
    ['2027-03-05', [], '03-10'],
    ['2027-03-05', [['2027-03-04']], ''],
    ['2027-03-05', [['2027-03-04', -50]], '03-10'],
    ['2027-03-11', [], '03-10'],
    ['2027-03-17', [], '03-10'],
    ['2027-03-18', [], ''],
    ['2027-03-13', [['2027-03-12']], ''],
    ['2027-03-13', [['2027-03-01']], ''],
    ['2027-03-13', [['2027-03-12', -50]], '03-10'],
  ];
  for (const [today, payments, owed] of cases) {
    const { addCharge, pay, viewer, daysOf } = openWithRent(today);
    // The Payday view needs a paycheck to count towards, here the one on the 25th.
    addCharge('Pay', -5000, '2026-01-25');
    pay('2027-02-10');
    for (const payment of payments) pay(...payment);
    const { upcoming, sevenDays, spendLimit } = await viewer(
      `${PAYDAY_VIEW} spendLimit { spendProjection { projectedRecurringCharges { chargeDate } } }
       sevenDays: upcomingSubscriptionCharges(isPaydayView: false) { visibleItems { ${ITEM} } }`,
    );
    // All three lists must agree about rent. The seven-day list is reduced to bills before April,
    // since it may also contain the paycheck and later charges. The dates are compared as text,
    // which works because "2027-03-10" sorts before "2027-04".
    const lists = [
      upcoming.itemsBeforePaycheck,
      sevenDays.visibleItems.filter(
        ({ chargeDate, subscription }: Item) => chargeDate < '2027-04' && !subscription.isIncome,
      ),
      spendLimit.spendProjection.projectedRecurringCharges,
    ];
    assert.deepEqual(lists.map(daysOf), [owed, owed, owed], `${today} ${payments.join()}`);
    // From March 18 on, payday on March 25 is at most seven days away.
    assert.equal(upcoming.isPaycheckWithinSevenDays, today >= '2027-03-18');
  }
});

// The shorter of the two limits applies. For a monthly bill due on February 8, February 1 is seven
// days early and counts, but January 31 does not. Half a week is 3.5 days, so a weekly bill
// accepts February 5 and rejects February 4.
test('a manual bill counts as paid if a payment arrives up to a week or half a period early', async () => {
  // Starts before the earliest due day, January 8, so that each bill is added while its first
  // charge still lies ahead.
  const { db, addUser, moveTo } = openTestHousehold('2027-01-02');
  const ada = addUser('ada');
  // Frequencies are charges per year.
  const [WEEKLY, BIWEEKLY, MONTHLY, YEARLY] = [52, 26, 12, 1];
  const cases: [frequency: number, due: string, payments: string, next: string, payee?: string][] =
    [
      [MONTHLY, '02-08', '02-03', '2027-03-08'],
      [MONTHLY, '02-08', '02-01', '2027-03-08'],
      [MONTHLY, '02-08', '01-31', '2027-02-08'],
      [YEARLY, '02-08', '02-01', '2028-02-08'],
      [WEEKLY, '02-08', '02-05', '2027-02-15'],
      [WEEKLY, '02-08', '02-04', '2027-02-08'],
      [BIWEEKLY, '02-08', '02-01', '2027-02-22'],
      // The first payment is late, and the second one early.
      [MONTHLY, '01-08', '01-15 02-01', '2027-03-08'],
      [BIWEEKLY, '01-25', '01-25 02-01', '2027-02-22'],
      // A payment of another amount counts only near the due day.
      [MONTHLY, '02-08', '02-05=800', '2027-03-08'],
      [MONTHLY, '02-08', '02-04=800', '2027-02-08'],
      // Two bills with the same payee, of which only the one that is due first is paid.
      [MONTHLY, '02-13', '02-08', '2027-02-13', 'Gym'],
      [MONTHLY, '02-08', '', '2027-03-08', 'Gym'],
    ];
  const bills: number[] = [];
  // Each bill gets its own payee, so a payment can match no other bill. The two "Gym" bills share
  // one on purpose: the payment on February 8 is listed with the bill due on the 13th, but pays
  // the one due on the 8th.
  for (const [index, [frequency, due, payments, , payee = `Bill ${index}`]] of cases.entries()) {
    const input = { service_name: payee, amount: 900, frequency };
    const { bill } = await ada.ask(
      `mutation ($input: AddManualSubscriptionInput!) {
        bill: addManualSubscription(input: $input) { subscription { _id } } }`,
      { input: { ...input, next_expected_date: `2027-${due}` } },
    );
    bills.push(bill.subscription._id);
    // Splitting an empty string yields one empty entry, which the filter removes. Otherwise, a
    // bill without payments would get one with an invalid date.
    for (const payment of payments.split(' ').filter(Boolean)) {
      // "02-05=800" means 800 cents on February 5. Without "=", the payment equals the bill's 900
      // cents.
      const [day, cents = '900'] = payment.split('=');
      // Leaves `subscription_id` unset, so that the service has to find the matching bill itself.
      db.prepare(
        `INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name, type,
           category_id) VALUES (?1 || ?2, 'user_ada', ?2, ?2, ?3, ?1, ?1, 'purchase', 'category_other')`,
      ).run(payee, `2027-${day}`, Number(cents));
    }
  }
  // On February 10, an unpaid bill from February 8 is only two days overdue and still shows that
  // day. A later date would hide the difference between paid and unpaid.
  moveTo('2027-02-10');
  for (const [index, [, due, payments, next]] of cases.entries()) {
    const { viewer } = await ada.ask(
      `{ viewer { subscription(subscriptionId: ${bills[index]}) { nextCharge { chargeDate } } } }`,
    );
    assert.equal(viewer.subscription.nextCharge.chargeDate, next, `due ${due}, paid ${payments}`);
  }
});

test('one part of a split purchase can pay a bill', async () => {
  const { ada, db, rent, pay, viewer } = openWithRent('2027-03-05');
  pay('2027-02-10');
  pay('2027-03-04', 1000, null);
  // The amount identifies the purchase, because the other payment is 900.
  const whole = db.prepare('SELECT id FROM transactions WHERE amount = 1000').get()!['id'];
  const { splitTransaction } = await ada.ask(`mutation { splitTransaction(input: {
    transactionNodeId: "${String(whole)}", splits: [{ amount: 900 }, { amount: 100 }]
  }) { transaction { splitTransactions { id } } } }`);
  const nextDay = async () =>
    (await viewer(`subscription(subscriptionId: ${rent}) { nextCharge { chargeDate } }`))
      .subscription.nextCharge.chargeDate;
  // Splitting alone pays nothing, although one part equals the rent. The part has to be assigned
  // to the bill first.
  assert.equal(await nextDay(), '2027-03-10');
  await ada.ask(`mutation { attachTransactionsToSubscription(input: {
    transactionNodeIds: ["${splitTransaction.transaction.splitTransactions[0].id}"],
    subscriptionNodeId: "subscription_${rent}"
  }) { __typename } }`);
  assert.equal(await nextDay(), '2027-04-10');
});

test('a bill marked as paid appears only once when the bank shows its payment late or early', async () => {
  const { ada, db, rent, pay, viewer, daysOf, moveTo } = openWithRent('2027-03-09');
  pay('2027-02-10');
  await ada.ask(`mutation { markSubscriptionPaid(
    input: { subscriptionId: "subscription_${rent}", chargeDate: "2027-03-10" }) { __typename } }`);
  moveTo('2027-03-20');
  // The end day varies, so that the test can tell on which day the charge is listed.
  const until = async (day: string) =>
    daysOf(
      (
        await viewer(
          `all: subscriptionCalendarItems(startDate: "2027-03-01", endDate: "${day}") { chargeDate }`,
        )
      ).all,
    );
  // Without a payment from the bank, the marked charge stays on its due day.
  assert.equal(await until('2027-03-31'), '03-10');
  pay('2027-03-15');
  // The payment of March 15 takes the place of the marked charge. If the range ends on March 10,
  // the list is empty, so the mark is not shown in addition.
  assert.deepEqual([await until('2027-03-31'), await until('2027-03-10')], ['03-15', '']);
  // The same must hold for a payment that arrives six days before the due day.
  db.prepare("UPDATE transactions SET date = '2027-03-04' WHERE date = '2027-03-15'").run();
  assert.equal(await until('2027-03-31'), '03-04');
});

test('the bills before payday include those due on payday itself, even if it is over a month away', async () => {
  // The paycheck for Sunday, August 1 arrived early, on Friday, July 30. So the next payday is
  // September 1.
  const { addCharge, pay, viewer, daysOf } = openWithRent('2027-07-30');
  // The inner call runs first and creates the paycheck, whose id then receives the early payment
  // of July 30.
  pay('2027-07-30', -5000, addCharge('Pay', -5000, '2026-01-01'));
  addCharge('Loan', 300, '2026-01-01');
  const { upcoming } = await viewer(PAYDAY_VIEW);
  assert.equal(upcoming.paycheck.chargeDate, '2027-09-01');
  // The loan is due on August 1 and again on payday, September 1, with rent on August 10 between
  // them. The next rent, on September 10, is after payday.
  assert.equal(daysOf(upcoming.itemsBeforePaycheck), '08-01 08-10 09-01');
});

test('the Payday view lists only the charges that change the total of the user’s checking accounts', async () => {
  const { db, viewer } = openCharges();
  const names = async (isPaydayView: boolean): Promise<string[]> =>
    (
      await viewer(
        `it: upcomingSubscriptionCharges(isPaydayView: ${isPaydayView}) { visibleItems { ${ITEM} } }`,
      )
    ).it.visibleItems.map((item: Item) => item.subscription.custom_name);
  const [all, fromChecking] = [await names(false), await names(true)];
  assert.deepEqual([all.includes('Netflix'), fromChecking.includes('Netflix')], [true, false]);
  assert.ok(fromChecking.includes('City Water Utility'));

  // A transfer to another checking account does not change the total of the checking accounts. So
  // only the transfer to savings is listed.
  const [within, out] = ['Transfer to Everyday Checking', 'Transfer to Savings'];
  const listsTransfers = async () => {
    const listed = await names(true);
    return [listed.includes(within), listed.includes(out)];
  };
  assert.deepEqual(await listsTransfers(), [false, true]);
  // Switches the receiving checking account off or on.
  const hideReceiver = (enabled: number) =>
    db.prepare("UPDATE accounts SET enabled = ? WHERE id = 'account_sam_checking'").run(enabled);
  hideReceiver(0);
  // Once the receiver is disabled, the transfer counts as money that leaves checking, so it is
  // listed.
  assert.equal((await listsTransfers())[0], true);
  // Enables the account again, so that the loop below starts from the original state.
  hideReceiver(1);

  // The statements add up: the accounts are still disabled when the bills lose their account. Both
  // states must give the same list.
  for (const loss of [
    'UPDATE accounts SET enabled = 0',
    'UPDATE subscriptions SET account_id = NULL',
  ]) {
    db.exec(loss);
    assert.deepEqual(
      new Set(await names(true)),
      new Set(['Piano Lessons', 'Paramount+', 'Maple County Schools', 'Lakeside Health']),
      loss,
    );
  }
});

test('the Payday view omits transfers between checking accounts, even if one bank is disconnected', async () => {
  const { db, moveTo, viewer } = openCharges();
  db.exec(
    "UPDATE master_accounts SET status = 'disconnected' WHERE id = 'connection_sam_harborview'",
  );
  // Moves the clock only after the bank is disconnected, so the later day is reached in that
  // state.
  moveTo('2027-02-10');
  const { it } = await viewer(
    `it: upcomingSubscriptionCharges(isPaydayView: true) { visibleItems { ${ITEM} } }`,
  );
  const names = it.visibleItems.map((item: Item) => item.subscription.custom_name);
  assert.ok(!names.includes('Transfer to Everyday Checking'));
});

// Covers the first day of a month, the last day of a long month and a leap day, where month
// arithmetic easily slips.
for (const today of ['2027-08-01', '2027-01-31', '2028-02-29']) {
  test(`on ${today}, all sample users have upcoming charges and none that is overdue`, async () => {
    const { as } = openTestHousehold(today);
    for (const name of ['sam', 'limits', 'payday']) {
      const { viewer } = await as(name).ask(`{ viewer { ${PAYDAY_VIEW}
        subscriptions(active: true) { edges { node { ${CHARGE} } } } } }`);
      // Combines the bills before payday with the next charge of each active bill. Bills without a
      // frequency are left out.
      const days: string[] = [
        ...viewer.upcoming.itemsBeforePaycheck,
        ...viewer.subscriptions.edges
          .filter(({ node }: { node: { frequency: number | null } }) => node.frequency)
          .map(({ node }: { node: { nextCharge: Item } }) => node.nextCharge),
      ].map(({ chargeDate }) => chargeDate);
      // The length check is needed because `every` is true for an empty list. ISO days sort as
      // text in date order.
      assert.ok(days.length > 0 && days.every((day) => day >= today), `${name} ${days.join()}`);
    }
  });
}

test('a varying bill is expected at the average of its last three payments, without refunds', async () => {
  const { db, rent, pay, viewer } = openWithRent('2027-03-05');
  db.prepare('UPDATE subscriptions SET fluctuates = 1 WHERE id = ?').run(rent);
  // This is the fourth-latest payment, so it must not enter the average, but it still sets the
  // maximum.
  pay('2026-11-10', 9000);
  pay('2026-12-10', 100);
  pay('2027-01-10', 200);
  pay('2027-02-10', 602);
  pay('2027-02-11', -50);
  const { subscription } = await viewer(
    `subscription(subscriptionId: ${rent}) {
      lastTransaction { amount } nextCharge { chargeAmount minAmount maxAmount } }`,
  );
  // The average is (100 + 200 + 602) / 3 = 300.67, rounded to 301. The refund of February 11 is
  // newer than the payment of 602, yet it is neither the last transaction nor the minimum.
  assert.deepEqual(subscription, {
    lastTransaction: { amount: 602 },
    nextCharge: { chargeAmount: 301, minAmount: 100, maxAmount: 9000 },
  });
});

test('the monthly total of bills counts the parts of a split payment, except ignored ones', async () => {
  const { ada, db, pay, viewer } = openWithRent('2027-03-05');
  pay('2027-02-10');
  // Only one transaction exists at this point, so the query needs no further condition.
  const { id } = db.prepare("SELECT id FROM transactions WHERE user_id = 'user_ada'").get()!;
  const splits = [{ amount: 600 }, { amount: 300, ignoredFrom: 'everything' }];
  await ada.ask(
    'mutation ($input: SplitTransactionInput!) { splitTransaction(input: $input) { __typename } }',
    { input: { transactionNodeId: id, splits } },
  );
  // The end date is exclusive: a range up to February 11 contains the payment of the 10th, and one
  // up to February 10 does not. Of the 900 cents, the ignored 300 are left out.
  assert.deepEqual(
    await viewer(`
      month: monthlyBillsSubscriptionsSpending(gteDate: "2027-02-01", ltDate: "2027-03-01") { bills }
      so_far: monthlyBillsSubscriptionsSpending(gteDate: "2027-02-01", ltDate: "2027-02-11") { bills }
      before: monthlyBillsSubscriptionsSpending(gteDate: "2027-02-01", ltDate: "2027-02-10") { bills }`),
    { month: [{ bills: 600 }], so_far: [{ bills: 600 }], before: [{ bills: 0 }] },
  );
});

test('a paycheck is still income after the user edits its amount', async () => {
  const { charge, send } = openCharges();
  const { id } = await charge('Maple County Schools');
  // The amount is entered as positive. `editSubscription` gives it the negative sign of income.
  await send('updateSubscription', { id, amount: 123_456 });
  assert.equal((await charge('Maple County Schools')).nextCharge.chargeAmount, -123_456);
});

test('after the statement is paid, the next card payment is expected to be the current balance', async () => {
  const { nextCharge, liabilityAccount: card } = await openCharges('2027-02-04').charge(
    'Harborview Rewards Card Payment',
  );
  // Makes sure that the two balances differ. Otherwise, the next assertion would also pass with
  // the statement balance.
  assert.notEqual(card.displayedBalance, card.liabilityDetails.lastStatementBalanceCents);
  assert.equal(nextCharge.chargeAmount, card.displayedBalance);
});

test('a card payment made today is not expected again today, even while the card is disconnected', async () => {
  const { charge } = openCharges('2027-02-26');
  const { nextCharge } = await charge('Crestline Travel Card Payment');
  // If today's payment were overlooked, the next charge would still be February 26.
  assert.equal(nextCharge.chargeDate, '2027-03-26');
});

test('a credit card payment before the due day is deducted from the amount that is due', async () => {
  const { db, charge, send } = openCharges('2027-01-26');
  const NAME = 'Harborview Rewards Card Payment';
  const { id: subscriptionId, nextCharge: due, transactions } = await charge(NAME);
  // The card's bank sets the due day, so it stays the same when the bill is canceled and
  // reactivated.
  await send('userCancelled', { subscriptionId });
  await send('markSubscriptionActive', { subscriptionId });
  // Compares the whole charge, so the amount must survive the cancellation as well as the day.
  assert.deepEqual((await charge(NAME)).nextCharge, due);
  // Rewrites one existing payment, so a second call replaces the first amount instead of adding to
  // it.
  const pay = (amount: number) =>
    db
      .prepare("UPDATE transactions SET date = '2027-01-20', amount = ? WHERE id = ?")
      .run(amount, transactions.edges[0].node.id);
  pay(1000);
  // The card's account lists the same payment as money received. That entry must count neither as a
  // second payment nor as a refund.
  db.prepare("UPDATE transactions SET date = '2027-01-21', amount = -1000 WHERE id = ?").run(
    transactions.edges[1].node.id,
  );
  const { chargeDate, chargeAmount } = (await charge(NAME)).nextCharge;
  assert.deepEqual([chargeDate, chargeAmount], [due.chargeDate, due.chargeAmount - 1000]);
  // The payment now covers the full amount, so this due day is settled and the next one follows
  // after March 1.
  pay(due.chargeAmount);
  assert.ok((await charge(NAME)).nextCharge.chargeDate > '2027-03-01');
});
