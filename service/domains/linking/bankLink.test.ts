/*
 * Drives the bank-linking window and the GraphQL API of a running test service from end to end.
 * The helpers act as a browser: they open the window with a new link token, scrape each HTML page
 * for its form, links and script messages, and go on to the next page. The public token in the
 * last message then goes to a GraphQL mutation that creates or updates the connection. All tests
 * share one service, one database and one default user, so their order matters: the takeover test
 * needs the connection that the first test leaves behind.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestService } from '../../testing.ts';

const { post, call, submit, graphql, database } = await startTestService();

async function signUp(email: string) {
  const user = { email, name: 'Ada Byron', password: 'engine-1843' };
  await post('/test/users', user);
  const { session } = (await post('/client-api/login', user)).json;
  // Already has the shape of request headers, so a test can pass it straight to `ask` as another
  // user.
  return { 'x-carvolin-session': session as string };
}

const headers = await signUp('ada@example.com');

/**
 * Returns the whole response, not just `data`, because one test has to read `errors`.
 */
async function ask(query: string, variables: object = {}, as = headers) {
  return (await graphql(query, as, { variables })).json;
}

const idOf = (name: string): string =>
  database.prepare('SELECT plaid_institution_id AS id FROM institutions WHERE name = ?').get(name)![
    'id'
  ] as string;

/**
 * Without `bank`, the token names no institution and the window opens with the list of banks.
 * `more` is raw query text and must start with `&`.
 */
async function openWindow(bank?: string, more = '') {
  const { data } = await ask(
    `mutation New($id: String) { createNewLinkToken(input: { institutionId: $id }) {
       newTokenResponse { linkToken } } }`,
    { id: bank && idOf(bank) },
  );
  const token = data.createNewLinkToken.newTokenResponse.linkToken as string;
  return (await call(`/bank-link?token=${token}&linkSessionId=s1${more}`)).text;
}

/**
 * Decodes only decimal references, for example `&#38;` to `&`. Hidden values and links must pass
 * through here before they are sent back, or the service would receive the escaped text.
 */
const unescape = (text: string) =>
  text.replace(/&#(\d+);/g, (_, code) => String.fromCharCode(Number(code)));

/** Submits the form of a page like a browser, with `fields` filled in. */
function send(page: string, fields: Record<string, string> = {}) {
  // Expects the attributes in exactly this order: type, name, value. An input written in another
  // order would be dropped without an error.
  const hidden = [...page.matchAll(/type="hidden" name="(\w+)" value="([^"]*)"/g)];
  const kept = Object.fromEntries(hidden.map(([, name, value]) => [name, unescape(value!)]));
  const [, action] = /action="([^"]+)"/.exec(page) ?? [];
  assert.ok(action, 'there is no form');
  // `fields` comes last, so a test can also replace a hidden value.
  return submit(action, { ...kept, ...fields });
}

/**
 * Matches a link by the start of its text. The optional image and span let the same pattern find
 * both plain links and the banks in the list, which have a logo.
 */
const follow = async (page: string, text: string) => {
  const [, href] =
    new RegExp(`<a href="([^"]+)">(?:<img[^>]*>)?(?:<span>)?${text}`).exec(page) ?? [];
  assert.ok(href, `there is no link ${text}`);
  return (await call(unescape(href))).text;
};

/**
 * Reads the array that the page’s script loops over to message the app. Throws if the page has no
 * such script.
 */
const messages = (page: string) =>
  JSON.parse(/const message of (\[.*\])\) \{/.exec(page)![1]!) as {
    kitWindow: string;
    // oxlint-disable-next-line typescript/no-explicit-any -- the type depends on the query of each test
    data: any;
  }[];

/**
 * The answer, `success` or `exit`, is the last message of a closing page, after any reports.
 */
const answerOf = (page: string) => messages(page).at(-1)?.data;

/**
 * Any password will do, because the sign-in route reads only the username. The result can be the
 * code page, the consent page or the login page with an error.
 */
const signIn = async (page: string, username = 'ada') =>
  (await send(page, { username, password: 'any' })).text;

const CREATE = `mutation Create($token: String!) { plaidLinkCreate(input: { publicToken: $token }) {
  isFirstTimeLinkForUser masterAccount { id metaStatus
    accounts { edges { node { customType displayedBalance } } } } } }`;

/**
 * Asks for the polling flags and the transactions in one response, so that a test can compare the
 * flags with the data that came with them.
 */
const POLL = `query Poll($count: Int!, $since: DateTime) { viewer {
  masterAccountPolling(pollCount: $count, lastUpdatedAt: $since) {
    continuePolling shouldRefresh lastUpdatedAt }
  transactions(first: 5) { edges { node { id } } } } }`;

const CHARGES = `{ viewer { protection { totalSavings }
  subscriptions(first: 50, filterPayrollMode: include) { edges { node { service { name } } } } } }`;

test('a newly linked bank delivers its data a few seconds later, and only once', async () => {
  // Adds a manual debt first. The bank that is linked afterwards must still count as the user’s
  // first bank.
  await ask(`mutation { createManualDebt(input: { name: "Loan", type: "student", currentBalanceCents: 100 }) {
    __typename } }`);
  // A token that names a bank skips the list, so the first page is already the login form.
  const consent = await signIn(await openWindow('Pinecrest Savings'));
  const { success } = answerOf((await send(consent)).text);
  assert.equal(success.metadata.institution.name, 'Pinecrest Savings');
  assert.equal(success.metadata.accounts.length, 2);

  const created = (await ask(CREATE, { token: success.publicToken })).data.plaidLinkCreate;
  assert.equal(created.isFirstTimeLinkForUser, true);
  assert.equal(created.masterAccount.metaStatus, 'waiting');
  // The accounts exist as soon as the bank is linked, but their balances stay null until the
  // delivery.
  assert.deepEqual(
    created.masterAccount.accounts.edges.map(({ node }: { node: object }) => node),
    [
      { customType: 'checking', displayedBalance: null },
      { customType: 'credit', displayedBalance: null },
    ],
  );
  const waiting = (await ask(POLL, { count: 20 })).data.viewer;
  assert.equal(waiting.masterAccountPolling.continuePolling, true);
  assert.equal(waiting.transactions.edges.length, 0);

  // Moves the delivery into the past instead of waiting for it. A link is due once `delivers_at`
  // is not later than the current time.
  database.exec(`UPDATE bank_links SET delivers_at = '2020-01-01T00:00:00.000Z'`);
  const since = waiting.masterAccountPolling.lastUpdatedAt;
  const delivered = (await ask(POLL, { count: 21, since })).data.viewer;
  assert.equal(delivered.masterAccountPolling.shouldRefresh, true);
  assert.equal(delivered.masterAccountPolling.continuePolling, false);
  assert.equal(delivered.transactions.edges.length, 5);
  // The app must not refresh again for the same delivery.
  const known = delivered.masterAccountPolling.lastUpdatedAt;
  const later = (await ask(POLL, { count: 22, since: known })).data.viewer;
  assert.equal(later.masterAccountPolling.shouldRefresh, false);
  // If a bank delivers data at the very moment of a response, that response may lack the data. So
  // the next response must tell the app to refresh again.
  const { moment } = database.prepare('SELECT max(last_fetch) moment FROM master_accounts').get()!;
  // `since` is exactly the time of the last delivery here. An equal time must count as not yet
  // seen.
  const missed = (await ask(POLL, { count: 23, since: moment })).data.viewer;
  assert.equal(missed.masterAccountPolling.shouldRefresh, true);

  // If the app does not receive the response, the user signs in to the bank again. The service must
  // then return the existing connection, not add a second one.
  const again = answerOf((await send(await signIn(await openWindow('Pinecrest Savings')))).text);
  // This is a new public token, but it carries the same user, bank and username digest, and these
  // lead to the existing connection.
  const repeated = (await ask(CREATE, { token: again.success.publicToken })).data.plaidLinkCreate;
  assert.equal(repeated.masterAccount.id, created.masterAccount.id);
  assert.equal(repeated.isFirstTimeLinkForUser, false);

  // A negotiation has lowered the price of the Verizon bill. Unlinking the bank must not change the
  // savings that the app shows. Linking it again must restore the lower price.
  const lowered = { amount: 6307, price_share: 0.85 };
  database.exec(
    `UPDATE subscriptions SET amount = 6307, price_share = 0.85 WHERE plan_key = 'verizon'`,
  );
  // The numbers fit together: 7420 × 0.85 = 6307, the difference is 1113, and 12 × 1113 = 13356.
  // The ticket takes its ids from the subscription, so it belongs to the bill of the linked bank.
  database.exec(
    `INSERT INTO negotiation_tickets (id, user_id, subscription_id, is_active, updated_at, status, yearly_saving)
     SELECT 'lowered', user_id, id, 0, '2026-01-01', 'lowered', 13356 FROM subscriptions WHERE plan_key = 'verizon'`,
  );
  const before = (await ask(CHARGES)).data.viewer;
  // With few or no subscriptions, the comparisons below would prove little.
  assert.ok(before.subscriptions.edges.length > 5);
  await ask(`mutation ($id: ID!) { unlinkMasterAccount(input: { id: $id }) { deletedId } }`, {
    id: created.masterAccount.id,
  });
  // Only the subscriptions may disappear. The savings must equal those from before the unlinking.
  assert.deepEqual((await ask(CHARGES)).data.viewer, { ...before, subscriptions: { edges: [] } });
  const anew = answerOf((await send(await signIn(await openWindow('Pinecrest Savings')))).text);
  await ask(CREATE, { token: anew.success.publicToken });
  // The new link waits for its own delivery, and the subscriptions come back only with that.
  database.exec(`UPDATE bank_links SET delivers_at = '2020-01-01T00:00:00.000Z'`);
  assert.deepEqual((await ask(CHARGES)).data.viewer, before);
  const bills = database
    .prepare("SELECT amount, price_share FROM subscriptions WHERE plan_key = 'verizon'")
    .all();
  // Copies each row into a plain object, because strict comparison also checks prototypes. The
  // single expected element also proves that relinking has not added a second Verizon bill.
  assert.deepEqual(
    bills.map((bill) => ({ ...bill })),
    [lowered],
  );

  const stranger = await signUp('eve@example.com');
  // The token contains the id of the user who linked the bank, so the session of another user must
  // not redeem it.
  const { errors } = await ask(CREATE, { token: success.publicToken }, stranger);
  assert.equal(errors[0].extensions.code, 'VALIDATION_FAILED');
});

test('a user who links a bank is told about a wrong code, a rejected login or an outage of the bank', async ({
  mock,
}) => {
  // Mocks only `Date`. Real timers must keep running for the requests, and starting at the present
  // keeps the existing session on the same timeline.
  mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const code = await signIn(await openWindow('Willow Street Bank'));
  mock.timers.tick(9 * 60_000);
  // Nine of the ten minutes have passed. The page for a wrong code carries the same sealed login,
  // so the right code must follow within the last minute.
  const wrong = (await send(code, { code: '000000' })).text;
  assert.match(wrong, /That code is incorrect/);
  const right = (await send(wrong, { code: '123456' })).text;
  // The consent page has sealed a new login with ten minutes of its own. Sharing therefore still
  // works 18 minutes after the sign-in.
  mock.timers.tick(9 * 60_000);
  assert.ok(answerOf((await send(right)).text).success);
  mock.timers.tick(2 * 60_000);
  // The code login is now 20 minutes old and the consent login 11, so both have expired. The code
  // page is sent without a code, which shows that expiry is checked first.
  for (const page of [code, right])
    assert.match((await send(page)).text, /Your session has expired/);

  const window = await openWindow('Maplewood Mutual');
  assert.match(window, /rejects every login/);
  const refused = await signIn(window);
  assert.match(refused, /username or password is incorrect/);
  const { exit } = answerOf(await follow(refused, 'Close'));
  assert.equal(exit.error.errorCode, 'INVALID_CREDENTIALS');

  const down = await follow(await openWindow(), 'Ironbridge Bank');
  // Each page carries its whole state, so the test can take both links of `down`, one after the
  // other.
  const followed = await follow(down, 'Notify me');
  assert.equal(messages(followed)[0]?.data.eventName, 'ISSUE_FOLLOWED');
  // Closing after this page is no error, while closing the outage page directly reports one.
  assert.equal(answerOf(await follow(followed, 'Close')).exit.error, undefined);
  assert.equal(answerOf(await follow(down, 'Close')).exit.error.errorCode, 'INSTITUTION_DOWN');
});

test('if another bank takes over a bank, the user signs in to the new bank and keeps the accounts', async () => {
  const banks = async () => {
    const { data } = await ask(`{ viewer { masterAccounts { edges { node { id metaStatus
      institution { name } newInstitution { name } accounts { edges { node { id } } } } } } } }`);
    return data.viewer.masterAccounts.edges.map(({ node }: { node: object }) => node);
  };
  const [before] = await banks();
  // Writes the takeover straight into the database. `before` was read earlier, so it still has the
  // old `metaStatus`, which each sign-in below must restore.
  database.exec(`UPDATE master_accounts SET status = 'migrated', meta_status = 'requires_attention',
    new_institution_id = 'institution_stonegate' WHERE id = '${before.id}'`);
  const [institution, newInstitution] = [before.institution, { name: 'Stonegate Bank' }];
  // With the purpose `reconnect`, the user still signs in to the old bank. The connection moves to
  // the new bank only with `institution_migration`.
  for (const [purpose, after] of [
    ['reconnect', { institution, newInstitution }],
    ['institution_migration', { institution: newInstitution }],
  ] as const) {
    const { data } = await ask(
      `mutation ($id: ID!, $purpose: InstitutionConnectPurpose) {
         createUpdateLinkToken(input: { masterAccountId: $id,
           updateInstitutionConnectPurpose: $purpose }) { updateTokenResponse { linkToken } } }`,
      { id: before.id, purpose },
    );
    const { linkToken } = data.createUpdateLinkToken.updateTokenResponse;
    const page = (await call(`/bank-link?token=${linkToken}&linkSessionId=s1`)).text;
    assert.ok(page.includes(`Log in to ${after.institution.name.split(' ')[0]}`), purpose);
    // This link token names a connection, so the window lists the accounts that are already
    // stored.
    const { success } = answerOf((await send(await signIn(page))).text);
    assert.equal(success.metadata.accounts.length, before.accounts.edges.length);
    await ask(
      `mutation ($id: ID!, $token: String!) {
         plaidLinkUpdate(input: { masterAccountId: $id, publicToken: $token }) { __typename } }`,
      { id: before.id, token: success.publicToken },
    );
    assert.deepEqual(await banks(), [{ ...before, ...after }]);
  }
});

test('the list of banks shows their logos', async () => {
  const logos = [...(await openWindow()).matchAll(/<img src="([^"]+)"/g)].map(([, src]) => src!);
  // Without this check, the loop would also pass on an empty list.
  assert.ok(logos.length > 5);
  for (const logo of logos) assert.equal((await call(logo)).status, 200, logo);
});

test('on a phone, the result of linking a bank is sent to the app’s own address, and to no other', async () => {
  const phone = await openWindow(
    'Harborview Bank',
    `&returnTo=${encodeURIComponent('velmormoney://kit-window')}`,
  );
  const location = (await send(await signIn(phone))).headers.get('location')!;
  const answer = new URL(location).searchParams;
  assert.ok(location.startsWith('velmormoney://kit-window?'));
  assert.ok(JSON.parse(answer.get('data')!).success.publicToken);
  // `OPEN_OAUTH` was reported by the login page, two pages earlier. It arrives here because the
  // forms pass the collected reports along.
  assert.equal(JSON.parse(answer.get('reports')!)[0].eventName, 'OPEN_OAUTH');

  const elsewhere = await openWindow('Harborview Bank', '&returnTo=https://evil.example');
  // Without an accepted return address, the window answers with a page instead of a redirect.
  assert.equal((await send(await signIn(elsewhere))).headers.get('location'), null);
  assert.equal((await call('/bank-link?token=made.up')).status, 410);
});

test('two usernames at the same bank are linked separately, each with its own accounts', async () => {
  const link = async (username: string) => {
    const page = await signIn(await openWindow('Granite State Savings'), username);
    const { success } = answerOf((await send(page)).text);
    const { masterAccount } = (await ask(CREATE, { token: success.publicToken })).data
      .plaidLinkCreate;
    const digits = success.metadata.accounts.map(({ mask }: { mask: string }) => mask);
    const linked = database
      .prepare('SELECT number FROM accounts WHERE master_account_id = ? ORDER BY position')
      .all(masterAccount.id);
    // The digits shown before linking must equal the stored ones, in the same order.
    assert.deepEqual(
      digits,
      linked.map(({ number }) => number),
    );
    return `${masterAccount.id} ${digits.join()}`;
  };
  const [own, business] = [await link('ada'), await link('byron-inc')];
  assert.notEqual(own, business);
  // `Ada` must find the connection of `ada`, so the case of a username must not matter.
  assert.deepEqual([await link('Ada'), await link('byron-inc')], [own, business]);
});
