/*
 * Tests how deposits that a user marks become income and a paycheck, and how later deposits are
 * filed. Apart from the test of `findRhythm`, the tests open a household on a fixed date and send
 * GraphQL requests as one of its users. Some then move the clock so that further deposits arrive.
 * `SUBMIT` only detects incomes and `STORE` records them, while `STATE` and `PAYER` read the
 * outcome.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from '../linking/bankLinks.ts';
import { repairConnection } from '../linking/repairConnection.ts';
import { latestSequence } from '../transactions/manualTransactions.ts';
import { fileDeposits } from './fileDeposits.ts';
import { findRhythm } from './findRhythm.ts';

test('the schedule of paychecks is detected even if weekends move some paydays', () => {
  // The semimonthly days have gaps of 14, 17, 11, 17 and 16 days. These fit the biweekly range as
  // well, and only their mean of 15, above the limit of 14.4, tells the two apart. A repeated day
  // leaves no gap at all. In the last case the mean of 26.5 would suit a monthly schedule, but the
  // gaps of 3 and 50 days do not.
  const cases: [string, string | undefined][] = [
    ['01-08 01-15 01-21 01-29', 'weekly'],
    ['01-08 01-22 02-04 02-19', 'biweekly'],
    ['01-15 01-29 02-15 02-26 03-15 03-31', 'semimonthly'],
    ['01-29 02-26 03-31', 'monthly'],
    ['01-08 01-08', undefined],
    ['01-08 01-11 03-02', undefined],
  ];
  for (const [days, schedule] of cases) {
    // A missing rhythm is null, which `?.` turns into the undefined of the table. The message
    // names the failing case.
    assert.equal(findRhythm(days.split(' ').map((day) => `2027-${day}`))?.schedule, schedule, days);
  }
});

const SUBMIT = `mutation ($ids: [ID!]!) { found: submitIncomeTransactions(input: { transactionIds: $ids }) {
  recurringIncomes { name payrollSchedule averageMonthlyAmountCents predictedNextPayDate }
  aperiodicIncomes { name } } }`;

/**
 * Sends the deposits as irregular income with a made-up name and amount. The tests still expect a
 * paycheck under the payer's name, so the service must work out the schedule from the deposits
 * themselves.
 */
const STORE = `mutation ($ids: [ID!]!) { stored: submitManualIncomeRules(input: { recurringIncomes: [],
  aperiodicIncomes: [{ name: "Pay", amount: 1, transactionIds: $ids }] }) { success } }`;

const STATE = `{ viewer { shouldShowManualIncome
  subscriptions(filterPayrollMode: only) { edges { node { custom_name frequency } } }
  transactions(query: "Brightwater", first: 1) { edges { node { date category { iconKey } subscription { isIncome } } } } } }`;

// The stages share one household and build on each other, so their order matters: detecting,
// storing, a new payday, a payment to the employer, a repaired connection, a new link to the bank
// and an ended paycheck.
test('an employer’s deposits count as a paycheck only once the user has confirmed some of them', async () => {
  const { db, as, moveTo, contextOf } = openTestHousehold('2027-03-20');
  const payday = as('payday');
  const { viewer } = await payday.ask('{ viewer { incomeAccounts { id } } }');
  const timeline = `query ($ids: [ID!]!) { viewer { transactionsTimeline(accountIds: $ids) {
    timeline { month transactions { id shortName } } } } }`;
  const accounts = { ids: viewer.incomeAccounts.map(({ id }: { id: string }) => id) };
  const months = (await payday.ask(timeline, accounts)).viewer.transactionsTimeline.timeline;
  // The newest month comes first.
  assert.equal(months[0].month, 'March 2027');
  const ids = months
    .flatMap(({ transactions }: { transactions: unknown[] }) => transactions)
    .filter(({ shortName }: { shortName: string }) => shortName === 'Brightwater Design')
    .map(({ id }: { id: string }) => id);

  const before = await payday.ask(STATE);
  assert.equal(before.viewer.shouldShowManualIncome, true);
  // The monthly amount spreads 26 paychecks over 12 months: 171,540 × 26 / 12 = 371,670.
  assert.deepEqual((await payday.ask(SUBMIT, { ids })).found.recurringIncomes, [
    {
      name: 'Brightwater Design',
      payrollSchedule: 'biweekly',
      averageMonthlyAmountCents: 371_670,
      predictedNextPayDate: '2027-03-26',
    },
  ]);
  // One deposit has no gap to measure, so it counts as irregular income.
  assert.equal((await payday.ask(SUBMIT, { ids: [ids[0]] })).found.aperiodicIncomes.length, 1);
  // Detecting incomes must not change what is stored.
  assert.deepEqual(await payday.ask(STATE), before);

  // Another user must not be able to use the ids of these deposits or accounts.
  for (const [source, variables] of [
    [SUBMIT, { ids }],
    [STORE, { ids }],
    [timeline, accounts],
  ] as const) {
    assert.equal(await as('new').refusal(source, variables), 'VALIDATION_FAILED');
  }

  await payday.ask(STORE, { ids });
  // A single deposit shows no schedule, so the payer's paycheck stays as it is.
  assert.equal((await payday.ask(STORE, { ids: [ids[0]] })).stored.success, true);
  // This is the predicted payday. The deposit that arrives must join the paycheck without the user
  // marking it.
  moveTo('2027-03-26');
  assert.deepEqual((await payday.ask(STATE)).viewer, {
    shouldShowManualIncome: false,
    subscriptions: { edges: [{ node: { custom_name: 'Brightwater Design', frequency: 26 } }] },
    transactions: {
      edges: [
        {
          node: {
            date: '2027-03-26',
            category: { iconKey: 'income' },
            subscription: { isIncome: true },
          },
        },
      ],
    },
  });

  const { viewer: today } = await payday.ask(
    '{ viewer { transactions(query: "Brightwater", first: 4) { edges { node { id } } } } }',
  );
  // The ids are sent in reverse below to show that the result does not depend on their order.
  const latestIds = today.transactions.edges.map(({ node }: { node: { id: string } }) => node.id);
  const [paycheck] = (await payday.ask(SUBMIT, { ids: latestIds.toReversed() })).found
    .recurringIncomes;
  // The latest deposit arrived today, so the prediction must be the payday 14 days later, not
  // today.
  assert.equal(paycheck.predictedNextPayDate, '2027-04-09');

  // A payment to the employer, such as a repaid advance, must not become income.
  const known = latestSequence(db);
  // The row carries the payer's name, so its positive amount is what tells it from a deposit.
  db.exec(`INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name, type,
    category_id) VALUES ('advance', 'user_payday', '2027-03-26', '2027-03-26', 5000, 'ADVANCE',
    'Brightwater Design', 'purchase', 'category_other')`);
  // `known` was read before the insert, so the new row is among those that `fileDeposits`
  // considers.
  fileDeposits(db, 'user_payday', known);
  const advance = db.prepare("SELECT category_id FROM transactions WHERE id = 'advance'").get();
  assert.equal(advance!['category_id'], 'category_other');

  // Deposits that arrive late, because the bank's connection had to be repaired, must belong to the
  // paycheck, too.
  const setStatus = db.prepare(
    'UPDATE master_accounts SET status = ? WHERE user_id = ? RETURNING id',
  );
  const { id } = setStatus.get('disconnected', 'user_payday')!;
  moveTo('2027-04-30');
  repairConnection(db, 'user_payday', id as string, contextOf('payday').now());
  const latest = async () =>
    (
      await payday.ask(`{ viewer { transactions(query: "Brightwater", gteDate: "2027-03-28") {
        edges { node { category { iconKey } subscription { isIncome } } } } } }`)
    ).viewer.transactions.edges;
  const income = { node: { category: { iconKey: 'income' }, subscription: { isIncome: true } } };
  // The query starts after the deposit of March 26, which leaves the paydays April 9 and April 23.
  assert.deepEqual(await latest(), [income, income]);

  // After the bank is unlinked and linked again, the deposits must belong to the paycheck as
  // before.
  await payday.ask(
    `mutation { unlinkMasterAccount(input: { id: "${String(id)}" }) { deletedId } }`,
  );
  const login = { userId: 'user_payday', institutionId: 'institution_lakeshore' };
  linkBank(db, { ...login, masterAccountId: null }, contextOf('payday').now());
  moveTo('2027-04-30T21:01:00');
  contextOf('payday');
  assert.deepEqual(await latest(), [income, income]);

  // Once the paycheck has ended, new deposits from the payer still count as income, but do not
  // belong to the paycheck.
  db.exec(`UPDATE subscriptions SET active = 0 WHERE is_income AND user_id = 'user_payday'`);
  // May 7 is the next payday after April 23. An inactive but visible paycheck matches neither
  // branch at the end of `fileDeposits`, so the deposit gets the category but no subscription.
  moveTo('2027-05-08');
  const unexpected = { node: { category: { iconKey: 'income' }, subscription: null } };
  assert.deepEqual(await latest(), [unexpected, income, income]);
});

const PAYER = `{ viewer { shouldShowManualIncome transactions(query: "Brightwater", first: 9) {
  edges { node { id date category { iconKey } subscription { id } } } } } }`;

interface Deposit {
  id: string;
  date: string;
  category: { iconKey: string };
  subscription: { id: string } | null;
}

// Each row states whether the payer's listed deposits or just the latest one are marked, which
// mutation follows, the icons expected for the two latest deposits, and whether the app should
// still offer to add income. Deleting a paycheck keeps its deposits as income, whereas not
// recognizing the payer returns them to "other".
for (const [what, isRegular, act, filedUnder, isOffered] of [
  ['who pays regularly', true, null, 'income income', false],
  ['with only one selected deposit', false, null, 'income income', true],
  ['whose paycheck was deleted', true, 'deleteSubscription', 'income income', true],
  [
    'whom the user does not recognize',
    true,
    'markSubscriptionUserNotRecognized',
    'other other',
    true,
  ],
  ['whose deposits a rule categorizes', true, 'saveTransactionRule', 'gift gift', false],
] as const) {
  // Each row gets a household of its own, so no mutation affects the next case.
  test(`the two latest payments are categorized as "${filedUnder}" if they come from a payer ${what}`, async () => {
    const { as, moveTo } = openTestHousehold('2027-03-20');
    const payday = as('payday');
    const deposits = async () => {
      const { viewer } = await payday.ask(PAYER);
      const nodes = viewer.transactions.edges.map(({ node }: { node: Deposit }) => node);
      return { ...viewer, deposits: nodes as Deposit[] };
    };
    const { deposits: known }: { deposits: Deposit[] } = await deposits();
    // `PAYER` loads at most nine deposits, so nine means everything listed. A single deposit shows
    // no rhythm.
    const ids = known.slice(0, isRegular ? 9 : 1).map(({ id }) => id);
    await payday.ask(STORE, { ids });
    const paycheck = (await deposits()).deposits[0]!.subscription?.id;
    // Also makes sure that the mutations below that need the paycheck's id have one.
    assert.equal(paycheck !== undefined, isRegular);
    // A rule takes different input from the other mutations, which need only the paycheck's id.
    // Its text is in lower case, so the expected result also depends on matching without regard to
    // case.
    if (act === 'saveTransactionRule') {
      await payday.ask(`mutation { saveTransactionRule(input: { matchRules: { v1: {
        transactionNameContains: "brightwater" } }, transactionCategoryId: "category_gift" }) { __typename } }`);
    } else if (act) {
      await payday.ask(
        `mutation ($id: ID!) { ${act}(input: { subscriptionId: $id }) { __typename } }`,
        { id: paycheck },
      );
    }
    moveTo('2027-03-26');
    const now: { deposits: Deposit[]; shouldShowManualIncome: boolean } = await deposits();
    // Without a new deposit, the check below would compare two old ones.
    assert.equal(now.deposits[0]!.date, '2027-03-26');
    // The first is the deposit that has just arrived, the second was there before the mutation. So
    // this covers both the filing of new deposits and the effect on existing ones.
    const places = now.deposits.slice(0, 2).map(({ category }) => category.iconKey);
    assert.deepEqual([places.join(' '), now.shouldShowManualIncome], [filedUnder, isOffered]);
  });
}

test('interest is income, but not a paycheck', async () => {
  const { as } = openTestHousehold('2027-03-20');
  const sam = as('sam');
  const { viewer } = await sam.ask(
    '{ viewer { transactions(query: "Interest Payment", first: 3) { edges { node { id } } } } }',
  );
  const ids = viewer.transactions.edges.map(({ node }: { node: { id: string } }) => node.id);
  // Although three deposits could show a rhythm, `describe` does not look for one if they are all
  // interest.
  const { found } = await sam.ask(SUBMIT, { ids });
  assert.deepEqual([found.recurringIncomes.length, found.aperiodicIncomes.length], [0, 1]);
});

// The last two rows both end with July 30 and August 13, which fit two schedules. July 30 can
// stand for Saturday, July 31, or for Sunday, August 1. Only the earlier dates settle whether the
// next payday is August 31 or September 1.
test('if a weekend moves a payday, the next one is expected on the usual day of the month', async () => {
  // For example, August 15, 2027, is a Sunday, so that paycheck arrives on Friday, August 13.
  for (const [today, days, next] of [
    ['2027-08-20', ['2027-06-15', '2027-07-15', '2027-08-13'], '2027-09-15'],
    ['2027-11-02', ['2027-08-31', '2027-09-30', '2027-10-29'], '2027-11-30'],
    [
      '2027-08-20',
      ['2027-05-31', '2027-06-15', '2027-06-30', '2027-07-15', '2027-07-30', '2027-08-13'],
      '2027-08-31',
    ],
    [
      '2027-08-20',
      ['2027-06-01', '2027-06-15', '2027-07-01', '2027-07-15', '2027-07-30', '2027-08-13'],
      '2027-09-01',
    ],
  ] as const) {
    const { db, addUser } = openTestHousehold(today);
    const ada = addUser('ada');
    // Each paycheck arrives as two deposits, which the user has renamed to "Wages".
    const ids = days.flatMap((day) =>
      [-3000, -2000].map((amount) => {
        // The two amounts differ, so the day and the amount together make a unique id.
        const id = `${day} ${amount}`;
        db.prepare(
          `INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name,
             custom_name, type, category_id)
           VALUES (?, 'user_ada', ?, ?, ?, 'PAY', 'Pay', 'Wages', 'deposit', 'category_income')`,
        ).run(id, day, day, amount);
        return id;
      }),
    );
    const [{ name, averageMonthlyAmountCents, predictedNextPayDate }] = (
      await ada.ask(SUBMIT, { ids })
    ).found.recurringIncomes;
    // The two deposits of a day add up to 5000. The rows with six days are semimonthly, so they
    // give 5000 × 24 / 12 = 10,000 a month, while the monthly rows give 5000.
    assert.deepEqual(
      [name, averageMonthlyAmountCents, predictedNextPayDate],
      ['Wages', days.length > 3 ? 10_000 : 5000, next],
    );
    // Marks the deposits as income again on each call, and only then lists the paychecks.
    const paychecks = async () => {
      await ada.ask(STORE, { ids });
      const { viewer } = await ada.ask(`{ viewer { subscriptions(filterPayrollMode: only) {
        edges { node { id custom_name start_date nextCharge { chargeDate } } } } } }`);
      return viewer.subscriptions.edges;
    };
    const [{ node }] = await paychecks();
    // The paycheck starts with the earliest deposit, even if a later one serves as the anchor for
    // its schedule.
    assert.deepEqual(
      [node.custom_name, node.start_date, node.nextCharge.chargeDate],
      ['Wages', days[0], next],
    );
    // If the user ends the paycheck and then marks its deposits as income again, the same paycheck
    // continues.
    await ada.ask(`mutation { userCancelled(input: { subscriptionId: "${node.id}" }) {
      subscription { id } } }`);
    // Comparing the whole list shows that the id is unchanged and that no second paycheck was
    // added.
    assert.deepEqual(await paychecks(), [{ node }]);
    // Marking the deposits as income again does not restore a deleted paycheck, but adds a new one.
    await ada.ask(
      `mutation { deleteSubscription(input: { subscriptionId: "${node.id}" }) { deletedId } }`,
    );
    const [{ node: another }, ...others] = await paychecks();
    // The empty rest shows that the deleted paycheck stays away, and the new one must predict the
    // same payday.
    assert.deepEqual([another.nextCharge, others], [node.nextCharge, []]);
  }
});
