/*
 * Checks the service from outside, mostly through HTTP requests: stored queries, addresses, test
 * controls, records, errors and static files. Most tests share the one service and database
 * started at the top, so what a test leaves behind is still there for the next ones. Separate
 * device names and query texts keep them apart. The tests of a killed writer and of a restart use
 * data files of their own, and the last test only calls a function.
 */
import assert from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { type NetworkInterfaceInfo, tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { openConnection } from './openConnection.ts';
import { networkNames } from './ownNames.ts';
import { startService } from './server.ts';
import { startTestService } from './testing.ts';

const webRoot = mkdtempSync(join(tmpdir(), 'web-'));
mkdirSync(join(webRoot, '_expo'));
writeFileSync(join(webRoot, 'index.html'), '<html><head></head><body>the app</body></html>');
const script = '_expo/entry-0123456789abcdef0123456789abcdef.js';
writeFileSync(join(webRoot, script), 'plain');
writeFileSync(join(webRoot, 'icon.png'), 'icon');
// Its content differs from the plain script, so a test can tell which of the two was delivered.
writeFileSync(join(webRoot, `${script}.br`), 'packed');
// Lies beside the web root, not in it, so that a path that climbs out of the root has a real file
// to find.
writeFileSync(join(webRoot, '../secret.txt'), 'secret');
const formerBuilds = mkdtempSync(join(tmpdir(), 'former-'));
const formerScript = 'fedcba9876543210/Screen.js';
mkdirSync(join(formerBuilds, 'web/fedcba9876543210'), { recursive: true });
// The former build keeps its files under `web/`, but a browser asks for them without that folder.
writeFileSync(join(formerBuilds, 'web', formerScript), 'former');
writeFileSync(join(formerBuilds, 'web/former.png'), 'former');

const { url, call, post, graphql, control, database } = await startTestService(
  webRoot,
  formerBuilds,
);

const PING = 'query Ping { __typename }';

test('a query can be sent as a hash once its text has been sent', async () => {
  const query = 'query Once { __typename }';
  const hash = createHash('sha256').update(query).digest('hex');
  const extensions = { persistedQuery: { version: 1, sha256Hash: hash } };
  const byHash = () => post('/client-api/graphql', { extensions });
  const miss = await byHash();
  assert.deepEqual([miss.status, miss.json.errors[0].message], [200, 'PersistedQueryNotFound']);
  // The hash belongs to another text, so the request is refused. The next line checks that the
  // wrong text was not stored under that hash either.
  assert.equal((await graphql('query Other { __typename }', {}, { extensions })).status, 400);
  assert.equal((await byHash()).json.errors[0].message, 'PersistedQueryNotFound');
  assert.equal((await graphql(query, {}, { extensions })).json.data.__typename, 'RootQueryType');
  assert.equal((await byHash()).json.data.__typename, 'RootQueryType');
});

test('only the latest 2,000 queries are stored, and none that is too long', async () => {
  // Returns the type name if the query was answered, or else the message of the first error. With
  // `isByHash`, the text is left out and only the hash is sent.
  const send = async (query: string, isByHash = false) => {
    const sha256Hash = createHash('sha256').update(query).digest('hex');
    const extensions = { persistedQuery: { version: 1, sha256Hash } };
    const fields = { extensions, ...(!isByHash && { query }) };
    const { data, errors } = (await post('/client-api/graphql', fields)).json;
    return data?.__typename ?? errors[0].message;
  };
  const own = 'query Own { __typename }';
  await send(own);
  // Writes directly to the table, so the service removes nothing yet. These 1,999 rows are newer
  // than `Own`. Once `Last` is stored, too, there are 2,000 newer queries, and `Own` drops out.
  database.exec(`WITH RECURSIVE others (count) AS (
      SELECT 1 UNION ALL SELECT count + 1 FROM others WHERE count < 1999)
    INSERT INTO persisted_queries SELECT 'other-' || count, '' FROM others`);
  assert.equal(await send(own, true), 'RootQueryType');
  // The `#` starts a GraphQL comment, so the query is long but still valid. It is answered, but
  // its hash stays unknown.
  const long = `query Long { __typename } #${'-'.repeat(50_000)}`;
  assert.equal(await send(long), 'RootQueryType');
  assert.equal(await send(long, true), 'PersistedQueryNotFound');

  await send('query Last { __typename }');
  // The lookup by hash above did not make `Own` count as newer. Only sending its text again stores
  // it anew, and the total stays at 2,000.
  assert.equal(await send(own, true), 'PersistedQueryNotFound');
  assert.equal(await send(own), 'RootQueryType');
  assert.equal(await send(own, true), 'RootQueryType');
  const { count } = database.prepare('SELECT count(*) AS count FROM persisted_queries').get()!;
  assert.equal(count, 2000);
});

test('requests with sensitive data need the secure API address, and all others the normal one', async () => {
  // Selects only `__typename`, so no field of the mutation type runs and nothing is changed.
  const sensitive = 'mutation SubmitBillMFA { __typename }';
  const code = async (base: string, query: string) =>
    (await post(`/${base}/graphql`, { query })).json.errors?.[0].extensions.code;
  assert.equal(await code('client-api', sensitive), 'WRONG_ADDRESS');
  assert.equal(await code('secure-api', PING), 'WRONG_ADDRESS');
  assert.equal(await code('secure-api', sensitive), undefined);
});

test('a test control causes one failure, and only for the device that it names', async () => {
  const device = { 'x-carvolin-device-uid': 'phone-1' };
  const other = { 'x-carvolin-device-uid': 'phone-2' };
  const ping = (headers: Record<string, string> = device) => graphql(PING, headers);

  // Without `times`, a control is used up by the first request that matches. The other device and
  // the other operation must not use it up, so both are tried before the matching request.
  await control({ device: 'phone-1', operation: 'Ping', status: 500 });
  assert.equal((await ping(other)).status, 200);
  assert.equal((await graphql('query Else { __typename }', device)).status, 200);
  assert.equal((await ping()).status, 500);
  assert.equal((await ping()).status, 200);

  await control({ device: 'phone-1', code: 'VALIDATION_FAILED', fields: { name: 'Too long' } });
  assert.deepEqual((await ping()).json.errors[0].extensions, {
    code: 'VALIDATION_FAILED',
    fieldValidationErrors: { name: 'Too long' },
  });

  // `always` keeps the control active after its first use, so it has to be deleted before the
  // checks below.
  await control({ device: 'phone-1', maintenance: 'on', times: 'always' });
  const closed = await ping();
  assert.deepEqual([closed.status, closed.headers.get('x-carvolin-maintenance')], [503, 'on']);
  await call('/test?device=phone-1', { method: 'DELETE' });
  assert.equal((await ping()).headers.get('x-carvolin-maintenance'), null);

  // Names the device in an argument and not in a header, so the cohort set by the control must be
  // found through `deviceUid`.
  const cohort =
    'query Cohort { deviceCohort(experiment: "streaks", deviceUid: "phone-1") { slug } }';
  assert.equal((await graphql(cohort)).json.data.deviceCohort.slug, 'streaks_on');
  await control({ device: 'phone-1', experiment: 'streaks', cohort: 'streaks_off' });
  assert.equal((await graphql(cohort)).json.data.deviceCohort.slug, 'streaks_off');

  // The real name is `delayMs`. A misspelt control must be refused, because a test that sets it
  // would otherwise run without the effect it expects.
  const misspelt = await control({ delayMS: 10 });
  assert.deepEqual([misspelt.status, misspelt.json.message], [400, 'Unknown control "delayMS"']);
});

test('the test control `drop` carries out a request, but cuts off its response', async () => {
  const device = { 'x-carvolin-device-uid': 'phone-3' };
  await control({ device: 'phone-3', path: 'forgot-password', drop: true });
  const response = await fetch(`${url}/client-api/forgot-password`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...device },
    body: '{"email":"a@example.com"}',
  });
  // `send` flushes the headers before it destroys the connection, so the status arrives and only
  // reading the body fails. It also announces a length of at least 1, so that even an empty body
  // counts as cut off.
  assert.equal(response.status, 200);
  await assert.rejects(response.text());
});

test('the test control `drop` ignores requests that contain only the hash of an unknown query', async () => {
  const query = 'query Dropped { __typename }';
  const extensions = {
    persistedQuery: { version: 1, sha256Hash: createHash('sha256').update(query).digest('hex') },
  };
  await control({ operation: 'Dropped', drop: true });
  // A client that gets this miss repeats the request with the full text. The miss must not use up
  // the control, or the repeated request, which is the one to be dropped, would get through.
  const miss = await post('/client-api/graphql', { operationName: 'Dropped', extensions });
  assert.equal(miss.json.errors[0].message, 'PersistedQueryNotFound');
  await assert.rejects(graphql(query, {}, { extensions }));
});

test('tests can read back received requests and events, but not the secrets in them', async () => {
  const headers = { 'x-carvolin-device-uid': 'phone-4', authorization: 'Bearer top-secret' };
  // The login does not have to succeed, because `handle` records a request before it is answered.
  await post('/client-api/login', { email: 'a@example.com', password: 'my-password' }, headers);
  await post(
    '/events/v1/batch',
    { batch: [{ event: 'Mobile Login', properties: { password: 'my-password' } }, { event: 'B' }] },
    headers,
  );
  const requests = await call('/test/requests?device=phone-4');
  assert.equal(requests.json[0].variables.email, 'a@example.com');
  // Searches the raw text of the response, so a leak in headers, variables or elsewhere in the
  // record would be found.
  assert.ok(!/top-secret|my-password/.test(requests.text));
  const events = await call('/test/events?device=phone-4&name=Mobile%20Login');
  assert.equal(events.json.length, 1);
  assert.ok(!events.text.includes('my-password'));
  // This request has no device header, so the device can come only from the `context` in the body.
  await post('/events/v1/track', {
    type: 'track',
    event: 'Bill Opened',
    context: { device: { id: 'phone-5' } },
  });
  const [single] = (await call('/test/events?device=phone-5')).json;
  assert.equal(single.name, 'Bill Opened');
});

test('pages of other sites can neither use the test controls nor read responses', async () => {
  const foreign = { origin: 'https://evil.example' };
  assert.equal((await call('/test/requests', { headers: foreign })).status, 403);
  const allowed = (origin: string) =>
    call('/client-api/login', { method: 'OPTIONS', headers: { origin } }).then(({ headers }) =>
      headers.get('access-control-allow-origin'),
    );
  assert.equal(await allowed('https://evil.example'), null);
  assert.equal(await allowed('http://localhost:8081'), 'http://localhost:8081');
});

test('an internal error reveals no details, and the next request works', async (t) => {
  const said = t.mock.method(console, 'error', () => {});
  const user = { email: 'ada@example.com', name: 'Ada Byron', password: 'engine-1843' };
  await post('/test/users', user);
  // Signs in before the tables are renamed, because a login fails while they are away.
  const signedIn = { 'x-carvolin-session': (await post('/client-api/login', user)).json.session };
  const login = () => post('/client-api/login', { email: 'a@example.com', password: 'x' });
  const banks = () => graphql('{ node(id: "institution_harborview") { id } }', signedIn);
  // Renaming the tables makes both requests fail inside SQLite. They get their names back before
  // the first assertion, so that a failed check does not leave the shared database broken for
  // later tests.
  database.exec(
    'ALTER TABLE guess_budgets RENAME TO away; ALTER TABLE institutions RENAME TO gone',
  );
  const [page, query] = [await login(), await banks()];
  database.exec(
    'ALTER TABLE away RENAME TO guess_budgets; ALTER TABLE gone RENAME TO institutions',
  );
  assert.deepEqual([page.status, page.json], [500, { message: 'Internal error' }]);
  assert.equal(query.json.errors[0].message, 'Something went wrong');
  assert.doesNotMatch(query.text, /no such table/);
  // Each of the two failures is logged once. The details go to the console, not into the response.
  assert.equal(said.mock.callCount(), 2);
  assert.equal((await login()).status, 401);
  assert.equal((await banks()).json.data.node.id, 'institution_harborview');
});

test('the service delivers the files of the browser build, and the app’s page for all other addresses', async () => {
  const page = await call('/dashboard/transactions', { headers: { accept: 'text/html' } });
  assert.match(page.text, /the app/);
  // `no-cache` makes browsers check for a new version each time. Otherwise, they could show the
  // former app after an update.
  assert.equal(page.headers.get('cache-control'), 'no-cache');
  const icon = await call('/icon.png');
  assert.equal(icon.headers.get('cache-control'), 'no-cache');
  // The current tag gets 304 without a body, and an outdated tag gets the file again with 200.
  const askAgain = async (tag: string) =>
    (await call('/icon.png', { headers: { 'if-none-match': tag } })).status;
  assert.deepEqual(
    [await askAgain(icon.headers.get('etag')!), await askAgain('"of the last version"')],
    [304, 200],
  );
  // `answerOf` never falls back to the app's page below `/sso`, so the 200 must come from a route.
  // The slash at the end matches because the router's patterns allow one.
  assert.equal((await call('/sso/callback/')).status, 200);
  assert.equal((await call('/missing.js')).status, 404);
  // Only the headers are checked. The body is plain text and not Brotli data, so `fetch` could not
  // decode it.
  const packed = await fetch(`${url}/${script}`, { headers: { 'accept-encoding': 'br' } });
  assert.match(packed.headers.get('cache-control')!, /immutable/);
  assert.equal(packed.headers.get('content-encoding'), 'br');
  assert.equal(
    (await call(`/${script}`, { headers: { 'accept-encoding': 'identity' } })).text,
    'plain',
  );
  // The encoded slash keeps `fetch` from resolving the `..` itself. The service decodes it to
  // `/../secret.txt` and must not follow it out of the web root.
  assert.ok(!(await call('/..%2fsecret.txt')).text.includes('secret'));
});

test('a page that was open during an update can still load the code of its own build', async () => {
  assert.equal((await call(`/${formerScript}`)).text, 'former');
  // This file exists in the former build, too, but unlike the script it is not delivered from
  // there.
  assert.equal((await call('/former.png')).status, 404);
});

test('a process that is killed while it writes loses no committed data', async () => {
  const path = join(mkdtempSync(join(tmpdir(), 'kill-')), 'data.sqlite');
  // The imports are absolute, because code passed with `--eval` would resolve relative ones
  // against the current folder. The number is printed only after `COMMIT`, so each printed number
  // stands for a user that must survive.
  const writer = `
    import { openConnection } from '${new URL('./openConnection.ts', import.meta.url).href}';
    import { createUser } from '${new URL('./auth/users.ts', import.meta.url).href}';
    const db = openConnection(${JSON.stringify(path)});
    for (let count = 1; ; count += 1) {
      db.exec('BEGIN');
      createUser(db, { email: count + '@example.com', name: 'Ada Byron' });
      db.exec('COMMIT');
      process.stdout.write(count + '\\n');
    }`;
  const child = spawn(process.execPath, ['--input-type=module', '--eval', writer]);
  let output = '';
  await new Promise<void>((resolve) => {
    child.stdout.on('data', (data) => {
      output += String(data);
      // 50 complete lines split into 51 parts, so the process is killed after at least 50 commits.
      // SIGKILL cannot be caught, so the writer has no chance to finish or close its file.
      if (output.split('\n').length > 50) child.kill('SIGKILL');
    });
    child.on('close', () => resolve());
  });
  const reported = output.trimEnd().split('\n').length;
  const db = openConnection(path);
  const count = (table: string) =>
    Number(db.prepare(`SELECT count(*) AS count FROM ${table}`).get()?.['count']);
  // There can be more users than reported lines, since the process may die between `COMMIT` and
  // the output. With 50 lines, 51 users are fine, but 49 would mean lost data.
  assert.ok(reported >= 50 && count('users') >= reported);
  // One transaction adds a new user to both tables, so they must have the same number of rows.
  assert.equal(count('users'), count('velmor_accounts'));
  assert.equal(db.prepare('PRAGMA integrity_check').get()?.['integrity_check'], 'ok');
  db.close();
});

test('a request that arrives while the service starts gets its response once the service is ready', async (t) => {
  const databasePath = join(mkdtempSync(join(tmpdir(), 'restart-')), 'data.sqlite');
  const start = (port: number) => startService({ port, databasePath, webRoot, quiet: true });
  const before = await start(0);
  const query = 'query Kept { __typename }';
  const extensions = {
    persistedQuery: { version: 1, sha256Hash: createHash('sha256').update(query).digest('hex') },
  };
  const send = async (fields: object): Promise<unknown> =>
    (
      await fetch(`${before.url}/client-api/graphql`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ ...fields, extensions }),
      })
    ).json();
  const answer = await send({ query });
  await before.close();

  // Is not awaited, so that the requests below arrive during the start. It takes the same port
  // again, which keeps `before.url` valid.
  const restart = start(Number(new URL(before.url).port));
  t.after(async () => (await restart).close());
  // Until the port is taken, connections are refused and `ask` tries again. From then on, a
  // request waits in the service until that is ready. A request that waits over ten seconds ends
  // the attempts with `no answer`, which fails the check.
  const ask = (): Promise<string> =>
    fetch(before.url, { signal: AbortSignal.timeout(10_000) }).then(
      (answer) => answer.text(),
      (error: Error) => (error.name === 'TimeoutError' ? 'no answer' : ask()),
    );
  assert.match(await ask(), /the app/);
  // Sends only the hash. The text can come only from the data file, because the first service and
  // its memory are gone.
  assert.deepEqual(await send({}), answer, 'a query is still known by its hash');
});

test('for other devices on the network, the service’s IPv4 address is listed before its IPv6 address', () => {
  const entry = (family: 'IPv4' | 'IPv6', address: string, internal = false) =>
    ({ family, address, internal }) as NetworkInterfaceInfo;
  // `en0` lists IPv6 first, so the expected order cannot simply be that of the input. The internal
  // addresses of `lo0` must not take the first two places, and the IPv6 address needs brackets to
  // serve as a host name.
  const names = networkNames({
    lo0: [entry('IPv4', '127.0.0.1', true), entry('IPv6', '::1', true)],
    en0: [entry('IPv6', 'fe80::1c3f:5dff:fe1a:2b3c'), entry('IPv4', '192.168.1.20')],
  });
  assert.deepEqual(names.slice(0, 2), ['192.168.1.20', '[fe80::1c3f:5dff:fe1a:2b3c]']);
});
