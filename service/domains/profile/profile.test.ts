/*
 * Tests profile changes, the opt-out link, notification preferences and balance alerts through the
 * same queries and routes that a client uses. All tests share one household, database and list of
 * sent mail, so most of them work with a user of their own. Checks on mail look at the last
 * message or compare the length of the list.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createEmailCode } from '../../auth/emailCodes.ts';
import { signInAnswer } from '../../auth/signInAnswer.ts';
import { createUser, findUser } from '../../auth/users.ts';
import { createVelmorAccount } from '../../auth/velmorAccounts.ts';
import { callRoute } from '../../record/callRoute.ts';
import { openTestHousehold } from '../../testHousehold.ts';

const UPDATE =
  'mutation ($input: UpdateUserInput!) { updateUser(input: $input) { viewer { name email postalCode } } }';

const { as, addUser, db, mail, contextOf } = openTestHousehold();

test('a profile with an invalid field is not saved, and the response names the field', async () => {
  const ada = addUser('ada');
  createVelmorAccount(db, {
    email: 'shop@example.com',
    firstName: 'Sue',
    lastName: 'Shopper',
    passwordDigest: 'none',
  });
  createUser(db, { email: 'app@example.com', name: 'App Only', hasVelmorAccount: false });
  for (const [field, text] of [
    ['name', '  '],
    ['email', 'no address'],
    ['email', 'SAM@example.com'],
    ['email', 'shop@example.com'],
    ['email', 'app@example.com'],
    ['postalCode', '1234'],
    ['mobile_phone_number', '(212) 555 0123'],
  ] as const) {
    // The valid name 'Other' goes along with each invalid field. In the first case `[field]` comes
    // later in the object and replaces it.
    const { errors } = await ada.answer(UPDATE, { input: { name: 'Other', [field]: text } });
    assert.deepEqual(Object.keys(errors?.[0]?.extensions['fieldValidationErrors'] ?? {}), [field]);
  }
  // The old name proves that the valid part of a refused change was not saved either.
  assert.deepEqual((await ada.ask('{ viewer { name } }')).viewer, { name: 'Ada Byron' });
});

test('after a change of the email address, links and codes sent to the old address stop working', async () => {
  const bea = addUser('bea');
  await bea.ask('mutation { sendPasswordResetEmail(input: {}) { clientMutationId } }');
  assert.match(mail.at(-1)?.link ?? '', /reset-password/);
  // Together with the password reset above, this puts a row for the old address into both tables
  // that are checked below.
  createEmailCode(db, { purpose: 'prove-email', email: 'bea@example.com', lifetimeSeconds: 600 });
  // The spaces and capitals must disappear: the name is trimmed, and the address is trimmed and
  // put in lower case.
  const { updateUser } = await bea.ask(UPDATE, {
    input: { name: ' Bea van Byron ', email: ' Bea@New.example ', postalCode: '10001' },
  });
  const { firstName, lastName } = findUser(db, 'user_bea')!;
  assert.deepEqual([firstName, lastName], ['Bea', 'van Byron']);
  assert.deepEqual(updateUser.viewer, {
    name: 'Bea van Byron',
    email: 'bea@new.example',
    postalCode: '10001',
  });
  assert.equal(
    db.prepare("SELECT email FROM velmor_accounts WHERE user_id = 'user_bea'").get()?.['email'],
    'bea@new.example',
  );
  // The notice goes to the old address, so its owner learns of a change they didn't make.
  const { to, subject } = mail.at(-1)!;
  assert.deepEqual([to, subject], ['bea@example.com', 'Your email address was changed']);
  // Both tables must be completely empty, so an earlier test must not leave a token or code
  // behind.
  for (const table of ['one_time_tokens', 'email_codes'])
    assert.deepEqual(db.prepare(`SELECT * FROM ${table}`).all(), []);
  // An empty postal code clears the stored one, while fields that are not given keep their values.
  const { updateUser: emptied } = await bea.ask(UPDATE, { input: { postalCode: '' } });
  assert.deepEqual(emptied.viewer, { ...updateUser.viewer, postalCode: null });
});

test('a user can save their profile even if a separate Velmor account has the same email address', async () => {
  const cleo = addUser('cleo');
  // Detaches the Velmor account from the user, so that it counts as someone else's account with
  // the same address.
  db.exec("UPDATE velmor_accounts SET user_id = NULL WHERE user_id = 'user_cleo'");
  const count = mail.length;
  // The address differs only in case, so it counts as unchanged. It is not checked against other
  // accounts, and no mail is sent.
  await cleo.ask(UPDATE, { input: { name: 'Cleo', email: 'CLEO@example.com' } });
  assert.equal(mail.length, count);
});

test('an emailed link to opt out of data sharing works once, and keeps the user’s other choices', async () => {
  addUser('dora');
  db.exec(`UPDATE users SET data_sharing_preferences = '["partners"]' WHERE id = 'user_dora'`);
  const open = (method: string, address: string, fields = {}) =>
    callRoute(contextOf(null), { method, address, fields });
  const links: string[] = [];
  // Two requests give two separate links. Asking again does not cancel the first link, so both
  // work.
  for (const email of ['Dora@example.com', 'dora@example.com']) {
    await open('POST', '/www/do-not-sell', { email });
    links.push(mail.at(-1)!.link!);
  }
  const statuses = [];
  // Opens the first link a second time at the end, which gives the 410.
  for (const link of [...links, links[0]!]) statuses.push((await open('GET', link))?.status);
  assert.deepEqual(statuses, [303, 303, 410]);
  // Two confirmations still leave a single 'ccpa' after the earlier choice.
  assert.deepEqual(signInAnswer(db, 'user_dora', '')['dataSharingPreferences'], [
    'partners',
    'ccpa',
  ]);
});

test('a notification preference has the same id in the list and in the response to a change', async () => {
  const SET = `mutation ($id: ID!) { updateIndividualNotificationPreference(
    input: { notificationId: $id, medium: "email", enabled: false }) { individualNotificationPreference { id } } }`;
  const answer = await as('new').ask(SET, { id: 'low_balance' });
  const { viewer } = await as('new').ask(
    '{ viewer { list: individualNotificationPreferences { id enabled } } }',
  );
  // Exactly one entry may be off, and it must have the id that the mutation returned.
  assert.deepEqual(
    viewer.list.filter(({ enabled }: { enabled: boolean }) => !enabled),
    [
      {
        ...answer.updateIndividualNotificationPreference.individualNotificationPreference,
        enabled: false,
      },
    ],
  );
  // The mutation always sends the medium 'email', so an id that ends in 'push' matches no entry.
  assert.equal(await as('new').refusal(SET, { id: 'low_balance_push' }), 'VALIDATION_FAILED');
});

test('a balance beyond the amount of an alert triggers the alert, but an equal balance does not', async () => {
  const sam = as('sam');
  const { viewer } = await sam.ask(
    '{ viewer { accounts(customType: [checking], first: 1) { edges { node { id displayedBalance } } } } }',
  );
  const { id: accountId, displayedBalance } = viewer.accounts.edges[0].node;
  // The offset is added to the balance to get the amount of the alert. With a balance of 100,
  // 'below 101' and 'above 99' trigger, while 'below 100' and 'above 100' do not.
  for (const [direction, offset, triggered] of [
    ['below', 1, true],
    ['below', 0, false],
    ['above', 0, false],
    ['above', -1, true],
  ] as const) {
    const { addBalanceAlert } = await sam.ask(
      'mutation ($input: AddBalanceAlertInput!) { addBalanceAlert(input: $input) { balanceAlert { triggered } } }',
      { input: { accountId, direction, amount: displayedBalance + offset, active: true } },
    );
    assert.deepEqual(addBalanceAlert.balanceAlert, { triggered });
  }
});
