/*
 * Tests single sign-on from the outside: the web pages, the token endpoint, the emailed codes, and
 * the joining of app accounts to Velmor accounts. The tests send HTTP requests to one running
 * service and reach into its database to make time pass or to set up states that are awkward to
 * produce by requests. They share that service and its data, so they use different email addresses
 * to stay independent. Updates without a WHERE clause touch the rows of earlier tests, too, which
 * works because the tests in a file run one after another.
 */
import assert from 'node:assert/strict';
import { DatabaseSync } from 'node:sqlite';
import { test } from 'node:test';
import { startTestService } from '../testing.ts';
import { createOneTimeToken } from './oneTimeTokens.ts';
import { digestPassword } from './passwords.ts';
import { createVelmorAccount } from './velmorAccounts.ts';

const service = await startTestService();
const { call, post, submit, authorize, signOn, graphql, lastMail, control, database } = service;

const VIEWER = '{ viewer { email } }';
// Ends with a space, which the service must always treat as part of the password.
const password = 'engine-1843 ';

/**
 * `more` is spread last, so it can replace a default: `{ password: null }` creates a user without
 * a password.
 */
const addUser = (email: string, more = {}) =>
  post('/test/users', { email, name: 'Ada King Byron', password, ...more });

const sso = (name: string, fields = {}, headers = {}) =>
  post(`/client-api/auth/sso/${name}`, fields, headers);

const bearer = (token: string) => ({ authorization: `Bearer ${token}` });
const device = { 'x-carvolin-device-uid': 'phone-1' };

/**
 * Collects a page's hidden inputs, so that a test can send them back as a browser would. Dropping
 * the full match leaves name and value pairs: `type="hidden" name="request" value="abc"` becomes
 * `{ request: 'abc' }`. The pattern needs the attributes in exactly this order, and HTML entities
 * in the values stay encoded.
 */
const hiddenFields = (html: string) =>
  Object.fromEntries(
    [...html.matchAll(/type="hidden" name="(\w+)" value="([^"]*)"/g)].map((match) =>
      match.slice(1),
    ),
  ) as Record<string, string>;

/**
 * Lists the inputs that the user sees, in page order. The dot does not match a line break, so a
 * label and its input must be on the same line.
 */
const typedFields = (html: string) =>
  [...html.matchAll(/<label>.*?name="(\w+)"/g)].map(([, name]) => name);

test('a session that began with single sign-on works only together with its user’s valid token', async () => {
  await addUser('ada@example.com');
  await addUser('eve@example.com');
  const tokens = await signOn('ada@example.com', password);
  // The middle one of an id token's three parts holds the claims. The service has one name field
  // for `Ada King Byron`, and the test expects the first word as the given name and the rest as
  // the family name.
  const claims = JSON.parse(Buffer.from(tokens.id_token.split('.')[1], 'base64url').toString());
  assert.deepEqual([claims.given_name, claims.family_name], ['Ada', 'King Byron']);
  const started = await sso(
    'start-sso-session',
    { userCreated: false },
    { ...bearer(tokens.access_token), ...device },
  );
  assert.equal(started.json.status, 'ok');
  // This request has no session or token. Ada's address is found because `start-sso-session` was
  // sent with the same device header.
  const known = await call('/client-api/api/existing-accounts', { headers: device });
  assert.deepEqual(known.json.emails, ['ada@example.com']);
  const session = { 'x-carvolin-session': started.json.session };

  const both = { ...session, ...bearer(tokens.access_token) };
  assert.equal((await graphql(VIEWER, both)).json.data.viewer.email, 'ada@example.com');
  // For a session of kind `sso`, `identify` also looks up the token's user. A missing token finds
  // nobody, and Eve's valid token below finds a different user, so both requests are refused.
  assert.equal((await graphql(VIEWER, session)).status, 401);
  assert.equal((await sso('start-sso-session', {}, bearer('unknown'))).status, 401);
  const stranger = await signOn('eve@example.com', password);
  assert.equal(
    (await graphql(VIEWER, { ...session, ...bearer(stranger.access_token) })).status,
    401,
  );

  // Ada logs out with a request that already contains the token of Eve, the phone's next user. That
  // token must stay valid.
  const left = (await post('/client-api/login', { email: 'ada@example.com', password })).json;
  // The session began with a password, so `closeSession` deletes it but leaves the token in the
  // same request alone. The next check sends Eve's token without a session, which `identify`
  // accepts on its own.
  const late = { 'x-carvolin-session': left.session, ...bearer(stranger.access_token) };
  await post('/client-api/logout', {}, late);
  assert.equal((await graphql(VIEWER, bearer(stranger.access_token))).status, 200);

  // With a lifetime of zero, the access token from the following refresh has expired on arrival.
  // This shows that an expired token no longer holds up the session, yet is still good enough for
  // signing out.
  await control({ user: 'ada@example.com', tokenLifetimeSeconds: 0 });
  const { json } = await post('/sso/token', {
    grant_type: 'refresh_token',
    refresh_token: tokens.refresh_token,
  });
  assert.equal((await graphql(VIEWER, { ...session, ...bearer(json.access_token) })).status, 401);

  // Logging out signs the user out of all the company's products on this device.
  await post('/client-api/logout', {}, { ...session, ...bearer(json.access_token) });
  // Signing out with the newest access token must also end the refresh token from before the
  // refresh, not just the latest one.
  for (const { refresh_token } of [json, tokens]) {
    const after = await post('/sso/token', { grant_type: 'refresh_token', refresh_token });
    assert.equal(after.status, 400);
  }
});

// Follows one sign-on through a refresh whose response may have been lost, then through
// overlapping refreshes, and finally through reuse of the old token after its time is up.
test('once the phone has used its new tokens, the old refresh token works for only one more minute', async () => {
  await addUser('rot@example.com');
  await addUser('else@example.com');
  const somebodyElses = await signOn('else@example.com', password);
  const first = await signOn('rot@example.com', password);
  const refresh = (token: string) =>
    post('/sso/token', { grant_type: 'refresh_token', refresh_token: token });
  const second = (await refresh(first.refresh_token)).json;
  assert.notEqual(second.refresh_token, first.refresh_token);
  // Makes time pass without sleeping, by moving the stored rotation times into the past. Tokens
  // that were not rotated have no time to move, since NULL minus a number stays NULL in SQL.
  const wait = (seconds: number) =>
    database.exec(`UPDATE sso_tokens SET rotated_at = rotated_at - ${seconds} * 1000`);
  // The phone has not used the new tokens, so it may not have received them. The old token still
  // works, even after an hour.
  wait(3600);
  assert.equal((await refresh(first.refresh_token)).status, 200);
  // Two refreshes may overlap, so the old token works for one more minute after the new one is
  // first used. Using the old token does not extend that minute.
  assert.equal((await graphql(VIEWER, bearer(second.access_token))).status, 200);
  // The minute began with the request above. After 40 seconds the old token still works; after
  // another 40 it is 80 seconds, which is past the limit although the token was used in between.
  wait(40);
  assert.equal((await refresh(first.refresh_token)).status, 200);
  wait(40);
  const late = await refresh(first.refresh_token);
  assert.deepEqual([late.status, late.json.error], [400, 'invalid_grant']);
  // Using the old token too late ends the whole sign-on, so the newer refresh token and its access
  // token fail as well. A different user's sign-on must survive this.
  assert.equal((await refresh(second.refresh_token)).status, 400);
  assert.equal((await graphql(VIEWER, bearer(second.access_token))).status, 401);
  assert.equal((await refresh(somebodyElses.refresh_token)).status, 200);
});

test('a request that changes nothing does not wait while another process writes to the data file', async () => {
  await addUser('calm@example.com');
  const { access_token } = await signOn('calm@example.com', password);
  const look = async () => {
    const headers = { ...bearer(access_token), 'x-carvolin-timezone': 'America/Denver' };
    return (await graphql(VIEWER, headers)).status;
  };
  // The first request may store things, such as the time zone from its header. It has to come
  // before the lock, so that the identical second request has nothing left to write.
  assert.equal(await look(), 200);
  // `BEGIN IMMEDIATE` takes SQLite's write lock without writing anything, which stands for another
  // process in the middle of a write. `using` closes this connection when the test ends, and that
  // gives up the lock. The `!` is needed because `location()` returns null for a database without
  // a file.
  using other = new DatabaseSync(database.location()!);
  other.exec('BEGIN IMMEDIATE');
  // Without a timeout, a write during the request fails at once instead of waiting for the lock,
  // so the test notices it. The usual timeout is put back afterwards for the tests that follow.
  database.exec('PRAGMA busy_timeout = 0');
  assert.equal(await look(), 200);
  database.exec('PRAGMA busy_timeout = 5000');
});

test('a single sign-on expires after 45 days without use', async () => {
  await addUser('rest@example.com');
  const { refresh_token } = await signOn('rest@example.com', password);
  const restFor = async (days: number) => {
    database.exec(`UPDATE sso_tokens SET issued_at = issued_at - ${days} * 86400000`);
    return (await post('/sso/token', { grant_type: 'refresh_token', refresh_token })).status;
  };
  // The days add up on the same refresh token: it is accepted at 44 days and refused at 44 + 2 =
  // 46. The successful refresh in between does not make the old token any younger.
  assert.deepEqual([await restFor(44), await restFor(2)], [200, 400]);
});

test('a sign-in code is accepted only once, within a minute, and from the app that requested it', async () => {
  await addUser('pkce@example.com');
  // Runs a complete sign-in, then exchanges the code twice: first with `change` applied, then with
  // the correct fields. It returns both statuses. `age` is the number of seconds by which the
  // code's expiry is moved back.
  const attempt = async (change: Record<string, string>, age = 0) => {
    const { request, verifier, redirectUri } = await authorize();
    const reply = await submit('/sso/sign-in', { request, email: 'pkce@example.com', password });
    database.exec(`UPDATE sso_codes SET expires_at = expires_at - ${age} * 1000`);
    const callback = new URL(reply.headers.get('location')!);
    assert.equal(callback.searchParams.get('state'), 'some-state');
    const fields = {
      grant_type: 'authorization_code',
      code: callback.searchParams.get('code'),
      code_verifier: verifier,
      redirect_uri: redirectUri,
    };
    const changed = await post('/sso/token', { ...fields, ...change });
    const again = await post('/sso/token', fields);
    return [changed.status, again.status];
  };
  assert.deepEqual(await attempt({}), [200, 400]);
  // The second 400 matters here: an exchange with the wrong verifier uses up the code, so even the
  // correct fields fail afterwards. The verifier has 43 characters, the shortest length that PKCE
  // allows, so it is refused for its value and not for its length.
  assert.deepEqual(await attempt({ code_verifier: 'x'.repeat(43) }), [400, 400]);
  assert.deepEqual(await attempt({ redirect_uri: 'velmormoney://sso/callback' }), [400, 400]);
  // Codes last a minute, so moving the expiry back by 60 seconds makes this one expire before it
  // is exchanged.
  assert.deepEqual(await attempt({}, 60), [400, 400]);
});

test('the sign-in pages neither redirect to other sites nor run a script that their address contains', async () => {
  for (const address of [
    'https://evil.example/sso/callback',
    // Begins with the service's own address, but leads to another site.
    `${service.url}@evil.example/sso/callback`,
    'http://localhost.evil.example/sso/callback',
    `${service.url}/elsewhere`,
    `${service.url}/sso/callback.evil`,
    'javascript:alert(1)',
  ]) {
    // An unacceptable address must be answered with a plain error. Even an error redirect would
    // send the browser to that address, so there must be no `location` header at all.
    const { reply } = await authorize({ redirect_uri: address });
    assert.deepEqual([reply.status, reply.headers.get('location')], [400, null], address);
  }
  // Here the redirect address is fine and just the challenge method is not supported. The error
  // can therefore travel back to the app, together with its `state`.
  const { location } = await authorize({ code_challenge_method: 'plain' });
  assert.match(
    location,
    /^http:\/\/localhost:\d+\/sso\/callback\?error=invalid_request.*&state=some-state$/,
  );
  // The hint tries to close the `value` attribute and the tag around it. The pages must show it
  // with the quote and the angle brackets written as entities, which keeps it inside the
  // attribute.
  const hinted = await authorize({
    login_hint: '"><script>alert(1)</script>',
    'ext-firstName': 'Ada',
  });
  assert.match(hinted.location, /^\/sso\/sign-in\?/);
  for (const page of ['sign-in', 'sign-up', 'forgot-password']) {
    const { text } = await call(`/sso/${page}?request=${hinted.request}`);
    assert.match(text, /value="&#34;&#62;&#60;script&#62;alert/);
    assert.ok(!text.includes('<script>alert'));
    // Follows the links on the page as well, because they have to carry the request along with its
    // awkward hint and still lead to a working page.
    for (const [, href = ''] of text.matchAll(/<a href="([^"]+)"/g))
      assert.equal((await call(href)).status, 200, href);
    // The email address is already filled in, so the password field has the focus.
    if (page === 'sign-in') assert.match(text, /name="password"[^>]*autofocus/);
  }
  // Moves the requests back by 3,600,000 milliseconds, which is one hour. The page that worked a
  // moment ago then answers 410.
  database.exec('UPDATE sso_requests SET created_at = created_at - 3600000');
  assert.equal((await call(hinted.location)).status, 410);
});

test('a sign-up on the service’s web pages must be confirmed with an emailed code', async () => {
  const email = 'new@example.com';
  const { location, request, verifier, redirectUri } = await authorize({
    screen_hint: 'signup',
    'ext-firstName': 'Neva',
    'ext-lastName': 'Wren',
    'ext-darkModeEnabled': 'true',
  });
  // The app has already asked for the names, so the form does not.
  const form = await call(location);
  assert.match(form.text, /data-theme="dark"/);
  assert.deepEqual(typedFields(form.text), ['email', 'password']);
  // If the app sent just one of the two names, the form asks for both and fills in the one it
  // knows.
  const half = await authorize({
    screen_hint: 'signup',
    'ext-firstName': 'Neva',
    'ext-darkModeEnabled': 'false',
  });
  const whole = (await call(half.location)).text;
  assert.match(whole, /data-theme="light".*value="Neva"/s);
  assert.deepEqual(typedFields(whole), ['firstName', 'lastName', 'email', 'password']);
  // Submits the sign-up form and returns what the verification page would send: its hidden fields
  // together with the code from the email.
  const signUp = async (text: string) => {
    const fields = { ...hiddenFields(form.text), email, password: text };
    const page = await submit('/sso/sign-up', fields);
    return { ...hiddenFields(page.text), code: (await lastMail(email)).code as string };
  };
  const check = await signUp(password);
  // A second sign-up for the same address, still waiting while the first one is confirmed. It is
  // moved to a new request, because confirming the first sign-up uses up the original request, as
  // the 410 below shows.
  const late = { ...(await signUp('another-one')), request: (await authorize()).request };
  // Picks a code that surely differs from the real one, even if that happens to be `000000`.
  const wrong = check.code === '000000' ? '000001' : '000000';
  const mistyped = await submit('/sso/verify', { ...check, code: wrong });
  assert.equal(mistyped.status, 412);
  assert.match(mistyped.text, /data-theme="dark"/);
  const [, startAgain = ''] = /<a href="([^"]+)">Start again/.exec(mistyped.text)!;
  assert.equal((await call(startAgain)).status, 200);
  // The hidden fields come from the error page, so this also checks that the page keeps all that a
  // second attempt needs.
  const done = await submit('/sso/verify', { ...hiddenFields(mistyped.text), code: check.code });
  const signIn = (await submit('/sso/verify', late)).text;
  assert.match(signIn, /account with this email already exists.*value="new@example\.com"/s);
  assert.equal((await submit('/sso/sign-in', { request, email, password })).status, 410);
  // The password of the confirmed sign-up is the one that counts. The late sign-up, with its
  // different password, has changed nothing.
  assert.ok((await signOn(email, password)).access_token);
  const tokens = await post('/sso/token', {
    grant_type: 'authorization_code',
    code: new URL(done.headers.get('location')!).searchParams.get('code'),
    code_verifier: verifier,
    redirect_uri: redirectUri,
  });

  const headers = bearer(tokens.json.access_token);
  // The sign-up created a Velmor account but no app account, so there is no user yet for whom a
  // session could start. A password reset must work even at this stage.
  assert.equal((await sso('start-sso-session', {}, headers)).status, 404);
  await post('/client-api/forgot-password', { email });
  assert.match((await lastMail(email)).link, /reset-password/);
  const answers = { signup_goals: ['goal_debt'] };
  const create = (idToken: string) =>
    sso('create-app-account', answers, { ...headers, VelmorAccountIdToken: idToken });
  // The access token is sent each time, so these two refusals are due to the id token alone: first
  // it is empty, then its last character, part of the signature, is altered.
  assert.equal((await create('')).status, 401);
  assert.equal((await create(tokens.json.id_token.replace(/.$/, '_'))).status, 401);
  // The app may send the request twice, because the first response can be lost. The second request
  // must succeed, too.
  for (let count = 0; count < 2; count += 1)
    assert.equal((await create(tokens.json.id_token)).json.status, 'ok');
  const started = (await sso('start-sso-session', {}, headers)).json;
  assert.deepEqual([started.name, started.email], ['Neva Wren', email]);
  // The answers sent along with the account creation are stored with the new user. The question
  // that was left out reads back as an empty list.
  assert.deepEqual((await post('/test/onboarding/answers', { user: email })).json.signup, {
    intent: [],
    goals: answers.signup_goals,
  });
  const { viewer } = (
    await graphql('{ viewer { shouldEnterVelmorMoneyOnboarding } }', {
      ...headers,
      'x-carvolin-session': started.session,
    })
  ).json.data;
  assert.equal(viewer.shouldEnterVelmorMoneyOnboarding, 'velmorMoney_newUser');
});

test('an emailed code fails if it is wrong, expired, already used or guessed too often', async () => {
  const email = 'codes@example.com';
  await addUser(email, { velmorAccount: 'none' });
  const send = async () => {
    const { token } = (await sso('send-otp', { email })).json;
    return { token, code: (await lastMail(email)).code as string };
  };
  // Returns a code that is certain to be wrong but has the right form. The number wraps around and
  // keeps its leading zeros: `000041` becomes `000042`, and `999999` becomes `000000`.
  const other = (code: string) => String((Number(code) + 1) % 1_000_000).padStart(6, '0');

  const good = await send();
  // One wrong guess does not spoil the code, since the right one is accepted next. That success
  // uses it up, so sending it again fails.
  assert.equal((await sso('verify-email', { ...good, code: other(good.code) })).status, 412);
  assert.equal((await sso('verify-email', good)).json.status, 'profile-updates-required');
  assert.equal((await sso('verify-email', good)).status, 412);

  const guessed = await send();
  // After five wrong guesses, the right code is refused, too.
  for (let count = 0; count < 5; count += 1) {
    await sso('verify-email', { ...guessed, code: other(guessed.code) });
  }
  assert.equal((await sso('verify-email', guessed)).status, 412);

  await control({ user: email, codeLifetimeSeconds: 0 });
  assert.equal((await sso('verify-email', await send())).status, 412);
});

test('an app account and a company-wide Velmor account can be joined only by the owner of both', async () => {
  const email = 'join@example.com';
  await addUser(email, { velmorAccount: 'separate' });
  // Gives the app account a password of its own. From here on, `first-come` opens the app account
  // and `password` opens the Velmor account, so the test can tell which of the two a sign-in uses.
  database
    .prepare('UPDATE users SET password_digest = ? WHERE email = ?')
    .run(digestPassword('first-come'), email);
  const login = (text: string) => post('/client-api/login', { email, password: text });
  const early = { 'x-carvolin-session': (await login('first-come')).json.session };
  assert.equal((await graphql(VIEWER, early)).status, 200);
  assert.equal((await sso('login-email', { email })).json.status, 'unlinked-velmor-account');
  const signedOn = await signOn(email, password);
  const headers = bearer(signedOn.access_token);
  // The email address already has an app account, so the service refuses to create another one.
  const VelmorAccountIdToken = signedOn.id_token;
  assert.equal((await sso('create-app-account', {}, { VelmorAccountIdToken })).status, 409);
  const status = () => call('/client-api/auth/sso/protected/auth-status', { headers });
  assert.equal((await status()).json.vaidAvailable, true);

  // Joining takes two proofs. The emailed code yields a token that proves ownership of the app
  // account's address, and the access token in the header proves ownership of the Velmor account.
  const { token } = (await sso('send-otp', { email })).json;
  const verified = await sso('verify-email', { token, code: (await lastMail(email)).code });
  assert.equal(verified.json.status, 'unlinked-sso-account');
  const link = { token: verified.json.token };
  // Neither of the two refused attempts uses up the emailed proof: the first lacks an access
  // token, and the second brings a Velmor account that already has its own app user. The same
  // token then succeeds with the right account.
  assert.equal((await sso('link-app-vlr-accounts', link)).status, 401);
  await addUser('taken@example.com');
  const taken = bearer((await signOn('taken@example.com', password)).access_token);
  assert.equal((await sso('link-app-vlr-accounts', link, taken)).status, 409);
  const linked = await sso('link-app-vlr-accounts', link, headers);
  assert.equal(linked.json.status, 'linked-sso-account');
  assert.equal((await status()).json.vaidAvailable, false);
  // Joining the same accounts again does not sign anybody out.
  const again = { token: createOneTimeToken(database, 'join-accounts', email) };
  assert.equal((await sso('link-app-vlr-accounts', again, headers)).status, 200);
  assert.equal((await sso('start-sso-session', {}, headers)).json.email, email);

  // A second Velmor account cannot replace the one that is already joined.
  createVelmorAccount(database, {
    email: 'second@example.com',
    firstName: 'A',
    lastName: 'B',
    passwordDigest: digestPassword(password),
  });
  const second = bearer((await signOn('second@example.com', password)).access_token);
  // Creating the proof directly skips the email step. After the refusal, the second account must
  // still have no app user, which the 404 confirms.
  const proof = createOneTimeToken(database, 'join-accounts', email);
  assert.equal((await sso('link-app-vlr-accounts', { token: proof }, second)).status, 409);
  assert.equal((await sso('start-sso-session', {}, second)).status, 404);

  // The user's app account is now connected to a Velmor account. So the app does not offer to
  // connect it to another one, even if that one has the user's email address.
  database
    .prepare("UPDATE velmor_accounts SET email = 'joined@example.com' WHERE email = ?")
    .run(email);
  createVelmorAccount(database, { email, firstName: 'A', lastName: 'B', passwordDigest: 'none' });
  assert.equal((await sso('login-email', { email })).json.status, 'password');

  // Somebody else may have signed up with this email address before its owner. Once the owner joins
  // the app account to their Velmor account, the other person's session and password stop working.
  assert.equal((await graphql(VIEWER, early)).status, 401);
  // Joining replaces the app account's password with that of the Velmor account, so `first-come`
  // fails and `password` now works for the app login as well.
  assert.deepEqual(
    [(await login('first-come')).status, (await login(password)).status],
    [401, 200],
  );
});

test('the single sign-on pages say which field is invalid, and keep what the user has typed', async () => {
  // The pages use the email address that the user types, not the one that the app sent.
  const { request } = await authorize({ login_hint: 'hinted@example.com' });
  const person = { firstName: 'Ada', lastName: 'Byron', email: 'typo@example.com', password };
  await addUser('known@example.com');
  // Each row holds the page, the typed fields, the expected status and a part of the expected
  // message.
  for (const [page, entry, status, problem] of [
    ['sign-in', { email: person.email, password }, 401, 'Invalid email or password'],
    ['sign-up', { ...person, password: 'short' }, 422, 'Password must have at least 6 characters'],
    ['sign-up', { ...person, password: 'x'.repeat(201) }, 422, 'Password is too long'],
    ['sign-up', { ...person, email: 'known@example.com' }, 422, 'this email already exists'],
    ['sign-up', { ...person, lastName: ' ' }, 422, 'Last name is invalid'],
    ['forgot-password', { email: 'typo' }, 422, 'Email is invalid'],
  ] as const) {
    const reply = await submit(`/sso/${page}`, { request, ...entry });
    assert.deepEqual([reply.status, reply.text.includes(problem)], [status, true], problem);
    // The password is taken out, because the page is not expected to repeat it. The empty default
    // gives the row without a password the same shape as the others. Values are compared trimmed,
    // so the last name of one space must come back as `value=""`.
    const { password: _, ...typed } = { password: '', ...entry };
    for (const text of Object.values(typed))
      assert.ok(
        reply.text.includes(`value="${text.trim()}"`),
        'the page keeps what the user typed',
      );
    // A refused form must not send any email, not even to an address that has an account.
    assert.equal(await lastMail(entry.email), undefined);
  }

  const email = 'typo@example.com';
  await addUser(email, { velmorAccount: 'none' });
  assert.equal((await sso('send-otp', { email: 'typo' })).status, 422);
  const sent = (await sso('send-otp', { email })).json;
  const { code } = await lastMail(email);
  const { token } = (await sso('verify-email', { token: sent.token, code })).json;
  const names = { token, firstName: 'Adele', lastName: 'Byron' };
  // An invalid name leaves the token usable, so the corrected request after it succeeds. That
  // success uses the token up, and a third request gets 401.
  assert.equal((await sso('update-profile', { ...names, lastName: '' })).status, 422);
  const updated = await sso('update-profile', names);
  assert.equal(updated.status, 200);
  assert.equal((await sso('update-profile', { ...names, firstName: 'Eve' })).status, 401);
  const login = (await post('/client-api/login', { email, password })).json;
  assert.equal(login.name, 'Adele Byron');

  // With the token from `update-profile`, the app account can still be joined to a Velmor account
  // that is created later.
  const passwordDigest = digestPassword(password);
  createVelmorAccount(database, { email, firstName: 'Adele', lastName: 'Byron', passwordDigest });
  const headers = bearer((await signOn(email, password)).access_token);
  const link = { token: updated.json.token };
  assert.equal((await sso('link-app-vlr-accounts', link, headers)).status, 200);
  await submit('/sso/forgot-password', { request, email });
  assert.match((await lastMail(email)).link, /reset-password/);
});

test('the service tells the app how a user can sign in or sign up with an email address', async () => {
  await addUser('app@example.com', { velmorAccount: 'none' });
  await addUser('sso@example.com', { password: null });
  await addUser('bare@example.com', { velmorAccount: 'none', password: null });
  await addUser('legacy@example.com', { velmorAccount: 'none', password: null });
  database.exec("UPDATE users SET terms_accepted_at = NULL WHERE email = 'legacy@example.com'");
  await addUser('shop@example.com', { velmorAccount: 'separate' });
  // Deletes the app user and keeps the Velmor account, as for somebody who knows the company but
  // has not used the app.
  database.exec("DELETE FROM users WHERE email = 'shop@example.com'");
  // The Velmor account `moved@example.com` belongs to a user who now uses `elsewhere@example.com`
  // in the app.
  await addUser('moved@example.com');
  database.exec(
    "UPDATE users SET email = 'elsewhere@example.com' WHERE email = 'moved@example.com'",
  );
  // A new app user takes the address that was just given up. The Velmor account with that address
  // belongs to the other user, so this one must be told to sign in with a password.
  await addUser('moved@example.com', { velmorAccount: 'none' });
  const names = { firstName: 'Ada', lastName: 'Byron' };
  // Each row holds the address, the expected answers for signing in and for signing up, and
  // whether the form check accepts the address. The names are valid in all rows, so that check
  // depends on the address alone.
  for (const [email, signsIn, signsUp, isTyped] of [
    ['moved@example.com', 'password', 'email-unavailable', true],
    ['free@example.com', 'password', 'ok', true],
    ['app@example.com', 'password', 'email-unavailable', true],
    ['sso@example.com', 'velmor-account', 'email-unavailable', true],
    ['bare@example.com', 'no-velmor-account', 'email-unavailable', true],
    ['legacy@example.com', 'legacy-onboarding', 'email-unavailable', true],
    ['shop@example.com', 'velmor-account', 'velmor-account', true],
    ['app@', 'validation-error', 'validation-error', false],
  ] as const) {
    const statusOf = async (name: string) => (await sso(name, { ...names, email })).json.status;
    assert.deepEqual(
      [
        await statusOf('login-email'),
        await statusOf('check-signup-email'),
        await statusOf('validate-form'),
      ],
      [signsIn, signsUp, isTyped ? 'ok' : 'validation-error'],
      email,
    );
  }
  for (const name of ['check-signup-email', 'validate-form']) {
    const fields = { ...names, firstName: '', email: 'free@example.com' };
    assert.equal((await sso(name, fields)).json.message, 'First name is invalid');
  }

  // A user who never had a password can set one through the reset link, and sign in with it.
  const email = 'bare@example.com';
  await post('/client-api/forgot-password', { email });
  const token = new URL((await lastMail(email)).link).searchParams.get('token')!;
  await submit('/sso/reset-password', { token, password });
  // Before the reset, the table above expected `no-velmor-account` for this address. Setting a
  // password changes the answer.
  assert.equal((await sso('login-email', { email })).json.status, 'password');
  assert.equal((await post('/client-api/login', { email, password })).status, 200);
});
