/*
 * Checks the life of a phone code from request to confirmation: who can use it, what ends it, how
 * retries behave and how many can be requested. Each test gets its own household from `start`,
 * with two users whose helpers return the short refusal or null.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const NUMBER = '(212) 555 0123';
const SEND = `mutation ($phoneNumber: String!) {
  verifyPhoneNumberAttempt(input: { phoneNumber: $phoneNumber }) { clientMutationId } }`;
const CONFIRM = `mutation ($phoneNumber: String!, $code: String!, $key: String) {
  verifyPhoneNumberConfirm(
    input: { phoneNumber: $phoneNumber, code: $code, clientMutationId: $key }
  ) { viewer { id } } }`;

function start() {
  const household = openTestHousehold('2027-03-31');
  const person = (name: string) => {
    const user = household.addUser(name);
    const short = (code: unknown) =>
      code && String(code as string).replace('PHONE_NUMBER_VERIFICATION_', '');
    return {
      send: async (phoneNumber = NUMBER) => short(await user.refusal(SEND, { phoneNumber })),
      confirm: async (code: string, phoneNumber = NUMBER, key?: string) =>
        short(await user.refusal(CONFIRM, { phoneNumber, code, key })),
      read: async () =>
        (await user.ask('{ viewer { mobile_phone_number didVerifyMobilePhone } }')).viewer,
    };
  };
  return {
    ...household,
    ada: person('ada'),
    bo: person('bo'),
    // Reads the code from the latest message, so an earlier code must be saved before the next one
    // is sent.
    code: () => household.mail.at(-1)!.code!,
  };
}

test('a code for a phone number works only once, and only for the user who requested it', async () => {
  const { ada, bo, code } = start();
  assert.equal(await ada.send('555 0123'), 'INVALID');
  await ada.send();
  assert.equal(await bo.confirm(code()), 'INVALID');
  // A code is bound to its number, so Ada's own code fails for another one.
  assert.equal(await ada.confirm(code(), '(212) 555 0124'), 'INVALID');
  assert.deepEqual(await ada.read(), { mobile_phone_number: null, didVerifyMobilePhone: false });

  // The number is written differently here, but both forms are read as `+12125550123`.
  assert.equal(await ada.confirm(code(), '+1 212-555-0123'), null);
  assert.deepEqual(await ada.read(), {
    mobile_phone_number: '+12125550123',
    didVerifyMobilePhone: true,
  });
  // Ada holds this number herself, so it is not a duplicate; the code is simply used up.
  assert.equal(await ada.confirm(code()), 'INVALID');
  assert.equal(await bo.send(), 'DUPLICATE');

  // The user requests codes for two other numbers, and verifies one of them. After that, the other
  // code no longer works, and another user can verify the user's former number.
  await ada.send('(212) 555 0124');
  const second = code();
  await ada.send('(212) 555 0125');
  assert.equal(await ada.confirm(second, '(212) 555 0124'), null);
  assert.equal(await ada.confirm(code(), '(212) 555 0125'), 'INVALID');
  assert.deepEqual(await ada.read(), {
    mobile_phone_number: '+12125550124',
    didVerifyMobilePhone: true,
  });
  assert.equal(await bo.send(), null);
  const late = code();
  // Ada takes her former number back while Bo's code is pending, so Bo is refused at confirmation
  // although his request was accepted.
  await ada.send();
  assert.equal(await ada.confirm(code()), null);
  assert.equal(await bo.confirm(late), 'DUPLICATE');
});

test('confirming a phone code again after a lost response has the same result', async () => {
  const { ada, code } = start();
  await ada.send();
  // The real code can be `0000` by chance.
  const wrong = code() === '0000' ? '1111' : '0000';
  // Six tries with the same key count as one. If each counted, the right code would be throttled
  // below.
  for (let tries = 0; tries < 6; tries += 1)
    assert.equal(await ada.confirm(wrong, NUMBER, 'a'), 'INVALID');
  // The second call repeats the stored result, although the code is used up by then. A new key is
  // a new try and fails.
  for (let tries = 0; tries < 2; tries += 1)
    assert.equal(await ada.confirm(code(), NUMBER, 'b'), null);
  assert.equal(await ada.confirm(code(), NUMBER, 'c'), 'INVALID');
});

test('a phone code stops working after a newer code, five wrong tries or ten minutes', async () => {
  const { ada, code, moveTo } = start();
  await ada.send();
  const first = code();
  await ada.send();
  // Two random codes can be equal, and then the first would still be accepted.
  if (code() === first) await ada.send();
  // The old code is checked against the newer one and uses up its five tries, so even the right
  // code is refused as the sixth.
  for (let tries = 0; tries < 5; tries += 1) assert.equal(await ada.confirm(first), 'INVALID');
  assert.equal(await ada.confirm(code()), 'THROTTLED');

  await ada.send();
  moveTo('2027-03-31T21:10:00');
  assert.equal(await ada.confirm(code()), 'INVALID');
});

test('a user who has requested five codes by text message must wait ten minutes for the next one', async () => {
  const { ada, mail, moveTo } = start();
  // Alternates between two numbers, because the limit counts a user's codes across all numbers,
  // including replaced ones.
  for (let last = 0; last < 5; last += 1) await ada.send(`212555012${last % 2}`);
  assert.equal(await ada.send(), 'THROTTLED');
  // The refused request sent no message.
  assert.equal(mail.length, 5);
  moveTo('2027-03-31T21:10:00');
  assert.equal(await ada.send(), null);
});
