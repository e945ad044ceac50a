/*
 * Calls the service through its HTTP routes to show that guessing is limited, and that the owner
 * of an account can shut other people out after a password reset or after connecting a Velmor
 * account. All tests share one service and its database, so each uses addresses of its own. The
 * helpers chain the steps a real user takes: they request a mail, read the secret from lastMail,
 * and submit it. After a successful `reset`, the password of that login is `a-new-one` instead of
 * `password`. The first test lets time pass by moving `full_at` back in the table.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestService } from '../testing.ts';

const { call, post, submit, authorize, signOn, graphql, lastMail, database } =
  await startTestService();

const password = 'engine-1843';

/**
 * `joined` gives the user a linked Velmor account, `separate` one that has the same address but is
 * not linked yet, and `none` no Velmor account.
 */
const addUser = (email: string, velmorAccount = 'joined') =>
  post('/test/users', { email, name: 'Ada Byron', password, velmorAccount });
const sso = (name: string, fields = {}, headers = {}) =>
  post(`/client-api/auth/sso/${name}`, fields, headers);
const login = (email: string, text: string) => post('/client-api/login', { email, password: text });
/**
 * Every attempt starts a new sign-in request, so only a limit that counts by address can stop the
 * guessing.
 */
const hostedLogin = async (email: string, text: string) =>
  submit('/sso/sign-in', { request: (await authorize()).request, email, password: text });

async function sendCode(email: string) {
  const { token } = (await sso('send-otp', { email })).json;
  return { token, code: (await lastMail(email)).code as string };
}

async function resetToken(email: string): Promise<string> {
  await post('/client-api/forgot-password', { email });
  return new URL((await lastMail(email)).link).searchParams.get('token')!;
}

const reset = (token: string) => submit('/sso/reset-password', { token, password: 'a-new-one' });

test('after ten wrong passwords, an email address gets only one more guess per minute', async () => {
  const email = 'guessed@example.com';
  await addUser(email);
  await addUser('neighbour@example.com');
  // A wrong password from last week neither uses up a guess nor allows an extra one.
  await login(email, 'wrong');
  // Moving `full_at` back by seven days, or 604,800,000 ms, has the effect of a week of waiting.
  database.exec('UPDATE guess_budgets SET full_at = full_at - 7 * 86400000');
  // Five rounds with one guess on each of the two login ways make ten. The upper-case address must
  // draw on the same budget.
  for (let count = 0; count < 5; count += 1) {
    assert.equal((await login(email.toUpperCase(), 'wrong')).status, 401);
    assert.equal((await hostedLogin(email, 'wrong')).status, 401);
  }
  assert.equal((await login(email, password)).status, 429);
  const { text } = await hostedLogin(email, password);
  assert.match(text, /Too many attempts[^]*value="guessed@example\.com"/);
  assert.equal((await login('neighbour@example.com', password)).status, 200);

  // One minute gives back one guess. The correct login does not use it up, so the wrong one still
  // gets 401, and only the next attempt gets 429.
  database.exec('UPDATE guess_budgets SET full_at = full_at - 60000');
  assert.equal((await login(email, password)).status, 200);
  assert.equal((await login(email, 'wrong')).status, 401);
  assert.equal((await login(email, password)).status, 429);

  // This budget is blocked for far longer than the test runs. Its 429 below shows that the reset
  // cleared the budget of one address only.
  const other = 'another@example.com';
  database
    .prepare("INSERT INTO guess_budgets (secret, email, full_at) VALUES ('password', ?, ?)")
    .run(other, Date.now() + 3_600_000);
  await reset(await resetToken(email));
  assert.equal((await login(email, 'a-new-one')).status, 200);
  assert.equal((await login(other, password)).status, 429);
  const { access_token } = await signOn(email, 'a-new-one');
  const started = await sso('start-sso-session', {}, { authorization: `Bearer ${access_token}` });
  assert.equal(started.json.email, email);
});

test('after ten wrong codes, requesting a new code does not allow another guess', async () => {
  const email = 'codes@example.com';
  await addUser(email, 'none');
  // Each round spoils a newly sent code. The eleventh code is correct but gets 429, because the
  // guesses are counted by address and not by code.
  for (let count = 0; count < 10; count += 1) {
    const wrong = { ...(await sendCode(email)), code: 'wrong' };
    assert.equal((await sso('verify-email', wrong)).status, 412);
  }
  assert.equal((await sso('verify-email', await sendCode(email))).status, 429);
  const { request } = await authorize();
  const names = { firstName: 'Ada', lastName: 'Byron' };
  const page = await submit('/sso/sign-up', { request, email, password, ...names });
  const [, token = ''] = /name="token" value="([^"]+)"/.exec(page.text)!;
  // Spreading the mail supplies its `code`. The correct code is refused here too, so signing up on
  // the web page shares the budget with verify-email.
  const signUp = await submit('/sso/verify', { request, token, ...(await lastMail(email)) });
  assert.match(signUp.text, /Too many attempts/);
  // Clears the used guesses but keeps the user: verify-email answers 200 only for an address that
  // has an app account.
  await call('/test', { method: 'DELETE' });
  assert.equal((await sso('verify-email', await sendCode(email))).status, 200);
});

test('a password reset for a Velmor account also applies to the app account that is joined to it', async () => {
  const { id } = (await addUser('app@example.com', 'none')).json;
  await addUser('house@example.com', 'separate');
  // Joins two accounts with different addresses, so the reset has to find the app account through
  // `user_id` and not by email.
  database
    .prepare("UPDATE velmor_accounts SET user_id = ? WHERE email = 'house@example.com'")
    .run(id);
  const { session } = (await login('app@example.com', password)).json;
  const read = () => graphql('{ viewer { id } }', { 'x-carvolin-session': session });
  assert.equal((await read()).status, 200);
  // Uses up the guesses of the app account. The 401 and 200 at the end, instead of 429, show that
  // the reset restores them.
  for (let count = 0; count < 10; count += 1) await login('app@example.com', 'forgotten');
  // A thief may have found an unused link or code in the mailbox of the app account.
  const olderLink = await resetToken('app@example.com');
  const olderCode = await sendCode('app@example.com');
  await reset(await resetToken('house@example.com'));
  assert.equal((await read()).status, 401);
  assert.equal((await sso('verify-email', olderCode)).status, 412);
  assert.equal((await reset(olderLink)).status, 410);
  const [old, fresh] = [
    await login('app@example.com', password),
    await login('app@example.com', 'a-new-one'),
  ];
  assert.deepEqual([old.status, fresh.status], [401, 200]);
});

test('a password reset ends all sessions, and makes all other links and codes invalid', async () => {
  const [email, thief] = ['victim@example.com', 'thief@example.com'];
  await addUser(email, 'none');
  await addUser(thief, 'separate');
  // The user has no Velmor account with this address, so the proof is a `complete-profile` token,
  // which joinToken exchanges for a `join-accounts` token.
  const prove = async () => (await sso('verify-email', await sendCode(email))).json.token;
  const joinToken = async () =>
    (await sso('token-exchange?scope=link', { token: await prove() })).json.token;
  const signOnAsThief = async () => ({
    authorization: `Bearer ${(await signOn(thief, password)).access_token}`,
  });

  // The thief connects their own Velmor login to the victim's app account, so the session started
  // with it belongs to the victim.
  const bearer = await signOnAsThief();
  await sso('link-app-vlr-accounts', { token: await joinToken() }, bearer);
  const started = (await sso('start-sso-session', {}, bearer)).json;
  assert.equal(started.email, email);
  const spare = { proof: await prove(), join: await joinToken(), code: await sendCode(email) };
  const olderLink = await resetToken(email);
  // The thief's sign-in stops at the redirect. Its code would work for one minute, but is
  // exchanged only after the reset.
  const { request, verifier, redirectUri } = await authorize();
  const pending = await submit('/sso/sign-in', { request, email: thief, password });

  assert.equal((await reset(await resetToken(email))).status, 200);

  const again = await signOnAsThief();
  const replies = {
    session: await graphql('{ viewer { id } }', {
      ...bearer,
      'x-carvolin-session': started.session,
    }),
    joinedLogin: await sso('start-sso-session', {}, again),
    olderLink: await reset(olderLink),
    proof: await sso('token-exchange?scope=link', { token: spare.proof }),
    join: await sso('link-app-vlr-accounts', { token: spare.join }, again),
    code: await sso('verify-email', spare.code),
    signOnCode: await post('/sso/token', {
      grant_type: 'authorization_code',
      code: new URL(pending.headers.get('location')!).searchParams.get('code'),
      code_verifier: verifier,
      redirect_uri: redirectUri,
    }),
  };
  // The routes refuse in different ways, such as 401, 404 or 410, so any 4xx passes. A 5xx would
  // be a failure of the service and not a refusal.
  for (const [way, { status }] of Object.entries(replies)) {
    assert.ok(status >= 400 && status < 500, `${way}: ${status}`);
  }
  assert.equal((await login(email, 'a-new-one')).status, 200);
});

/** Creates a user, and returns functions that invite partners and reset the user's password. */
async function openSharing(email: string, velmorAccount = 'none') {
  await addUser(email, velmorAccount);
  const ask = async (user: string, secret: string, query: string) => {
    const { session } = (await login(user, secret)).json;
    return (await graphql(query, { 'x-carvolin-session': session })).json.data;
  };
  const isIn = async (partner: string) =>
    (await ask(partner, password, '{ viewer { secondary } }')).viewer.secondary;
  return {
    ask,
    isIn,
    // Returns a function that accepts the invitation, so a test can leave it pending. `secret` is
    // the owner's current password, and its default fits only after a reset.
    async invite(name: string, partner: string, secret = 'a-new-one') {
      await ask(
        email,
        secret,
        `mutation { inviteToOrganization(input: { name: "${name}", email: "${partner}" }) { __typename } }`,
      );
      const token = new URL((await lastMail(partner)).link).searchParams.get('token')!;
      return async () =>
        assert.equal((await submit('/www/invitation', { token, password })).status, 200);
    },
    async resetAgain() {
      const { text } = await reset(await resetToken(email));
      const [, action = '', token = ''] =
        /action="([^"]+)"><input type="hidden" name="token" value="([^"]+)"/.exec(text) ?? [];
      return {
        text,
        press: async (secret = token) => (await submit(action, { token: secret })).status,
      };
    },
  };
}

test('after resetting the password, the user can stop sharing the account with a partner', async () => {
  const kim = 'kim@example.com';
  const { invite, isIn, resetAgain } = await openSharing('claimed@example.com');
  const accept = await invite('Kim', kim, password);
  assert.match((await resetAgain()).text, /Kim \(kim@example\.com\) is invited/);

  await accept();
  const { text, press } = await resetAgain();
  assert.match(text, /Kim \(kim@example\.com\) shares your account/);
  assert.equal(await isIn(kim), true);
  assert.deepEqual([await press('guessed'), await press(), await press()], [410, 200, 410]);
  assert.equal(await isIn(kim), false);
  assert.doesNotMatch((await resetAgain()).text, /<form|kim@/);

  const rejoin = await invite('Kim', kim);
  await rejoin();
  assert.match((await reset(await resetToken(kim))).text, /You share the account of Ada Byron/);
});

test('an old page with the button to stop sharing cannot remove a partner who joined later', async () => {
  const [owner, pat] = ['slow@example.com', 'pat@example.com'];
  const { ask, invite, isIn, resetAgain } = await openSharing(owner);
  await invite('Stranger', 'stranger@example.com', password);
  const { press } = await resetAgain();
  await ask(owner, 'a-new-one', 'mutation { dissolveOrganization(input: {}) { __typename } }');
  await (
    await invite('Pat', pat)
  )();
  // The page was made for the stranger's invitation. Its token must not apply to the sharing that
  // began with Pat.
  assert.equal(await press(), 410);
  assert.equal(await isIn(pat), true);
});

test('a user who connects a Velmor account learns who shares their account, and can end the sharing', async () => {
  const [email, thief] = ['late-owner@example.com', 'second-login@example.com'];
  /** Connects the app account to the user's Velmor account. Returns the last email to the user. */
  const connect = async (address: string) => {
    // The address also has a Velmor account, so verify-email returns a `join-accounts` token at
    // once.
    const { token } = (await sso('verify-email', await sendCode(address))).json;
    const { access_token } = await signOn(address, password);
    const bearer = { authorization: `Bearer ${access_token}` };
    assert.equal((await sso('link-app-vlr-accounts', { token }, bearer)).status, 200);
    return lastMail(address);
  };
  // Nobody shares this account, so the last mail is still the one with the code.
  await addUser('alone@example.com', 'separate');
  assert.equal((await connect('alone@example.com')).subject, 'Verify your email');

  // Somebody else has signed up with the owner's address, and added a second login of their own.
  const { invite, isIn } = await openSharing(email, 'separate');
  const join = await invite('Eve', thief, password);
  await join();
  const { text, link } = await connect(email);
  assert.match(text, /Eve \(second-login@example\.com\) shares your account/);

  const page = await call(link);
  assert.match(page.text, /Eve \(second-login@example\.com\) shares your account/);
  // Opening the link only shows the page. The sharing goes on until the form is sent.
  assert.equal(await isIn(thief), true);
  const press = async (token: string) => (await submit('/www/end-sharing', { token })).status;
  const [, token = ''] = /name="token" value="([^"]+)"/.exec(page.text)!;
  assert.deepEqual([await press('guessed'), await press(token)], [410, 200]);
  assert.equal(await isIn(thief), false);
  assert.deepEqual([await press(token), (await call(link)).status], [410, 410]);
});
