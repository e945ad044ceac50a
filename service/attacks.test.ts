import assert from 'node:assert/strict';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { networkInterfaces, tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { Received } from './received.ts';
import { startService } from './server.ts';
import { startTestService } from './testing.ts';

const webRoot = mkdtempSync(join(tmpdir(), 'web-'));
writeFileSync(join(webRoot, 'index.html'), '<html><head></head></html>');
const { url, call, post, graphql, authorize, database } = await startTestService(webRoot);
const { port } = new URL(url);

const user = { email: 'ada@example.com', name: 'Ada Byron', password: 'engine-1843' };
await post('/test/users', user);
const ada = { 'x-carvolin-session': (await post('/client-api/login', user)).json.session };

/** `fetch` won't send a Host of our choice. Answers the status, or the code of the failure. */
const reach = (address: string, host: string, path = '/', at = port) =>
  new Promise((resolve) => {
    request({ host: address, port: at, path, headers: { host }, agent: false }, (response) =>
      resolve(response.resume().statusCode),
    )
      .on('error', (error: NodeJS.ErrnoException) => resolve(error.code))
      .end();
  });

const addresses = Object.values(networkInterfaces()).flatMap((entries) => entries ?? []);
const outside = addresses.find(({ internal, family }) => !internal && family === 'IPv4')?.address;

test('only this machine’s own names are answered, on every route', async () => {
  for (const { address } of addresses.filter(({ internal }) => internal)) {
    for (const name of ['localhost', '127.0.0.1', '[::1]', '10.0.2.2']) {
      assert.equal(await reach(address, `${name}:${port}`), 200, `${name} at ${address}`);
    }
  }
  for (const host of ['evil.example', 'localhost.evil.example', 'localhost:1@evil.example']) {
    for (const path of ['/', '/client-api/graphql', '/sso/authorize', '/test/mail']) {
      assert.equal(await reach('127.0.0.1', host, path), 403, host + path);
    }
  }
});

test('the network gets in only when asked for', { skip: !outside }, async (context) => {
  assert.equal(await reach(outside!, `localhost:${port}`), 'ECONNREFUSED');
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
  assert.equal(await reach(outside!, `localhost:${at}`, '/test/mail', at), 403);
});

test('a sign-on code returns to the service’s own addresses only', async () => {
  const status = async (origin: string) =>
    (await authorize({ redirect_uri: `${origin}/sso/callback` })).reply.status;
  assert.equal(await status(`http://10.0.2.2:${port}`), 303);
  assert.equal(await status('http://localhost:1'), 400);
  const { reply } = await authorize();
  assert.equal(reply.status, 303);
  const forged = new URLSearchParams({
    client_id: 'velmor-money-app',
    redirect_uri: 'http://localhost:1/sso/callback',
  });
  assert.equal(await reach('127.0.0.1', 'localhost:1', `/sso/authorize?${forged}`), 400);
});

test('an ordinary start lets no program on this machine read mail or make an admin', async (t) => {
  const ordinary = await startService({ port: 0, databasePath: '', webRoot, database });
  t.after(() => ordinary.close());
  for (const [method, path] of Object.entries({ GET: '/test/mail', POST: '/%74est/users' })) {
    assert.equal((await fetch(ordinary.url + path, { method })).status, 403, path);
  }
});

test('a page on another local port neither reads nor steers the test controls', async () => {
  const headers = { origin: 'http://localhost:8081' };
  for (const method of ['GET', 'OPTIONS', 'DELETE']) {
    const reply = await call('/test/mail', { method, headers });
    assert.deepEqual([reply.status, reply.headers.get('access-control-allow-origin')], [403, null]);
  }
  assert.equal((await call('/test/mail', { headers: { origin: url } })).status, 200);
});

test('events are small, and come from no foreign page', async () => {
  const send = async (origin: string, size: number) =>
    (await post('/events/v1/batch', { event: 'x'.repeat(size) }, { origin })).status;
  assert.equal(await send('http://localhost:8081', 10), 200);
  assert.equal(await send('https://evil.example', 10), 403);
  assert.equal(await send(url, 600_000), 413);
});

test('what is kept for tests is bounded by size, and the newest stays', () => {
  const kept = new Received<string>(5000);
  for (let count = 1; count <= 100; count += 1) kept.add(`${count} ${'x'.repeat(500_000)}`);
  assert.ok(kept.list().length < 40 && kept.list().at(-1)!.startsWith('100 '));
});

test('no other site may frame the app', async () => {
  const { headers } = await call('/dashboard', { headers: { accept: 'text/html' } });
  assert.equal(headers.get('content-security-policy'), "frame-ancestors 'self'");
});

const nested = (field: string, depth: number): string =>
  depth === 0 ? 'id' : `${field} { edges { node { ${nested(field, depth - 1)} } } }`;
const ofTransactions = (selection: string) =>
  `{ viewer { transactions(first: 20) { edges { node { ${selection} } } } } }`;
const DEEP = 20_000;

for (const [what, query, variables] of [
  ['related transactions four deep', ofTransactions(nested('relatedTransactions(first: 20)', 4))],
  ['related transactions without a size', ofTransactions(nested('relatedTransactions', 2))],
  ['a long chain', ofTransactions(`${'splitParentTransaction { '.repeat(30)}id${'}'.repeat(30)}`)],
  ['one field thousands of times', `{ viewer { ${'id '.repeat(5000)} } }`],
  ['a list nested without end', `{ node(id: ${'['.repeat(DEEP)}${']'.repeat(DEEP)}) { id } }`],
  ['a query that is no text', { length: 1 }],
  ['a text without an end', '{ node(id: "account_1) { id } }'],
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
    'an object as a moment',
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
  test(`${what} is refused`, async () => {
    const changes = () => database.prepare('SELECT total_changes() AS count').get()!['count'];
    await graphql('{ __typename }', ada);
    const before = changes();
    const { status, json } = await post('/client-api/graphql', { query, variables }, ada);
    const code = json.errors[0].extensions.code;
    assert.ok(code === 'VALIDATION_FAILED' || (status === 400 && code === 'BAD_REQUEST'), code);
    assert.equal(changes(), before);
  });
}

test('bad input outside GraphQL is refused too', async () => {
  assert.equal((await call('/static/fonts/constructor')).status, 404);
  assert.equal((await call('/static/logos/constructor.svg')).status, 404);
  const nestedBody = `{"variables":${'['.repeat(DEEP)}${']'.repeat(DEEP)}}`;
  for (const path of ['/client-api/graphql', '/client-api/login', '/events/v1/batch']) {
    const headers = { 'content-type': 'application/json' };
    for (const body of [nestedBody, '{"email":'])
      assert.equal((await call(path, { method: 'POST', headers, body })).status, 400, path);
  }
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
