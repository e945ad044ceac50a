/*
 * Starts a service and sends it real HTTP requests that it must refuse, next to similar ones that
 * it must accept, so that a service refusing everything would fail too. Most tests share this
 * service, its database and the session of one user, Ada. Tests that need other start options open
 * a further service, often on the same database, and close it in an `after` hook. The GraphQL
 * cases are a table from which one test per entry is registered.
 */
import assert from 'node:assert/strict';
import { chmodSync, mkdtempSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { networkInterfaces, tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { createSsoRequest } from './auth/ssoRequests.ts';
import { openDatabase } from './openDatabase.ts';
import { Received } from './received.ts';
import { startService } from './server.ts';
import { startTestService } from './testing.ts';

const webRoot = mkdtempSync(join(tmpdir(), 'web-'));
writeFileSync(join(webRoot, 'index.html'), '<html><head></head></html>');
const { url, call, post, graphql, database } = await startTestService(webRoot);
const { port } = new URL(url);

/**
 * The account has to exist before the login, whose session goes into the header that the GraphQL
 * tests send.
 */
const user = { email: 'ada@example.com', name: 'Ada Byron', password: 'engine-1843' };
await post('/test/users', user);
const ada = { 'x-carvolin-session': (await post('/client-api/login', user)).json.session };

/**
 * Sends a request with any `Host` header, which `fetch` does not allow. Returns the status, or the
 * error code if the connection fails.
 */
const reach = (address: string, host: string, path = '/', at = port, method = 'GET') =>
  new Promise((resolve) => {
    // `agent: false` gives each request its own connection, and `resume` discards the body, which
    // would otherwise hold the connection open. Errors resolve instead of rejecting, so a test can
    // compare `ECONNREFUSED` like a status.
    request(
      { host: address, port: at, path, method, headers: { host }, agent: false },
      (response) => resolve(response.resume().statusCode),
    )
      .on('error', (error: NodeJS.ErrnoException) => resolve(error.code))
      .end();
  });

const ATTEMPT = {
  codeChallenge: 'x'.repeat(43),
  state: 'some-state',
  email: '',
  firstName: '',
  lastName: '',
  isDark: 0,
};

const addresses = Object.values(networkInterfaces()).flatMap((entries) => entries ?? []);
/**
 * Undefined on a machine without an external IPv4 address, in which case the network test is
 * skipped.
 */
const outside = addresses.find(({ internal, family }) => !internal && family === 'IPv4')?.address;

test('requests with a host name that is not the service’s own are refused on every route', async () => {
  for (const { address } of addresses.filter(({ internal }) => internal)) {
    for (const name of ['localhost', '127.0.0.1', '[::1]', '10.0.2.2']) {
      assert.equal(await reach(address, `${name}:${port}`), 200, `${name} at ${address}`);
    }
  }
  // The last two hosts begin with `localhost` but name another site: in a URL, `localhost:1`
  // before the `@` is a user name and password. A check of the beginning alone would accept them.
  for (const host of ['evil.example', 'localhost.evil.example', 'localhost:1@evil.example']) {
    for (const path of ['/', '/client-api/graphql', '/sso/authorize', '/test/mail']) {
      assert.equal(await reach('127.0.0.1', host, path), 403, host + path);
    }
  }
});

test(
  'other machines can reach the service only if it was started with `isOpenToNetwork`',
  { skip: !outside },
  async (context) => {
    assert.equal(await reach(outside!, `localhost:${port}`), 'ECONNREFUSED');
    // Port 0 lets the system choose a free port, so the real one must be read from `open.url`.
    const open = await startService({
      port: 0,
      databasePath: '',
      webRoot,
      database,
      isOpenToNetwork: true,
      hasControls: true,
    });
    context.after(() => open.close());
    const at = new URL(open.url).port;
    assert.equal(await reach(outside!, `${outside}:${at}`, '/', at), 200);
    assert.equal(await reach(outside!, 'evil.example', '/', at), 403);
    // Refused even though `hasControls` is on and the host says `localhost`: the client chooses
    // that header, so it does not prove that the request comes from this machine.
    assert.equal(await reach(outside!, `localhost:${at}`, '/test/mail', at), 403);
    const origin = `http://${outside}:${at}`;
    const fields = { client_id: 'velmor-money-app', redirect_uri: `${origin}/sso/callback` };
    const page = `${origin}/sso/authorize?${new URLSearchParams(fields)}`;
    // Without `manual`, `fetch` would follow the redirect and report the status of the next page
    // instead of 303.
    assert.equal((await fetch(page, { redirect: 'manual' })).status, 303);
    const login = { method: 'POST', headers: { origin } };
    // 401 instead of 403 shows that the origin was accepted and that only the login itself failed,
    // as it carries no credentials.
    assert.equal((await fetch(`${origin}/client-api/login`, login)).status, 401);
  },
);

test('a sign-in is refused if it would send the user to another site afterwards', async () => {
  const [here, emulator, elsewhere] = [`localhost:${port}`, `10.0.2.2:${port}`, 'localhost:1'];
  for (const [host, redirect, isAllowed] of [
    [here, `http://${here}/sso/callback`, true],
    [emulator, `http://${emulator}/sso/callback`, true],
    // Another app on the phone could open this link, and would receive the code.
    [emulator, 'velmormoney://sso/callback', false],
    // Only inside the Android emulator, `10.0.2.2` means this machine. Elsewhere, it may be another
    // machine, which must not receive the user's sign-in code.
    [here, `http://${emulator}/sso/callback`, false],
    [here, `http://${elsewhere}/sso/callback`, false],
    [elsewhere, `http://${elsewhere}/sso/callback`, false],
  ] as const) {
    // Stores the request directly in the database, so that the later pages are tested even with a
    // redirect that `/sso/authorize` refuses. Each page must therefore check the redirect again.
    const id = createSsoRequest(database, { ...ATTEMPT, redirectUri: redirect });
    const query = `client_id=velmor-money-app&redirect_uri=${encodeURIComponent(redirect)}`;
    const statuses = [await reach('127.0.0.1', host, `/sso/authorize?${query}`)];
    for (const [method, page] of [
      ['GET', 'sign-in'],
      ['GET', 'sign-up'],
      ['GET', 'forgot-password'],
      ['POST', 'verify'],
    ] as const) {
      const path = `/sso/${page}?request=${id}`;
      statuses.push(await reach('127.0.0.1', host, path, port, method));
    }
    // The first status belongs to `/sso/authorize`, the other four to the pages in the order
    // above. Even in an allowed sign-in, the bare `verify` request ends in 412, which still
    // differs from the 410 of a refused one.
    const expected = isAllowed ? [303, 200, 200, 200, 412] : [400, 410, 410, 410, 410];
    assert.deepEqual(statuses, expected, `${redirect} from ${host}`);
  }
});

test('a service that was started without `hasControls` refuses all requests to /test', async (t) => {
  const ordinary = await startService({ port: 0, databasePath: '', webRoot, database });
  t.after(() => ordinary.close());
  // `%74` is an encoded `t`, so the second path also means `/test/users`. A check on the raw text
  // of the path would miss it.
  for (const [method, path] of Object.entries({ GET: '/test/mail', POST: '/%74est/users' })) {
    assert.equal((await fetch(ordinary.url + path, { method })).status, 403, path);
  }
});

test('other users of this machine cannot read the data file, its log or a copy', async (t) => {
  const folder = mkdtempSync(join(tmpdir(), 'private-'));
  const databasePath = join(folder, 'data.sqlite');
  // The mask keeps the permission bits and drops the file type: a mode of `0o100600` becomes
  // `0o600`, which lets only the owner read and write.
  const modes = () =>
    Object.fromEntries(
      readdirSync(folder).map((name) => [name, statSync(join(folder, name)).mode & 0o777]),
    );
  // The modes are read while the database is open, because SQLite normally deletes the `-wal` and
  // `-shm` files when the last connection closes.
  const former = openDatabase(databasePath);
  assert.deepEqual(modes(), {
    'data.sqlite': 0o600,
    'data.sqlite-wal': 0o600,
    'data.sqlite-shm': 0o600,
  });
  // The changed schema version makes the next start treat the file as one to update, which is
  // where `data-before-update.sqlite` in the second list comes from.
  former.exec('PRAGMA user_version = 1');
  former.close();
  writeFileSync(join(folder, 'data-2026-12-31.sqlite'), 'an earlier copy');
  // Makes the existing files readable for everyone, so the start has to tighten old files as well
  // as create new ones with the right mode.
  for (const name of readdirSync(folder)) chmodSync(join(folder, name), 0o644);

  t.mock.method(console, 'info', () => {});
  const service = await startService({ port: 0, databasePath, webRoot });
  t.after(() => service.close());
  assert.deepEqual(modes(), {
    'data.sqlite': 0o600,
    'data.sqlite-wal': 0o600,
    'data.sqlite-shm': 0o600,
    'data-before-update.sqlite': 0o600,
    'data-2026-12-31.sqlite': 0o600,
  });
});

test('a page from another local port cannot call the service’s /test addresses', async () => {
  const headers = { origin: 'http://localhost:8081' };
  for (const method of ['GET', 'OPTIONS', 'DELETE']) {
    const reply = await call('/test/mail', { method, headers });
    // Without the `access-control-allow-origin` header, a browser does not let the other page read
    // the reply. `OPTIONS` is included because browsers send it ahead of requests such as
    // `DELETE`.
    assert.deepEqual([reply.status, reply.headers.get('access-control-allow-origin')], [403, null]);
  }
  assert.equal((await call('/test/mail', { headers: { origin: url } })).status, 200);
});

test('the API and the single sign-on refuse requests from pages of other sites, and accept all others', async () => {
  const paths = ['/client-api/login', '/secure-api/graphql', '/sso/token', '/events/v1/batch'];
  for (const [headers, isForeign] of [
    [{ origin: 'https://evil.example' }, true],
    [{ origin: `http://10.0.2.2:${port}` }, true],
    [{ origin: 'null', 'sec-fetch-site': 'cross-site' }, true],
    // The service's own pages send the origin `null`, too. So only `sec-fetch-site` shows that a
    // request comes from another site.
    [{ origin: 'null', 'sec-fetch-site': 'same-origin' }, false],
    [{ origin: 'null' }, false],
    [{ origin: url }, false],
    // `npm run dev` serves the app from port 8081, so the service must accept requests from there.
    [{ origin: 'http://localhost:8081', 'sec-fetch-site': 'same-site' }, false],
    [{ origin: 'http://127.0.0.1:8081', 'sec-fetch-site': 'cross-site' }, false],
    // The Android app sends neither header, so the service must accept requests without them.
    [{}, false],
  ] as [Record<string, string>, boolean][]) {
    for (const path of paths) {
      // The empty body may lead to other errors, depending on the path. Only 403 counts as a
      // refusal because of the origin, so any other status means that the request got past that
      // check.
      const { status } = await post(path, {}, headers);
      assert.equal(status === 403, isForeign, `${path} ${JSON.stringify(headers)}: ${status}`);
    }
    // This address answers 422 for all of these headers, foreign ones included, so it is exempt
    // from the origin check.
    assert.equal((await post('/www/do-not-sell', {}, headers)).status, 422);
  }
});

test('a usage event that is too large is refused', async () => {
  assert.equal((await post('/events/v1/batch', { event: 'x'.repeat(10) })).status, 200);
  assert.equal((await post('/events/v1/batch', { event: 'x'.repeat(600_000) })).status, 413);
});

test('control characters in user input are removed before an email is printed to the console', async (t) => {
  const printing = await startService({ port: 0, databasePath: '', webRoot, database });
  t.after(() => printing.close());
  const { mock } = t.mock.method(console, 'info', () => {});
  const body = new URLSearchParams({ email: '\u001B]52;c;aGk=\u0007\u009B2Ja@b.c' });
  await fetch(`${printing.url}/client-api/auth/sso/send-otp`, { method: 'POST', body });
  const printed = mock.calls.map((call) => call.arguments.join()).join();
  // Proves that the email was printed at all. With no output, the next assertion would pass
  // without testing anything.
  assert.match(printed, /a@b\.c/);
  assert.doesNotMatch(printed, /[^\P{Cc}\n]/u);
});

test('a `Received` list drops its oldest items when it grows too large, and keeps the newest one', () => {
  const kept = new Received<string>(5000);
  // All 100 items together would hold about 50 million characters. Fewer than 40 may remain, and
  // the newest must be the last in the list.
  for (let count = 1; count <= 100; count += 1) kept.add(`${count} ${'x'.repeat(500_000)}`);
  assert.ok(kept.list().length < 40 && kept.list().at(-1)!.startsWith('100 '));
});

test('links to the credit report and the savings statements stop working when the user logs out', async (t) => {
  // Uses a new data file instead of the shared database. The accounts that log in below are
  // already there after the start, without any sign-up.
  const databasePath = join(mkdtempSync(join(tmpdir(), 'samples-')), 'data.sqlite');
  const samples = await startService({ port: 0, databasePath, webRoot, quiet: true });
  t.after(() => samples.close());
  const send = async (path: string, fields: object, headers: Record<string, string> = {}) => {
    const options = { method: 'POST', body: JSON.stringify(fields) };
    const json = { 'content-type': 'application/json', ...headers };
    return (await fetch(samples.url + path, { ...options, headers: json })).json();
  };
  for (const [email, query] of [
    ['sam@example.com', '{ viewer { experianSubscription { url: velmorCreditDataUrl } } }'],
    ['saver@example.com', 'mutation { createHYSAStatementsLink { url } }'],
  ] as const) {
    const { session } = await send('/client-api/login', { email, password: 'household' });
    const headers = { 'x-carvolin-session': session };
    const answer = JSON.stringify(await send('/client-api/graphql', { query }, headers));
    // Takes the text from `http` up to the closing quote. If the answer contains no link, the
    // whole answer goes to `fetch`, which rejects it, so the error shows what the API said.
    const address = /http[^"]*/.exec(answer)?.[0] ?? answer;
    // Fetched without the session header, so the link alone gives access. The same address must
    // then fail after the logout, which means that it depends on the session.
    assert.equal((await fetch(address)).status, 200, email);
    await send('/client-api/logout', {}, headers);
    assert.equal((await fetch(address)).status, 403, email);
  }
});

test('other sites cannot show the app in a frame', async () => {
  // Asks for HTML as a browser does when it opens a page. `'self'` still lets the service's own
  // pages frame the app.
  const { headers } = await call('/dashboard', { headers: { accept: 'text/html' } });
  assert.equal(headers.get('content-security-policy'), "frame-ancestors 'self'");
});

/**
 * Repeats the field `depth` times around a final `id`. Inside `ofTransactions`, four levels of 20
 * entries would ask for 20 × 20⁴ = 3,200,000 nodes, although the query itself is short.
 */
const nested = (field: string, depth: number): string =>
  depth === 0 ? 'id' : `${field} { edges { node { ${nested(field, depth - 1)} } } }`;
const ofTransactions = (selection: string) =>
  `{ viewer { transactions(first: 20) { edges { node { ${selection} } } } } }`;
/**
 * Deep enough that a parser which calls itself for each bracket could exhaust the stack. The
 * service must answer with an ordinary error instead.
 */
const DEEP = 20_000;

// The entries named after a prototype key use `constructor`, which plain objects inherit. Looking
// it up in an object literal finds a function instead of undefined, so a test for a missing entry
// would not notice it.
for (const [what, query, variables] of [
  [
    'related transactions nested four times',
    ofTransactions(nested('relatedTransactions(first: 20)', 4)),
  ],
  [
    'nested related transactions without a page size',
    ofTransactions(nested('relatedTransactions', 2)),
  ],
  [
    'a field nested thirty times',
    ofTransactions(`${'splitParentTransaction { '.repeat(30)}id${'}'.repeat(30)}`),
  ],
  ['a query that repeats a field thousands of times', `{ viewer { ${'id '.repeat(5000)} } }`],
  [
    'a list nested thousands of times',
    `{ node(id: ${'['.repeat(DEEP)}${']'.repeat(DEEP)}) { id } }`,
  ],
  ['a query that is not a text', { length: 1 }],
  ['a text without a closing quote', '{ node(id: "account_1) { id } }'],
  ['a text as long as a book', `{ node(id: "${'x'.repeat(60_000)}") { id } }`],
  [
    'a prototype key as the order',
    '{ viewer { transactions(order: "constructor") { __typename } } }',
  ],
  [
    'a prototype key as the kind of asset',
    `mutation { toggleBatchIncludeInNetWorth(input: { includeInNetWorth: true, assetType: "constructor" }) { __typename } }`,
  ],
  ['a number as a day', '{ viewer { watchListItems(month: 5) { id } } }'],
  [
    'an object as a time',
    'query($at: DateTime) { viewer { masterAccountPolling(pollCount: 1, lastUpdatedAt: $at) { __typename } } }',
    { at: {} },
  ],
  [
    'an unknown id in a preview',
    '{ viewer { watchListItemsPreview(watchListItemsToPreview: [{ serviceId: "service_none" }]) { id } } }',
  ],
  ['a made-up cursor', '{ viewer { transactions(after: "W3t9LDFd") { __typename } } }'],
  [
    'a very long search',
    'query($text: String) { viewer { transactionsCount(query: $text) } }',
    { text: 'x'.repeat(60_000) },
  ],
] as const) {
  test(`the API refuses ${what}, and writes nothing`, async () => {
    // `total_changes()` counts the rows changed through this one connection since it was opened,
    // so the service has to write through the same `database` object for the comparison to mean
    // anything.
    const changes = () => database.prepare('SELECT total_changes() AS count').get()!['count'];
    // Runs before the first count, so that anything stored merely because Ada's session is in use
    // is less likely to be blamed on the refused query.
    await graphql('{ __typename }', ada);
    const before = changes();
    const { status, json } = await post('/client-api/graphql', { query, variables }, ada);
    const code = json.errors[0].extensions.code;
    // `VALIDATION_FAILED` is accepted with any status, `BAD_REQUEST` only with 400. A query that
    // succeeds has no `errors`, so the line above throws and the test fails.
    assert.ok(code === 'VALIDATION_FAILED' || (status === 400 && code === 'BAD_REQUEST'), code);
    assert.equal(changes(), before);
  });
}

test('routes outside GraphQL refuse invalid requests', async () => {
  // Here, too, `constructor` must count as an unknown file and not find an inherited property.
  assert.equal((await call('/static/fonts/constructor')).status, 404);
  assert.equal((await call('/static/logos/constructor.svg')).status, 404);
  // Valid JSON, but nested 20,000 levels deep, whereas `{"email":` breaks off early. Both must
  // give 400 and not a server error.
  const nestedBody = `{"variables":${'['.repeat(DEEP)}${']'.repeat(DEEP)}}`;
  for (const path of ['/client-api/graphql', '/client-api/login', '/events/v1/batch']) {
    const headers = { 'content-type': 'application/json' };
    for (const body of [nestedBody, '{"email":'])
      assert.equal((await call(path, { method: 'POST', headers, body })).status, 400, path);
  }
  // `%zz` is not a valid escape, so decoding the path fails. A known API address with the wrong
  // method gives 405, an unknown one 404.
  for (const [method, path, status] of [
    ['GET', '/%zz', 400],
    ['GET', '/client-api/graphql', 405],
    ['GET', '/client-api/login', 405],
    ['GET', '/client-api/elsewhere', 404],
    ['POST', '/dashboard', 404],
    ['HEAD', '/sso/callback', 200],
  ] as const)
    assert.equal((await call(path, { method })).status, status, `${method} ${path}`);
});
