/*
 * Tests the paydown plans of the sample user `sam` through GraphQL: monthly amounts, past
 * progress, changes to a plan and refused input. Most tests start with `open`, which returns the
 * household together with helpers for the plan that `sam` already has. Tests that need a plan of
 * their own delete that one first, since a household can have only one. Amounts are in cents; a
 * positive transaction is spending and a negative one is a payment.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { openTestHousehold } from '../../testHousehold.ts';

const { account } = bankCustomerKeys('sam');
const VISA = account('visa');
/** Formats a time as a phone in the household’s time zone sends it. */
const at = (time: string) => DateTime.fromISO(time).toISO()!;
const NOW = at('2027-03-20T09:00');

/**
 * The three mutations differ only in their verb, so one template covers them. Their inputs differ,
 * and each test passes its own.
 */
const mutation = (verb: 'Create' | 'Update' | 'Delete') =>
  `mutation ($input: ${verb}DebtPaydownPlanInput!) {
    ${verb.toLowerCase()}DebtPaydownPlan(input: $input) { viewer { id } } }`;
const MONTH = `query ($month: String!) { viewer { debtPaydownMonthlyDetails(month: $month) {
  planId accounts { id account { id } isPriority originalCommitmentCents monthlyCommitmentCents
    spendThisMonthCents monthlyObligationCents paidCappedThisMonthCents leftToPayCents } } } }`;
/**
 * Despite its name, `ringPercent` is a share from 0 to 1.
 */
const HISTORY = `{ viewer { debtPaydownHistoricalProgress { ringPercent }
  debtPaydownDebtSignal { hasCreatedAtLeastOnePlan } } }`;

const card = (accountNodeId: string, monthlyAmount = 10_000, priorityOrder = 0) => ({
  accountNodeId,
  monthlyAmount,
  priorityOrder,
});

async function open() {
  const household = openTestHousehold('2027-03-20');
  const sam = household.as('sam');
  const month = async (text = '2027-03') =>
    (await sam.ask(MONTH, { month: text })).viewer.debtPaydownMonthlyDetails;
  // Reads the id before a test can delete the plan, since `month` returns null afterwards.
  const { planId } = await month();
  const deletePlan = () => sam.ask(mutation('Delete'), { input: { planId } });
  const { db } = household;
  const insert = db.prepare(
    `INSERT INTO transactions (id, user_id, account_id, date, bank_date, amount, bank_name,
       clean_name, category_id, type)
     VALUES (:date, 'user_sam', :card, :date, :date, :amount, 'x', 'x', 'category_other', 'purchase')`,
  );
  /**
   * Replaces the card’s transactions and balance. `rows` contains amounts by day in 2027 (`MM-dd`).
   * A null balance is unknown.
   */
  const setCard = (rows: Record<string, number>, balance: number | null) => {
    db.prepare('DELETE FROM transactions WHERE account_id = ?').run(VISA);
    db.prepare('DELETE FROM account_balances WHERE account_id = ?').run(VISA);
    // The balance column gets 0 even if the balance is unknown. Only the source tells the two
    // apart.
    const source = balance === null ? 'applecard_csv' : 'plaid';
    db.prepare('UPDATE accounts SET balance = ?, source = ? WHERE id = ?').run(
      balance ?? 0,
      source,
      VISA,
    );
    for (const [day, amount] of Object.entries(rows)) {
      insert.run({ card: VISA, date: `2027-${day}`, amount });
    }
  };
  return { ...household, sam, month, planId, deletePlan, setCard };
}

test('a debt paydown plan calculates what is left to pay from the card’s transactions and balance', async () => {
  const { sam, month, deletePlan, setCard } = await open();
  await deletePlan();
  await sam.ask(mutation('Create'), {
    input: { effectiveFrom: at('2027-03-10T12:00'), accounts: [card(VISA)] },
  });
  // Transactions and balance, then the expected commitment, spending, obligation, paid amount and
  // amount left to pay.
  const cases: [Record<string, number>, number | null, number[]][] = [
    [{}, 50_000, [10_000, 0, 10_000, 0, 10_000]],
    [{ '03-09': 7000, '03-10': 1234, '03-02': -3000 }, 50_000, [10_000, 1234, 11_234, 3000, 8234]],
    [{ '03-11': 500, '03-12': -40_000 }, 50_000, [10_000, 500, 10_500, 10_500, 0]],
    [{ '03-11': 500, '03-12': -1000 }, 2500, [3000, 500, 3500, 1000, 2500]],
    [{}, -900, [0, 0, 0, 0, 0]],
    [{ '03-11': 500, '03-12': -1000 }, null, [10_000, 500, 10_500, 1000, 9500]],
  ];
  // In the second case, the 7000 spent on March 9 doesn't count, because the plan starts on March
  // 10, but the payment of March 2 does: 10,000 + 1234 - 3000 = 8234. In the third, the payment of
  // 40,000 counts only up to the obligation of 10,500. In the fourth, the card owes just 2500, so
  // the commitment shrinks to 2500 + 1000 - 500 = 3000. An unknown balance, as in the last case,
  // doesn't limit the commitment.
  for (const [rows, balance, expected] of cases) {
    setCard(rows, balance);
    const [entry] = (await month()).accounts;
    assert.deepEqual(
      [
        entry.monthlyCommitmentCents,
        entry.spendThisMonthCents,
        entry.monthlyObligationCents,
        entry.paidCappedThisMonthCents,
        entry.leftToPayCents,
      ],
      expected,
    );
  }
});

test('a card’s paydown goal for a past month is never larger than what was owed in that month', async () => {
  const { db, sam, month, deletePlan, setCard, moveTo } = await open();
  await deletePlan();
  await sam.ask(mutation('Create'), {
    input: { effectiveFrom: at('2027-01-05T12:00'), accounts: [card(VISA)] },
  });
  // Going back from 63,000, the card owed 3000 at the end of February and nothing at the end of
  // January. In February, 1000 of the 4000 owed was paid, which gives 0.25.
  setCard({ '02-01': 4000, '02-28': -1000, '03-01': 60_000 }, 63_000);
  const rings = async () =>
    (await sam.ask(HISTORY)).viewer.debtPaydownHistoricalProgress.map(
      ({ ringPercent }: { ringPercent: number }) => ringPercent,
    );
  // No past balances are stored, so the service calculates them from the transactions. January's
  // ring is full, because the card had no debt then.
  for (const today of ['2027-03-20', '2027-03-01']) {
    moveTo(today);
    assert.deepEqual(await rings(), [1, 0.25, 0], today);
  }

  db.prepare(
    `INSERT INTO account_balances (account_id, date, balance)
     VALUES (?1, '2027-02-20', 9000), (?1, '2027-02-28', 8000), (?1, '2027-03-01', 68000)`,
  ).run(VISA);
  // Stored balances now replace the calculated ones. February uses its last one, 8000, and not
  // that of March 1: the commitment is 8000 + 1000 - 4000 = 5000, and 5000 + 4000 - 1000 = 8000 is
  // left to pay.
  const [february] = (await month('2027-02')).accounts;
  assert.deepEqual([february.monthlyCommitmentCents, february.leftToPayCents], [5000, 8000]);

  db.prepare('UPDATE accounts SET enabled = 0 WHERE id = ?').run(VISA);
  // With its only card hidden, the plan shows empty rings, even for January, which was full
  // before.
  assert.deepEqual(await rings(), [0, 0, 0]);
});

test('payments since the last statement reduce the remaining minimum payment', async () => {
  const { db, sam, setCard } = await open();
  db.prepare(
    `UPDATE accounts SET statement_balance = 50000, payment_due_date = '2027-03-25' WHERE id = ?`,
  ).run(VISA);
  for (const [paid, left] of [
    [1000, 2500],
    [4000, 0],
  ] as const) {
    // The minimum here is 3500, so paying 1000 leaves 2500 and paying 4000 leaves nothing. The
    // payment of 9000 on March 4 belongs to the time before the statement and must not count, or
    // nothing would be left in either case. The purchase on March 6 must not raise the amount.
    setCard({ '03-04': -9000, '03-05': -paid, '03-06': 700 }, 50_000);
    const { viewer } = await sam.ask(`{ viewer { accounts { edges { node {
      id liabilityDetails { remainingMinimumPaymentAmountCents } } } } } }`);
    const { node } = viewer.accounts.edges.find(
      (edge: { node: { id: string } }) => edge.node.id === VISA,
    );
    assert.equal(node.liabilityDetails.remainingMinimumPaymentAmountCents, left);
  }
});

test('a change to a paydown plan applies from the month in which the user made it', async () => {
  const { db, sam, month, planId, moveTo } = await open();
  const february = await month('2027-02');
  await sam.ask(mutation('Update'), {
    input: { debtPaydownPlanId: planId, effectiveFrom: NOW, accounts: [card(VISA, 45_000, 1)] },
  });
  // The update took effect in March, so February must look exactly as before.
  assert.deepEqual(await month('2027-02'), february);

  moveTo('2027-04-02');
  // The update named only the Visa card, so the plan's other card must be gone.
  const [only, ...others] = (await month('2027-04')).accounts;
  assert.deepEqual([only.originalCommitmentCents, only.isPriority, others], [45_000, 1, []]);
  // The same card has a different entry id in each month.
  assert.notEqual(only.id, (await month()).accounts[0].id);

  // The user made this change in February, but their phone was offline and sends it only in April.
  // The change must apply to all months from February on.
  await sam.ask(mutation('Update'), {
    input: {
      debtPaydownPlanId: planId,
      effectiveFrom: at('2027-02-20T09:00'),
      accounts: [card(VISA, 20_000, 1)],
    },
  });
  // The late change also replaces the 45,000 that was set for March on.
  assert.equal((await month('2027-04')).accounts[0].originalCommitmentCents, 20_000);

  // A change with a date before the plan began must apply from the plan’s first month.
  const first = db.prepare('SELECT first_day FROM debt_paydown_plans').get()![
    'first_day'
  ] as string;
  await sam.ask(mutation('Update'), {
    input: {
      debtPaydownPlanId: planId,
      effectiveFrom: at('2026-06-01T09:00'),
      accounts: [card(VISA, 30_000, 1)],
    },
  });
  // Copies the row into a plain object, because the strict `deepEqual` also compares prototypes.
  assert.deepEqual(
    { ...db.prepare('SELECT min(from_month) AS month FROM debt_paydown_goals').get() },
    { month: `${first.slice(0, 7)}-01` },
  );
  assert.equal((await month(first.slice(0, 7))).accounts[0].originalCommitmentCents, 30_000);

  // Once the account itself is gone, the plan must still load, without the card.
  db.prepare('DELETE FROM accounts WHERE id = ?').run(VISA);
  assert.deepEqual((await month('2027-04')).accounts, []);
});

test('a hidden credit card keeps its paydown goal while the user changes the plan', async () => {
  const { db, sam, month, planId } = await open();
  const show = db.prepare('UPDATE accounts SET enabled = ? WHERE id = ?');
  const goals = async () =>
    (await month()).accounts.map((entry: { account: object; originalCommitmentCents: number }) => [
      entry.account,
      entry.originalCommitmentCents,
    ]);
  // The sample plan has two cards, and Visa is the second. The test hides the other one.
  const [first, [visa]] = await goals();
  show.run(0, first[0].id);
  // Sends only the Visa card, as an app would that can't see the hidden one.
  await sam.ask(mutation('Update'), {
    input: { debtPaydownPlanId: planId, effectiveFrom: NOW, accounts: [card(VISA, 45_000, 1)] },
  });
  assert.deepEqual(await goals(), [[visa, 45_000]]);
  show.run(1, first[0].id);
  // The card comes back with its earlier goal, so the update must not have deleted it.
  assert.deepEqual(await goals(), [first, [visa, 45_000]]);
});

test('a debt paydown plan is refused if it is invalid or the user already has another one', async () => {
  const { db, sam, month, deletePlan, moveTo } = await open();
  // Gives the error code, or null if the request was accepted.
  const create = (accounts: object[], effectiveFrom = NOW) =>
    sam.refusal(mutation('Create'), { input: { effectiveFrom, accounts } });
  assert.equal(await create([card(VISA)]), 'VALIDATION_FAILED');

  await deletePlan();
  // Deletes the plan twice, because a repeated deletion must not fail.
  await deletePlan();
  // The progress is gone with the plan, but the household still counts as having had one.
  assert.deepEqual((await sam.ask(HISTORY)).viewer, {
    debtPaydownHistoricalProgress: null,
    debtPaydownDebtSignal: { hasCreatedAtLeastOnePlan: true },
  });
  const hidden = account('travel_card');
  db.prepare('UPDATE accounts SET enabled = 0 WHERE id = ?').run(hidden);
  // In order: no card, only a hidden card, the same card twice, an account that isn't a credit
  // card, and amounts one cent below and above the limits.
  for (const accounts of [
    [],
    [card(hidden)],
    [card(VISA), card(VISA)],
    [card(account('checking'))],
    [card(VISA, 99)],
    [card(VISA, 9_999_901)],
  ]) {
    assert.equal(await create(accounts), 'VALIDATION_FAILED');
  }
  // More than an hour ahead, so a fast clock can't explain it.
  assert.equal(await create([card(VISA)], at('2027-03-22T09:00')), 'VALIDATION_FAILED');
  assert.equal(await month(), null);

  const [visa, other] = [card(VISA), card(account('cash_back'), 3000, 1)];
  // While the user set up the plan, one card was hidden and another unlinked on another device.
  assert.equal(await create([card(hidden), visa, card('account_unlinked'), other]), null);
  // Only the two cards that are still linked became part of the plan.
  assert.equal((await month()).accounts.length, 2);
  // Sends the same goals in another order and a minute later, which counts as a retry. Another
  // amount or a missing card doesn't.
  assert.equal(await create([other, visa], at('2027-03-20T09:01')), null);
  assert.equal(await create([card(VISA, 20_000), other]), 'VALIDATION_FAILED');
  assert.equal(await create([visa]), 'VALIDATION_FAILED');
  // Midnight has passed, but the plan is less than a day old, so this is still a retry. Two days
  // later, the same request is refused.
  moveTo('2027-03-21T00:05:00');
  assert.equal(await create([visa, other], at('2027-03-21T00:05')), null);
  moveTo('2027-03-23');
  assert.equal(await create([visa, other], at('2027-03-23T00:00')), 'VALIDATION_FAILED');
  // The accepted retries must not have added a second plan.
  assert.equal(db.prepare('SELECT * FROM debt_paydown_plans WHERE deleted = 0').all().length, 1);
});

test('a debt paydown plan starts today even if the phone’s clock is already in the next month', async () => {
  const { sam, month, deletePlan, moveTo } = await open();
  await deletePlan();
  moveTo('2027-03-31T23:50:00');
  // The phone is 30 minutes ahead, which is within the accepted hour. The plan must start on March
  // 31, or March would have no entry.
  await sam.ask(mutation('Create'), {
    input: { effectiveFrom: at('2027-04-01T00:20'), accounts: [card(VISA)] },
  });
  assert.equal((await month()).accounts.length, 1);
});

test('a user who turns on the credit card features sees minimum payments up to the statement balance', async () => {
  const { db, sam: user, deletePlan } = await open();
  const minimum = async () =>
    (
      await user.ask(`{ viewer { accounts(customType: credit, excludeAccountsWithoutTransactions: true) {
        edges { node { liabilityMinimumPayment { minimumPaymentAmountCents } } } } } }`)
    ).viewer.accounts.edges[0].node.liabilityMinimumPayment;
  // A household that has ever had a paydown plan sees minimum payments, even if it has not turned
  // on the credit card features.
  await deletePlan();
  assert.ok(await minimum());
  // Removes the rows themselves, so that no trace of a plan is left and only the enrolment can
  // bring the minimum payments back.
  db.prepare('DELETE FROM debt_paydown_plans').run();
  assert.equal(await minimum(), null);
  await user.ask('mutation { enrollInLiabilityEntitlement(input: {}) { clientMutationId } }');
  // A statement of 100,000 asks for 3500. One of 2000 is below that, so the minimum is the whole
  // 2000, and a statement of 0 asks for nothing.
  for (const [statement, asked] of [
    [500_000, 15_000],
    [100_000, 3500],
    [2000, 2000],
    [0, 0],
  ] as const) {
    db.prepare('UPDATE accounts SET statement_balance = ?, apr = 24').run(statement);
    assert.equal((await minimum()).minimumPaymentAmountCents, asked);
  }
});

// Covers the end of a year, the last day of a month, a leap day and the first day of a month,
// where calculations with months tend to go wrong.
for (const day of ['2026-12-26', '2027-03-31', '2028-02-29', '2027-07-01']) {
  test(`on ${day}, the sample paydown plan has months that met their goal and months that missed it`, async () => {
    const { viewer } = await openTestHousehold(day).as('sam').ask(HISTORY);
    const met: boolean[] = viewer.debtPaydownHistoricalProgress.map(
      ({ ringPercent }: { ringPercent: number }) => ringPercent === 1,
    );
    assert.equal(met.length, 5);
    // Leaves out the last entry, the current month, which is still running. The months before it
    // must include both results.
    assert.equal(new Set(met.slice(0, -1)).size, 2);
  });
}
