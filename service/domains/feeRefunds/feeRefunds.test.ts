/*
 * Checks which fees are offered for a refund and what happens once the user reports an outcome.
 * `open` builds a household for a given day and returns a `fees` helper that lists the fees,
 * optionally for one bank. The second test depends on its order of steps, because each report
 * changes what the later queries return.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { addDays } from '../../support/days.ts';
import { openTestHousehold } from '../../testHousehold.ts';

const FEES = `query ($id: ID) { viewer { refundableTransactions(institutionId: $id) { edges { node {
  id date feeRefundStatus account { institution { id phone } } } } } } }`;
const MARK = `mutation ($ids: [ID!]!, $outcome: FeeRefundOutcome!) {
  markFeesRefunded(input: { transactionNodeIds: $ids, outcome: $outcome }) { feeRefundRequests { id } } }`;

interface Fee {
  id: string;
  date: string;
  feeRefundStatus: string | null;
  account: { institution: { id: string; phone: string | null } };
}

function open(today: string) {
  const household = openTestHousehold(today);
  const sam = household.as('sam');
  const fees = async (id?: string): Promise<Fee[]> =>
    (await sam.ask(FEES, { id })).viewer.refundableTransactions.edges.map(
      ({ node }: { node: Fee }) => node,
    );
  return { ...household, sam, fees };
}

for (const today of ['2027-01-08', '2027-05-31', '2028-02-29']) {
  test(`on ${today}, the sample data has recent fees at a bank with a phone number and at one without`, async () => {
    const all = await open(today).fees();
    const days = all.map(({ date }) => date);
    // Days are ISO text, so sorting them as strings sorts them by time. The list must have the
    // newest first.
    assert.deepEqual(days, days.toSorted().reverse());
    // The 90th day back still counts. For 2027-05-31, the oldest allowed day is 2027-03-02.
    assert.ok(days.at(-1)! >= addDays(today, -90));
    // A set of two values means that both cases, with and without a phone number, occur.
    assert.equal(new Set(all.map(({ account }) => account.institution.phone === null)).size, 2);
  });
}

test('a bank fee is no longer offered for a refund once the user has reported the outcome', async () => {
  const { sam, fees, db, as } = open('2027-05-31');
  const total = () => db.prepare('SELECT sum(amount) AS total FROM transactions').get()!['total'];
  const before = total();
  const listed = async () => (await fees('institution_harborview')).map(({ id }) => id);
  const atFirst = await listed();
  // The fee must stay on the list after the user changes its date. Only the bank’s own date decides
  // how old a fee is.
  db.prepare(`UPDATE transactions SET date = '2026-12-31' WHERE id = ?`).run(atFirst[0]!);
  const ids = await listed();
  assert.deepEqual(new Set(ids), new Set(atFirst));
  const purchase = db
    .prepare("SELECT id FROM transactions WHERE user_id = 'user_sam' AND type = 'purchase'")
    .get()!['id'];
  const withPurchase = { ids: [...ids, purchase], outcome: 'refunded' };
  // One purchase among the fees refuses the whole request.
  assert.equal(await sam.refusal(MARK, withPurchase), 'VALIDATION_FAILED');

  const first = await sam.ask(MARK, { ids, outcome: 'no_refund' });
  assert.deepEqual(await fees('institution_harborview'), []);
  // The second report changes the outcome but returns the same request ids, because the existing
  // rows are updated.
  assert.deepEqual(await sam.ask(MARK, { ids, outcome: 'refunded' }), first);

  assert.deepEqual(await fees('institution_harborview'), []);
  // Without a bank id, reported fees stay on the list and show their latest outcome.
  assert.deepEqual(
    (await fees()).filter((fee) => fee.feeRefundStatus === 'refunded').map(({ id }) => id),
    ids,
  );
  // Reporting a refund must not change any transaction amount.
  assert.equal(total(), before);
  assert.equal(await as('new').refusal(MARK, { ids, outcome: 'refunded' }), 'VALIDATION_FAILED');
});
