import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from './bankLinks.ts';

const DAY = '2027-03-10';
const CARD = 'account_sam_cash_back';

const THINGS = `{ viewer {
  accounts { edges { node { id name customType enabled includeInNetWorth } } }
  balanceAlerts { edges { node { id amount account { id } } } }
  debtPaydownMonthlyDetails(month: "2027-03") { accounts { account { id } } }
  subscriptions { edges { node { id active manual nextCharge { chargeDate } } } }
  removed: subscriptions(visible: false) { edges { node { id } } } } }`;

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

test('what names a bank’s accounts and bills sleeps while it is unlinked, and is as it was afterwards', async () => {
  const { things, send, link } = openSam();
  await send(`updateAccount(input: { accountId: "${CARD}", customName: "Groceries", customType: "credit",
    includeInNetWorth: false })`);
  await send(
    `addBalanceAlert(input: { accountId: "${CARD}", direction: above, amount: 90000, active: true })`,
  );
  await send('deleteSubscription(input: { subscriptionId: "subscription_30" })');
  const before = await things();
  await send('unlinkMasterAccount(input: { id: "connection_sam_summit" })');
  const meanwhile = JSON.stringify(await things());
  for (const gone of [CARD, 'subscription_29', 'subscription_30', 'subscription_31'])
    assert.ok(!meanwhile.includes(`"${gone}"`), gone);
  link('summit', `${DAY}T21:01:00`);
  assert.deepEqual(await things(), before);
});

test('a bill is lowered while its bank is unlinked, and costs less once that is linked again', async () => {
  const { ask, send, link, moveTo } = openSam();
  await send(`submitBillNegotiation(input: { nodeId: "service_verizon", cutPercent: 40,
    paymentMethodId: "payment_sam_card", billData: { accountHolder: "Sam", phone: "6085550134",
    accountNumber: "0012345", accountPin: "1", address: { street: "2 Elm Place", city: "Brooklyn",
    state: "NY", zip: "11201" } } })`);
  await send('unlinkMasterAccount(input: { id: "connection_sam_summit" })');
  moveTo(`${DAY}T21:02:00`);
  // 40 % of what 15 % of $164.20 are in a year.
  assert.equal(
    (await ask('{ viewer { amountOwedToVelmorMoney } }')).viewer.amountOwedToVelmorMoney,
    11_822,
  );
  link('summit', `${DAY}T21:03:00`);
  moveTo('2027-04-30');
  const { viewer } = await ask(`{ viewer { subscriptions(query: "Verizon") { edges { node {
    isNegotiable transactions(first: 1) { edges { node { amount } } } } } } } }`);
  const [{ node: bill }, ...others] = viewer.subscriptions.edges;
  assert.deepEqual([others.length, bill.isNegotiable], [0, false]);
  assert.equal(bill.transactions.edges[0].node.amount, 13_957);
});
