import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { accept, sharingOf } from './sharing.ts';

const DAY = '2027-03-10';
const DISSOLVE = 'mutation { dissolveOrganization(input: {}) { viewer { id } } }';

/** Sam shares their household with Parker. */
async function share() {
  const home = openTestHousehold(DAY);
  await home
    .as('sam')
    .ask(
      'mutation { inviteToOrganization(input: { name: "Parker", email: "partner@example.com" }) { viewer { id } } }',
    );
  accept(home.contextOf(null), sharingOf(home.db, 'user_sam')!, 'user_partner');
  return home;
}

const CARD = `mutation { addStripePaymentMethod(input: { stripeSourceId: "tok_visa_4242_0130_x" }) {
  paymentMethod { ... on CardPaymentMethod { id } } } }`;

for (const [way, isTaken] of [
  ['the owner’s card', true],
  ['the partner’s card', false],
  ['the partner’s wallet', false],
] as const) {
  test(`a bill of the owner is lowered after the sharing, and ${way} ${isTaken ? 'pays' : 'doesn’t pay'} the fee`, async () => {
    const { as, moveTo } = await share();
    const partner = as('partner');
    const paymentMethodId = {
      'the owner’s card': () => 'payment_sam_card',
      'the partner’s card': async () =>
        (await partner.ask(CARD)).addStripePaymentMethod.paymentMethod.id,
      'the partner’s wallet': () => 'tok_googlepay_1',
    }[way];
    await partner.ask(
      `mutation ($input: SubmitBillNegotiationInput!) { submitBillNegotiation(input: $input) { firstTime } }`,
      {
        input: {
          nodeId: 'service_verizon',
          cutPercent: 40,
          paymentMethodId: await paymentMethodId(),
          billData: {
            accountHolder: 'Sam',
            phone: '6085550134',
            accountNumber: '0012345',
            accountPin: '7731',
            email: 'sam@example.com',
            address: { street: '2 Elm Place', city: 'Brooklyn', state: 'NY', zip: '11201' },
          },
        },
      },
    );
    await as('sam').ask(DISSOLVE);
    moveTo(`${DAY}T21:03`);
    as('sam');
    moveTo('2027-03-20');
    const { viewer } = await as('sam').ask('{ viewer { amountOwedToVelmorMoney } }');
    assert.equal(viewer.amountOwedToVelmorMoney, isTaken ? 0 : 11_822);
  });
}

test('a cancellation that used the partner’s login goes on with another', async () => {
  const { as, moveTo, db } = await share();
  const login = (name: string) => ({ login: name, password: 'any' });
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
  // First its sign-in, then the rest.
  for (const day of ['2027-03-12', '2027-03-13']) {
    moveTo(day);
    as('sam');
  }
  assert.equal((await standing()).active, false);
});
