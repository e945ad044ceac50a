/*
 * Checks how renewed, repeated and shared cards affect the list and the default. Cards are added
 * by token, and the list is read back after the changes.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const CARD = 'brand last4 exp';
const ADD = `mutation ($token: String!, $makeDefault: Boolean) {
  addStripePaymentMethod(input: { stripeSourceId: $token, makeDefault: $makeDefault }) {
    paymentMethod { ... on CardPaymentMethod { id ${CARD} } } } }`;
const CARDS = `{ viewer { defaultPaymentMethod { ... on CardPaymentMethod { exp } }
  paymentMethods { ... on CardPaymentMethod { ${CARD} } } } }`;

test('a renewed card is added next to the old one, which stays the default unless the user changes it', async () => {
  // On the last day of January 2027, a card that expires in `01/27` is still valid, so both cards
  // are listed.
  const { addUser, as } = openTestHousehold('2027-01-31');
  const ada = addUser('ada');
  const add = async (token: string, makeDefault?: boolean) =>
    (await ada.ask(ADD, { token, makeDefault })).addStripePaymentMethod.paymentMethod;
  const old = await add('tok_mastercard_4242_0127_a', true);
  const renewed = await add('tok_mastercard_4242_0131_b');
  // The same token gives the same id, so this returns the existing card. The old card's token
  // differs, and so does its id.
  assert.deepEqual(await add('tok_mastercard_4242_0131_b'), renewed);
  const list = async () => (await ada.ask(CARDS)).viewer;
  const card = (exp: string) => ({ brand: 'Mastercard', last4: '4242', exp });
  assert.deepEqual(await list(), {
    defaultPaymentMethod: { exp: '01/27' },
    paymentMethods: [card('01/27'), card('01/31')],
  });

  // Another user can add the same card. Ada can add it again to make it her default.
  assert.notEqual(renewed.id, old.id);
  // Sam already has payment methods, so the test compares the number before and after.
  const { viewer } = await as('sam').ask(CARDS);
  await as('sam').ask(ADD, { token: 'tok_mastercard_4242_0131_b' });
  assert.equal(
    (await as('sam').ask(CARDS)).viewer.paymentMethods.length,
    viewer.paymentMethods.length + 1,
  );
  await add('tok_mastercard_4242_0131_b', true);
  assert.deepEqual((await list()).defaultPaymentMethod, { exp: '01/31' });
});
