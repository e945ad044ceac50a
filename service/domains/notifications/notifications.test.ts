/*
 * Checks the notification feed, the to-do cards, the number on the bell icon and the emails
 * against a test household with a movable clock. Most tests change rows directly in the database,
 * move the clock, and then send a query or open a context before they look at the result. Feed
 * lists come newest first, so a test finds new events by cutting the earlier number of events off
 * the end. Emails collect in one `mail` array for the whole test, and amounts are in cents.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { change } from '../../support/change.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { insertTicket } from '../billNegotiation/tickets.ts';
import cancellationControls from '../cancellation/controls.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { markPaid } from '../recurring/changes.ts';
import { namedSubscription } from '../recurring/namedSubscription.ts';

/**
 * Asks for the badge, the cards and the feed in one request, so that the total can be compared
 * with lists read at the same moment. Only two kinds of card ask for `details`, so it is undefined
 * on the others.
 */
const STATE = `{ viewer {
  badgeItems { total accounts { __typename } cancellationTickets { subscription { id } }
    negotiationTickets { __typename subscription { custom_name } } }
  todoCards { __typename id
    ... on CategorizeTransactionCard { details { transaction { id } } }
    ... on MonthlySpendReviewCard { details { amountSpentCents amountEarnedCents } } }
  notificationFeedEvents { edges { node { id is_read timestamp data transaction { amount } } } } } }`;
/**
 * Fetches ids and the cursor only, so comparing two results compares which notifications a page
 * holds and in what order.
 */
const PAGE = `query ($after: String) { viewer { notificationFeedEvents(first: 20, after: $after) {
  edges { node { id } } pageInfo { endCursor } } } }`;
/**
 * The mutation's name is put into the text because a GraphQL variable cannot stand for a field
 * name. Snoozing and dismissing take the same input, so one builder serves both.
 */
const putAside = (name: string) =>
  `mutation ($id: ID!) { ${name}(input: { todoCardNodeId: $id }) { clientMutationId } }`;

/**
 * Lists what the tests read, not what each event holds. Which fields of `data` have a value
 * depends on the kind: a broken connection, for example, has no amount.
 */
interface FeedEvent {
  id: string;
  is_read: boolean;
  timestamp: string;
  data: { kind: string; name: string; amount: number; previousAmount: number; dueDate?: string };
  transaction: { amount: number } | null;
}

function start(today = '2027-03-16') {
  const household = openTestHousehold(today);
  const sam = household.as('sam');
  // Sends a new request on each call. The result is a snapshot, so a test must call this again
  // after it moves the clock or changes a row.
  const read = async () => {
    const { badgeItems, todoCards, notificationFeedEvents } = (await sam.ask(STATE)).viewer;
    const events: FeedEvent[] = notificationFeedEvents.edges.map(
      ({ node }: { node: FeedEvent }) => node,
    );
    // Matches the start of the type name, so `Monthly` finds `MonthlySpendReviewCard`. Gives the
    // first match, or undefined if no such card is open.
    const card = (kind: string) =>
      todoCards.find(({ __typename }: { __typename: string }) => __typename.startsWith(kind));
    return { ...badgeItems, todoCards, events, card };
  };
  return { ...household, sam, read };
}

// These are the first day of a month, the last day of a 31-day month and a leap day, where finding
// the previous month is most likely to go wrong.
for (const today of ['2027-03-01', '2027-03-31', '2028-02-29']) {
  test(`on ${today}, the bell icon counts broken bank connections, to-do cards and unread notifications`, async () => {
    const { read, sam } = start(today);
    const { total, accounts, todoCards, events, card } = await read();
    const unread = events.filter(({ is_read }: FeedEvent) => !is_read).length;
    assert.deepEqual(accounts, [{ __typename: 'MasterAccount' }]);
    // The set counts each kind of card once, however many cards of that kind are open.
    assert.equal(
      new Set(todoCards.map(({ __typename }: { __typename: string }) => __typename)).size,
      5,
    );
    // Makes sure that the feed holds both read and unread events. Without unread ones, the checks
    // of the total below would prove little.
    assert.ok(events.length > 40 && unread > 0 && unread < 20, `${unread} of ${events.length}`);
    // The 1 is the broken connection found above. With five cards and eight unread events, the
    // total would be 14. Any waiting ticket would break this sum, so the household must start
    // without one.
    assert.equal(total, 1 + todoCards.length + unread);

    const times = events.map(({ timestamp }: FeedEvent) => timestamp);
    // Compares only the timestamps, so events with the same timestamp may come in either order.
    assert.deepEqual(times, times.toSorted().toReversed());
    for (const { data, transaction } of events as FeedEvent[]) {
      if (transaction) assert.equal(data.amount, transaction.amount);
    }
    // At least one event must report a price that rose from $15.49.
    assert.ok(
      events.some(({ data }: FeedEvent) => data.previousAmount === 1549 && data.amount > 1549),
    );

    // The range includes its first day and excludes its last. For 2027-03-31 it runs from
    // 2027-02-01 up to, but not including, 2027-03-01.
    const period = `gteDate: "${addMonths(startOfMonth(today), -1)}", ltDate: "${startOfMonth(today)}"`;
    const { viewer } = await sam.ask(
      `{ viewer { amountSpent: transactionAmountSum(${period}, type: spent) amountEarned(${period}) } }`,
    );
    assert.deepEqual(card('Monthly').details, {
      amountSpentCents: viewer.amountSpent,
      amountEarnedCents: viewer.amountEarned,
    });

    // Reading the feed must take away exactly the unread events and leave the cards and the broken
    // connection in the total.
    await sam.ask('mutation { markNotificationFeedEventsRead(input: {}) { clientMutationId } }');
    assert.equal((await read()).total, total - unread);
  });
}

test('a notification about a bank fee offers to ask for a refund only while the bank may still grant one', async () => {
  const { sam } = start();
  const { viewer } = await sam.ask(`{ viewer {
    notificationFeedEvents { edges { node { data transaction { id } } } }
    refundableTransactions { edges { node { id } } } } }`);
  const refundable = viewer.refundableTransactions.edges.map(
    ({ node }: { node: { id: string } }) => node.id,
  );
  // Pairs the flag on each bank fee with whether the separate list of refundable transactions
  // contains that fee. Other kinds give an empty array, which `flatMap` drops.
  const offers = viewer.notificationFeedEvents.edges.flatMap(
    ({ node }: { node: { data: Record<string, unknown>; transaction: { id: string } } }) =>
      node.data['kind'] === 'bank_fee'
        ? [[node.data['isRefundable'], refundable.includes(node.transaction.id)]]
        : [],
  );
  // The pairs become strings because a set compares arrays by identity. Both outcomes must occur,
  // and a single disagreement, such as `true,false`, would add a third member and fail.
  assert.deepEqual(new Set(offers.map(String)), new Set(['true,true', 'false,false']));
});

test('a to-do card disappears when done or dismissed, and for three days when snoozed', async () => {
  const { read, sam, db, moveTo } = start();
  const { card, total } = await read();
  // Gives the purchase a category directly in the database, so its card has to disappear without
  // being dismissed.
  db.prepare('UPDATE transactions SET category_id = ? WHERE id = ?').run(
    categoryId('groceries'),
    card('Categorize').details.transaction.id,
  );
  // Each card is put aside twice, to show that a repeated request neither fails nor lowers the
  // total again.
  for (let times = 0; times < 2; times += 1) {
    await sam.ask(putAside('snoozeTodoCard'), card('Generic'));
    await sam.ask(putAside('dismissTodoCard'), card('Monthly'));
  }
  // The three are the categorized purchase, the snoozed card and the dismissed card.
  assert.equal((await read()).total, total - 3);
  // A card about a cleared check must go when its transaction no longer exists, which makes four.
  db.exec(`DELETE FROM transactions
    WHERE id IN (SELECT subject FROM todo_cards WHERE type = 'check_cleared')`);
  assert.equal((await read()).total, total - 4);

  // Turns Sam's latest visible transaction into a pending check that posts on April 1, after both
  // days that are read below. SQLite uses only the first row of the inner query, so the sort order
  // picks the transaction.
  const check = db
    .prepare(
      `UPDATE transactions SET type = 'check', pending = 1, posted_date = '2027-04-01'
       WHERE id = (SELECT id FROM transactions WHERE user_id = 'user_sam' AND hidden = 0
         ORDER BY date DESC, sequence DESC) RETURNING id`,
    )
    .get()!;
  // Two days after the snooze on March 16, the card must still be hidden.
  moveTo('2027-03-18');
  assert.equal((await read()).card('Generic'), undefined);
  // No to-do card may say that a check has cleared while the check is still pending.
  assert.equal(
    db.prepare('SELECT 1 FROM todo_cards WHERE subject = ?').get(check['id']!),
    undefined,
  );
  // The three days are over, so the same card returns with its old id. The dismissed card stays
  // away.
  moveTo('2027-03-19');
  const later = await read();
  assert.deepEqual([later.card('Generic'), later.card('Monthly')], [card('Generic'), undefined]);
});

test('the app asks about only one uncategorized purchase a week', async () => {
  const { read, sam, db, moveTo } = start();
  const first = (await read()).card('Categorize');
  const asked = [];
  for (const day of ['2027-03-22', '2027-03-23', '2027-03-24', '2027-03-29', '2027-03-30']) {
    // Takes the category away from the newest purchase before each move, so that there is
    // something to ask about. A day without a new card is then due to the weekly limit.
    db.exec(`UPDATE transactions SET category_id = '${categoryId('other')}' WHERE sequence =
      (SELECT max(sequence) FROM transactions WHERE type = 'purchase' AND user_id = 'user_sam')`);
    moveTo(day);
    const card = (await read()).card('Categorize');
    // The first card is never put aside here, so it may still be open. Its id tells it apart from
    // a new one.
    if (!card || card.id === first.id) continue;
    asked.push(day);
    await sam.ask(putAside('dismissTodoCard'), card);
    // Dismissing a card must not bring up the next purchase on the same day.
    assert.equal((await read()).card('Categorize'), undefined);
  }
  // March 23 is seven days after the first card of March 16, and March 30 is seven days after
  // that. March 22 and 29 are one day too early.
  assert.deepEqual(asked, ['2027-03-23', '2027-03-30']);
});

test('the next page of the notification list stays the same when new notifications arrive', async () => {
  const { read, sam, db, moveTo } = start();
  const page = async (after?: string) =>
    (await sam.ask(PAGE, { after })).viewer.notificationFeedEvents;
  // The cursor is taken before anything new arrives and is used again, unchanged, at the end.
  const { endCursor } = (await page()).pageInfo;
  const [before, second] = [await read(), await page(endCursor)];
  // Puts each alert one cent above the current balance, so that a later rise crosses it and adds a
  // balance alert to the feed.
  db.exec(`UPDATE balance_alerts SET direction = 'above',
    amount = (SELECT balance FROM accounts WHERE id = account_id) + 1`);

  moveTo(addDays('2027-03-16', 45));
  const { events } = await read();
  const kinds = events.slice(0, -before.events.length).map(({ data }: FeedEvent) => data.kind);
  // Proves that new events of several kinds did arrive. Otherwise an unchanged second page would
  // mean nothing.
  for (const kind of ['bill_due', 'bank_fee', 'balance_alert'])
    assert.ok(kinds.includes(kind), kind);
  // The connection was already broken at the start, and one break must not be announced again as
  // time passes.
  assert.ok(!kinds.includes('connection_broken'));
  assert.deepEqual(await page(endCursor), second);
});

for (const email of [true, false]) {
  test(`a balance alert is emailed to each partner${email ? '' : ', but not to a user who switched it off'}`, async () => {
    const { read, sam, db, moveTo, mail, contextOf } = start();
    const before = (await read()).events.length;
    // Sets the alerts to be crossed by a rise, gives their accounts a name that the subjects can
    // be searched for, and links a partner to Sam. Only Sam's preference is changed below, so the
    // partner must get the emails in both runs.
    db.exec(`UPDATE balance_alerts SET direction = 'above',
        amount = (SELECT balance FROM accounts WHERE id = account_id) + 1;
      UPDATE accounts SET custom_name = 'Bills' WHERE id IN (SELECT account_id FROM balance_alerts);
      INSERT INTO organizations
        VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0)`);
    await sam.ask(
      `mutation ($enabled: Boolean!) { updateIndividualNotificationPreference(
        input: { notificationId: "low_balance", medium: "email", enabled: $enabled }) { __typename } }`,
      { enabled: email },
    );
    // Goes one day at a time because `mailEvents` leaves out balance alerts more than
    // `LOOK_BACK_DAYS` old. After a single jump to April 30, the earlier crossings would be in the
    // feed without an email. ISO dates sort as text, so `<=` works on them.
    for (let day = '2027-03-17'; day <= '2027-04-30'; day = addDays(day, 1)) {
      moveTo(day);
      contextOf('sam');
    }
    const events: FeedEvent[] = (await read()).events;
    const crossed = events.slice(0, -before).filter(({ data }) => data.kind === 'balance_alert');
    assert.ok(crossed.length > 0);
    const told = mail.filter(({ subject }) => subject.startsWith('Bills went above '));
    const people = email ? ['sam@example.com', 'partner@example.com'] : ['partner@example.com'];
    // Expects one email per person for each crossing, with Sam first. Two crossings with email
    // switched on give Sam, partner, Sam, partner.
    assert.deepEqual(
      told.map(({ to }) => to),
      crossed.flatMap(() => people),
    );
  });
}

test('one email lists all bills that are due soon, without those whose due day has passed', async () => {
  const { contextOf, moveTo, mail, db } = start();
  db.exec(`UPDATE balance_alerts SET direction = 'above',
    amount = (SELECT balance FROM accounts WHERE id = account_id) + 1`);
  for (let day = '2027-03-17'; day <= '2027-03-25'; day = addDays(day, 1)) {
    moveTo(day);
    contextOf('sam');
  }
  // The ending fits both the subject for one bill and the one for several. Card payments have
  // subjects that end in a date, so they are not picked up.
  const ofBills = mail.filter(({ subject }) => subject.endsWith(' due soon'));
  // The credit card payment and the free trial are missing here, because each has a separate email.
  assert.deepEqual(
    ofBills.map(({ subject, text }) => [subject, text]),
    [
      ['2 bills are due soon', 'Xfinity: $89.99 on March 20.\nPiano Lessons: $120.00 on March 20.'],
      ['Edwell Student Loans is due soon', 'Edwell Student Loans: $286.41 on March 22.'],
      ['Valley Gas is due soon', 'Valley Gas: about $149.36 on March 25.'],
      ['City Water Utility is due soon', 'City Water Utility: about $53.83 on March 28.'],
    ],
  );
  // After the service has been off for weeks, one email lists the bills that are due soon. Bills
  // whose due day has passed in the meantime are left out.
  for (const [day, texts] of [
    ['2027-05-21', ['Edwell Student Loans: $286.41 on May 22.']],
    [
      '2027-06-19',
      [
        'Xfinity: $89.99 on June 20.\nPiano Lessons: $120.00 on June 20.\nEdwell Student Loans: $286.41 on June 22.',
      ],
    ],
  ] as const) {
    // Remembers how many emails exist, so that the slice holds just those sent after this jump. On
    // May 21, the bills due on May 20 have passed and only the loan due on May 22 is left. No
    // other email may be sent in the jump either.
    const sent = mail.length;
    moveTo(day);
    contextOf('sam');
    assert.deepEqual(
      mail.slice(sent).map(({ text }) => text),
      texts,
    );
  }
});

test('a user is notified again when a balance is low or a bank disconnects for the second time', async () => {
  const { read, db, contextOf, moveTo, mail } = start();
  // Joins each event into one line of text, in which a missing amount becomes an empty end, as in
  // `connection_broken,Crestline Bank,`. The pattern keeps balance alerts only at -7 cents, the
  // value that `overdraw` writes.
  const told = async () =>
    (await read()).events
      .map(({ data }: FeedEvent) => [data.kind, data.name, data.amount].join())
      .filter((text: string) => /_finished,Hulu|^connection|^balance_alert.*,-7$/.test(text));
  // Writes -$0.07 for the given day and $5,000.00 for the day before and any later days already
  // stored. The balance thus falls below the alert once and recovers, which lets the next round
  // cross it again.
  const overdraw = (day: string) =>
    db
      .prepare(
        `UPDATE account_balances SET balance = iif(date = ?1, -7, 500000) WHERE date >= date(?1, '-1 day')
           AND account_id IN (SELECT account_id FROM balance_alerts)`,
      )
      .run(day);
  const before = await told();
  for (const [index, day] of ['2027-03-17', '2027-03-25'].entries()) {
    moveTo(day);
    const sam = contextOf('sam');
    cancellationControls.ticket(sam, { name: 'Hulu', status: 'cancelled' });
    // The saving is 1200 in the first round and 1201 in the second, so the two negotiation events
    // can be told apart.
    insertTicket(sam, namedSubscription(sam, 'Hulu')._id, {
      is_active: 0,
      status: 'lowered',
      ended_on: day,
      yearly_saving: 1200 + index,
    });
    // The status stays `requires_attention` in both rounds. Only the newer fetch time tells the
    // second break from the first.
    db.prepare(
      `UPDATE master_accounts SET last_fetch = ? WHERE meta_status = 'requires_attention'`,
    ).run(`${day}T12:00:00.000Z`);
    overdraw(day);
    moveTo(addDays(day, 1));
    // Each round adds four events, so the first cuts off the earlier ones and the second cuts off
    // four more. If there were none before, the end would be 0 and the slice empty, so `||
    // undefined` keeps the whole list. Sorting leaves the order within a round untested.
    assert.deepEqual((await told()).slice(0, -before.length - 4 * index || undefined).toSorted(), [
      'balance_alert,Everyday Checking,-7',
      'connection_broken,Crestline Bank,',
      `negotiation_finished,Hulu,${1200 + index}`,
      'ticket_finished,Hulu,',
    ]);
  }

  const alertOf = (day: string) => ({
    to: 'sam@example.com',
    subject: 'Everyday Checking went below $1,000.00',
    text: `Its balance was -$0.07 on ${day}.`,
  });
  // Exactly one email per round is allowed, and it names the day of the low balance, not the
  // following day on which it was found.
  assert.deepEqual(
    mail.filter(({ subject }) => subject.startsWith('Everyday Checking')),
    ['March 17', 'March 25'].map(alertOf),
  );

  const { length } = await told();
  // The first case switches the alerts off. The second switches them on again and disables the
  // accounts instead, so only the disabled accounts can explain the silence.
  for (const [day, silence] of [
    ['2027-04-02', 'UPDATE balance_alerts SET active = 0'],
    ['2027-04-10', 'UPDATE balance_alerts SET active = 1; UPDATE accounts SET enabled = 0'],
  ] as const) {
    db.exec(silence);
    moveTo(day);
    await told();
    overdraw(day);
    moveTo(addDays(day, 1));
    assert.equal((await told()).length, length, silence);
  }
});

test('a message about one of two accounts with the same name shows the account’s last digits', async () => {
  const { sam, db, mail, moveTo, read } = start('2027-01-25');
  // Gives both cards the same name and sets the stored Visa balances to zero, so that the balance
  // has to rise past the alert's $1.00.
  db.exec(`
    UPDATE accounts SET custom_name = 'Blue Card'
    WHERE id IN ('account_sam_visa', 'account_sam_cash_back');
    UPDATE account_balances SET balance = 0 WHERE account_id = 'account_sam_visa'`);
  await sam.ask(`mutation { addBalanceAlert(input: { accountId: "account_sam_visa",
    direction: above, active: true, amount: 100 }) { __typename } }`);
  // January 30 and February 11 are each three days before a card payment is due, on February 2 and
  // 14.
  for (const day of ['2027-01-26', '2027-01-30', '2027-02-11']) {
    moveTo(day);
    await read();
  }
  const { events } = await read();
  assert.deepEqual(
    mail.flatMap(({ subject }) => (subject.includes('Blue Card') ? [subject] : [])),
    [
      'Blue Card •••1142 went above $1.00',
      'Your Blue Card •••1142 payment is due on February 2',
      'Your Blue Card •••5508 payment is due on February 14',
    ],
  );
  // The feed is newest first, so the payment due on February 14 leads. Payments keep the bill's
  // own name here, while the emails above use the card's custom name, but both carry the digits.
  assert.deepEqual(
    events.flatMap(({ data }: FeedEvent) => (data.name.includes('•') ? [data.name] : [])),
    [
      'Summit Cash Back Payment •••5508',
      'Harborview Rewards Card Payment •••1142',
      'Blue Card •••1142',
    ],
  );
});

test('a low balance is reported even while money is on its way to the account', async () => {
  const { as, db, moveTo, mail } = openTestHousehold('2027-03-15');
  const saver = as('saver');
  const { id, balance } = db
    .prepare("SELECT id, balance FROM accounts WHERE user_id = 'user_saver' AND source = 'plaid'")
    .get()!;
  const move = `input: { savingsPlanNodeId: "savings_saver_hysa", amount`;
  // The alert's amount equals the current balance, so the $5.00 deposit into savings is enough to
  // go below it. The $4,000.00 on its way back must not hide that. GraphQL runs the fields of a
  // mutation in order, so the alert exists before the money moves.
  await saver.ask(`mutation {
    addBalanceAlert(input: { accountId: "${String(id)}", direction: below, active: true,
      amount: ${String(balance)} }) { __typename }
    withdrawFromSavingsPlan(${move}: 400000 }) { __typename }
    depositToSavingsPlan(${move}: 500 }) { __typename } }`);
  moveTo('2027-03-16');
  as('saver');
  assert.equal(mail.filter(({ subject }) => subject.includes(' went below ')).length, 1);
});

test('a balance alert ignores a low balance that ended before the alert was added or changed', async () => {
  const { as, db, moveTo, mail } = openTestHousehold('2027-03-15');
  const saver = as('saver');
  const { id, balance } = db
    .prepare("SELECT id, balance FROM accounts WHERE user_id = 'user_saver' AND source = 'plaid'")
    .get() as { id: string; balance: number };
  // The balance is low only on the day before the user adds the alert, so the alert must not send
  // an email.
  const set = db.prepare(
    'UPDATE account_balances SET balance = ? WHERE account_id = ? AND date = ?',
  );
  // The balance is normal on March 13 and zero on March 14, which is below the alert of one cent
  // added on March 15.
  set.run(balance, id, '2027-03-13');
  set.run(0, id, '2027-03-14');
  const alert = `accountId: "${id}", direction: below, active: true`;
  const { added } = await saver.ask(`mutation { added: addBalanceAlert(input: {
    ${alert}, amount: 1 }) { balanceAlert { id } } }`);
  // Returns the number of matching emails sent so far, not only those of the given day. Opening a
  // context comes after the move and before the count.
  const day = (date: string) => {
    moveTo(date);
    as('saver');
    return mail.filter(({ subject }) => subject.includes(' went below ')).length;
  };
  assert.equal(day('2027-03-16'), 0);
  set.run(0, id, '2027-03-16');
  db.prepare('UPDATE accounts SET balance = 0 WHERE id = ?').run(id);
  // Raises the amount from one cent to two on a day when the balance is already zero. That balance
  // was low before the change, so it must not be reported.
  await saver.ask(`mutation { updateBalanceAlert(input: {
    id: "${added.balanceAlert.id}", ${alert}, amount: 2 }) { __typename } }`);
  assert.equal(day('2027-03-17'), 0);
});

test('an unpaid bill of $50 or more, or the end of a trial, is announced three days ahead', async () => {
  const { read, contextOf, moveTo } = start();
  const before = (await read()).events.length;
  const sam = contextOf('sam');
  // Paying Xfinity before its reminder is due on March 17 must keep it out of the list below.
  change(sam, () => markPaid(sam, namedSubscription(sam, 'Xfinity'), '2027-03-20'));
  moveTo('2027-03-24');
  const events: FeedEvent[] = (await read()).events;
  const told = events
    .slice(0, -before)
    .filter(({ data }) => data.kind === 'bill_due')
    .map(({ data, timestamp }) => [
      data.name,
      data.dueDate,
      DateTime.fromISO(timestamp).toISODate(),
    ]);
  // The loan due on March 22 is announced on March 19, three days ahead. Valley Gas would have
  // been due for an announcement on March 22, but the clock jumps straight to March 24. While
  // catching up, `isAhead` holds back bills that are not yet due on the real date, so it is
  // announced on March 24.
  assert.deepEqual(told, [
    ['Paramount+', '2027-03-27', '2027-03-24'],
    ['Crestline Travel Card Payment', '2027-03-26', '2027-03-24'],
    ['Valley Gas', '2027-03-25', '2027-03-24'],
    ['Edwell Student Loans', '2027-03-22', '2027-03-19'],
    ['Piano Lessons', '2027-03-20', '2027-03-17'],
  ]);
});

test('a card payment of less than $50 is announced, unless nothing is owed', async () => {
  for (const owed of [3500, 0]) {
    const { db, read, moveTo } = start();
    await read();
    // Sets the current and the statement balance together, first to $35.00, which is under the $50
    // limit for other bills, and then to zero.
    db.prepare(
      `UPDATE accounts SET balance = ?1, statement_balance = ?1 WHERE name = 'Crestline Travel Card'`,
    ).run(owed);
    moveTo('2027-03-24');
    const amounts = (await read()).events.flatMap(({ data }: FeedEvent) =>
      data.dueDate === '2027-03-26' ? [data.amount] : [],
    );
    // A debt of $35.00 must give exactly one event with that amount, and zero must give none.
    assert.deepEqual(amounts, owed ? [owed] : []);
  }
});

test('the number on the bell icon counts a negotiation or cancellation only while it waits for the user', async () => {
  const { read, db, contextOf } = start();
  const { accounts, total: former } = await read();
  // Dismissing a connection error lowers the number on the bell icon by one.
  assert.equal(accounts.length, 1);
  db.exec(`UPDATE master_accounts SET error_dismissed_at = '2027-03-16'`);
  const { total } = await read();
  assert.equal(total, former - 1);
  // A requested cancellation does not wait for the user, but one that needs more information does.
  db.exec(`UPDATE cancellation_tickets SET status = 'needs_more_info' WHERE status = 'requested'`);
  const negotiate = (name: string, columns: { is_partners?: number; status?: string }) =>
    insertTicket(contextOf('sam'), namedSubscription(contextOf('sam'), name)._id, columns);
  negotiate('Xfinity', { is_partners: 1, status: 'needs_more_info' });
  negotiate('GEICO', { status: 'needs_more_info' });
  negotiate('Verizon Wireless', {});
  const after = await read();
  // The three are one cancellation and the negotiations for Xfinity and GEICO. The one for Verizon
  // Wireless keeps its default status and must not count.
  assert.deepEqual([after.total, after.cancellationTickets.length], [total + 3, 1]);
  assert.deepEqual(after.negotiationTickets, [
    { __typename: 'SubscriptionHagglerayBill', subscription: { custom_name: 'Xfinity' } },
    { __typename: 'NegotiationTicket', subscription: { custom_name: 'GEICO' } },
  ]);
  // Removing a bill from the list does not end it, so the user must still see its cancellation.
  db.exec(
    'UPDATE subscriptions SET visible = 0 WHERE id IN (SELECT subscription_id FROM cancellation_tickets)',
  );
  assert.equal((await read()).cancellationTickets.length, 1);
});

test('a price increase is reported only if a payment is more than one cent above the previous two', async () => {
  const { db, sam, read, moveTo } = start('2027-03-12');
  const { id: bill } = db.prepare("SELECT id FROM subscriptions WHERE plan_key = 'verizon'").get()!;
  const earlier = db
    .prepare(
      'SELECT id, amount FROM transactions WHERE subscription_id = ? ORDER BY date DESC LIMIT 2',
    )
    .all(bill!) as { id: string; amount: number }[];
  // Splits the last two payments into halves. The comparison must still use the whole payment,
  // because next to a single half an unchanged price would look doubled.
  for (const { id, amount } of earlier)
    await sam.ask(
      'mutation ($input: SplitTransactionInput!) { splitTransaction(input: $input) { __typename } }',
      {
        input: { transactionNodeId: id, splits: [{ amount: amount / 2 }, { amount: amount / 2 }] },
      },
    );
  // Sets the bill's price to `cents` more than the original price. The bill is charged on the 13th
  // of each month.
  const raise = (cents: number) =>
    db
      .prepare('UPDATE subscriptions SET price_share = ? WHERE id = ?')
      .run((earlier[0]!.amount + cents) / earlier[0]!.amount, bill!);
  const rises = async () =>
    (await read()).events
      .filter(
        ({ data }: FeedEvent) => data.kind === 'price_increase' && data.name === 'Verizon Wireless',
      )
      .map(({ data }: FeedEvent) => data.amount - data.previousAmount);
  // One cent more in April is not enough. In May the price equals April's, so nothing is reported.
  // In June it is three cents above the original and two above both previous payments, so a rise
  // of 2 is reported.
  for (const [day, cents, told] of [
    ['2027-03-14', 0, []],
    ['2027-04-14', 1, []],
    ['2027-05-14', 1, []],
    ['2027-06-14', 3, [2]],
  ] as const) {
    // The price has to change before the clock passes the 13th, or the payment would still have
    // the old amount.
    raise(cents);
    moveTo(day);
    assert.deepEqual(await rises(), told, day);
  }
});
