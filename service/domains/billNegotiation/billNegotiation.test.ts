/*
 * These tests, run with Node's test runner, follow a bill negotiation from the request to the fee
 * through the GraphQL API, the database and the outgoing mail. A typical test submits a request,
 * moves the household's clock past the end of the negotiation, asks again as the user, and then
 * compares the amount owed, the mails or the stored rows. Order matters: a change to a price, a
 * card or a cancellation counts only if it is made before the clock passes the moment under test.
 * Other tests cover invalid requests, questions to the user, provider sign-ins, fees in parts and
 * repeated rounds. Amounts are in cents.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { RestRequest } from '../../service.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { openWithBank } from '../recurring/testBanks.ts';
import { subscriptionId } from '../recurring/subscriptionId.ts';
import cancellationControls from '../cancellation/controls.ts';
import { joinCohort } from '../debug/joinCohort.ts';
import { suggestEmail } from '../forms/suggestEmail.ts';
import { confirmLink } from './billLinks.ts';
import { feeToPay, payFee } from './fees.ts';
import { feeToSplit, splitFee } from './paymentPlan.ts';
import routes from './routes.ts';
import { voidNegotiation } from './tickets.ts';

const DAY = '2027-03-10';
/**
 * The answer includes the negotiation's id and state, so comparing two whole answers also shows
 * whether a repeated request reached the same negotiation.
 */
const SUBMIT = `mutation ($input: SubmitBillNegotiationInput!) { submitBillNegotiation(input: $input) {
  firstTime subscription { id negotiation { id isActive } } } }`;
const address = { street: '2 Elm Place', city: 'Brooklyn', state: 'NY', zip: '11201' };
/**
 * One object serves several providers: the deductible matters for Geico, as the refused value
 * "Maybe" further down shows, while the Verizon tests send it along unused. The PIN has to differ
 * from the account number, because a request in which the two are equal is refused.
 */
const billData = {
  accountHolder: 'Sam',
  phone: '6085550134',
  accountNumber: '0012345',
  accountPin: 'pin-7731',
  email: 'sam@example.com',
  policyNumber: 'G1',
  deductible: 'No',
  address,
};
/**
 * Overrides replace whole top-level fields. Passing billData: {} therefore sends no details at all
 * instead of merging with the defaults, and nodeId: undefined removes the provider, because JSON
 * leaves out undefined values.
 */
const request = (input: object = {}) => ({
  input: {
    nodeId: 'service_verizon',
    cutPercent: 40,
    paymentMethodId: 'payment_sam_card',
    billData,
    ...input,
  },
});
const OWED = '{ viewer { amountOwedToVelmorMoney } }';

test('the fee for a lowered bill is the agreed percentage of what the user saves in a year', async () => {
  const { as, db, moveTo, mail } = openTestHousehold(DAY);
  db.exec(`INSERT INTO organizations
    VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0)`);
  const sam = as('sam');
  const first = await sam.ask(SUBMIT, request({ cutPercent: 60 }));
  assert.equal(first.submitBillNegotiation.firstTime, true);
  // The second request lowers the agreed share from 60% to 40% and still gets the same answer,
  // including firstTime: true. The fee checked below uses 40%, so the later percentage is the one
  // that counts while the negotiation is running.
  assert.deepEqual(await sam.ask(SUBMIT, request({ cutPercent: 40 })), first);
  const stored = JSON.stringify(db.prepare('SELECT * FROM negotiation_tickets').all());
  assert.match(stored, /0012345/);
  // The search runs over all columns of all tickets, so the PIN must not appear as typed in any of
  // them, while the account number does.
  assert.doesNotMatch(stored, /pin-7731/);
  const unlucky = await sam.ask(SUBMIT, request({ nodeId: 'service_att' }));
  assert.equal(unlucky.submitBillNegotiation.firstTime, false);

  moveTo(`${DAY}T21:02:00`);
  // The bill cost $164.20 a month and is now 15% cheaper. The fee is 40% of what the user saves in
  // a year.
  assert.equal((await sam.ask(OWED)).viewer.amountOwedToVelmorMoney, 11_822);
  // Lists the recipients in the order of sending. Comparing whole lists catches a missing mail as
  // well as one that is sent twice.
  const told = (words: string) =>
    mail.filter(({ subject }) => subject.startsWith(words)).map(({ to }) => to);
  const both = ['sam@example.com', 'partner@example.com'];
  assert.deepEqual([told('We couldn’t lower'), told('We lowered')], [both, both]);
  moveTo('2027-03-11');
  const { viewer } = await sam.ask(
    '{ viewer { amountOwedToVelmorMoney notificationFeedEvents { edges { node { data } } } } }',
  );
  // The day after the negotiation the fee is still open. It disappears on March 12, two days after
  // the bill was lowered, so these two dates mark both sides of the charge.
  assert.equal(viewer.amountOwedToVelmorMoney, 11_822);
  // The amount in the feed is the yearly saving, not the fee: 15% of 16420 is 2463, and 12 times
  // that is 29556.
  assert.match(
    JSON.stringify(viewer),
    /"negotiation_finished","name":"Verizon Wireless","amount":29556/,
  );
  moveTo('2027-03-12');
  assert.equal((await sam.ask(OWED)).viewer.amountOwedToVelmorMoney, 0);

  const bill = async () =>
    (
      await sam.ask(`{ viewer { subscriptions(query: "Verizon") { edges { node {
        nextCharge { chargeDate chargeAmount } transactions(first: 1) { edges { node { amount } } } } } } } }`)
    ).viewer.subscriptions.edges[0].node;
  // The charge date must be read before the clock moves, because the next charge is a different
  // one afterwards. The new price is 16420 - 2463 = 13957, and the payment that arrives on that
  // date has to match the forecast.
  const { chargeDate, chargeAmount } = (await bill()).nextCharge;
  assert.equal(chargeAmount, 13_957);
  moveTo(chargeDate);
  assert.equal((await bill()).transactions.edges[0].node.amount, 13_957);
});

test('the reported savings from a lowered bill match its new price to the cent', async () => {
  const { as, db, moveTo } = openTestHousehold(DAY);
  const sam = as('sam');
  // 15% of $129.90 is not a whole number of cents, so a rounding error would show here.
  db.exec(`UPDATE subscriptions SET amount = 12990 WHERE plan_key = 'verizon'`);
  await sam.ask(SUBMIT, request());
  moveTo(`${DAY}T21:02:00`);
  await sam.ask(OWED);
  const { saving, amount } = db
    .prepare(
      `SELECT yearly_saving AS saving, amount FROM subscriptions
       JOIN negotiation_tickets ON subscription_id = subscriptions.id WHERE plan_key = 'verizon'`,
    )
    .get() as { saving: number; amount: number };
  // 15% of 12990 is 1948.5. Twelve times the unrounded value would be 23382, but a price in whole
  // cents can only give 12 × 1948 = 23376 or 12 × 1949 = 23388. The saving must therefore be
  // worked out from the rounded price.
  assert.equal(saving, 12 * (12_990 - amount));
});

/**
 * Moves the end of all finished negotiations back by a year, so that the bills can be negotiated
 * again.
 */
const A_YEAR_LATER = `UPDATE negotiation_tickets SET ended_on = '2026-03-10' WHERE ended_on IS NOT NULL`;

test('a bill with a negative price is not lowered and costs no fee', async () => {
  const { as, db, moveTo, mail } = openTestHousehold(DAY);
  const sam = as('sam');
  await sam.ask(SUBMIT, request());
  // The price turns negative only after the request was accepted, so the end of the negotiation
  // has to handle it. Applying the usual 15% would give a monthly saving of -750 and with it a
  // negative fee.
  db.exec(`UPDATE subscriptions SET amount = -5000
    WHERE id = (SELECT subscription_id FROM negotiation_tickets WHERE is_active)`);
  moveTo(`${DAY}T21:02:00`);
  assert.equal((await sam.ask(OWED)).viewer.amountOwedToVelmorMoney, 0);
  assert.match(mail.at(-1)!.subject, /^We couldn’t lower/);
  const ticket = db.prepare(
    'SELECT status, yearly_saving FROM negotiation_tickets ORDER BY ended_on DESC',
  );
  // The strict comparison also checks prototypes, so the row is copied into a plain object first.
  assert.deepEqual({ ...ticket.get() }, { status: 'not_lowered', yearly_saving: 0 });
});

test('the fee for a lowered bill depends on the bank’s charges, not on the amount that the user enters', async () => {
  const { as, db, moveTo, mail } = openTestHousehold(DAY);
  const sam = as('sam');
  const id = subscriptionId(
    db.prepare("SELECT id FROM subscriptions WHERE plan_key = 'verizon'").get()!['id'] as number,
  );
  const type = (amount: number) =>
    sam.ask(
      `mutation { updateSubscription(input: { id: "${id}", amount: ${amount} }) { __typename } }`,
    );
  // The user enters $350 although the bank shows charges of $164.20. A fee based on the entry
  // would be 40% of 12 × 5250, which is 25200 instead of 11822.
  await type(35_000);
  await sam.ask(SUBMIT, request());
  // Deleting the bill while the negotiation is running doesn't stop it: the bill is still lowered
  // and the fee is still owed.
  await sam.ask(
    `mutation { deleteSubscription(input: { subscriptionId: "${id}" }) { __typename } }`,
  );
  moveTo(`${DAY}T21:02:00`);
  assert.equal((await sam.ask(OWED)).viewer.amountOwedToVelmorMoney, 11_822);
  assert.match(mail.at(-1)!.subject, /^We lowered your Verizon/);

  await sam.ask(`mutation { changeSubscriptionCategory(
    input: { subscriptionId: "${id}", service_type: "bill" }) { __typename } }`);
  // The entry of $50 lies below the lowered price of $139.57. If it counted as the price, the
  // normal charges of $139.57 would look like a price rise and the bill could be negotiated again.
  await type(5000);
  moveTo('2027-05-20');
  const { viewer } = await sam.ask(`{ viewer { subscription(id: "${id}") {
    isNegotiable lastTransaction { amount } nextCharge { chargeAmount } } } }`);
  assert.deepEqual(viewer.subscription, {
    isNegotiable: false,
    lastTransaction: { amount: 13_957 },
    nextCharge: { chargeAmount: 13_957 },
  });
  // The refusal has to agree with isNegotiable: false above, so that the API doesn't accept a bill
  // that it doesn't offer.
  assert.equal(await sam.refusal(SUBMIT, request()), 'VALIDATION_FAILED');
});

test('while two people share a household, one cannot change the fee that the other has agreed to', async () => {
  const { as, db } = openTestHousehold(DAY);
  db.exec(`INSERT INTO organizations
    VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0)`);
  const [sam, partner] = [as('sam'), as('partner')];
  // The query has no filter or order, so it relies on this test's ticket being the first row that
  // comes back.
  const agreed = () =>
    db.prepare('SELECT cut_percent FROM negotiation_tickets').get()!['cut_percent'];
  await partner.ask(SUBMIT, request({ cutPercent: 30 }));
  // Both members see the same bill, but the share stays as the partner agreed it. The partner's
  // own change from 30 to 35 below goes through, so the refusal depends on who asks and not on the
  // negotiation being under way.
  assert.equal(await sam.refusal(SUBMIT, request({ cutPercent: 60 })), 'VALIDATION_FAILED');
  assert.equal(agreed(), 30);
  await partner.ask(SUBMIT, request({ cutPercent: 35 }));
  assert.equal(agreed(), 35);
  // Removing this row ends the shared household. After that the partner's agreement no longer
  // blocks Sam.
  db.exec('DELETE FROM organizations');
  await sam.ask(SUBMIT, request({ cutPercent: 40 }));
  assert.equal(agreed(), 40);
});

test('a second negotiation lowers the price that the first one reached, not the original price', async () => {
  // The value is put into the SQL text as it stands: "SET amount = amount" leaves the stored price
  // alone, and "SET amount = NULL" clears it. It also serves as the assertion message, so a
  // failure tells which case broke.
  for (const amount of ['amount', 'NULL']) {
    const { as, db, moveTo } = openTestHousehold(DAY);
    const sam = as('sam');
    // Tests the bill with and without a stored amount. Without one, the price is the last payment.
    db.exec(`UPDATE subscriptions SET amount = ${amount} WHERE plan_key = 'verizon'`);
    const fees = [];
    // Two minutes on the clock are enough for each round to finish. The ends are moved back by a
    // year after each round, since the second request would otherwise be refused. The amounts owed
    // add up because no fee has been charged yet on this day.
    for (const time of ['21:02:00', '21:04:00']) {
      await sam.ask(SUBMIT, request());
      moveTo(`${DAY}T${time}`);
      fees.push((await sam.ask(OWED)).viewer.amountOwedToVelmorMoney);
      db.exec(A_YEAR_LATER);
    }
    // Each fee is 40% of what the user saves in a year. The first discount is 15% of $164.20 a
    // month, and the second one is 15% of $139.57.
    assert.deepEqual(fees, [11_822, 11_822 + 10_051], amount);
    // After two discounts of 15%, each payment is 85% of 85% of the original price.
    const bill = db
      .prepare("SELECT price_share FROM subscriptions WHERE plan_key = 'verizon'")
      .get()!;
    // Multiplying 0.85 by 0.85 in floating point can miss 0.7225 by a tiny amount, so the share is
    // compared after rounding to four places.
    assert.equal(Number(bill['price_share']).toFixed(4), '0.7225');
  }
});

test('repeating a request to lower a bill starts a new negotiation only if the first one was stopped', async () => {
  const { as, contextOf, db, moveTo } = openTestHousehold(DAY);
  const sam = as('sam');
  // Each try uses a new payment token made from the time, for example tok_googlepay_210100. A
  // repeated request is thus recognized by clientMutationId even if the token differs, as happens
  // when a user taps the pay button again.
  const tryAt = async (time: string, key: string, cutPercent = 40) => {
    moveTo(`${DAY}T${time}`);
    const paymentMethodId = `tok_googlepay_${time.replaceAll(':', '')}`;
    await sam.ask(SUBMIT, request({ clientMutationId: key, paymentMethodId, cutPercent }));
  };
  const owedAt = async (time: string) => {
    moveTo(`${DAY}T${time}`);
    return (await sam.ask(OWED)).viewer.amountOwedToVelmorMoney;
  };
  await tryAt('21:00:00', 'one', 60);
  await tryAt('21:01:00', 'one');
  await tryAt('21:03:00', 'one');
  // Three requests with the key "one" lead to one fee. It is 40% of 29556, so the second request
  // also replaced the 60% of the first, which would have cost 17734.
  assert.equal(await owedAt('21:06:00'), 11_822);

  // A new key makes this a new request, and a bill that was just lowered can't be negotiated again
  // yet. The same request with the key "one" went through above because it counted as a repeat.
  assert.equal(
    await sam.refusal(SUBMIT, request({ clientMutationId: 'two' })),
    'VALIDATION_FAILED',
  );
  db.exec(A_YEAR_LATER);
  await tryAt('21:07:00', 'two');
  const { id } = db.prepare(`SELECT id FROM subscriptions WHERE plan_key = 'verizon'`).get()!;
  // Once the negotiation is stopped, the key "two" has no result to return to, so the next request
  // with that key starts over. Only the restarted round adds a fee, 10051 on top of the first
  // 11822.
  voidNegotiation(contextOf('sam'), id as number);
  await tryAt('21:08:00', 'two');
  assert.equal(await owedAt('21:11:00'), 11_822 + 10_051);
});

test('a lowered bill is offered for negotiation again only after a year or a price rise', async () => {
  const { as, db, moveTo } = openTestHousehold(DAY);
  const sam = as('sam');
  // Asks four parts of the API which bills can be negotiated and requires them to agree: the flag
  // on each bill, two filtered lists and the count. The names are sorted so that differences in
  // list order don't matter.
  const offers = async (name: string) => {
    const { viewer } = await sam.ask(`{ viewer {
      menu: subscriptions { edges { node { custom_name isNegotiable } } }
      dashboard: subscriptions(active: true, hagglerayEligible: true, hasHagglerayBill: false) {
        edges { node { custom_name } } }
      cancelled: negotiableSubscriptions { edges { node { custom_name } } }
      subscriptionGroupCounts { negotiable } } }`);
    const { menu, dashboard, cancelled } = viewer;
    const lists = [
      menu.edges.filter(({ node }: { node: { isNegotiable: boolean } }) => node.isNegotiable),
      dashboard.edges,
      cancelled.edges,
    ].map((edges: { node: { custom_name: string } }[]) =>
      edges.map(({ node }) => node.custom_name).sort(),
    );
    assert.deepEqual([lists[1], lists[2]], [lists[0], lists[0]]);
    assert.equal(viewer.subscriptionGroupCounts.negotiable, lists[0]!.length);
    return lists[0]!.includes(name);
  };
  assert.equal(await offers('Verizon Wireless'), true);
  await sam.ask(SUBMIT, request());
  // While a negotiation is running, the bill isn't offered either.
  assert.equal(await offers('Verizon Wireless'), false);
  moveTo(`${DAY}T21:02:00`);
  assert.equal(await offers('Verizon Wireless'), false);

  // Adds a payment of this amount after the bill was lowered.
  const raise = (cents: number) =>
    db.exec(`INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name,
        category_id, type, subscription_id)
      SELECT 'raised_${cents}', 'user_sam', '2027-03-11', '2027-03-11', ${cents}, 'VZ', 'Verizon',
        'category_other', 'purchase', id FROM subscriptions WHERE plan_key = 'verizon'`);
  // A difference of one cent comes from rounding, so it is no price rise.
  raise(13_958);
  assert.equal(await offers('Verizon Wireless'), false);
  // The payments added here all have the same date, so the expected results depend on the one
  // inserted last being taken as the current price. $150 is well above $139.57 and counts as a
  // rise.
  raise(15_000);
  assert.equal(await offers('Verizon Wireless'), true);
  // A payment at the lowered price withdraws the offer again, although the $150 payment is still
  // in the table.
  raise(13_957);
  assert.equal(await offers('Verizon Wireless'), false);
  // The extra payments are removed so that the year that has passed is the only reason left for
  // the offer below.
  db.exec(`DELETE FROM transactions WHERE id LIKE 'raised%'`);
  db.exec(A_YEAR_LATER);
  assert.equal(await offers('Verizon Wireless'), true);
});

test('a bill that is created for a negotiation does not appear among the removed bills', async () => {
  const { addUser, db, moveTo } = openTestHousehold(DAY);
  const ada = addUser('ada');
  // With visible: false the API lists the bills that the user has removed.
  const removed = async () =>
    (
      await ada.ask(
        '{ viewer { subscriptions(visible: false) { edges { node { custom_name } } } } }',
      )
    ).viewer.subscriptions.edges;
  const signedIn = await ada.ask(
    `mutation ($input: SubmitBillCredentialsInput!) { submitBillCredentials(input: $input) { subscription { id } } }`,
    {
      input: {
        nodeId: 'service_xfinity',
        purpose: 'bill_negotiation',
        credentials: { login: 'ada', password: 'x' },
      },
    },
  );
  // Signing in has already created a bill, although no negotiation exists yet. This in-between
  // state must not show up as a removed bill.
  assert.deepEqual(await removed(), []);
  const paymentMethodId = 'tok_googlepay_1';
  const { submitBillNegotiation: linked } = await ada.ask(
    SUBMIT,
    request({ nodeId: 'service_xfinity', paymentMethodId }),
  );
  // The request has to pick up the bill that the sign-in created instead of adding a second one
  // for the same provider.
  assert.equal(linked.subscription.id, signedIn.submitBillCredentials.subscription.id);

  await ada.ask(SUBMIT, request({ paymentMethodId }));
  // The price has to be set before the clock passes 21:02, because the fee is worked out from it
  // when the negotiation ends.
  db.exec(`UPDATE subscriptions SET amount = 10000 WHERE service_id = 'service_verizon'`);
  moveTo(`${DAY}T21:02:00`);
  // The bill has no schedule, so the savings count only once: 15% of $100. The fee is 40% of that.
  assert.equal((await ada.ask(OWED)).viewer.amountOwedToVelmorMoney, 600);
  // The condition "WHERE amount" holds for any price that is neither NULL nor 0. The test relies
  // on the Verizon bill being the first such row.
  const verizon = db.prepare('SELECT id FROM subscriptions WHERE amount').get();
  await ada.ask(
    `mutation ($id: ID!) { deleteSubscription(input: { subscriptionId: $id }) { __typename } }`,
    { id: subscriptionId(verizon!['id'] as number) },
  );
  // Deleting a bill does put it on the list, which shows that the empty list above wasn't empty
  // merely because the query finds nothing.
  assert.equal((await removed()).length, 1);
});

test('the user can split the fee for a lowered bill into several payments until it is charged', async () => {
  const { as, moveTo, mail, contextOf } = openTestHousehold(DAY);
  const sam = as('sam');
  const owedOn = async (day: string) => {
    moveTo(day);
    return (await sam.ask(OWED)).viewer.amountOwedToVelmorMoney;
  };
  await sam.ask(SUBMIT, request());
  await owedOn(`${DAY}T21:02:00`);
  const token = new URL(mail.at(-1)!.link!).searchParams.get('token')!;
  // The context has no signed-in user, so the token from the mail is all that identifies the fee.
  const feeOn = (day: string, given = token) => {
    moveTo(day);
    return feeToSplit(contextOf(null), given);
  };
  // On March 12 the fee is due and can no longer be split, and a wrong token finds nothing.
  // Looking up the fee on that day doesn't charge it: once the clock is back on March 11, the same
  // token works.
  assert.deepEqual([feeOn('2027-03-12'), feeOn(DAY, 'guess')], [undefined, undefined]);
  const fee = feeOn('2027-03-11')!;
  splitFee(contextOf('sam'), fee);
  // Splitting uses up the link, so a fee can't be split twice. The mail about the payment plan
  // brings a new token for paying the rest.
  assert.equal(feeOn('2027-03-11'), undefined);
  const payment = new URL(mail.at(-1)!.link!).searchParams.get('token')!;
  // 11822 doesn't divide evenly by three. The first payment takes the remainder: 3942 on March 12,
  // then 3940 a month, which leaves 7880 and then 3940. April 11 checks that the second payment
  // isn't taken a day early.
  for (const [day, cents] of [
    ['2027-03-11', 11_822],
    ['2027-03-12', 7880],
    ['2027-04-11', 7880],
    ['2027-04-12', 3940],
  ] as const) {
    assert.equal(await owedOn(day), cents, day);
  }
  // The user can also pay the rest of the fee at once, with the link in the mail about the payment
  // plan.
  const context = contextOf('sam');
  const left = feeToPay(context, payment)!;
  assert.equal(left.cents, 3940);
  payFee(context, left);
  // The amount is asked for on the same day, so the drop from 3940 to 0 comes from payFee and not
  // from the third monthly payment. The link then finds nothing left to pay.
  assert.deepEqual([await owedOn('2027-04-12'), feeToPay(context, payment)], [0, undefined]);
});

test('the mail about a fee says when the card is charged, or when to pay if the card has expired', async () => {
  // Rows without a third value use a card that is valid until 12/28. In the last row the clock has
  // already passed the charge date, so the mail names the day and no longer offers a payment plan.
  for (const [day, ending, expiry = '12/28'] of [
    ['2027-03-12', 'charged in 2 days. Until then you can set up a payment plan:'],
    ['2027-03-12', 'due in 2 days. Until then you can set up a payment plan:', '02/27'],
    ['2027-03-20', 'charged on March 13.'],
  ] as const) {
    const { as, db, moveTo, mail } = openTestHousehold(DAY);
    await as('sam').ask(SUBMIT, request());
    // The expiry date changes after the request was accepted, so the mail has to go by the card as
    // it is when the negotiation ends.
    db.prepare("UPDATE payment_methods SET exp = ? WHERE id = 'payment_sam_card'").run(expiry);
    moveTo(day);
    // No query follows the move of the clock, so the mail has to exist without the user asking for
    // anything.
    as('sam');
    const { text, link } = mail.find(({ subject }) => subject.startsWith('We lowered'))!;
    assert.ok(text.replace(` ${link}`, '').endsWith(ending), text);
  }
});

test('a protected bill is negotiated again 90 days after a failure or a year after a success', async () => {
  const { addUser, contextOf, db, moveTo } = openTestHousehold(DAY);
  const ada = addUser('ada');
  const protect = { enableProtection: true, cutPercent: 35 };
  // The two spellings of "Alarm" differ in case and in a trailing space and must lead to a single
  // negotiation. Xfinity is the one bill here without protection and serves as the comparison.
  for (const input of [
    { nodeId: 'service_verizon', ...protect },
    { nodeId: 'service_att', ...protect },
    // This second request leaves out `protect`, but the AT&T bill must stay protected.
    { nodeId: 'service_att', cutPercent: 35 },
    { nodeId: 'service_xfinity' },
    { nodeId: 'service_t-mobile', ...protect },
    { nodeId: undefined, customName: 'Alarm', ...protect },
    { nodeId: undefined, customName: 'alarm ', ...protect },
  ]) {
    await ada.ask(SUBMIT, request({ ...input, paymentMethodId: 'tok_googlepay_1' }));
  }
  db.exec('UPDATE subscriptions SET amount = 16420, frequency = 4');
  // The name is matched as a prefix, so duplicates such as "Verizon" and "Verizon Wireless" would
  // be counted together and raise the number.
  async function roundsOn(day: string) {
    moveTo(day);
    await ada.ask(OWED);
    return ['Verizon', 'AT&T', 'Xfinity', 'T-Mobile', 'Alarm'].map(
      (name) =>
        db
          .prepare(
            `SELECT count(*) AS n FROM negotiation_tickets JOIN subscriptions AS bill
             ON bill.id = subscription_id WHERE custom_name LIKE ?`,
          )
          .get(`${name}%`)!['n'],
    );
  }
  await roundsOn(`${DAY}T21:02:00`);
  // After the first round, one protected bill becomes inactive and another gets a cancellation
  // that is still open. Both must stay at one negotiation even when the waiting time has passed.
  db.exec(`UPDATE subscriptions SET active = 0 WHERE service_id = 'service_t-mobile'`);
  cancellationControls.ticket(contextOf('ada'), { name: 'Alarm', status: 'needs_more_info' });
  assert.deepEqual(await roundsOn('2027-06-07'), [1, 1, 1, 1, 1]);
  // June 8 is exactly 90 days after March 10, and the day before must not start a round. Later
  // failures lead to rounds on September 6, December 5 and March 4, which makes five for AT&T by
  // March 9.
  assert.deepEqual(await roundsOn('2027-06-08'), [1, 2, 1, 1, 1]);
  // The user doesn't open the app for nine months, but FendWell keeps negotiating the AT&T bill
  // every 90 days.
  assert.deepEqual(await roundsOn('2028-03-09'), [1, 5, 1, 1, 1]);
  // Verizon was lowered, so its second round waits for the full year. AT&T stays at five because
  // its latest round began on March 4.
  assert.deepEqual(await roundsOn('2028-03-10'), [2, 5, 1, 1, 1]);
  moveTo('2028-03-10T21:02:00');
  // The user saves 15% of $139.57 four times a year. The fee is 35% of that.
  assert.equal((await ada.ask(OWED)).viewer.amountOwedToVelmorMoney, 2932);
});

test('a request to lower a canceled bill reactivates the bill and deletes the cancellation', async () => {
  const { as, db } = openTestHousehold(DAY);
  const sam = as('sam');
  const bill = async () =>
    (
      await sam.ask(`{ viewer { subscriptions(query: "Peloton") { edges { node {
        id active cancellationTicket { status } } } } } }`)
    ).viewer.subscriptions.edges[0].node;
  // The id is split off so that the rest can be compared directly. It is used again below to show
  // that the same bill comes back to life.
  const { id, ...before } = await bill();
  assert.deepEqual(before, { active: false, cancellationTicket: { status: 'cancelled' } });
  // Here nodeId holds the id of a bill, while other requests pass the id of a provider. The
  // mutation accepts both.
  await sam.ask(SUBMIT, request({ nodeId: id }));
  assert.deepEqual(await bill(), { id, active: true, cancellationTicket: null });

  // If the user has had two bills at one provider, the request means the active one.
  db.exec(`UPDATE subscriptions SET service_id = 'service_verizon' WHERE plan_key = 'hulu'`);
  const { subscription } = (await sam.ask(SUBMIT, request())).submitBillNegotiation;
  const current = db.prepare(`SELECT id FROM subscriptions WHERE plan_key = 'verizon'`).get()!;
  assert.equal(subscription.id, subscriptionId(current['id'] as number));
});

test('negotiating a bill replaces its cancellation only if the user agrees and the request is valid', async () => {
  const { as, contextOf } = openTestHousehold(DAY);
  const sam = as('sam');
  const ticket = async () =>
    (
      await sam.ask(
        '{ viewer { subscriptions(query: "Verizon") { edges { node { cancellationTicket { status } } } } } }',
      )
    ).viewer.subscriptions.edges[0].node.cancellationTicket;
  cancellationControls.ticket(contextOf('sam'), {
    name: 'Verizon Wireless',
    status: 'needs_more_info',
  });
  const isVoiding = { shouldVoidConflictingCancellations: true };
  assert.equal(await sam.refusal(SUBMIT, request()), 'CONFLICTING_CANCELLATION_EXISTS');
  // The user agrees to drop the cancellation, but the bill details are missing. The cancellation
  // must survive this, so the request has to be checked before anything is removed.
  assert.equal(
    await sam.refusal(SUBMIT, request({ ...isVoiding, billData: {} })),
    'VALIDATION_FAILED',
  );
  assert.deepEqual(await ticket(), { status: 'needs_more_info' });
  await sam.ask(SUBMIT, request(isVoiding));
  assert.equal(await ticket(), null);
});

test('a user can send photos of a bill instead of its details, but not another user’s photos', async () => {
  const { as, db } = openTestHousehold(DAY);
  const sam = as('sam');
  // The owner's name is part of the key, and the uploads table also records the owner. Both files
  // have the same name, 1-1.jpg, so the file name alone can't tell them apart.
  const [key, foreign] = ['sam', 'partner'].map((user) => `billNegotiation/${user}/1-1.jpg`);
  for (const [index, user] of ['sam', 'partner'].entries())
    db.prepare(`INSERT INTO uploads VALUES (?, ?, '1-1.jpg', x'ff', 0)`).run(
      [key, foreign][index]!,
      `user_${user}`,
    );
  // The details leave out the phone and account numbers, so the request depends on the photos.
  // Types are matched to photos by position: the first is "camera", the second "library".
  const withPhoto = (file?: string) =>
    request({
      nodeId: 'service_geico',
      billData: { accountHolder: 'Sam', deductible: 'No' },
      billImages: file ? [key, file].map((name) => `http://localhost/uploads/${name}`) : [],
      billImageUploadTypes: ['camera', 'library'],
    });
  assert.equal(await sam.refusal(SUBMIT, withPhoto()), 'VALIDATION_FAILED');
  // The first photo is Sam's own and only the second belongs to the partner. One foreign photo is
  // enough to refuse the whole request.
  assert.equal(await sam.refusal(SUBMIT, withPhoto(foreign)), 'VALIDATION_FAILED');
  await sam.ask(SUBMIT, withPhoto(key));
  const { request: stored } = db
    .prepare('SELECT request FROM negotiation_tickets WHERE is_active AND request IS NOT NULL')
    .get()!;
  assert.deepEqual(JSON.parse(stored as string).uploads, [
    { key, type: 'camera' },
    { key, type: 'library' },
  ]);
});

test('an invalid request to negotiate a bill is refused and stores nothing', async () => {
  const { as, contextOf, db } = openTestHousehold(DAY);
  const sam = as('sam');
  // Adds the number of bills to the number of tickets, so that a refused request can't leave
  // either behind unnoticed.
  const count = () =>
    db
      .prepare(
        'SELECT (SELECT count(*) FROM subscriptions) + count(*) AS n FROM negotiation_tickets',
      )
      .get()!['n'];
  const before = count();
  // The percentages lie below, between and above the accepted ones: other tests succeed with 30,
  // 35, 40 and 60. Apart from the percentage, card and photo cases, the rows break one rule about
  // the bill's details each, such as a PIN that equals the account number.
  for (const input of [
    { cutPercent: 25 },
    { cutPercent: 42 },
    { cutPercent: 65 },
    { paymentMethodId: 'payment_other' },
    { billImages: ['http://localhost/uploads/billNegotiation/1/1-1.jpg'] },
    { billData: { ...billData, accountPin: '' } },
    { billData: { ...billData, accountPin: '0012345' } },
    { nodeId: 'service_att', billData: {} },
    { nodeId: 'service_geico', billData: { ...billData, deductible: 'Maybe' } },
    { nodeId: 'service_geico', billData: { ...billData, renewalDate: '4/1/2027' } },
  ]) {
    assert.equal(
      await sam.refusal(SUBMIT, request(input)),
      'VALIDATION_FAILED',
      JSON.stringify(input),
    );
  }
  assert.equal(count(), before);

  // The same 30% is refused in a group with a minimum of 35 and accepted in "off", where null
  // means that there was no refusal. The accepted case comes last because it stores a ticket.
  for (const [cohortSlug, answer] of [
    ['default-35-40-50-min-35', 'VALIDATION_FAILED'],
    ['off', null],
  ] as const) {
    joinCohort(contextOf('sam'), {
      experimentSlug: 'bill-negotiation-percentage-cut-v1',
      cohortSlug,
    });
    assert.equal(await sam.refusal(SUBMIT, request({ cutPercent: 30 })), answer, cohortSlug);
  }
});

test('a bill negotiation that needs more information waits until the user has given it', async () => {
  const { as, db, moveTo } = openTestHousehold(DAY);
  const sam = as('sam');
  const protect = { nodeId: 'service_geico', enableProtection: true };
  const { id } = (await sam.ask(SUBMIT, request(protect))).submitBillNegotiation.subscription;
  const answer = (
    text: string,
  ) => `mutation { haggleraySubmitMissingInformation(input: { version: 2, subscriptionId: "${id}",
    missingInformation: [{ missing_information_question: "yearlyMiles", missing_information_response: "${text}" }] }) { subscription { id } } }`;
  const asked = async () =>
    (
      await sam.ask(`{ viewer { subscription(id: "${id}") { negotiation {
        ... on NegotiationTicket { missingDataFields { fields { id } } } } } } }`)
    ).viewer.subscription.negotiation.missingDataFields;
  // An answer is refused until the question has been asked, and no missing fields are reported up
  // to then.
  assert.equal(await sam.refusal(answer('9000')), 'VALIDATION_FAILED');
  assert.equal(await asked(), null);
  moveTo(`${DAY}T22:00:00`);
  assert.deepEqual(await asked(), { fields: [{ id: 'yearlyMiles' }] });
  assert.equal(await sam.refusal(answer('')), 'VALIDATION_FAILED');
  moveTo(`${DAY}T23:00:00`);
  // An hour after the question there is still no fee. Other bills are finished within two minutes,
  // so the negotiation really is waiting for the answer.
  assert.equal((await sam.ask(OWED)).viewer.amountOwedToVelmorMoney, 0);
  await sam.ask(answer('9000'));
  // Sending the same answer twice is allowed, so a client can repeat the request after a lost
  // response.
  await sam.ask(answer('9000'));
  // Only a repeated request succeeds. Another answer, such as the partner's, comes too late.
  assert.equal(await sam.refusal(answer('8000')), 'VALIDATION_FAILED');
  moveTo(`${DAY}T23:30:00`);
  assert.equal((await sam.ask(OWED)).viewer.amountOwedToVelmorMoney, 5707);

  // A year later, FendWell negotiates the bill again. It reuses the user's answer, so it asks no
  // question.
  db.exec(A_YEAR_LATER);
  // Protection starts the new round without a request from the user. At 21:00 it is still running
  // and only the first fee is owed; two minutes later the second fee is added.
  for (const [time, owed] of [
    ['21:00:00', 5707],
    ['21:02:00', 5707 + 5251],
  ] as const) {
    moveTo(`2027-03-11T${time}`);
    assert.equal((await sam.ask(OWED)).viewer.amountOwedToVelmorMoney, owed, time);
  }
});

test('the mailed link to a question about a bill negotiation accepts only one valid answer', async ({
  mock,
}) => {
  const { as, contextOf, moveTo, mail } = openTestHousehold(DAY);
  const sam = as('sam');
  await sam.ask(SUBMIT, request({ nodeId: 'service_spectrum' }));
  moveTo(`${DAY}T21:02:00`);
  await sam.ask(OWED);
  // The path from the mail is used to find the route below, so the test also fails if the mailed
  // link leads to no page.
  const { pathname, searchParams: query } = new URL(mail.at(-1)!.link!);
  const authToken = query.get('authToken');
  const tooLong = 'x'.repeat(81);
  // Sets the clock ahead for the first request only, so that the link has expired.
  mock.timers.enable({ apis: ['Date'], now: Date.parse('2027-03-18T12:00') });
  // The steps depend on each other. The expired visit and the answer that is too long must not use
  // up the link, since "Basic" is still accepted afterwards. After that, both another answer and a
  // new visit get 410.
  for (const [method, planName, status, words] of [
    ['GET', '', 410, 'no longer valid'],
    ['GET', '', 200, 'Name of your current plan'],
    ['POST', tooLong, 422, `value="${tooLong}"`],
    ['POST', 'Basic', 200, 'Information Submitted'],
    ['POST', 'Other', 410, 'no longer valid'],
    ['GET', '', 410, 'no longer valid'],
  ] as const) {
    const page = await routes
      .find((route) => route.method === method && route.path === pathname)!
      .handler({
        service: contextOf(null),
        method,
        query,
        fields: { authToken, planName },
      } as unknown as RestRequest);
    assert.equal(page.status ?? 200, status);
    assert.ok(String(page.body).includes(words), words);
    // From the second step on, the clock is back on the day of the mail, when the link is valid.
    mock.timers.setTime(Date.parse(`${DAY}T22:00`));
  }
});

test('signing in to a bill’s provider works only with the latest code or link that was mailed', async () => {
  const { as, contextOf, db, moveTo, mail } = openTestHousehold(DAY);
  const sam = as('sam');
  db.exec(`INSERT INTO organizations
    VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0)`);
  const signIn = async (login: string, password: string, user = sam) =>
    (
      await user.ask(
        `mutation ($credentials: JSON!) { submitBillCredentials(input: { nodeId: "service_xfinity", purpose: bill_negotiation, credentials: $credentials }) { subscription { id } } }`,
        { credentials: { login, password } },
      )
    ).submitBillCredentials.subscription.id as string;
  // The clock starts at ten minutes past so that the minute has two digits in the time string. It
  // moves on by one or more minutes at each look and must stay below 60.
  let minute = 10;
  const id = await signIn('code', 'wrong');
  const look = async (minutes = 1) => {
    moveTo(`${DAY}T21:${(minute += minutes)}:00`);
    return (
      await sam.ask(
        `{ viewer { subscription(id: "${id}") { linkedSubscription { status errors mfaChallenges { mfaRequestId challenges { prompt } } } } } }`,
      )
    ).viewer.subscription.linkedSubscription;
  };
  // Looks up the open question first and reads the mail afterwards, so a code that is mailed
  // during the lookup is the one used. Returning the code lets the test try it again later.
  const answer = async (code?: string) => {
    const { mfaRequestId } = (await look()).mfaChallenges;
    const response = code ?? mail.at(-1)!.code;
    await sam.ask(
      `mutation { submitBillMFA(input: { subscriptionId: "${id}", purpose: bill_negotiation, mfaRequestId: "${mfaRequestId}", mfaResponses: [{ challengeId: "${mfaRequestId}", response: "${response}" }] }) { subscription { id } } }`,
    );
    return response;
  };
  assert.deepEqual((await look()).errors, ['Your username or password is incorrect.']);

  // The partner signs in to the same bill, so the following codes go to the partner's address.
  // When Sam starts a new sign-in below, they go to Sam again.
  await signIn('code', 'right', as('partner'));
  await answer('guess');
  assert.equal(mail.at(-1)!.to, 'partner@example.com');
  assert.match((await look()).mfaChallenges.challenges[0].prompt, /^That code was incorrect/);
  // A new sign-in starts from the beginning: the remark about the incorrect code is gone from the
  // prompt.
  await signIn('twice', 'hunter-2291');
  assert.match((await look()).mfaChallenges.challenges[0].prompt, /^Enter the code/);
  assert.equal(mail.at(-1)!.to, 'sam@example.com');
  assert.doesNotMatch(JSON.stringify(db.prepare('SELECT * FROM bill_links').all()), /hunter/);
  await answer('guess');
  // This login asks for two codes in a row. The first correct code leads to another question, and
  // using that code again doesn't finish the sign-in; the next mailed code does.
  const right = await answer();
  assert.match((await look()).mfaChallenges.challenges[0].prompt, /^Enter the code/);
  await answer(right);
  await answer();
  assert.equal((await look()).status, 'ok');

  await signIn('code', 'secret');
  assert.equal((await look()).status, 'requires_mfa');
  // After one minute the code is still awaited, and eleven minutes later the sign-in has expired.
  assert.match((await look(11)).errors[0], /expired/);

  // If the provider mails a link, the sign-in succeeds only after the user has opened the newest
  // link.
  await signIn('confirm', 'secret');
  // Saying that the link was opened isn't enough. The provider checks whether it was, and the
  // sign-in stays open with a hint if it wasn't.
  await answer('confirmed');
  const open = (index: number) =>
    confirmLink(contextOf(null), new URL(mail.at(index)!.link!).searchParams.get('token')!);
  assert.match(
    (await look()).mfaChallenges.challenges[0].prompt,
    /^The link hasn’t been opened yet/,
  );
  // Changing the sign puts the due times far in the past, and a second call restores them exactly.
  const turnExpiry = () => db.exec('UPDATE bill_links SET due_at = -due_at');
  turnExpiry();
  assert.equal(open(-1), false, 'the link has expired');
  turnExpiry();
  // The calls run from left to right: the older link is refused even before the newest one is
  // used, the newest works once, and opening it again fails.
  assert.deepEqual([open(-2), open(-1), open(-1)], [false, true, false]);
  await answer('confirmed');
  assert.equal((await look()).status, 'ok');
});

test('an email domain with a typo gets the common domain as a suggestion', () => {
  const typed = [
    'A@gmial.com',
    'a@gmai.com',
    'a@yahooo.com',
    'a@gmail.com',
    'a@Gmail.com',
    'a@GMIAL.com',
    'a@mail.com',
    'a@work.org',
  ];
  // The part before the @ keeps its case, as "A" shows, while a corrected domain comes out in
  // lower case. Correct domains in any case get no suggestion, and neither does mail.com, although
  // it is one letter away from gmail.com.
  assert.deepEqual(typed.map(suggestEmail), [
    'A@gmail.com',
    'a@gmail.com',
    'a@yahoo.com',
    null,
    null,
    'a@gmail.com',
    null,
    null,
  ]);
});

test('after a bill was lowered, older charges from a newly linked bank do not count as a price rise', async () => {
  const { ada, add, link, lower, numberOf, unlink, passTo } = openWithBank();
  await add('Verizon', 7420, { service_id: numberOf('verizon') });
  link('harborview');
  await lower('Verizon');
  // The second bank is linked after the bill was lowered and before the first one is removed. Its
  // history still contains charges at the old price of $74.20, which must not pass for the current
  // price once the first bank's payments are gone.
  passTo('2027-04-25');
  link('pinecrest');
  await unlink('harborview');
  const { viewer } = await ada.ask(
    '{ viewer { negotiableSubscriptions { edges { node { custom_name } } } } }',
  );
  assert.deepEqual(viewer.negotiableSubscriptions.edges, []);
});
