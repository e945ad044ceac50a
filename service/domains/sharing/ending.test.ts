/*
 * Checks how a shared household comes apart: who keeps the accounts, bills, fees, savings and
 * imported statements once the owner, Sam, and the partner, Parker, separate. The tests drive the
 * service through GraphQL as one of the two people, move a simulated clock with `moveTo`, and read
 * the database where the API doesn't show enough. Order matters, since ending the sharing before
 * or after a transfer or negotiation finishes gives different results. Tests built on
 * `openWithBank` have Ada as the owner and Bea as the partner instead.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { inTransaction } from '../../inTransaction.ts';
import { addDays } from '../../support/days.ts';
import { checkHistories } from '../../moneyStaysTrue/balances.ts';
import { checkContracts } from '../../moneyStaysTrue/checkContracts.ts';
import { callRoute } from '../../record/callRoute.ts';
import type { Mail } from '../../service.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { chargeFee } from '../billNegotiation/fees.ts';
import { deleteUser } from '../deletion/deleteUser.ts';
import { openWithBank } from '../recurring/testBanks.ts';
import { sealPublicToken } from '../linking/linkTokens.ts';
import { openHighYield } from '../savingsAccount/highYield.ts';
import { accept, obstacleToJoining, sharingOf } from './sharing.ts';

const DAY = '2027-03-10';
/**
 * Has no argument for whose sharing ends; the signed-in person decides that, and both the owner
 * and the partner can send it.
 */
const DISSOLVE = 'mutation { dissolveOrganization(input: {}) { viewer { id } } }';

async function inviteParker({ as, contextOf, db }: ReturnType<typeof openTestHousehold>) {
  await as('sam').ask(
    'mutation { inviteToOrganization(input: { name: "Parker", email: "partner@example.com" }) { viewer { id } } }',
  );
  // Needs the invitation from the step before, otherwise `sharingOf` has nothing to return.
  // Calling `accept` directly saves the tests from opening the invitation as the partner.
  accept(contextOf(null), sharingOf(db, 'user_sam')!, 'user_partner');
}

/** Opens a household that Sam shares with Parker. */
async function share() {
  const home = openTestHousehold(DAY);
  await inviteParker(home);
  return home;
}

const SUBMIT = `mutation ($input: SubmitBillNegotiationInput!) {
  submitBillNegotiation(input: $input) { firstTime } }`;

/**
 * By default the owner's card is offered as payment. The account number `0012345` also serves as a
 * marker: a later test searches the partner's rows for it to prove that the owner's bill data is
 * gone, so change it in both places.
 */
const negotiation = (nodeId: string, paymentMethodId = 'payment_sam_card') => ({
  input: {
    nodeId,
    cutPercent: 40,
    paymentMethodId,
    billData: {
      accountHolder: 'Sam',
      phone: '6085550134',
      accountNumber: '0012345',
      accountPin: '7731',
      email: 'sam@example.com',
      address: { street: '2 Elm Place', city: 'Brooklyn', state: 'NY', zip: '11201' },
    },
  },
});

const CARD = `mutation { addStripePaymentMethod(input: { stripeSourceId: "tok_visa_4242_0130_x" }) {
  paymentMethod { ... on CardPaymentMethod { id } } } }`;

// In each case the partner submits the owner's Verizon bill, and only the payment method differs.
// A method that belongs to the partner must not be charged after they leave, so the fee stays open
// for the owner.
for (const [way, isTaken] of [
  ['the owner’s card', true],
  ['the partner’s card', false],
  ['the partner’s wallet', false],
] as const) {
  test(`if the owner’s bill is lowered after the sharing has ended, ${way} ${isTaken ? 'pays' : 'doesn’t pay'} the fee`, async () => {
    const { as, moveTo } = await share();
    const partner = as('partner');
    // Each value is a function so that only the chosen one runs; the mutation that adds a card
    // must not run for the other two cases.
    const paymentMethodId = {
      'the owner’s card': () => 'payment_sam_card',
      'the partner’s card': async () =>
        (await partner.ask(CARD)).addStripePaymentMethod.paymentMethod.id,
      'the partner’s wallet': () => 'tok_googlepay_1',
    }[way];
    await partner.ask(SUBMIT, negotiation('service_verizon', await paymentMethodId()));
    // Ends the sharing on the same day, before the clock reaches the time when the bill is
    // lowered.
    await as('sam').ask(DISSOLVE);
    moveTo(`${DAY}T21:03`);
    as('sam');
    moveTo('2027-03-20');
    const { viewer } = await as('sam').ask('{ viewer { amountOwedToVelmorMoney } }');
    // With the owner's card the fee is paid by now, so nothing is owed. Otherwise the whole fee of
    // 11,822 cents, or $118.22, is still open.
    assert.equal(viewer.amountOwedToVelmorMoney, isTaken ? 0 : 11_822);
  });
}

test('once the sharing has ended, mailed links about the owner’s bills only work for the owner', async ({
  mock,
}) => {
  const { as, db, contextOf, mail, moveTo } = await share();
  // Code that calls `Date.now()` sees noon of the sample day instead of the real date. Only `Date`
  // is replaced, so timers keep working.
  mock.timers.enable({ apis: ['Date'], now: Date.parse(`${DAY}T12:00`) });
  for (const company of ['verizon', 'spectrum'])
    await as('sam').ask(SUBMIT, negotiation(`service_${company}`));
  moveTo(`${DAY}T21:03`);
  inTransaction(db, () => chargeFee(contextOf('sam'), { cents: 4500 }));
  const open = async ({ to, link }: Mail) => {
    const { pathname } = new URL(link!);
    // Opens the link without a signed-in user, so whatever access the page gives comes from the
    // link itself.
    const page = await callRoute(contextOf(null), { method: 'GET', address: link! });
    return `${to} ${pathname.split('/').at(-1)} ${page!.status}`;
  };
  const links = mail.filter(({ link }) => link?.includes('/negotiate-bills/'));
  const pages = async () => (await Promise.all(links.map(open))).sort();
  const ofOwner = ['pay-fee', 'payment-plan', 'provide-info'].map(
    (page) => `sam@example.com ${page} 200`,
  );
  const ofPartner = (status: number) =>
    ofOwner.map((page) => page.replace('sam', 'partner').replace('200', String(status)));
  assert.deepEqual(await pages(), [...ofPartner(200), ...ofOwner]);
  await as('partner').ask(DISSOLVE);
  // The same six mails are opened again. The partner's three now answer 410, and the owner's three
  // still work.
  assert.deepEqual(await pages(), [...ofPartner(410), ...ofOwner]);
});

test('after a partner leaves, the owner can finish a cancellation that the partner had requested', async () => {
  const { as, moveTo, db, mail } = await share();
  const login = (name: string) => ({ login: name, password: 'any' });
  // The row has just the key `id`, which lets the query below take the whole row as its variables.
  const [netflix] = db
    .prepare(
      "SELECT 'subscription_' || id AS id FROM subscriptions WHERE user_id = 'user_sam' AND plan_key = 'netflix'",
    )
    .all() as { id: string }[];
  await as('partner').ask(
    `mutation ($input: RequestCancelV3Input!) { requestCancelV3(input: $input) { handleMFA } }`,
    {
      input: {
        nodeId: netflix!.id,
        details: { terms: true },
        subscriptionCredentials: login('code'),
        handleMFA: true,
      },
    },
  );
  moveTo(`${DAY}T21:01`);
  await as('partner').ask(DISSOLVE);
  const standing = async () =>
    (
      await as('sam').ask(
        `query ($id: ID!) { node(id: $id) { ... on Subscription { active cancellationTicket { status } } } }`,
        netflix,
      )
    ).node;
  moveTo('2027-03-11');
  assert.equal((await standing()).cancellationTicket.status, 'needs_more_info');
  // Exactly one mail asks for the missing information, and it goes to the owner although the
  // partner made the request.
  const asked = mail.filter(({ subject }) => subject.endsWith('to cancel Netflix'));
  assert.deepEqual(
    asked.map(({ to }) => to),
    ['sam@example.com'],
  );
  await as('sam').ask(
    `mutation ($input: SubmitMissingCancellationInformationInput!) {
       submitMissingCancellationInformation(input: $input) { subscription { id } } }`,
    {
      input: {
        subscriptionId: netflix!.id,
        missingInfo: {},
        subscriptionCredentials: login('sam'),
      },
    },
  );
  // The cancellation takes two days: one to sign in to Netflix, and one to cancel the subscription.
  for (const day of ['2027-03-12', '2027-03-13']) {
    moveTo(day);
    as('sam');
  }
  assert.equal((await standing()).active, false);
});

type Home = Awaited<ReturnType<typeof share>>;

/**
 * `userId` names the household that gets the bank, and `personId` the person whose bank it is:
 * `sam` and `partner` put Parker's bank into Sam's household, while `partner` twice puts it into
 * Parker's own.
 */
async function link(
  { as, db, moveTo }: Home,
  userId: string,
  personId: string,
  today = DAY,
  bank = 'pinecrest',
) {
  const institutionId = `institution_${bank}`;
  const publicToken = sealPublicToken(db, {
    userId: `user_${userId}`,
    personId: `user_${personId}`,
    institutionId,
    masterAccountId: null,
  });
  moveTo(today);
  await as(personId).ask(
    'mutation ($input: PlaidLinkCreateInput!) { plaidLinkCreate(input: $input) { viewer { id } } }',
    { input: { publicToken } },
  );
  // The tests read the bank's accounts right after this helper returns, so it also moves the clock
  // on to the evening and calls `as` once more.
  moveTo(`${today}T21:01`);
  as(personId);
}

/** Finds the user's rows that refer to another person's bank. */
function tracesOf(db: Home['db'], userId: string, bank: string): string[] {
  // Asks SQLite for the tables that have a `user_id` column, so a table added later is searched as
  // well. Tables without that column are not covered; the goals of a pay-down plan are therefore
  // looked up separately.
  const tables = db
    .prepare(
      `SELECT name FROM sqlite_schema WHERE type = 'table' AND EXISTS (
         SELECT 1 FROM pragma_table_info(sqlite_schema.name) WHERE name = 'user_id')`,
    )
    .all() as { name: string }[];
  // Searches the text of the whole row, so a match in any column counts. The table name is put
  // into the SQL because a parameter can't stand for a table.
  return tables.flatMap(({ name }) =>
    db
      .prepare(`SELECT * FROM ${name} WHERE user_id = ?`)
      .all(userId)
      .map((row) => `${name} ${JSON.stringify(row)}`)
      .filter((text) => text.includes(bank)),
  );
}

/**
 * Gathers in one query what a partner's bank could change for the owner, so that two households
 * can be compared with a single `deepEqual`.
 */
const MONEY = `{ viewer {
  accounts(first: 50) { edges { node { id name displayedBalance } } }
  subscriptions(first: 50) { edges { node { name: custom_name active nextCharge { chargeAmount } } } }
  balanceAlerts(first: 50) { edges { node { amount } } }
  amountOwedToVelmorMoney
  transactionHistory(interval: month, metaCategory: spent, gteDate: "2026-12-01", ltDate: "2027-04-01") { amount }
  netWorth { netWorthHistory(interval: month) { netWorth } } } }`;

interface Bill {
  name: string;
  active: boolean;
  nextCharge: { chargeAmount: number };
}

/**
 * Simulates how Sam, the owner, uses the partner's bank: renames an account, adds an alert and a
 * rule, and lowers bills.
 */
async function liveWithBank({ as, db, moveTo }: Home) {
  // Needs the partner's bank to be linked already. Its id is part of the ids of its accounts and
  // connections, which is why the tests can later search for it.
  const bank = db.prepare("SELECT id FROM bank_customers WHERE person_id = 'user_partner'").get()!;
  const billOf = (name: string) =>
    `subscription_${String(
      db
        .prepare('SELECT id FROM subscriptions WHERE bank_customer_id = ? AND plan_key = ?')
        .get(bank['id']!, name)!['id'],
    )}`;
  const [checking, sam] = [`account_${String(bank['id'])}_checking`, as('sam')];
  await sam.ask(`mutation {
    addBalanceAlert(input: { accountId: "${checking}", amount: 100, direction: below, active: true }) { __typename }
    updateAccount(input: { accountId: "${checking}", customName: "Ours" }) { __typename }
    saveTransactionRule(input: { matchRules: { v1: { transactionNameIs: "Delta" } },
      subscriptionId: "${billOf('max')}" }) { __typename }
    setSubscriptionTransactionCategory(input: { subscriptionNodeId: "${billOf('climbing')}",
      transactionCategoryNodeId: "category_gift" }) { __typename } }`);
  // A manual bill belongs to the owner, even if the partner's bank pays it.
  const paid = db
    .prepare('SELECT id FROM transactions WHERE account_id = ? AND amount > 0')
    .get(checking)!;
  await sam.ask(`mutation { addManualSubscription(input: { service_name: "By hand", amount: 500,
    frequency: 12, next_expected_date: "2027-04-01", transactionNodeIds: ["${String(paid['id'])}"] }) {
    __typename } }`);
  // Copies one goal of each plan and month, but for the partner's card, so that existing plans
  // refer to the partner's bank. It needs goals to copy from.
  db.prepare(
    `INSERT INTO debt_paydown_goals SELECT plan_id, from_month, ?, cents, 9
     FROM debt_paydown_goals GROUP BY plan_id, from_month`,
  ).run(`account_${String(bank['id'])}_card`);
  // Submitted before the clock moves, so this negotiation finishes. The one for Spectrum and the
  // cancellation come after the move, and are still open when the sharing ends.
  await sam.ask(SUBMIT, negotiation(billOf('t-mobile'), 'tok_googlepay_1'));
  moveTo(`${DAY}T21:05`);
  // The T-Mobile bill is lowered by now. The Spectrum bill is still being negotiated when the
  // sharing ends.
  await sam.ask(SUBMIT, negotiation(billOf('spectrum')));
  await sam.ask(
    `mutation ($input: RequestCancelV3Input!) { requestCancelV3(input: $input) { handleMFA } }`,
    {
      input: {
        nodeId: billOf('apple-music'),
        details: { name: 'Sam', email: 'sam@example.com', terms: true },
        subscriptionCredentials: { login: 'sam', password: 'any' },
      },
    },
  );
  return bank['id'] as string;
}

/**
 * Each way must lead to the same separation. `deleteUser` removes the owner altogether, so the
 * checks on the owner's side are left out for it.
 */
const ENDS: Record<string, (home: Home) => unknown> = {
  'the owner ends the sharing': ({ as }) => as('sam').ask(DISSOLVE),
  'the partner ends the sharing': ({ as }) => as('partner').ask(DISSOLVE),
  'the owner deletes their account': ({ contextOf }) => deleteUser(contextOf('sam')),
  'the sharing ended long ago': ({ db, as }) => {
    // Removes the sharing record by hand, so the normal steps for ending it don't run. The call of
    // `as` afterwards has to be enough to separate the data.
    db.exec('DELETE FROM organizations');
    as('sam');
  },
};

for (const [what, end] of Object.entries(ENDS)) {
  test(`if ${what}, only the partner keeps the data of the partner’s bank`, async () => {
    // The second household is the measuring stick: nobody links a bank there, so it shows what Sam
    // would have if the partner's bank had not been there.
    const [home, undisturbed] = [await share(), await share()];
    const { as, db, moveTo } = home;
    await link(home, 'sam', 'partner');
    const bank = await liveWithBank(home);
    // Ties a record of the partner to the owner's car loan. The search for `account_sam` further
    // down fails if this link survives.
    db.exec(`INSERT INTO credit_associations
      VALUES ('user_partner', 'a loan', 'added', 'account_sam_car_loan')`);
    await end(home);
    for (const { moveTo: move } of [home, undisturbed]) move('2027-03-20');
    if (what !== 'the owner deletes their account') {
      const { viewer } = await as('sam').ask(MONEY);
      // The manual bill is the one intended difference between the two households. `pop` takes it
      // out of `viewer`, so this must come before the comparison.
      const last = viewer.subscriptions.edges.pop();
      assert.equal(last.node.name, 'By hand');
      assert.deepEqual({ viewer }, await undisturbed.as('sam').ask(MONEY));
      assert.deepEqual(tracesOf(db, 'user_sam', bank), []);
      // `tracesOf` can't see this table, as its rows hold a plan instead of a user.
      const named = db.prepare('SELECT 1 FROM debt_paydown_goals WHERE account_id = ?');
      assert.equal(named.get(`account_${bank}_card`), undefined);
    }
    assert.deepEqual((await as('partner').ask(MONEY)).viewer.accounts.edges, []);
    for (const ofOwner of ['account_sam', '0012345'])
      assert.deepEqual(tracesOf(db, 'user_partner', ofOwner), []);
    moveTo('2027-03-21');
    // Linking again brings back what was set up on the bank's accounts during the sharing: the
    // name “Ours” and the alert, though Sam added both.
    await link(home, 'partner', 'partner', '2027-03-21');
    const { viewer } = await as('partner').ask(MONEY);
    assert.deepEqual(
      viewer.accounts.edges.map(({ node }: { node: { name: string } }) => node.name),
      ['Ours', 'Pinecrest Card'],
    );
    assert.equal(viewer.balanceAlerts.edges.length, 1);
    // The owner, not the partner, owes the fee for lowering the T-Mobile bill. The other two bills
    // keep their prices, because the sharing ended before they were lowered or canceled.
    assert.equal(viewer.amountOwedToVelmorMoney, 0);
    // The value is false for an inactive bill, so the comparison below also proves that all three
    // are active.
    const prices = new Map(
      viewer.subscriptions.edges.map(({ node }: { node: Bill }) => [
        node.name,
        node.active && node.nextCharge.chargeAmount,
      ]),
    );
    assert.deepEqual(
      ['T-Mobile', 'Spectrum', 'Apple Music'].map((name) => prices.get(name)),
      [5850, 5999, 1099],
    );
  });
}

/** Opens high-yield savings in the name of one person. */
function save(
  { contextOf, db }: Home,
  name: string,
  sourceAccountNodeId: string,
  initialDepositAmountCents = 123_456,
): void {
  // Writes the approved application and the consent directly, so the tests can open savings
  // without going through the application.
  db.exec(`INSERT INTO hysa_applications VALUES ('user_${name}', 'approved', 'Any Name', 'Retired', 'none');
    INSERT INTO savings_consents VALUES ('user_${name}', 'hysa_disclosures', '')`);
  const context = contextOf(name);
  inTransaction(db, () =>
    openHighYield(context, {
      sourceAccountNodeId,
      initialDepositAmountCents,
      minSourceBalance: 10_000,
    }),
  );
}

// The columns are: in whose name the savings are, whose account pays, how many days pass before
// the split, and the status of the partner's bank by then. With 0 days the first deposit has had
// no time to arrive.
for (const [holder, payer, days, state] of [
  ['partner', 'partner', 20, 'ok'],
  ['partner', 'partner', 0, 'ok'],
  ['partner', 'partner', 20, 'disconnected'],
  ['partner', 'sam', 20, 'ok'],
  ['sam', 'partner', 1, 'ok'],
] as const) {
  test(`when sharing ends on day ${days}, ${holder}’s savings return to ${payer}’s bank (status: ${state})`, async () => {
    const home = await share();
    const { as, db, moveTo } = home;
    await link(home, 'sam', 'partner');
    const bank = String(
      db.prepare("SELECT id FROM bank_customers WHERE person_id = 'user_partner'").get()!['id'],
    );
    const source = payer === 'sam' ? 'account_sam_checking' : `account_${bank}_checking`;
    save(home, holder, source);
    moveTo(addDays(DAY, days));
    as('partner');
    const worksAgain = state === 'ok' ? 'ok' : 'requires_attention';
    // `GLOB` takes the underscores literally, unlike `LIKE`, so only connections of this bank
    // match.
    db.prepare('UPDATE master_accounts SET status = ?, meta_status = ? WHERE id GLOB ?').run(
      state,
      worksAgain,
      `connection_${bank}_*`,
    );
    await as('sam').ask(DISSOLVE);
    assert.deepEqual(tracesOf(db, 'user_sam', bank), []);
    // While money is on its way back to the partner's bank, the partner can't join another
    // household. If Sam's account paid, the money goes there, and this obstacle must not appear.
    const obstacle = obstacleToJoining(db, 'user_partner');
    assert.equal(
      obstacle?.startsWith('Some of your savings are still being transferred') ?? false,
      payer === 'partner',
    );
    // If savings return to the partner's bank, that bank must be linked in the partner's own
    // household. There, the partner sees the money arrive.
    const { viewer } = await as('partner').ask(
      '{ viewer { masterAccounts { edges { node { metaStatus } } } } }',
    );
    // The connection keeps its status, so a disconnected bank arrives as `requires_attention` in
    // the partner's household. If Sam paid, no bank is linked there.
    assert.deepEqual(
      viewer.masterAccounts.edges.map(({ node }: { node: object }) => node),
      payer === 'partner' ? [{ metaStatus: worksAgain }] : [],
    );

    moveTo(addDays(DAY, days + 12));
    as('sam');
    as('partner');
    const transfers = db
      .prepare(
        `SELECT state, sum(iif(direction = 'in', cents, -cents)) AS left FROM savings_transfers
         JOIN savings_plans ON savings_plans.id = plan_id WHERE type = 'high_yield' GROUP BY state`,
      )
      .all();
    // One group means that no transfer is in another state, and 0 that as much went out as came
    // in. Copying the rows gives them the ordinary prototype that strict `deepEqual` expects; rows
    // from `node:sqlite` have none.
    assert.deepEqual(
      transfers.map((row) => ({ ...row })),
      [{ state: 'settled', left: 0 }],
    );
    const rows = <Row>(table: string) =>
      db.prepare(`SELECT * FROM ${table}`).all() as unknown as Row[];
    checkHistories(home, rows('accounts'), rows('transactions'));
  });
}

// The last two columns hold only what differs from the defaults in the test. Savings are counted
// for a year: a bill lowered from 5000 to 4250 saves 750 a month, so 9000. What is owed is 40
// percent of that, 3600; for 13,356 it is 5342, rounded from 5342.4.
for (const [person, when, ofOwner, ofPartner] of [
  ['ada', 'before bea’s bank charged it', { saved: [9000], owes: 3600, pays: 4250 }, {}],
  ['ada', 'while bea’s bank charged it, too,', { saved: [13_356], owes: 5342, pays: 4250 }, {}],
  ['bea', 'while bea’s bank charged it, too,', { isOffered: true }, { saved: [13_356] }],
  ['ada', 'while only bea’s bank charged it', { saved: [13_356], owes: 5342, pays: undefined }, {}],
  ['bea', 'while only bea’s bank charged it', { pays: undefined }, { saved: [13_356] }],
] as const)
  test(`a bill that ${person} lowered ${when} counts as ${person}’s savings even after partner bea leaves`, async () => {
    const { as, db, add, share, link, lower, mutate, passTo } = openWithBank();
    // The words in `when` steer the test. “only” means that no Verizon bill is added for Ada,
    // “before” lowers the bill ahead of the sharing, and “while” lowers it after Bea's bank is
    // linked, so rewording a title changes the steps.
    if (!when.includes('only')) await add('Verizon', 5000);
    if (when.startsWith('before')) await lower('service_verizon');
    await share();
    link('harborview', 'bea');
    if (when.startsWith('while')) await lower('service_verizon', undefined, person);
    const agreementsOf = async (name: string) => {
      const { viewer } = await as(name).ask(`{ viewer {
        amountOwedToVelmorMoney carvolinSavings { savingsAmount }
        subscriptions(query: "Verizon") { edges { node {
          isNegotiable nextCharge { chargeAmount } } } } } }`);
      const [bill] = viewer.subscriptions.edges;
      return {
        saved: viewer.carvolinSavings.map((row: { savingsAmount: number }) => row.savingsAmount),
        owes: viewer.amountOwedToVelmorMoney,
        pays: bill?.node.nextCharge.chargeAmount,
        isOffered: bill?.node.isNegotiable ?? false,
      };
    };
    await mutate('dissolveOrganization', {});
    const none = { saved: [], owes: 0, isOffered: false };
    // The later spread wins: `pays: undefined` in the table replaces 5000 and stands for a bill
    // that Ada no longer has. If Bea lowered a bill that Ada has too, Ada is back at 5000 and can
    // negotiate again.
    assert.deepEqual(await agreementsOf('ada'), { ...none, pays: 5000, ...ofOwner });
    link('harborview', 'bea');
    passTo('2027-04-25');
    // Bea is expected to pay 6307 in all five cases, whoever negotiated, but has savings only from
    // Bea's own negotiation.
    assert.deepEqual(await agreementsOf('bea'), { ...none, pays: 6307, ...ofPartner });
    const failed = `SELECT data FROM feed_events WHERE data LIKE '%negotiation_finished%"amount":0%'`;
    assert.deepEqual(db.prepare(failed).all(), []);
  });

test('the owner is notified only once that a partner’s bill was lowered, even after the partner leaves', async () => {
  const { db, share, link, lower, listed, mutate, passTo } = openWithBank();
  // Returns timestamps and not a count, so that a notice deleted and created anew at another time
  // would also stand out.
  const notified = () =>
    db
      .prepare(
        "SELECT timestamp FROM feed_events WHERE user_id = 'user_ada' AND key GLOB 'negotiation_finished:*'",
      )
      .all();
  await share();
  link('harborview', 'bea');
  await lower('service_verizon');
  passTo('2027-03-16');
  const before = notified();
  assert.equal(before.length, 1);
  await mutate('dissolveOrganization', {});
  passTo('2027-03-17');
  assert.deepEqual(notified(), before);
  await lower('service_verizon');
  assert.equal((await listed()).length, 1);
});

test('once a partner has left, the owner’s bill keeps only the discount that the owner negotiated', async () => {
  const { add, called, share, link, lower, mutate, passTo } = openWithBank();
  await add('Verizon', 5000);
  await lower('service_verizon');
  await share();
  link('harborview', 'bea');
  passTo('2028-04-01');
  await lower('service_verizon', undefined, 'bea');
  await mutate('dissolveOrganization', {});
  const [bill] = await called('Verizon');
  // Ada's own negotiation took 5000 to 4250. Bea's later one, made during the sharing, leaves with
  // Bea, so the price is not lowered a second time.
  assert.equal(bill?.nextCharge.chargeAmount, 4250);
});

for (const source of ['pinecrest', 'harborview'])
  test(`if a partner leaves and their savings return to ${source} bank, each paycheck arrives only once`, async () => {
    const home = await share();
    const { as, db, moveTo } = home;
    for (const bank of ['pinecrest', 'harborview']) await link(home, 'sam', 'partner', DAY, bank);
    // Doesn't ask for a user, so it finds the same account before and after it moves from Sam's
    // household to Parker's. Sam's own accounts are left out by their ids.
    const accountIn = (bank: string) =>
      db
        .prepare(
          `SELECT accounts.id, accounts.balance FROM accounts JOIN master_accounts ON master_accounts.id = master_account_id
           WHERE institution_id = ? AND custom_type = 'checking' AND accounts.id NOT LIKE 'account_sam_%'`,
        )
        .get(`institution_${bank}`)!;
    save(home, 'partner', String(accountIn(source)['id']));
    const before = accountIn(source);
    await as('sam').ask(DISSOLVE);
    const linked = db
      .prepare(
        "SELECT institution_id FROM master_accounts WHERE user_id = 'user_partner' AND source = 'plaid'",
      )
      .all();
    // Only the bank that the savings return to is linked for the partner right away; the other one
    // is not.
    assert.deepEqual(
      linked.map((row) => row['institution_id']),
      [`institution_${source}`],
    );
    assert.deepEqual(accountIn(source), before);
    checkContracts(home);
    moveTo(addDays(DAY, 20));
    as('partner');
    checkContracts(home);
    const pay = db.prepare(
      "SELECT 1 FROM transactions WHERE user_id = 'user_partner' AND type = 'deposit' AND date > ?",
    );
    // Two deposits here would mean that the same paycheck was counted twice.
    assert.equal(pay.all(DAY).length, 1);
  });

/** Opens a savings goal in the partner's name, and deposits $50. */
async function startGoal({ as }: Home, sourceAccountNodeId: string): Promise<void> {
  // Both mutations run as the partner, so the plan belongs to Parker even when the money comes
  // from Sam's account. The id of the plan is only found through the goal's destination account.
  const { created } = await as('partner').ask(
    `mutation ($input: CreateSavingsGoalInput!) { created: createSavingsGoal(input: $input) {
      goal { config { ... on SavingsGoalConfig { destinationAccount { savingsPlan { id } } } } } } }`,
    {
      input: {
        goalName: 'Trip',
        totalCentsToSave: 100_000,
        config: { customSaving: { monthlySavingsCents: 10_000, transferCadence: 'weekly' } },
        minimumSourceBalanceCents: 20_000,
        sourceAccountNodeId,
        firstName: 'Parker',
        lastName: 'Rivera',
      },
    },
  );
  const { id } = created.goal.config.destinationAccount.savingsPlan;
  await as('partner').ask(
    `mutation { depositToSavingsPlan(input: { savingsPlanNodeId: "${id}", amount: 5000 }) { __typename } }`,
  );
}

test('when the sharing ends, the money in a partner’s savings goal returns to the owner’s account', async () => {
  const home = await share();
  const { as, db, moveTo } = home;
  await startGoal(home, 'account_sam_checking');
  await as('sam').ask(DISSOLVE);
  moveTo('2027-03-22');
  as('sam');
  const moved = db
    .prepare(
      `SELECT direction, state, cents FROM savings_transfers
       JOIN savings_plans ON savings_plans.id = plan_id WHERE person_id = 'user_partner'`,
    )
    .all();
  // The $50 came in once and went out once. Weekly transfers of the goal would show up as further
  // rows, so this also proves that they stopped.
  assert.deepEqual(
    moved.map((row) => ({ ...row })),
    ['in', 'out'].map((direction) => ({ direction, state: 'settled', cents: 5000 })),
  );
});

for (const payer of ['the owner’s bank', 'another bank of theirs'])
  test(`the sharing can end while a partner has empty savings and a goal paid from ${payer}`, async () => {
    const home = await share();
    const { as, db, moveTo } = home;
    for (const bank of ['pinecrest', 'harborview']) await link(home, 'sam', 'partner', DAY, bank);
    const [first, second] = db
      .prepare(
        "SELECT 'account_' || id || '_checking' AS id FROM bank_customers WHERE person_id = 'user_partner'",
      )
      .all()
      .map(({ id }) => String(id));
    await startGoal(home, payer === 'the owner’s bank' ? 'account_sam_checking' : second!);
    // Puts in $5, which is taken out again below, so that these savings are empty when the sharing
    // ends, while the goal has its own deposit.
    save(home, 'partner', first!, 500);
    moveTo('2027-03-12');
    const { id } = db
      .prepare(
        "SELECT id FROM savings_plans WHERE person_id = 'user_partner' AND type = 'high_yield'",
      )
      .get()!;
    await as('partner').ask(
      `mutation { withdrawFromSavingsPlan(input: { savingsPlanNodeId: "${String(id)}", amount: 500 }) { __typename } }`,
    );
    moveTo('2027-03-17');
    await as('sam').ask(DISSOLVE);
    moveTo('2027-04-01');
    for (const name of ['sam', 'partner']) as(name);
    const left = db
      .prepare(
        `SELECT state, sum(iif(direction = 'in', cents, -cents)) AS cents FROM savings_transfers
         JOIN savings_plans ON savings_plans.id = plan_id
         WHERE person_id = 'user_partner' GROUP BY plan_id, state`,
      )
      .all();
    // One row for each of the two plans: the transfers have settled, and nothing is left in
    // either.
    assert.deepEqual(
      left.map((row) => ({ ...row })),
      Array.from({ length: 2 }, () => ({ state: 'settled', cents: 0 })),
    );
  });

test('when a partner leaves and links both of their banks again, the balances are the same as before', async () => {
  const home = await share();
  const balances = () =>
    home.db
      .prepare("SELECT id, balance FROM accounts WHERE id NOT GLOB 'account_*sam_*' ORDER BY id")
      .all();
  const banks = ['pinecrest', 'harborview'];
  for (const bank of banks) await link(home, 'sam', 'partner', DAY, bank);
  // By this day, the main bank has received another paycheck.
  home.moveTo('2027-03-30');
  home.as('partner');
  const before = balances();
  await home.as('sam').ask(DISSOLVE);
  for (const bank of banks) await link(home, 'partner', 'partner', '2027-03-30', bank);
  // Ids are compared as well as balances, so the accounts must get the same ids when the banks are
  // linked again.
  assert.deepEqual(balances(), before);
});

test('when a partner leaves, rejoins and links their bank again, it has the same accounts as before', async () => {
  const home = await share();
  const { as, db } = home;
  const named = async (name: string) =>
    (await as(name).ask(MONEY)).viewer.accounts.edges.map(
      ({ node }: { node: { id: string } }) => node.id,
    );
  await link(home, 'sam', 'partner');
  const ids = await named('sam');
  const accountNodeId = ids.find((id: string) => !id.startsWith('account_sam_'));
  // Finds the two transactions by their amount of 501, so no other transaction may have that
  // amount.
  const ferries = async () =>
    (
      await as('sam').ask(
        '{ viewer { transactions(eqAmount: 501) { edges { node { account { id } } } } } }',
      )
    ).viewer.transactions.edges.map(({ node }: { node: { account: unknown } }) => node.account);
  for (const name of ['sam', 'partner'])
    await as(name).ask(`mutation { addManualTransaction(input: { name: "Ferry", amount: 501,
      date: "${DAY}", accountNodeId: "${accountNodeId}" }) { __typename } }`);
  assert.deepEqual(await ferries(), [{ id: accountNodeId }, { id: accountNodeId }]);
  await as('sam').ask(DISSOLVE);
  await as('sam').ask(DISSOLVE);
  // Both entries stay with the owner, the partner's too, but they lose the account, since it is no
  // longer in the household.
  assert.deepEqual(await ferries(), [null, null]);
  await inviteParker(home);
  await link(home, 'sam', 'partner', '2027-03-11');
  assert.deepEqual(await named('sam'), ids);
  assert.equal(
    db
      .prepare("SELECT count(*) AS count FROM bank_customers WHERE person_id = 'user_partner'")
      .get()!['count'],
    1,
  );
  await as('partner').ask(DISSOLVE);
  assert.equal((await named('sam')).length, ids.length - 2);
});

test('a partner who leaves takes their card out of the shared pay-down plan, but keeps it in their own', async () => {
  const home = openTestHousehold(DAY);
  const { as, db } = home;
  // Creates a pay-down plan, or updates the one that the person already has, with their Pinecrest
  // card as its only account.
  const pay = async (name: string) => {
    const find = (sql: string) => db.prepare(sql).get()?.['id'];
    const accountNodeId = find(
      `SELECT id FROM accounts WHERE user_id = 'user_${name}' AND name = 'Pinecrest Card'`,
    );
    const debtPaydownPlanId = find(
      `SELECT id FROM debt_paydown_plans WHERE user_id = 'user_${name}' AND deleted = 0`,
    );
    const [action, plan] = debtPaydownPlanId ? ['update', { debtPaydownPlanId }] : ['create', {}];
    const accounts = [{ accountNodeId, monthlyAmount: 5000, priorityOrder: 0 }];
    const input = { ...plan, accounts, effectiveFrom: `${DAY}T12:00:00Z` };
    await as(name).ask(
      `mutation ($input: ${action === 'update' ? 'Update' : 'Create'}DebtPaydownPlanInput!) {
        ${action}DebtPaydownPlan(input: $input) { __typename } }`,
      { input },
    );
  };
  const cards = async (name: string) =>
    (
      await as(name).ask(
        '{ viewer { plan: debtPaydownMonthlyDetails(month: "2027-03") { accounts { id } } } }',
      )
    ).viewer.plan.accounts.length;
  await link(home, 'partner', 'partner');
  await pay('partner');
  await as('partner').ask(
    `mutation ($id: ID!) { unlinkMasterAccount(input: { id: $id }) { deletedId } }`,
    db.prepare("SELECT id FROM master_accounts WHERE user_id = 'user_partner'").get(),
  );
  // The second round starts from what the first left behind, so it also covers a partner who
  // rejoins and leaves again.
  for (const day of [DAY, '2027-03-11']) {
    await inviteParker(home);
    await link(home, 'sam', 'partner', day);
    await pay('sam');
    assert.equal(await cards('sam'), 1);
    await as('sam').ask(DISSOLVE);
    assert.equal(await cards('sam'), 0);
  }
  await link(home, 'partner', 'partner', '2027-03-12');
  // Parker's own plan from the start of the test has the card again, although the card was
  // unlinked and was twice part of Sam's plan.
  assert.equal(await cards('partner'), 1);
});

test('a manual bill that the partner’s bank charged is still listed for both people after they separate', async () => {
  const home = await share();
  const gym = async (name: string) =>
    (await home.as(name).ask(MONEY)).viewer.subscriptions.edges.filter(
      ({ node }: { node: Bill }) => node.name === 'Riverside Climbing Gym' && node.active,
    ).length;
  await home.as('sam')
    .ask(`mutation { addManualSubscription(input: { service_name: "Riverside Climbing Gym",
    amount: 1800, frequency: 52, next_expected_date: "2027-03-16" }) { __typename } }`);
  await link(home, 'sam', 'partner');
  // The bank charges the same gym, yet the manual bill and the bank's charges must appear as one
  // bill.
  assert.equal(await gym('sam'), 1);
  const { id } = home.db
    .prepare(
      "SELECT 'subscription_' || id AS id FROM subscriptions WHERE plan_key = 'climbing' AND manual",
    )
    .get()!;
  // Leaves a cancellation open when the sharing ends, since no time passes in which it could be
  // carried out.
  await home
    .as('sam')
    .ask(
      `mutation ($input: RequestCancelV3Input!) { requestCancelV3(input: $input) { handleMFA } }`,
      {
        input: {
          nodeId: id,
          serviceName: 'Gym',
          details: { name: 'Sam', email: 'sam@example.com', terms: true },
        },
      },
    );
  await home.as('sam').ask(DISSOLVE);
  home.moveTo('2027-03-11');
  await link(home, 'partner', 'partner', '2027-03-12');
  assert.deepEqual([await gym('sam'), await gym('partner')], [1, 1]);
});

/** Imports a card statement and a savings statement, with one transaction each. */
async function importLunch({ as, db }: Home, by: string, of = by): Promise<void> {
  // The text depends only on `of`, so two people can import the same purchase, while the random
  // file name keeps the uploads apart. The 40.00 becomes 4000 cents.
  const text = `Transaction Date,Description,Amount (USD)\n03/02/2027,Lunch of ${of},40.00`;
  const file = `${randomUUID()}.csv`;
  db.prepare('INSERT INTO uploads VALUES (?1, ?2, ?1, ?3, 0)').run(
    file,
    `user_${by}`,
    Buffer.from(text),
  );
  for (const type of ['appleCard', 'appleSavings']) {
    const { created } = await as(by).ask(
      `mutation { created: createAppleAccount(input: { appleAccountType: ${type} }) { account { id } } }`,
    );
    await as(by).ask(`mutation { importAppleCardTransactions(input: {
      accountId: "${created.account.id}", fileId: "${file}", overwriteExisting: true }) { importId } }`);
  }
}

test('when the sharing ends, the owner keeps transactions that both people imported, even split ones', async () => {
  const home = await share();
  const { as, db } = home;
  const lunches = () =>
    db
      .prepare(
        "SELECT amount FROM transactions WHERE user_id = 'user_sam' AND clean_name = 'Lunch of sam' AND NOT hidden",
      )
      .all()
      .map(({ amount }) => amount);
  await importLunch(home, 'sam');
  const { id } = db.prepare("SELECT id FROM transactions WHERE clean_name = 'Lunch of sam'").get()!;
  await as('sam').ask(`mutation { splitTransaction(input: { transactionNodeId: "${String(id)}",
    splits: [{ amount: 1500 }, { amount: 2500 }] }) { __typename } }`);
  await importLunch(home, 'partner', 'sam');
  await as('sam').ask(DISSOLVE);
  // One lunch is whole, and the other is shown as its parts, 1500 + 2500 = 4000. The original of
  // the split one is hidden, so the query leaves it out.
  assert.deepEqual(lunches(), [4000, 1500, 2500]);
});

test('when the sharing ends, the owner no longer sees the statements that the partner imported', async () => {
  const home = await share();
  const { as, db } = home;
  const lunches = async (name: string) =>
    (
      await as(name).ask(
        '{ viewer { transactions(eqAmount: 4000) { edges { node { shortName } } } } }',
      )
    ).viewer.transactions.edges
      .map(({ node }: { node: { shortName: string } }) => node.shortName)
      .filter((text: string) => text.startsWith('Lunch'))
      .sort();
  const two = (name: string) => Array.from({ length: 2 }, () => `Lunch of ${name}`);
  for (const name of ['sam', 'partner']) await importLunch(home, name);
  assert.deepEqual(await lunches('sam'), [...two('partner'), ...two('sam')]);
  await as('sam').ask(DISSOLVE);
  // The partner's lunches leave Sam's household but don't move to Parker's; Parker has to import
  // them again.
  assert.deepEqual([await lunches('sam'), await lunches('partner')], [two('sam'), []]);
  assert.deepEqual(tracesOf(db, 'user_sam', 'statements-user_partner'), []);
  await importLunch(home, 'partner');
  assert.deepEqual(await lunches('partner'), two('partner'));
});
