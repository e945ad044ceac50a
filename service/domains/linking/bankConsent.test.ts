/*
 * Tests the simulated bank pages end to end, through HTTP, GraphQL and direct changes to the
 * database. Tests share one service and one database, so each signs up its own email addresses and
 * looks only at those users. The usual path is `signUp` for a session header, `startLink` for a
 * token, `share` to submit the bank's form, and `connectionsOf` to see what was linked. States
 * that would take time or a failing bank to reach, such as a broken connection, are written with
 * SQL.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestService } from '../../testing.ts';
import { sealPublicToken } from './linkTokens.ts';

const { post, submit, call, graphql, database } = await startTestService();

/**
 * Creates the user through the test route, then logs in with the same object. The result is the
 * header that later requests need to act as this user.
 */
async function signUp(email: string): Promise<Record<string, string>> {
  const user = { email, name: 'Ada Byron', password: 'engine-1843' };
  await post('/test/users', user);
  const { session } = (await post('/client-api/login', user)).json;
  return { 'x-carvolin-session': session };
}

const SEARCH = `query Search($bank: String, $purpose: InstitutionConnectPurpose) { viewer { institutions(query: $bank) {
  edges { node { authUrl(institutionConnectPurpose: $purpose) } } } } }`;

/** Returns the token from the address that the app opens to link a bank. */
async function startLink(
  headers: Record<string, string>,
  purpose = 'transactions',
  bank = 'fairmont',
) {
  const { data } = (await graphql(SEARCH, headers, { variables: { bank, purpose } })).json;
  // Takes the first match only, so the search text has to put the wanted bank first.
  const [{ node }] = data.viewer.institutions.edges;
  return new URL(node.authUrl).searchParams.get('token')!;
}

/**
 * Only the username matters to the sign-in handler, which never reads the password. Passing
 * another username simulates a different login at the same bank.
 */
const share = (token: string, username = 'ada') =>
  submit('/sso/link', { token, username, password: 'any' });

const CONNECTIONS = `{ viewer { masterAccounts { edges { node { source metaStatus } } } } }`;

async function connectionsOf(headers: Record<string, string>): Promise<object[]> {
  const { data } = (await graphql(CONNECTIONS, headers)).json;
  return data.viewer.masterAccounts.edges.map(({ node }: { node: object }) => node);
}

// Follows one user through a first link, a refused duplicate, a second bank and a repair. The
// steps build on each other, so their order matters.
test('after linking a bank on the bank’s own pages, a phone returns to the app', async () => {
  const headers = await signUp('ada@example.com');
  // Adds a manual debt first. The bank that is linked afterwards must still count as the user’s
  // first bank.
  await graphql(
    `
      mutation {
        createManualDebt(input: { name: "Loan", type: "student", currentBalanceCents: 1 }) {
          __typename
        }
      }
    `,
    headers,
  );
  const token = await startLink(headers);
  const linked = await share(token);
  // Without an `origin` header when the link was made, the result is a redirect to the app's own
  // scheme, not a page with a script.
  assert.equal(linked.status, 303);
  assert.equal(
    linked.headers.get('location'),
    'velmormoney:///inert?institutionName=Fairmont+Trust&isFLA=true#__app__onSuccess',
  );
  assert.deepEqual(await connectionsOf(headers), [{ source: 'akoya', metaStatus: 'waiting' }]);

  // A token stays usable after a successful link. What is refused here is the connection, because
  // the same username is already linked and does not need attention.
  const again = new URL((await share(token)).headers.get('location')!);
  assert.equal(again.hash, '#__app__onFailure');
  assert.equal(again.searchParams.get('code'), 'user_error');
  assert.equal(again.searchParams.get('message'), 'You have already linked this account');

  // During onboarding, a bank delivers at once, because the next screen shows its data.
  const second = await share(await startLink(headers, 'onboarding_transactions', 'keystone'));
  assert.match(second.headers.get('location')!, /Keystone\+Brokerage&isFLA=false/);
  assert.deepEqual((await connectionsOf(headers))[1], { source: 'akoya', metaStatus: 'ok' });

  // After both connections break, signing in to the first bank must not repair the connection to
  // the second one.
  database.exec(`UPDATE master_accounts SET status = 'error', meta_status = 'requires_attention'`);
  // Repairs go by bank, so this sign-in affects the first connection only, although its username
  // differs from the one used to link it.
  await share(await startLink(headers, 'reconnect'), 'byron');
  assert.deepEqual(await connectionsOf(headers), [
    { source: 'akoya', metaStatus: 'ok' },
    { source: 'akoya', metaStatus: 'requires_attention' },
  ]);
  // The repair has stored the new username `byron`. Linking this bank again with the same username
  // must fail.
  const renamed = new URL((await share(token, 'byron')).headers.get('location')!);
  assert.equal(renamed.searchParams.get('code'), 'user_error');
});

// Finds a real payment, then for each way of linking again removes it, adds a bill that it would
// pay, and checks that the payment comes back already assigned.
test('payments that arrive when a broken bank is linked again are assigned to their bills', async () => {
  const headers = await signUp('bill@example.com');
  await share(await startLink(headers));
  // Moves the delivery time into the past, so that the waiting bank has delivered its transactions
  // by the time the next statements look for them.
  database.exec(`UPDATE bank_links SET delivers_at = '2020-01-01T00:00:00.000Z'`);
  await connectionsOf(headers);
  const ofUser = `user_id = (SELECT id FROM users WHERE email = 'bill@example.com')`;
  // Picks the latest transaction with a positive amount that has a service but no subscription
  // yet, so that a bill made from it has exactly this payment to claim.
  const bought = database
    .prepare(
      `SELECT date, amount, service_id FROM transactions WHERE ${ofUser} AND amount > 0
         AND subscription_id IS NULL AND service_id IS NOT NULL ORDER BY sequence DESC`,
    )
    .get()!;
  // Relies on the order of the selected columns: date, amount, service. They become strings
  // because they are placed into SQL text below.
  const [date, amount, service] = Object.values(bought).map(String);
  // This is an SQL expression, not a date. The database evaluates it in each statement that
  // contains it.
  const dayBefore = `date('${date}', '-1 day')`;
  const { id: masterAccountId, userId } = database
    .prepare(`SELECT id, user_id AS userId FROM master_accounts WHERE ${ofUser}`)
    .get() as Record<'id' | 'userId', string>;
  // Stands in for the app's window by sealing a public token directly. Each call makes a new one
  // for the same user, connection and bank.
  const inWindow = (mutation: string, fields = '') => {
    const login = { userId, masterAccountId, institutionId: 'institution_fairmont' };
    const publicToken = sealPublicToken(database, login);
    return graphql(
      `mutation { ${mutation}(input: { publicToken: "${publicToken}" ${fields} }) { __typename } }`,
      headers,
    );
  };
  const ways: Record<string, () => Promise<unknown>> = {
    'on the bank’s own pages': async () => share(await startLink(headers)),
    'on the bank’s own pages, as a repair': async () =>
      share(await startLink(headers, 'reconnect')),
    'in the app’s window': () => inWindow('plaidLinkCreate'),
    'in the app’s window, as a repair': () =>
      inWindow('plaidLinkUpdate', `masterAccountId: "${masterAccountId}"`),
  };
  for (const [way, linkAgain] of Object.entries(ways)) {
    // Restores the same starting point for each way. Moving `delivered_to` to the day before the
    // payment makes the deleted transactions due again, the error status makes the connection
    // repairable, and the manual bill is replaced so that no earlier round has already paid it.
    // The bill exists before the bank is linked, so only the linking itself can assign the
    // payment.
    database.exec(`
      DELETE FROM transactions WHERE ${ofUser} AND date >= '${date}';
      UPDATE accounts SET delivered_to = ${dayBefore} WHERE ${ofUser};
      UPDATE master_accounts SET status = 'error', meta_status = 'requires_attention'
        WHERE ${ofUser};
      DELETE FROM subscriptions WHERE ${ofUser} AND manual;
      INSERT INTO subscriptions (user_id, service_id, service_type, amount, frequency, anchor_date,
          start_date, manual)
        SELECT id, '${service}', 'bill', ${amount}, 12, '${date}', ${dayBefore}, 1
        FROM users WHERE email = 'bill@example.com'`);
    await linkAgain();
    const paid = database
      .prepare(
        `SELECT count(*) AS count FROM transactions
         WHERE subscription_id = (SELECT id FROM subscriptions WHERE ${ofUser} AND manual)`,
      )
      .get();
    // The name of the way is the failure message, since the four rounds share this assertion.
    assert.equal(paid!['count'], 1, way);
  }
});

test('in a browser, a bank’s page sends its result only to the address of the app', async ({
  mock,
}) => {
  const headers = await signUp('eve@example.com');
  // The `origin` header marks the request as coming from a browser. It ends up in the token and
  // decides where the page may send its result.
  const token = await startLink({ ...headers, origin: 'http://localhost:8081' });
  // The app receives this link with its list of banks, which may stay open for hours. So the link
  // must still work after 23 hours.
  mock.timers.enable({ apis: ['Date'], now: Date.now() + 23 * 3_600_000 });
  const { status, text } = await call(`/sso/link/refuse?token=${token}`);
  assert.equal(status, 200);
  assert.match(
    text,
    /postMessage\(\{"returnUrl":"[^"]+#__app__onFailure"\}, "http:\/\/localhost:8081"\)/,
  );
  // One added character is enough for the token to be rejected, at a time when the unchanged token
  // still works.
  assert.equal((await share(`${token}x`)).status, 410);
  // The clock now stands 25 hours after the link was made, so the token must expire between 23 and
  // 25 hours.
  mock.timers.tick(2 * 3_600_000);
  assert.equal((await share(token)).status, 410);
  assert.deepEqual(await connectionsOf(headers), []);
});

test('once a partner is removed, pages that they still have open cannot link banks for the owner', async () => {
  const [owner, partner] = [await signUp('olive@example.com'), await signUp('pat@example.com')];
  // Makes the two users owner and partner directly in the database, without going through an
  // invitation.
  database.exec(`INSERT INTO organizations SELECT owner.id, partner.id, 'Pat', partner.email, NULL, 0
    FROM users AS owner, users AS partner
    WHERE owner.email = 'olive@example.com' AND partner.email = 'pat@example.com'`);
  // Both kinds of token are made while the partner still belongs to the owner. The test is about
  // tokens that outlive that membership.
  const token = await startLink(partner);
  const { data } = (
    await graphql(
      'mutation { createNewLinkToken(input: {}) { newTokenResponse { linkToken } } }',
      partner,
    )
  ).json;
  const { linkToken } = data.createNewLinkToken.newTokenResponse;
  // Tries the same two tokens on each call. A 303 shows only that the token was accepted, because
  // success and failure both redirect.
  const statuses = async () => [
    (await share(token)).status,
    (await call(`/bank-link?token=${linkToken}`)).status,
  ];
  assert.deepEqual(await statuses(), [303, 200]);

  // The owner ends the arrangement, and the partner's unexpired tokens must stop working at once.
  await graphql('mutation { dissolveOrganization(input: {}) { viewer { id } } }', owner);
  assert.deepEqual(await statuses(), [410, 410]);

  // Once a user is deleted, pages that they still have open cannot link banks.
  const own = await startLink(owner);
  database.exec("DELETE FROM users WHERE email = 'olive@example.com'");
  assert.equal((await share(own)).status, 410);
});
