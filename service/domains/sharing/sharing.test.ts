/*
 * Tests sharing from the invitation to its end, in two settings. The earlier tests open their own
 * household of sample users, move its clock, and read its mails from an array; `share()` gives
 * them a sharing that is already accepted. The tests after `startTestService` use one running
 * service and go through its web page, with `invited()` preparing the owner and the link. They
 * share a database, so each of them works with its own owners and email addresses.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { digestPassword } from '../../auth/passwords.ts';
import { openSession } from '../../auth/sessions.ts';
import { signInAnswer } from '../../auth/signInAnswer.ts';
import { createUser } from '../../auth/users.ts';
import { createVelmorAccount, joinVelmorAccount } from '../../auth/velmorAccounts.ts';
import { callRoute } from '../../record/callRoute.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { startTestService } from '../../testing.ts';
import { accept, findInvitation, obstacleToJoining, sharingOf } from './sharing.ts';

const INVITE =
  'mutation ($name: String!, $email: String!) { inviteToOrganization(input: { name: $name, email: $email }) { viewer { id } } }';
const DISSOLVE = 'mutation { dissolveOrganization(input: {}) { viewer { id } } }';
/**
 * The ids make comparisons strict: equal amounts from different accounts or transactions would not
 * pass.
 */
const MONEY = `{ viewer { savingsPlanAccounts { edges { node { displayedBalance } } } accounts { edges { node { id displayedBalance } } }
  transactions(first: 20) { edges { node { id amount } } } } }`;
const ADD_CARD = `mutation ($token: String!) {
  addStripePaymentMethod(input: { stripeSourceId: $token, makeDefault: true }) { viewer { id } } }`;
const CARDS = `{ viewer { defaultPaymentMethod { __typename }
  paymentMethods { ... on CardPaymentMethod { last4 } } } }`;
/**
 * This email belongs to the sample user `user_partner`, so accepting on the invitation’s page
 * connects that user and creates no new one.
 */
const PARKER = { name: 'Parker', email: 'partner@example.com' };

/**
 * Calls `accept` directly, so neither the password check nor the catching up that the page’s route
 * does before joining takes place.
 */
async function share() {
  const household = openTestHousehold('2027-01-25');
  await household.as('sam').ask(INVITE, PARKER);
  accept(household.contextOf(null), sharingOf(household.db, 'user_sam')!, 'user_partner');
  return household;
}

test('an invitation to share a household expires after seven days', async () => {
  const { as, db, mail, moveTo, contextOf } = openTestHousehold('2027-03-10');
  const owner = as('new');
  // Each object spoils one field of a valid input: a blank name, something that is not an email
  // address, and the owner’s own address in capitals, which must be recognized despite the
  // different case.
  for (const input of [{ name: ' ' }, { email: 'nobody' }, { email: 'NEW@example.com' }]) {
    assert.equal(await owner.refusal(INVITE, { ...PARKER, ...input }), 'VALIDATION_FAILED');
  }
  await owner.ask(INVITE, PARKER);
  // Inviting the same address again changes the name but sends no second mail. Another address is
  // refused while the first invitation is open.
  await owner.ask(INVITE, { ...PARKER, name: 'Parker B.' });
  assert.equal(mail.length, 1);
  assert.equal(sharingOf(db, 'user_new')?.invited_name, 'Parker B.');
  assert.equal(
    await owner.refusal(INVITE, { ...PARKER, email: 'other@example.com' }),
    'VALIDATION_FAILED',
  );

  const secret = new URL(mail[0]!.link!).searchParams.get('token')!;
  // Checks one minute before and one minute after the expiry, which falls on 17 March at 21:00 for
  // an invitation sent on 10 March.
  moveTo('2027-03-17T20:59');
  assert.ok(findInvitation(contextOf(null), secret));
  moveTo('2027-03-17T21:01');
  assert.equal(findInvitation(contextOf(null), secret), undefined);
  const { viewer } = await as('new').ask('{ viewer { organization { secondaryInviteStatus } } }');
  assert.equal(viewer.organization.secondaryInviteStatus, null);
  // The expired invitation no longer blocks another address. Its mail is the second in total,
  // hence `mail[1]` below.
  await owner.ask(INVITE, { name: 'Robin', email: 'robin@example.com' });
  const renewed = new URL(mail[1]!.link!).searchParams.get('token')!;
  assert.equal(findInvitation(contextOf(null), renewed)?.invited_name, 'Robin');
});

test('a user who has invited a partner can still join another household, until the partner accepts', async () => {
  // In the first round, the two people invite each other; in the second, the partner has invited
  // someone else. Either way, the partner’s own invitation must stop working when they join.
  for (const email of ['sam@example.com', 'robin@example.com']) {
    const { as, contextOf, db, mail } = openTestHousehold();
    // Takes the link from the newest mail, so each token must be read before another invitation is
    // sent.
    const tokenFor = async (inviter: string, input: object) => {
      await as(inviter).ask(INVITE, input);
      return new URL(mail.at(-1)!.link!).searchParams.get('token')!;
    };
    const own = await tokenFor('partner', { name: 'Robin', email });
    const token = await tokenFor('sam', PARKER);
    const fields = { token, password: 'household' };
    const request = { method: 'POST', address: '/www/invitation', fields } as const;
    assert.equal((await callRoute(contextOf(null), request))!.status, 200);
    assert.equal(sharingOf(db, 'user_partner')!.user_id, 'user_sam');
    assert.equal(findInvitation(contextOf(null), own), undefined);
    // The check that let the partner join a moment ago now reports the sharing itself as an
    // obstacle.
    assert.match(obstacleToJoining(db, 'user_partner')!, /already share/);
  }
});

test('a partner sees the owner’s accounts and transactions, but keeps their own name', async () => {
  // The second household, where Sam shares with nobody, is the yardstick: after the same days, the
  // partner in the first must see exactly what Sam sees there.
  const [shared, alone] = [await share(), openTestHousehold('2027-01-25')];
  alone.as('sam');
  shared.as('partner');
  for (const { moveTo } of [shared, alone]) moveTo('2027-02-12');
  assert.deepEqual(await shared.as('partner').ask(MONEY), await alone.as('sam').ask(MONEY));
  // Sending the invitation again changes nothing, because it was accepted long ago.
  await shared.as('sam').ask(INVITE, PARKER);
  assert.equal(signInAnswer(shared.db, 'user_partner', '')['hasMasterAccountsLinked'], true);
  // Mixes fields of the person, such as the name and the accepted terms, with the organization,
  // which comes from the household and therefore names Sam as its primary user.
  const { viewer } = await shared
    .as('partner')
    .ask(
      '{ viewer { name secondary products { aiAgent { termsAccepted } } organization { primaryUser { email } secondaryInviteStatus } } }',
    );
  assert.deepEqual(viewer, {
    name: 'Parker Haddad',
    secondary: true,
    // Sam has accepted the terms, but the partner must accept them, too.
    products: { aiAgent: { termsAccepted: false } },
    organization: { primaryUser: { email: 'sam@example.com' }, secondaryInviteStatus: 'ACCEPTED' },
  });
  // Only the owner’s side can invite: a partner who has joined cannot bring in a third person.
  assert.equal(
    await shared.as('partner').refusal(INVITE, { name: 'Third', email: 'third@example.com' }),
    'VALIDATION_FAILED',
  );
});

/**
 * Returns each distinct `is_read` value once, in the order in which the feed first shows it. So
 * `[true]` means that everything is read, and `[false, true]` that an unread notification comes
 * before the first read one. An empty feed would give `[]`.
 */
async function readMarks({ as }: ReturnType<typeof openTestHousehold>) {
  const { viewer } = await as('partner').ask(
    '{ viewer { badgeItems { total } notificationFeedEvents(first: 100) { edges { node { is_read } } } } }',
  );
  const { edges } = viewer.notificationFeedEvents;
  return [...new Set(edges.map(({ node }: { node: { is_read: boolean } }) => node.is_read))];
}

test('for a new partner, only notifications from after they joined are unread', async () => {
  const household = await share();
  // Right after joining, everything counts as read. Eight days later, newer notifications are
  // unread, while the old ones keep their mark.
  assert.deepEqual(await readMarks(household), [true]);
  household.moveTo('2027-02-02');
  assert.deepEqual(await readMarks(household), [false, true]);
});

test('mails about a partner’s own bills stop during the sharing, and continue when it has ended', async () => {
  const household = openTestHousehold('2027-01-25');
  const { as, contextOf, db, mail, moveTo } = household;
  // Adds both bills before the partner joins, so they belong to the partner’s own account and not
  // to Sam’s household.
  for (const name of ['Storage', 'Storage Club'])
    await as('partner').ask(`mutation { addManualSubscription(input: { service_name: "${name}",
      amount: 6000, frequency: 12, next_expected_date: "2027-02-10" }) { __typename } }`);
  // Sets up two more reasons for a mail besides the due date: a cancellation of `Storage` that
  // waits for an answer, and a charge by `Storage Club` on 30 January, five days after its
  // cancellation was completed.
  db.exec(`INSERT INTO cancellation_tickets
      (id, user_id, subscription_id, status, cancel_method, can_abort, ask_at)
    SELECT 'asked', user_id, id, 'needs_more_info', 'concierge', 0, 0 FROM subscriptions
    WHERE custom_name = 'Storage';
    INSERT INTO cancellation_tickets
      (id, user_id, subscription_id, status, cancel_method, can_abort, completed_at)
    SELECT 'done', user_id, id, 'cancelled', 'concierge', 0, '2027-01-25T12:00:00.000Z'
    FROM subscriptions WHERE custom_name = 'Storage Club';
    UPDATE subscriptions SET active = 0 WHERE custom_name = 'Storage Club';
    INSERT INTO transactions (id, user_id, date, bank_date, posted_date, amount, bank_name, clean_name,
      category_id, type) VALUES ('later', 'user_partner', '2027-01-30', '2027-01-30', '2027-01-30', 6000,
      'STORAGE CLUB', 'Storage Club', 'category_other', 'purchase')`);
  // Empties the array in place, because the household keeps adding to this same one. The filter
  // matches both bills, as their names share a word, and drops mails about anything else.
  const reminders = (day: string) => {
    mail.length = 0;
    moveTo(day);
    as('partner');
    return mail.map(({ subject }) => subject).filter((subject) => subject.includes('Storage'));
  };
  await as('sam').ask(INVITE, PARKER);
  accept(contextOf(null), sharingOf(db, 'user_sam')!, 'user_partner');
  // The bill is due on 10 February, two days later, yet no mail may come during the sharing. The
  // check below uses 8 March, which is just as close to the following due date.
  assert.deepEqual(reminders('2027-02-08'), []);
  await as('partner').ask(DISSOLVE);
  // The order counts, too. `Storage Club` gets no reminder of a due date, because it is no longer
  // active.
  assert.deepEqual(reminders('2027-03-08'), [
    'We need more information to cancel Storage',
    'Storage Club charged you after we canceled it',
    'Storage is due soon',
  ]);
});

test('notifications from days before a partner joined count as read, even if they are created later', async () => {
  const today = DateTime.local();
  const household = openTestHousehold(today.minus({ days: 6 }).toISODate());
  await household.as('sam').ask(INVITE, PARKER);
  const token = new URL(household.mail.at(-1)!.link!).searchParams.get('token')!;
  const fields = { token, password: 'household' };
  // Joins through the route, which, unlike `share()`, brings the data of both people up to date
  // before it accepts.
  await callRoute(household.contextOf(null), {
    method: 'POST',
    address: '/www/invitation',
    fields,
  });
  household.moveTo(today.toISODate());
  assert.deepEqual(await readMarks(household), [true]);
});

test('a new income applies to both people, but a new name or preference only to the one who sets it', async () => {
  const { as } = await share();
  // Returns the name and the ids of the preferences that are switched off, so a person with
  // everything switched on gets an empty list.
  const ownOf = async (name: string) => {
    const { viewer } = await as(name).ask(
      '{ viewer { name individualNotificationPreferences { id enabled } } }',
    );
    const off = viewer.individualNotificationPreferences.filter(
      ({ enabled }: { enabled: boolean }) => !enabled,
    );
    return [viewer.name, off.map(({ id }: { id: string }) => id)];
  };
  const before = await ownOf('sam');
  await as('partner').ask(`mutation {
    updateUser(input: { name: "Parker Okafor", email: "okafor@example.com" }) { __typename }
    updateIndividualNotificationPreference(
      input: { notificationId: "bill_reminders", enabled: false }) { __typename }
  }`);
  // Sam’s values must equal those from before the change. The mutation takes the id
  // `bill_reminders`, whereas the list reports the preference as `bill_reminders_push`.
  assert.deepEqual(
    [await ownOf('sam'), await ownOf('partner')],
    [before, ['Parker Okafor', ['bill_reminders_push']]],
  );
  // Sam sees the new name and email, because after the acceptance they are read from the partner’s
  // user and not from the invitation.
  const { organization } = (
    await as('sam').ask('{ viewer { organization { secondaryUser { name email } } } }')
  ).viewer;
  assert.deepEqual(organization.secondaryUser, {
    name: 'Parker Okafor',
    email: 'okafor@example.com',
  });
  await as('partner').ask(`mutation { updateIndividualNotificationPreference(
    input: { notificationId: "bill_reminders", enabled: true }) { __typename } }`);
  assert.deepEqual(await ownOf('partner'), ['Parker Okafor', []]);
  // Sam sets the income and the partner reads it, which shows that it is kept for the household
  // and not for one person.
  await as('sam').ask(
    'mutation { updateUserAttributes(input: { customEarningsCents: 600000 }) { viewer { id } } }',
  );
  const { viewer } = await as('partner').ask('{ viewer { attributes { customEarningsCents } } }');
  assert.deepEqual(viewer, { attributes: { customEarningsCents: 600_000 } });
});

// The number says how many sessions must remain: if the owner ends the sharing, the partner is
// logged out, but a partner who ends it stays logged in.
for (const [who, sessionsLeft] of [
  ['sam', 0],
  ['partner', 1],
] as const) {
  test(`if ${who}@example.com ends the sharing, the owner keeps all accounts and transactions`, async () => {
    const { as, db } = await share();
    // This is the only session in the database, so counting the rows at the end tells whether the
    // partner’s login survived.
    openSession(db, 'user_partner', 'password', {});
    const before = await as('sam').ask(MONEY);
    await as('sam').ask(ADD_CARD, { token: 'tok_visa_5555_0130_x' });
    await as('partner').ask(ADD_CARD, { token: 'tok_visa_4242_0130_x' });
    await as(who).ask(DISSOLVE);
    assert.deepEqual(await as('sam').ask(MONEY), before);
    // Sam keeps the card ending in 5555 but loses the partner’s. The partner’s card was the last
    // one made the default, so no default remains. The empty object is a payment method that is
    // not a card, for which the query selects no fields.
    assert.deepEqual(await as('sam').ask(CARDS), {
      viewer: {
        defaultPaymentMethod: null,
        paymentMethods: [{ last4: '1142' }, {}, { last4: '5555' }],
      },
    });
    const { viewer } = await as('partner').ask(MONEY);
    assert.deepEqual([viewer.accounts.edges, viewer.transactions.edges], [[], []]);
    // An empty list is not enough: the partner must also be unable to fetch one of Sam’s
    // transactions directly by its id.
    const { id } = before.viewer.transactions.edges[0].node;
    assert.deepEqual(await as('partner').ask('query ($id: ID!) { node(id: $id) { id } }', { id }), {
      node: null,
    });
    assert.equal(db.prepare('SELECT 1 FROM sessions').all().length, sessionsLeft);
    // Succeeds only if the ended sharing has left the owner free to invite someone else.
    await as('sam').ask(INVITE, { name: 'Robin', email: 'robin@example.com' });
  });
}

const service = await startTestService();

/**
 * Creates an owner, sends the invitation in their name, and takes the token from the mail. The
 * result acts for the invited person through `page` and `join`, where `join` returns just the
 * status, and for the owner through `headers`.
 */
async function invited(owner: string, email: string) {
  const id = createUser(service.database, { email: `${owner}@example.com`, name: 'Olive Owner' });
  const headers = { 'x-carvolin-session': openSession(service.database, id, 'password', {}) };
  await service.graphql(INVITE, headers, { variables: { name: 'Pat Guest', email } });
  const token = new URL((await service.lastMail(email)).link).searchParams.get('token')!;
  return {
    headers,
    page: async () => (await service.call(`/www/invitation?token=${token}`)).text,
    join: async (password: string) =>
      (await service.submit('/www/invitation', { token, password })).status,
  };
}

test('a new user joins the household by choosing a password on the invitation’s page', async () => {
  const { join, page } = await invited('first', 'pat@example.com');
  assert.match(await page(), /Choose a password for pat@example\.com/);
  // The elements are awaited one after the other, and the order matters: the first password is
  // refused, the second is accepted, and the third attempt finds the invitation used up.
  assert.deepEqual(
    [await join('abc'), await join('long enough'), await join('long enough')],
    [422, 200, 410],
  );
  assert.equal(
    (await service.post('/client-api/login', { email: 'pat@example.com', password: 'long enough' }))
      .status,
    200,
  );
  // Pat’s password is right this time, so the 422 comes from the existing sharing and not from the
  // password check.
  assert.equal(
    await (await invited('second', 'pat@example.com')).join('long enough'),
    422,
    'a user who shares a household cannot join another',
  );
});

test('an invited person who already has a login must enter its password, not a new one', async () => {
  createUser(service.database, {
    email: 'known@example.com',
    name: 'Kim Known',
    password: 'their own',
    hasVelmorAccount: false,
  });
  // This account has the same email but is not linked to the user, so its password must not open
  // the way into the user’s login.
  createVelmorAccount(service.database, {
    email: 'known@example.com',
    firstName: 'Kim',
    lastName: 'Known',
    passwordDigest: digestPassword('of another login'),
  });
  const { join, headers } = await invited('third', 'known@example.com');
  for (const password of ['a new password', 'of another login']) {
    assert.equal(await join(password), 422);
  }
  // The owner ends the sharing before anyone has accepted, which withdraws the invitation. The
  // token is checked before the password, so even the right password gives 410.
  await service.graphql(DISSOLVE, headers);
  assert.equal(await join('their own'), 410);
});

test('an invited person can join with the password of their company-wide Velmor account', async () => {
  const email = 'family@example.com';
  createVelmorAccount(service.database, {
    email,
    firstName: 'Fay',
    lastName: 'Family',
    passwordDigest: digestPassword('of the family'),
  });
  const { join, page } = await invited('fourth', email);
  assert.match(await page(), /Log in as family@example\.com/);
  // The first password would do for someone without a login. Here it is refused, because the
  // account already counts as one.
  assert.deepEqual([await join('a new password'), await join('of the family')], [422, 200]);
  // Joining has created a user linked to the account, so the account’s password must now work both
  // for single sign-on and for the app’s own login.
  const { access_token } = await service.signOn(email, 'of the family');
  const started = await service.post(
    '/client-api/auth/sso/start-sso-session',
    {},
    { authorization: `Bearer ${access_token}` },
  );
  assert.equal(started.json.email, email);
  const login = { email, password: 'of the family' };
  assert.equal((await service.post('/client-api/login', login)).status, 200);
});

test('an invited user with two logins can join the household with either password', async () => {
  for (const [password, appEmail] of [
    ['of the app', 'of-the-app@example.com'],
    ['of the family', 'of-the-family@example.com'],
    ['of the family', 'bo@example.com'],
  ] as const) {
    const email = `${password.replaceAll(' ', '-')}@example.com`;
    // The second and third rounds invite the same address, so the user and the account from the
    // round before must go first.
    service.database.exec(`DELETE FROM users WHERE email = '${email}';
      DELETE FROM velmor_accounts WHERE email = '${email}'`);
    const id = createUser(service.database, {
      email: appEmail,
      name: 'Bo Both',
      password: 'of the app',
      hasVelmorAccount: false,
    });
    const accountId = createVelmorAccount(service.database, {
      email,
      firstName: 'Bo',
      lastName: 'Both',
      passwordDigest: digestPassword('of the family'),
    });
    joinVelmorAccount(service.database, accountId, id);
    const connect = (source: string) =>
      service.database
        .prepare(
          `INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
             attributes, created_at)
           SELECT ?1 || ?2, ?2, id, 'connected', 'ok', ?1, '{}', '' FROM institutions LIMIT 1`,
        )
        .run(source, id);
    // Only a linked bank prevents joining. Manual debts and savings do not.
    for (const source of ['manual_debt', 'savings_plan', 'plaid']) connect(source);
    const { join } = await invited(`both-${appEmail.length}`, email);
    // The two refusals have different causes: the first password is wrong, while the second is
    // right but the linked bank prevents joining.
    assert.deepEqual([await join('of neither'), await join(password)], [422, 422]);
    service.database.exec("DELETE FROM master_accounts WHERE source = 'plaid'");
    assert.equal(await join(password), 200);
    // Finding the sharing under the existing user’s id shows that no second user was created, even
    // when the addresses differ.
    assert.equal(sharingOf(service.database, id)?.email, email);
  }
});

test('the invitation’s page refuses even the right password after too many wrong ones', async () => {
  createUser(service.database, { email: 'guess@example.com', name: 'Gus', password: 'their own' });
  const { join } = await invited('fifth', 'guess@example.com');
  // Ten wrong passwords use up the allowed guesses, so the right one in the eleventh attempt is
  // refused without being compared.
  for (let count = 0; count < 10; count += 1) await join('a guess');
  assert.equal(await join('their own'), 422);
});
