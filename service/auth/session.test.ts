/*
 * Tests registration, login, sessions and password resets through requests to a running test
 * service. All tests share that service and its database, so their order matters: the first one
 * registers Ada, and later ones log in as her. Tests that need a fresh user register another
 * address. Where a request can't produce or show a state, such as an expired link or the stored
 * rows, the test goes to the database directly.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestService } from '../testing.ts';
import { digest } from './secrets.ts';

const service = await startTestService();
const { post, call, graphql, lastMail } = service;

const VIEWER = '{ viewer { name email } }';
const ada = {
  name: 'Ada Byron',
  email: 'ada@example.com',
  confirmEmail: 'ada@example.com',
  // Phones may send "½" in different Unicode forms. The password must match in each of them.
  password: ' engine-½',
};
const device = { 'x-carvolin-device-uid': 'phone-1' };

test('a new user signs up, signs in and signs out', async () => {
  const answers = { signup_intent: ['budget'], signup_goals: ['goal_debt'] };
  // Only `email` has capitals. The sign-up must still accept the lower-case confirmation, and the
  // address must come back in lower case below.
  const typed = { ...ada, email: 'Ada@Example.com' };
  const registered = await post('/client-api/register', { ...typed, ...answers }, device);
  assert.equal(registered.status, 200);
  assert.deepEqual((await post('/test/onboarding/answers', { user: ada.email })).json.signup, {
    intent: answers.signup_intent,
    goals: answers.signup_goals,
  });
  const known = await call('/client-api/api/existing-accounts', { headers: device });
  assert.deepEqual(known.json.emails, [ada.email]);

  // NFKC turns "½" into "1", a fraction slash and "2", so this password differs from the
  // registered one as a string. It matches because both are normalized before hashing. The space
  // at the start must survive as well.
  const typedElsewhere = { ...ada, password: ada.password.normalize('NFKC') };
  const answer = (await post('/client-api/login', typedElsewhere)).json;
  assert.equal(answer.userId, registered.json.userId);
  const headers = { 'x-carvolin-session': answer.session };
  const { viewer } = (
    await graphql(
      '{ viewer { name email shouldEnterVelmorMoneyOnboarding isAttachedToVelmorAccount } }',
      headers,
    )
  ).json.data;
  assert.deepEqual(viewer, {
    name: ada.name,
    email: ada.email,
    shouldEnterVelmorMoneyOnboarding: 'velmorMoney_newUser',
    isAttachedToVelmorAccount: false,
  });

  // Completes the same step on two platforms. The second must add an entry of its own and not
  // replace the first.
  for (const app of ['android', 'web'])
    await graphql(
      'mutation { markDismissible(input: {stepName: "a", outcome: "skipped"}) { viewer { id } } }',
      { ...headers, 'x-carvolinapp': app },
    );
  const { data } = (await graphql('{ viewer { dismissibles { platformCompletedOn } } }', headers))
    .json;
  assert.deepEqual(data.viewer.dismissibles, [
    { platformCompletedOn: 'android' },
    { platformCompletedOn: 'web' },
  ]);

  // Ends only the session named in the headers, which is the one from the login and not the one
  // from the registration.
  await post('/client-api/logout', {}, headers);
  const refused = await graphql(VIEWER, headers);
  assert.equal(refused.status, 401);
  assert.equal(refused.json.errors[0].extensions.code, 'GRAPHQL_REQUIRES_AUTHENTICATION');
  // The user's other session stays open.
  const other = { 'x-carvolin-session': registered.json.session };
  assert.equal((await graphql(VIEWER, other)).status, 200);
});

test('a session that began with a password expires 45 days after its last use', async ({
  mock,
}) => {
  // Replaces only `Date`. Real timers keep running, so the requests to the service still work
  // while the clock jumps ahead by days.
  mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const { session } = (await post('/client-api/login', ada)).json;
  const restFor = async (days: number) => {
    mock.timers.tick(days * 86_400_000);
    return (await graphql(VIEWER, { 'x-carvolin-session': session })).status;
  };
  // The second pause ends 88 days after the login, so its 200 proves that each use starts the 45
  // days anew. The last pause exceeds them by one day.
  assert.deepEqual([await restFor(44), await restFor(44), await restFor(46)], [200, 200, 401]);
});

test('a phone lists the users who have signed in on it, the latest first', async () => {
  const shared = { 'x-carvolin-device-uid': 'phone-2' };
  const emails = ['ben@example.com', 'cleo@example.com'];
  for (const email of emails) {
    await post('/client-api/register', { ...ada, name: 'Ben', email, confirmEmail: email }, shared);
  }
  const known = await call('/client-api/api/existing-accounts', { headers: shared });
  // Registering is enough to be listed. Cleo registered last and so comes first.
  assert.deepEqual(known.json.emails, emails.toReversed());
});

test('phones that do not send a device id cannot see who has signed in on other phones', async () => {
  // Many phones could send this same value, so it must not count as the id of one device.
  const nameless = { 'x-carvolin-device-uid': 'unknown' };
  assert.equal((await post('/client-api/login', ada, nameless)).status, 200);
  const known = await call('/client-api/api/existing-accounts', { headers: nameless });
  assert.deepEqual(known.json.emails, []);
});

test('if nobody is signed in, the API returns no user and refuses changes', async () => {
  // The session "0" means signed out. A query then succeeds with an empty viewer, unlike a session
  // that was closed or has expired, which gets 401.
  const signedOut = { 'x-carvolin-session': '0' };
  const viewer = await graphql(VIEWER, signedOut);
  assert.deepEqual([viewer.status, viewer.json.data], [200, { viewer: null }]);
  const change = await graphql(
    'mutation { markDismissible(input: {stepName: "a", outcome: "skipped"}) { viewer { id } } }',
    signedOut,
  );
  assert.equal(change.status, 401);
});

test('a refused sign-in or sign-up names the invalid field', async () => {
  await post('/client-api/register', {
    ...ada,
    email: 'b@example.com',
    confirmEmail: 'b@example.com',
  });
  // A wrong password and an unknown address must give the same answer. Objects and arrays in place
  // of text must count as wrong input and not cause a failure. The cases with a short password or
  // an invalid name use Ada's registered address, yet expect 422 and not 409, so the fields have
  // to be checked before the address is looked up.
  const cases = [
    ['login', { email: 'b@example.com', password: 'wrong' }, 401, 'email'],
    ['login', { email: 'nobody@example.com', password: ada.password }, 401, 'email'],
    ['login', { email: { $ne: 1 }, password: ['x'] }, 401, 'email'],
    ['register', { ...ada, email: 'B@example.com', confirmEmail: 'b@example.com' }, 409, 'email'],
    ['register', { ...ada, email: 'c@example.com' }, 422, 'confirmEmail'],
    ['register', { ...ada, email: 'c@example.com', confirmEmail: '' }, 422, 'confirmEmail'],
    ['register', { ...ada, email: 'c', confirmEmail: 'c' }, 422, 'email'],
    ['register', { ...ada, password: 'short' }, 422, 'password'],
    ['register', { ...ada, name: '<b>Ada</b>' }, 422, 'name'],
    ['forgot-password', { email: 'b' }, 422, 'email'],
  ] as const;
  for (const [path, fields, status, field] of cases) {
    const reply = await post(`/client-api/${path}`, fields);
    // Compares the whole list of keys, so an answer that names a second field fails too.
    assert.deepEqual([reply.status, Object.keys(reply.json.errors)], [status, [field]], path);
    assert.equal(reply.json.session, undefined);
  }
});

test('a link to reset the password works only once, and signs the user out everywhere', async () => {
  const email = 'grace@example.com';
  const user = { ...ada, email, confirmEmail: email };
  const { session } = (await post('/client-api/register', user)).json;
  assert.equal((await post('/client-api/forgot-password', { email })).json.status, 'ok');
  const unknown = { email: 'nobody@example.com' };
  assert.equal((await post('/client-api/forgot-password', unknown)).json.status, 'ok');
  // The answer for an unknown address is the same "ok", but no email may go out.
  assert.equal(await lastMail(unknown.email), undefined);

  const token = new URL((await lastMail(email)).link).searchParams.get('token')!;
  // The default password has six characters, the shortest length allowed.
  const change = (password = 'secret') =>
    service.submit('/sso/reset-password', { token, password });
  // Requests a second link, which must not cancel the first: `token` is still used below.
  await post('/client-api/forgot-password', { email });
  const late = new URL((await lastMail(email)).link).searchParams.get('token')!;
  // Moves the expiry back by the full lifetime of one hour, to the moment when the link was
  // created. The row is found by digest, because the token itself is not stored.
  service.database
    .prepare('UPDATE one_time_tokens SET expires_at = expires_at - 3600000 WHERE digest = ?')
    .run(digest(late));
  assert.equal((await call(`/sso/reset-password?token=${late}`)).status, 410);
  // A refused password must show the form again with the token still in it, and must not use up
  // the link. The `s` flag lets `.` match across line breaks.
  assert.match((await change('short')).text, /at least 6 characters.*name="token" value="[\w-]/s);
  assert.equal((await change()).status, 200);
  assert.equal((await change()).status, 410);
  assert.equal((await graphql(VIEWER, { 'x-carvolin-session': session })).status, 401);
  // The old password must stop working, not just the old session.
  assert.equal((await post('/client-api/login', user)).status, 401);
  assert.equal((await post('/client-api/login', { email, password: 'secret' })).status, 200);
});

test('passwords, sessions and codes are not readable in the data file', async () => {
  const email = 'secret@example.com';
  const password = 'plain-to-see';
  const user = { ...ada, email, confirmEmail: email, password };
  const { session } = (await post('/client-api/register', user)).json;
  const rows = ['users', 'velmor_accounts', 'sessions'].map((table) =>
    JSON.stringify(service.database.prepare(`SELECT * FROM ${table}`).all()),
  );
  // Proves that the rows contain this user. Without it, the next check would also pass on empty
  // tables.
  assert.ok(rows[0]!.includes(email));
  assert.ok(!rows.join().includes(password) && !rows.join().includes(session));
});

test('a user’s time zone follows their phone, beginning with the sign-up', async () => {
  const bo = { ...ada, email: 'bo@example.com', confirmEmail: 'bo@example.com' };
  const from = (zone: string) => ({ 'x-carvolin-timezone': zone });
  const { session, userId } = (await post('/client-api/register', bo, from('Asia/Kolkata'))).json;
  const zone = () =>
    service.database.prepare('SELECT time_zone FROM users WHERE id = ?').get(userId)!['time_zone'];
  assert.equal(zone(), 'Asia/Kolkata');
  const headers = { 'x-carvolin-session': session };
  for (const [said, kept] of [
    ['America/Los_Angeles', 'America/Los_Angeles'],
    ['Mars/Olympus', 'America/Los_Angeles'],
    ['', 'America/Los_Angeles'],
  ] as const) {
    // An unknown or empty zone must leave the last valid one in place, so the expected value stays
    // the same after the first step.
    await graphql(VIEWER, { ...headers, ...from(said) });
    assert.equal(zone(), kept);
  }
  // A login updates the zone too, without any further request in that session.
  await post('/client-api/login', bo, from('Europe/Berlin'));
  assert.equal(zone(), 'Europe/Berlin');
});
