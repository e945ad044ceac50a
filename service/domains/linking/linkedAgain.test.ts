/*
 * Checks that what depends on a bank survives the time in which the bank is unlinked: the user's
 * settings and bills, running negotiations, and the credit report with its scores. Each test opens
 * its own household as Sam, unlinks through GraphQL and links again by calling `linkBank`
 * directly, without tokens. The tests set the clock themselves, so the order of unlinking, moving
 * the clock and asking decides what happens while the bank is away.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from './bankLinks.ts';

const DAY = '2027-03-10';
const CARD = 'account_sam_cash_back';

/**
 * The paydown details are those of March 2027, the month of `DAY`, so the two must change
 * together. Lists are compared in the order in which they arrive, so a restored item must also
 * return to its old place.
 */
const THINGS = `{ viewer {
  accounts { edges { node { id name customType enabled includeInNetWorth } } }
  balanceAlerts { edges { node { id amount account { id } } } }
  debtPaydownMonthlyDetails(month: "2027-03") { accounts { account { id } } }
  subscriptions { edges { node { id active manual nextCharge { chargeDate } } } }
  removed: subscriptions(visible: false) { edges { node { id } } } } }`;

/**
 * `link` signs in at the clock's current time and only then moves the clock to `time`. The bank's
 * data is delivered during a later request, so a test must ask for something before it reads the
 * tables directly.
 */
function openSam() {
  const { as, moveTo, contextOf, db } = openTestHousehold(DAY);
  const sam = as('sam');
  return {
    db,
    moveTo,
    ask: sam.ask,
    send: (field: string) => sam.ask(`mutation { ${field} { __typename } }`),
    things: async () => (await sam.ask(THINGS)).viewer,
    link(institution: string, time: string) {
      const login = { userId: 'user_sam', institutionId: `institution_${institution}` };
      linkBank(db, { ...login, masterAccountId: null }, contextOf('sam').now());
      moveTo(time);
    },
  };
}

test('alerts, paydown plans and bills of an unlinked bank are restored when it is linked again', async () => {
  const { db, things, send, link } = openSam();
  const plan = () => String(db.prepare('SELECT id FROM debt_paydown_plans').get()!['id']);
  await send(`updateAccount(input: { accountId: "${CARD}", customName: "Groceries", customType: "credit",
    includeInNetWorth: false })`);
  await send(
    `addBalanceAlert(input: { accountId: "${CARD}", direction: above, amount: 90000, active: true })`,
  );
  // Deleted before the snapshot is taken, so that linking the bank again must not revive a bill
  // that the user had removed.
  await send('deleteSubscription(input: { subscriptionId: "subscription_30" })');
  const before = await things();
  await send('unlinkMasterAccount(input: { id: "connection_sam_summit" })');
  // The user changes the pay-down plan while the card is unlinked. Once the card is linked again,
  // the plan must include it as before.
  await send(`updateDebtPaydownPlan(input: { debtPaydownPlanId: "${plan()}", effectiveFrom: "${DAY}T12:00:00Z",
    accounts: [{ accountNodeId: "account_sam_visa", monthlyAmount: 20000, priorityOrder: 1 }] })`);
  const meanwhile = JSON.stringify(await things());
  // The quotes make the search match whole IDs. Without them, `subscription_30` would also be
  // found in `subscription_300`.
  for (const gone of [CARD, 'subscription_29', 'subscription_30', 'subscription_31'])
    assert.ok(!meanwhile.includes(`"${gone}"`), gone);
  link('summit', `${DAY}T21:01:00`);
  assert.deepEqual(await things(), before);
});

test('a negotiation can lower a bill even while the bill’s bank is unlinked', async () => {
  const { ask, send, link, moveTo } = openSam();
  const owed = async () =>
    (await ask('{ viewer { amountOwedToVelmorMoney } }')).viewer.amountOwedToVelmorMoney;
  for (const service of ['verizon', 'geico'])
    await send(`submitBillNegotiation(input: { nodeId: "service_${service}", cutPercent: 40,
      paymentMethodId: "payment_sam_card", billData: { accountHolder: "Sam", phone: "6085550134",
      accountNumber: "0012345", accountPin: "1", policyNumber: "G1", deductible: "No",
      address: { street: "2 Elm Place", city: "Brooklyn", state: "NY", zip: "11201" } } })`);
  // Unlinks before the clock moves, so that the Verizon negotiation has to finish without its
  // bank.
  await send('unlinkMasterAccount(input: { id: "connection_sam_summit" })');
  moveTo(`${DAY}T21:02:00`);
  // The negotiation lowers Verizon's monthly price of $164.20 by 15%. The fee is 40% of the savings
  // in one year.
  assert.equal(await owed(), 11_822);
  link('summit', `${DAY}T21:03:00`);
  // The negotiation of the GEICO bill can only finish once the user has answered this question.
  await send(`haggleraySubmitMissingInformation(input: { version: 2, subscriptionId: "subscription_31",
    missingInformation: [{ missing_information_question: "yearlyMiles", missing_information_response: "9000" }] })`);
  moveTo(`${DAY}T21:05:00`);
  // The GEICO bill drops by 1189 cents a month, and 1189 × 12 × 40% = 5707.2, rounded to 5707.
  assert.equal(await owed(), 11_822 + 5707);

  moveTo('2027-04-30');
  const { viewer } =
    await ask(`{ viewer { subscriptions(serviceTypes: ["bill", "utility"]) { edges { node {
    custom_name isNegotiable transactions(first: 1) { edges { node { amount } } } } } } } }`);
  const bills = viewer.subscriptions.edges
    .map(({ node }: { node: Record<string, unknown> }) => JSON.stringify(node))
    .filter((bill: string) => /Verizon|GEICO/.test(bill));
  // The pattern needs `false` before the amount, so a bill that is still negotiable yields
  // `undefined` and fails. Verizon's new price is 16420 − 2463 = 13957.
  assert.deepEqual(bills.map((bill: string) => /false.*"amount":(\d+)/.exec(bill)?.[1]).sort(), [
    '13671',
    '13957',
  ]);
});

test('unlinking a bank and linking it again changes neither the credit report’s accounts nor the scores', async () => {
  const { ask, send, link, moveTo, db } = openSam();
  const known = async () => {
    const { viewer } = await ask(`{ viewer { experianSubscription { velmorCreditDataUrl
      accountAssociations { creditAccountUid } } } }`);
    return viewer.experianSubscription.accountAssociations
      .map((entry: { creditAccountUid: string }) => entry.creditAccountUid)
      .sort();
  };
  const scores = () => db.prepare("SELECT * FROM credit_scores WHERE user_id = 'user_sam'").all();
  const before = await known();
  for (const bank of ['northline', 'summit'])
    await send(`unlinkMasterAccount(input: { id: "connection_sam_${bank}" })`);
  // By this day, the credit bureau has issued a new report. It must still contain the accounts of
  // the unlinked banks.
  moveTo('2027-04-12');
  assert.deepEqual(await known(), before);
  for (const bank of ['northline', 'summit']) link(bank, '2027-04-12T21:01:00');
  moveTo('2027-05-20');
  assert.deepEqual(await known(), before);
  const unlinkedAndBack = scores();

  const undisturbed = openSam();
  undisturbed.moveTo('2027-05-20');
  // `scores` reads the table without a request, so this query makes the household catch up on the
  // missed days first. In the other household, `known` has done so.
  await undisturbed.ask('{ viewer { id } }');
  assert.deepEqual(
    unlinkedAndBack,
    undisturbed.db.prepare("SELECT * FROM credit_scores WHERE user_id = 'user_sam'").all(),
  );
});
